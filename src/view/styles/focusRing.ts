import {Platform} from 'react-native';
import theme from './theme';

/**
 * The ring around the control that has the keyboard's focus, for every control of the page. `:where` keeps its
 * weight at nothing, so a control's own `outline…` styles win. Phones draw their own.
 */
if (Platform.OS === 'web' && typeof CSSStyleSheet !== 'undefined' && 'adoptedStyleSheets' in document) {
  const sheet = new CSSStyleSheet();
  sheet.insertRule(
    `:where(:focus-visible) { outline: 2px solid ${theme.colors.blue}; outline-offset: 2px; }`,
  );
  document.adoptedStyleSheets = [...document.adoptedStyleSheets, sheet];
}
