import {ScrollView, type StyleProp, View, type ViewStyle} from 'react-native';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {Provider} from 'react-redux';
import {ThemeProvider} from 'styled-components/native';
import type {CARD_PROGRAM} from '#/constants/card';
import type {RootState} from '#/reducers/root/types';
import {PortalOutlet, PortalProvider} from '#/view/components/atoms/Portal';
import theme from '#/view/styles/theme';
import {stopClock} from './clock';
import {initialState} from './initialState';
import {createMockStore} from './mockStore';
import {personaState} from './personaState';
import type {Decorator} from './stories';

/** A store of the story's own; an override replaces a whole slice. */
export const withMockStore =
  (overrides: Partial<RootState> = {}): Decorator =>
  story => <Provider store={createMockStore({...initialState, ...overrides})}>{story}</Provider>;

/** A store that holds the data of a sample member, as someone of the support sees them. */
export const withMockedPersonaStore = (program: CARD_PROGRAM, personaId: string): Decorator =>
  withMockStore(personaState(program, personaId));

/** Lets the story open sheets. */
export const withModals: Decorator = story => (
  <PortalProvider>
    <PortalOutlet />
    {story}
  </PortalProvider>
);

export const withSafeArea: Decorator = story => <SafeAreaProvider>{story}</SafeAreaProvider>;

export const withScrollView: Decorator = story => <ScrollView>{story}</ScrollView>;

export const withTheme: Decorator = story => <ThemeProvider theme={theme}>{story}</ThemeProvider>;

/** A frame around the story. A style replaces the usual one whole. */
export const withWrapper =
  (style: StyleProp<ViewStyle> = usualFrame): Decorator =>
  story => <View style={style}>{story}</View>;

/** Stops the clock while the story shows; the story's own `mockedDate` comes before the date given here. */
export const withMockedDate =
  (date: unknown = new Date(0)): Decorator =>
  (story, {mockedDate = date}) => {
    stopClock(mockedDate instanceof Date ? mockedDate : undefined);
    return story;
  };

const usualFrame: ViewStyle = {
  alignItems: 'center',
  backgroundColor: theme.colors.lightestGray2,
  height: '100%',
  justifyContent: 'center',
  margin: 10,
  minHeight: 600,
  width: '100%',
};
