/*
 * Answers calls about a member's card, credit line, income, spending and offers from that member's
 * records. Reads mostly hand back what is stored, while writes change the same records, so later
 * reads show the change. What a handler returns becomes the body of the answer, and returning
 * nothing leaves that body empty. Refusals are thrown instead, as the helper at the end does when
 * a record is missing.
 */
import type {CreditLineUpgradeAnswer} from '#/api/credit';
import {CardStatusCode, CreditLineUpgradeStatus} from '#/constants/card';
import {LineIncreaseOfferStatus} from '#/constants/paymentStreak';
import {newUserPaymentStreak, newUserVantageScore} from '#/mocks/fixtures/zent';
import {apiResources as api} from '#/services/apiResources';
import {Refusal} from '../refusal';
import {nextOf, type Routes, record} from './types';

/** The card, its terms and limits, its transactions and what they tell. */
export const accountRoutes: Routes = {
  [`GET ${api.card}`]: record('card'),
  [`GET ${api.cardProgram}`]: record('cardProgram'),
  [`POST ${api.activateCard}`]({member}) {
    const answer = member.records.activateCard as {active: boolean};
    // Only an active answer opens the card; any other is handed back and leaves the card as it
    // was.
    if (answer.active)
      Object.assign(member.records.card, {status: CardStatusCode.OPEN, canBeActivated: false});
    return answer;
  },
  [`POST ${api.postUpdateCardStatus}`]({member, body: {cardStatus}}) {
    member.records.card.status = cardStatus;
    return {cardStatus};
  },
  [`GET ${api.getStatement}`]: record('statement'),
  [`GET ${api.getTransactions}`]: record('transactions'),
  [`GET ${api.settlementOffers}`]: record('settlementOffers'),
  'GET api/member-repricing-decision': record('memberRepricingDecision'),
  'PATCH api/member-repricing-decision': ({member, body}) =>
    Object.assign(member.records.memberRepricingDecision, body),

  /** The decision on a higher limit moves on each time that the member asks, once it has been started. */
  [`GET ${api.creditLineUpgrade}`]({member}) {
    const answers = member.records.creditLineUpgrade as CreditLineUpgradeAnswer[];
    // The list is a queue with the current answer in front. With [in progress, offered], the first
    // call removes and returns the former, and later calls keep returning the latter, since this
    // route leaves the last answer in place.
    const isUnderWay = answers[0]?.offer?.status === CreditLineUpgradeStatus.EVALUATION_IN_PROGRESS;
    return isUnderWay && answers.length > 1 ? answers.shift() : answers[0];
  },
  [`PATCH ${api.creditLineUpgrade}`]({member}) {
    const answers = member.records.creditLineUpgrade as CreditLineUpgradeAnswer[];
    if (answers[0]?.offer?.status === CreditLineUpgradeStatus.NOT_STARTED) answers.shift();
  },
  [`GET ${api.creditScore}/credit-score`]: record('creditScore'),
  [`GET ${api.creditScore}/credit-score-factors`]: record('creditScoreFactors'),
  [`GET ${api.income}`]: nextOf('income'),
  [`POST ${api.income}`]({member, body}) {
    // A list of one entry makes the rotating read give the same income each time. The flag follows
    // the spread, so it wins over one in the body.
    member.records.income = [{...body, shouldUpdate: false}];
  },
  [`GET ${api.insights}`]: ({member, query}) => found(member.records[`insights${query.month}`]),
  [`GET ${api.insightsDetails}`]: ({member, query}) =>
    found(member.records[`insightsDetails${query.merchant_name}${query.category_name}`]),
  'GET api/spending-plan': record('spendingPlan'),
  'POST api/spending-plan'({member, body: {amount, enable}}) {
    member.records.spendingPlan = {amount, isEnabled: enable};
    return member.records.spendingPlan;
  },

  'GET api/payment-streak': ({member}) => member.records.zent.paymentStreak ?? newUserPaymentStreak,
  'GET api/vantage-score'({member}) {
    const {vantageScore = newUserVantageScore} = member.records.zent;
    return vantageScore;
  },
  'GET api/line-increase-offers/latest': ({member}) => member.records.zent.lineIncreaseOffer ?? null,
  'PATCH api/line-increase-offers/:id/status'({member, body: {status}}) {
    const offer = found(member.records.zent.lineIncreaseOffer);
    offer.status = status;
    if (status === LineIncreaseOfferStatus.ACCEPTED) {
      // The sum starts from the limit in the offer, not from the card's, so accepting twice does
      // not add twice: 500 + 250 gives 750 both times.
      member.records.card.allocatedCreditLimit = offer.originalCreditLimit + offer.offerAmount;
    }
    return offer;
  },
};

function found<Record>(value: Record | null | undefined): Record {
  // The loose comparison refuses null and undefined only; 0, false and an empty text pass.
  if (value == null) throw new Refusal(404);
  return value;
}
