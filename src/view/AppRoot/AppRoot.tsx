import {StatusBar, View} from 'react-native';
import {fullSize} from '#/view/components/atoms/FullSizeCenteredView';
import theme from '#/view/styles/theme';
import {Main} from './Main';

/** The ground that every screen lies on. */
export const AppRoot = () => (
  <View style={[fullSize, {backgroundColor: theme.colors.white}]}>
    <StatusBar backgroundColor="transparent" barStyle="dark-content" translucent />
    <Main />
  </View>
);
