/*
 * Keeps what a member can change about themselves: profile, sign-in data, onboarding progress,
 * product interactions and notification choices. Most of it lives in the member's records, but the
 * address and password sit on the member itself, where signing in and telling whose request it is
 * look for them. Handlers change these objects in place, so an open session sees the new values at
 * once.
 */
import {randomUUID} from 'node:crypto';
import type {OnboardingStepAnswer} from '#/api/member';
import {apiResources as api} from '#/services/apiResources';
import {Refusal} from '../refusal';
import {type Routes, record, success} from './types';

/** The member's profile, preferences and progress. */
export const memberRoutes: Routes = {
  [`GET ${api.user}`]: record('user'),
  [`PATCH ${api.user}`]({member, body}) {
    Object.assign(member.records.user, body);
    // The records alone are not enough: requests are attributed by the address on the member, so
    // it has to move along. The old address is kept in the list of former ones.
    if (body.email && body.email !== member.email) {
      member.formerEmails.push(member.email);
      member.email = body.email;
    }
    return {};
  },
  [`PUT ${api.login}`]({member, body: {password}}) {
    if (password === member.password) throw new Refusal(403, {message: 'Choose a password that is new.'});
    member.password = password;
  },
  [`GET ${api.sendNewUserAddressChangeInstructions}`]: () => undefined,
  'GET api/verify-member-requires-idv/v2': record('memberRequiresIdentityCheck'),
  [`POST ${api.saveMemberIdentityCheck}`]({member}) {
    member.records.memberRequiresIdentityCheck = {success: false};
    return {success: true};
  },

  [`GET ${api.featureFlags}`]: record('featureFlags'),
  [`GET ${api.onboardingStep}`]({member, query}) {
    const answers = member.records.onboardingStep as OnboardingStepAnswer[];
    // The answer after the current step is the next one. For steps [A, B], A gives index 0 + 1,
    // which is B, and B gives index 2, which is past the end and marks the member as onboarded. A
    // step not in the list gives -1 + 1 = 0, the first answer.
    const answer = answers[answers.findIndex(({step}) => step === query.current_step) + 1];
    if (!answer?.step) Object.assign(member.records.user, {isOnboarded: true});
    return answer;
  },
  [`GET ${api.productInteractions}`]: record('productInteractions'),
  'POST api/product-interaction': ({member, body}) => {
    const productInteraction = {
      ...body,
      lastInteractionDate: new Date().toISOString(),
      memberUuid: 'memberUuid',
      uuid: randomUUID(),
    };
    member.records.productInteractions.productInteractions.push(productInteraction);
    return {productInteraction, success: true};
  },
  'PATCH api/product-interaction/:uuid': ({member, path, body}) => {
    const known = member.records.productInteractions.productInteractions.find(({uuid}) => uuid === path.uuid);
    if (!known) throw new Refusal(404);
    const lastInteractionDate = new Date().toISOString();
    // The date is merged after the body, so a date that the client sends does not count.
    return {productInteraction: Object.assign(known, body, {lastInteractionDate}), success: true};
  },

  [`GET ${api.notificationPreferences}`]: record('notificationPreferences'),
  [`POST ${api.notificationPreferences}`]({member, body: {active, notificationGroup, notificationMedia}}) {
    const {preferences} = member.records.notificationPreferences;
    const preference = preferences.find(known => known.notificationGroup === notificationGroup);
    // The medium is the name of the field to set. A group that is not known changes nothing and
    // still succeeds.
    if (preference) Object.assign(preference, {[notificationMedia]: active});
    return {success: true};
  },
  'POST api/push_token': success,
  [`POST ${api.postAppFeedback}`]: success,
  [`POST ${api.postAppFeedbackv2}`]: success,
  [`GET ${api.referralsLink}`]: () => ({
    link: 'https://app.tovra.example/register?utm_medium=refer-a-friend&referrer_code=TOVRA1',
  }),
};
