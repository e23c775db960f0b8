import {Platform} from 'react-native';
import type {AppFeedbackSource} from '#/constants/appFeedbackSource';
import type {NotificationGroup, NotificationMedia} from '#/constants/notifications';
import type {OnboardingSteps} from '#/constants/onboardingSteps';
import {loadDevelopmentAnswers} from '#/mocks/loadDevelopmentAnswers';
import {mockRequest} from '#/mocks/mockSwitch';
import type {NotificationPreference} from '#/reducers/root/notificationPreferences';
import {apiResources} from '#/services/apiResources';
import {HttpMethod} from '#/services/http';
import {settings} from '#/services/settings';
import type {SuccessAnswer} from './authentication';
import {callBackEnd} from './callBackEnd';
import {orFindOutcome} from './orFindOutcome';
import {hasFields, isIdentifier, isListOf} from './readableAnswers';

interface UserAnswer {
  address1: string | null;
  address2: string | null;
  canChangeAddress: boolean;
  city: string | null;
  /** ISO 8601 date and time. */
  dateCreated: string;
  email: string;
  firstName: string;
  hasDeclaredBankruptcy: boolean;
  i2cCustomerId: string;
  isOnboarded: boolean;
  lastName: string;
  middleInitial: string | null;
  phone: string | null;
  stateCode: string | null;
  suffix: string | null;
  zipCode: string | null;
}

export const getUserProfile = () =>
  callBackEnd<Partial<UserAnswer>>(
    {apiResource: apiResources.user, isReadable: hasFields({email: isIdentifier}), method: HttpMethod.Get},
    () => mockRequest('user'),
  );

export interface UpdateUserAnswer {
  /** Comes with a change that needs a new session token. */
  token?: string;
}

/** Changes the member's contact details. */
export const updateUser = ({values}: {values: object}) =>
  orFindOutcome(
    callBackEnd<UpdateUserAnswer | null | undefined>(
      {apiResource: apiResources.user, method: HttpMethod.Patch, payload: values},
      () => ({}),
    ),
    async () => isOutcomeOf(values, await getUserProfile()),
  );

/** Forms send more than the profile holds, such as a repeated e-mail address. */
function isOutcomeOf(values: object, profile: object): boolean {
  const known = new Map(Object.entries(profile));
  const kept = Object.entries(values).filter(([name]) => known.has(name));
  return (
    kept.length > 0 && kept.every(([name, value]) => plainTextOf(value) === plainTextOf(known.get(name)))
  );
}

/** The back-end may keep a text in other letter case, and nothing for an empty one. */
const plainTextOf = (value: unknown) =>
  String(value ?? '')
    .trim()
    .toLowerCase();

export interface OnboardingStepAnswer {
  /** Null once the wizard is over. */
  step: OnboardingSteps | null;
  /** From 0 to 1. */
  progress?: number;
}

/** Tells the back-end the wizard's current step and learns the next one. */
export const getOnboardingStep = ({currentStep}: {currentStep?: OnboardingSteps | null}) =>
  callBackEnd<OnboardingStepAnswer>(
    {
      apiResource: apiResources.onboardingStep,
      // Only a step of null ends the wizard, not an answer without any.
      isReadable: hasFields({step: step => step === null || isIdentifier(step)}),
      method: HttpMethod.Get,
      paramsObject: {
        current_step: currentStep ?? '',
        platform: Platform.select({ios: 'iOS', android: 'android', default: 'web'}),
      },
    },
    async () => (await loadDevelopmentAnswers()).nextOfList('onboardingStep'),
  );

export const getReferFriendLink = () =>
  callBackEnd<{link: string}>(
    {
      apiResource: apiResources.referralsLink,
      isReadable: hasFields({link: isIdentifier}),
      method: HttpMethod.Get,
    },
    () => ({link: `${settings.PROD_BASE_PATH}/register?utm_medium=refer-a-friend&referrer_code=TOVRA1`}),
  );

export interface Feedback {
  feedback: string;
  platform: string;
  rating: number | null;
  source: AppFeedbackSource;
}

export const postFeedbackForm = ({feedback, platform, rating, source}: Feedback) =>
  callBackEnd<unknown>(
    {
      apiResource: apiResources.postAppFeedback,
      method: HttpMethod.Post,
      payload: {feedback, platform, rating, source},
    },
    () => true,
  );

export const postFeedbackv2 = ({feedback, platform, rating, source}: Feedback) =>
  callBackEnd<unknown>(
    {
      apiResource: apiResources.postAppFeedbackv2,
      method: HttpMethod.Post,
      payload: {feedback, platform, rating, source},
    },
    () => true,
  );

export const addPushToken = ({expoPushToken}: {expoPushToken: string}) =>
  callBackEnd<unknown>(
    {apiResource: 'api/push_token', method: HttpMethod.Post, payload: {expoPushToken}},
    (): SuccessAnswer => ({success: true}),
  );

export const getNotificationPreferences = () =>
  callBackEnd<{preferences: NotificationPreference[]}>(
    {
      apiResource: apiResources.notificationPreferences,
      isReadable: hasFields({preferences: isListOf({notificationGroup: isIdentifier})}),
      method: HttpMethod.Get,
    },
    () => mockRequest('notificationPreferences'),
  );

export interface NotificationPreferenceUpdate {
  active: boolean;
  notificationGroup: NotificationGroup;
  notificationMedia: NotificationMedia;
}

export const updateNotificationPreference = (update: NotificationPreferenceUpdate) =>
  orFindOutcome(
    callBackEnd<unknown>(
      {apiResource: apiResources.notificationPreferences, method: HttpMethod.Post, payload: update},
      () => true,
    ),
    async () => {
      const {preferences} = await getNotificationPreferences();
      const stored = preferences.find(
        ({notificationGroup}) => notificationGroup === update.notificationGroup,
      );
      return stored?.[update.notificationMedia] === update.active;
    },
  );
