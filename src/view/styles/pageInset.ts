import type {ViewStyle} from 'react-native';

/** Custom property of the document: the pixels at the left of the window that belong to the side menu. */
export const PAGE_INSET_PROPERTY = '--page-inset';

/** Centres a sheet over the page that it belongs to, in place of the whole window. In the browser only. */
export const pageInset = {paddingLeft: `var(${PAGE_INSET_PROPERTY}, 0px)`} as unknown as ViewStyle;
