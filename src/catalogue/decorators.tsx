import {ScrollView, type StyleProp, View, type ViewStyle} from 'react-native';
import type {CARD_PROGRAM} from '#/constants/card';
import type {RootState} from '#/reducers/root/types';
import {SafeAreaProvider} from '#/view/components/layout/safeArea';
import {PortalProvider} from '#/view/components/sheetParts/Portal';
import {Provider} from '#/view/hooks/reactRedux';
import theme from '#/view/styles/theme';
import {stopClock} from './clock';
import {initialState} from './initialState';
import {createMockStore} from './mockStore';
import {personaState} from './personaState';
import type {Decorator} from './stories';

/** A store of the story's own; an override replaces a whole slice. */
export const withMockStore =
  (overrides: Partial<RootState> = {}): Decorator =>
  ({children}) => <Provider store={createMockStore({...initialState, ...overrides})}>{children}</Provider>;

/** A store that holds the data of a sample member, as someone of the support sees them. */
export const withMockedPersonaStore = (program: CARD_PROGRAM, personaId: string): Decorator =>
  withMockStore(personaState(program, personaId));

/** Lets the story open sheets and other layers above itself. */
export const withModals: Decorator = ({children}) => <PortalProvider>{children}</PortalProvider>;

export const withSafeArea: Decorator = ({children}) => <SafeAreaProvider>{children}</SafeAreaProvider>;

export const withScrollView: Decorator = ({children}) => <ScrollView>{children}</ScrollView>;

/** A frame around the story. A style of its own replaces the default one whole. */
export const withWrapper =
  (style: StyleProp<ViewStyle> = defaultFrame): Decorator =>
  ({children}) => <View style={style}>{children}</View>;

/** Stops the clock while the story shows; the story's own `mockedDate` comes before the date given here. */
export const withMockedDate =
  (date: unknown = new Date(0)): Decorator =>
  ({children, mockedDate = date}) => {
    stopClock(mockedDate instanceof Date ? mockedDate : undefined);
    return children;
  };

const defaultFrame: ViewStyle = {
  alignItems: 'center',
  backgroundColor: theme.colors.lightestGray2,
  height: '100%',
  justifyContent: 'center',
  margin: 10,
  minHeight: 600,
  width: '100%',
};
