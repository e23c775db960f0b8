import {copy} from '#/copy/copy';
import type {ZentChallenge} from '#/selectors/zentChallenges';
import IMAGE_SOURCES from '#/view/styles/imageSources';

const {autopay, bankLinking, earnACli} = copy.zentv2.challenges;

/** What each challenge is called before and after it is done, and the badge that it brings. */
export const challengeLooks: Record<
  ZentChallenge['key'],
  {picture: string; successTitle: string; title: string}
> = {
  'earn-a-cli': {...earnACli, picture: IMAGE_SOURCES.zentCreditBuilderChallenge},
  autopay: {...autopay, picture: IMAGE_SOURCES.zentAutopayChallengeSuccess},
  'bank-linking': {...bankLinking, picture: IMAGE_SOURCES.zentBankLinkingChallengeSuccess},
};
