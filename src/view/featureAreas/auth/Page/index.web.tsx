import {View} from 'react-native';
import type {PageProps} from './types';

/** In the browser the window scrolls. */
export const Page = (props: PageProps) => <View {...props} role="main" />;
