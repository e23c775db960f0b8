import {Platform} from 'react-native';
import theme from './theme';

/**
 * The rules that no element can carry itself: the window scrolls, in place of a view in it; the family of texts
 * that inherit theirs; the ring around the control that has the keyboard's focus. `:where` keeps the weight of the
 * last two at nothing, so the styles of an element win.
 */
const rules = [
  'body { overflow: visible; }',
  '#root { height: auto; min-height: 100%; }',
  `:where(body) { font-family: ${theme.fonts.regular}; }`,
  `:where(:focus-visible) { outline: 2px solid ${theme.colors.blue}; outline-offset: 2px; }`,
];

if (Platform.OS === 'web' && typeof CSSStyleSheet !== 'undefined' && 'adoptedStyleSheets' in document) {
  const sheet = new CSSStyleSheet();
  for (const rule of rules) sheet.insertRule(rule);
  document.adoptedStyleSheets = [...document.adoptedStyleSheets, sheet];
}
