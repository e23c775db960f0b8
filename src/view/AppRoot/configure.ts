import {createSegmentClient} from '#/services/analyticsClient';
import {getAppConfig} from '#/services/buildInformation';
import {errorRecovery} from '#/services/errorRecovery';
import {startErrorReporting} from '#/services/errorReporting';
import {followOtherTabs} from '#/services/otherTabs';
import {runtimeFlags} from '#/services/runtimeFlags';
import {sessionStore} from '#/services/sessionStore';
import {settings} from '#/services/settings';
import {splashScreen} from '#/services/splashScreen';
import {initialize} from '#/services/telemetry';
import {isLiveChannel} from './isLiveChannel';

/**
 * Sets up what the rest of the program relies on while it loads: the entry imports this before the application.
 */
splashScreen.keep();
runtimeFlags.PROD &&= isLiveChannel();
runtimeFlags.STAGING = settings.APP_ENV === 'staging';

errorRecovery.watch();
initialize({
  segmentInterface: createSegmentClient(),
  sentryInterface: startErrorReporting(getAppConfig()),
  storageInterface: sessionStore,
});
followOtherTabs();
