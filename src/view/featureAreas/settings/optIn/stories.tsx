/*
 * Lists the opt-in sheets for the catalogue, each in a frame as wide as a phone and with a mock
 * store.
 */
import {action} from '#/catalogue/actions';
import {withMockStore, withWrapper} from '#/catalogue/decorators';
import {initialState} from '#/catalogue/initialState';
import type {StoryGroup} from '#/catalogue/stories';
import {BiometricsType} from '#/constants/signIn';
import {EnableBiometrics} from './EnableBiometrics';
import {PromotionalNotificationsHelp} from './PromotionalNotificationsHelp';
import {RequestPushPermissions} from './RequestPushPermissions';

const close = action('Closed');
const withPhoneFrame = withWrapper({alignSelf: 'center', maxWidth: '100%', width: 390});
/**
 * Taken out so that the biometrics stories can copy it and replace the type alone.
 */
const {auth} = initialState.meta;

/**
 * Biometrics get one group per type because the mock state is set by a group's decorators and not
 * by a single story. The nested spreads keep the rest of the initial state. The type has to be
 * set, as EnableBiometrics draws nothing without one.
 */
const stories: StoryGroup[] = [
  {
    title: 'Settings/Notices',
    decorators: [withPhoneFrame, withMockStore()],
    stories: {
      'Promotional e-mails': () => <PromotionalNotificationsHelp cancelAction={close} />,
      'Push notices': () => <RequestPushPermissions cancelAction={close} />,
    },
  },
  ...Object.values(BiometricsType).map(
    (type): StoryGroup => ({
      title: 'Settings/Sign-in by face or finger',
      decorators: [
        withPhoneFrame,
        withMockStore({
          meta: {...initialState.meta, auth: {...auth, biometrics: {...auth.biometrics, type}}},
        }),
      ],
      stories: {[type]: () => <EnableBiometrics cancelAction={close} />},
    }),
  ),
];

export default stories;
