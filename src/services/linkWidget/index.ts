/*
 * Opens the native bank-linking window and folds its two callbacks into one promise. Each opening
 * loads the package or its mock, subscribes to steps when asked, creates the link from the token,
 * then opens it. What leaves here as details, of steps and outcomes alike, passes through
 * reportable first.
 */
import {omit} from 'es-toolkit/object';
import {NativeEventEmitter, Platform, TurboModuleRegistry} from 'react-native';
import {loadDevelopmentAnswers} from '#/mocks/loadDevelopmentAnswers';
import {shouldMock} from '#/mocks/mockSwitch';
import {noteOwnWindow} from '../ownWindow';
import type {LinkDetails, LinkExit, LinkOutcome, LinkPackage, LinkSuccess, LinkWidget} from './types';

/** On phones the window is a screen of the bank-linking service's own. */
export const linkWidget: LinkWidget = {
  prepare: () => {},

  async open({onStep, token}) {
    const {create, dismissLink, open} = await loadPackage();
    // Subscribed before the window is created, so that its first steps are not missed.
    const steps = onStep && listenToSteps(onStep);
    create({noLoadingState: false, token});
    const noteClosed = noteOwnWindow();
    // What failed in the package's own callbacks would end the application.
    const outcome = new Promise<LinkAnswer>(resolve =>
      open({onExit: exit => resolve({exit}), onSuccess: success => resolve({success})}),
    )
      .finally(noteClosed)
      .then(outcomeOf);
    return {
      outcome,
      // Removes the step listener, which an outcome by itself leaves in place. noteClosed can run
      // twice, here and once the outcome settles.
      close() {
        noteClosed();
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

interface LinkAnswer {
  exit?: LinkExit;
  success?: LinkSuccess;
}

/**
 * A success wins over an exit. Otherwise error and metadata are merged, metadata last, so it
 * prevails where names coincide; an exit with neither gives empty details.
 */
const outcomeOf = ({exit, success}: LinkAnswer): LinkOutcome =>
  success
    ? {
        publicToken: success.publicToken,
        institutionName: success.metadata?.institution?.name,
        details: reportable(success.metadata),
      }
    : {publicToken: null, details: reportable({...exit?.error, ...exit?.metadata})};

/** The package itself tells the steps to components only. */
function listenToSteps(onStep: (details: LinkDetails) => void) {
  const name = Platform.OS === 'android' ? 'PlaidAndroid' : 'RNLinksdk';
  const nativeModule = TurboModuleRegistry.get(name);
  // Without the native module the window can still open, but no steps are told.
  if (!nativeModule) return undefined;
  return new NativeEventEmitter(nativeModule as never).addListener('onEvent', event => {
    onStep({eventName: event.eventName, ...reportable(event.metadata)});
  });
}

/** The last two are texts that hold everything once more. */
const reportable = (details?: object): LinkDetails =>
  omit({...details} as Record<string, unknown>, [
    'accounts',
    'accountNumberMask',
    'institutionSearchQuery',
    'routingNumber',
    'errorJson',
    'metadataJson',
  ]);
