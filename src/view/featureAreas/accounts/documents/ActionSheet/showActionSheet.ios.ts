/*
 * Opens the iOS action sheet, which hands onChoose the chosen position.
 */
import {ActionSheetIOS} from 'react-native';
import type {ShowActionSheet} from './types';

export const showActionSheet: ShowActionSheet = (options, onChoose) =>
  ActionSheetIOS.showActionSheetWithOptions(options, onChoose);
