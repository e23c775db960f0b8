import {Alert} from 'react-native';
import type {ShowActionSheet} from './types';

/** Lets the member choose on a phone in the platform's own way; hands over the position of the choice. */
export const showActionSheet: ShowActionSheet = ({cancelButtonIndex, options}, onChoose) => {
  const buttons = options.map((text, index) => ({onPress: () => onChoose(index), text}));
  Alert.alert('', undefined, buttons, {cancelable: true, onDismiss: () => onChoose(cancelButtonIndex)});
};
