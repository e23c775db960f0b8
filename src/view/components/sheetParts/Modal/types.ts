import type {Ref} from 'react';
import type {View, ViewProps} from 'react-native';

/** Makes a view the one thing that the member deals with; spread the result onto it. */
export type UseDialog = (close?: () => void) => ViewProps & {ref?: Ref<View>};
