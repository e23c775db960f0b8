import {configure, fireEvent} from '@testing-library/react-native';
import type {ReactTestInstance} from 'react-test-renderer';

// What lies beneath a sheet can still be looked at, as in the browser's document.
configure({defaultIncludeHiddenElements: true});

/**
 * What component tests use: the same names work on the phones' test renderer and in the browser's
 * document, so that one test runs on both.
 */
export {act, render, screen, waitFor, within} from '@testing-library/react-native';

export const press = (element: ReactTestInstance) => fireEvent.press(element, {nativeEvent: {}});
export const type = (element: ReactTestInstance, text: string) => fireEvent.changeText(element, text);
