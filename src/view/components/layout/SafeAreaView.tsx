import type {ReactNode} from 'react';
import {View} from 'react-native';
import theme from '#/view/styles/theme';
import {fullSize} from './FullSizeCenteredView';
import {useSafeAreaInsets} from './safeArea';

interface SafeAreaViewProps {
  children?: ReactNode;
  testID?: string;
}

/** The white ground of a page. Its content keeps clear of notches, rounded corners and the home bar. */
export function SafeAreaView({children, testID}: SafeAreaViewProps) {
  const {bottom, left, right, top} = useSafeAreaInsets();
  const insets = {paddingBottom: bottom, paddingLeft: left, paddingRight: right, paddingTop: top};
  return (
    <View style={[fullSize, {backgroundColor: theme.colors.white}, insets]} testID={testID}>
      {children}
    </View>
  );
}
