import {Platform} from 'react-native';
import breakpoints from '#/view/styles/breakpoints';

/** Whether the window had room for the side menu when the application was loaded. It never changes afterwards. */
export const isWideWindow = Platform.OS === 'web' && breakpoints.min('desktop');
