import {omit} from 'es-toolkit/object';
import {NativeEventEmitter, Platform, TurboModuleRegistry} from 'react-native';
import {loadDevelopmentAnswers} from '#/mocks/loadDevelopmentAnswers';
import {shouldMock} from '#/mocks/mockSwitch';
import type {LinkDetails, LinkOutcome, LinkPackage, LinkWidget} from './types';

/** On phones the window is a screen of the bank-linking service's own. */
export const linkWidget: LinkWidget = {
  prepare: () => {},

  async open({onStep, token}) {
    const {create, dismissLink, open} = await loadPackage();
    const steps = onStep && listenToSteps(onStep);
    create({noLoadingState: false, token});
    const outcome = new Promise<LinkOutcome>(resolve =>
      open({
        onSuccess: ({metadata, publicToken}) => resolve({publicToken, details: reportable(metadata)}),
        onExit: exit =>
          resolve({publicToken: null, details: reportable({...exit?.error, ...exit?.metadata})}),
      }),
    );
    return {
      outcome,
      close() {
        steps?.remove();
        dismissLink();
      },
    };
  },
};

const loadPackage = async (): Promise<LinkPackage> =>
  (await shouldMock())
    ? (await loadDevelopmentAnswers()).linkPackage
    : ((await import('react-native-plaid-link-sdk')) as LinkPackage);

/** The package itself tells the steps to components only. */
function listenToSteps(onStep: (details: LinkDetails) => void) {
  const name = Platform.OS === 'android' ? 'PlaidAndroid' : 'RNLinksdk';
  const nativeModule = TurboModuleRegistry.get(name);
  if (!nativeModule) return undefined;
  return new NativeEventEmitter(nativeModule as never).addListener('onEvent', event => {
    onStep({eventName: event.eventName, ...reportable(event.metadata)});
  });
}

/** The last two are texts that hold everything once more. */
const reportable = (details: object = {}): LinkDetails =>
  omit(details as Record<string, unknown>, [
    'accounts',
    'accountNumberMask',
    'institutionSearchQuery',
    'routingNumber',
    'errorJson',
    'metadataJson',
  ]);
