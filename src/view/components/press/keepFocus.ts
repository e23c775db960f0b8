import {Platform} from 'react-native';

/** For what lies beside a text field: in the browser a press on it would take the focus away. */
export const keepFocus = Platform.OS === 'web' && {onMouseDown: (event: Event) => event.preventDefault()};
