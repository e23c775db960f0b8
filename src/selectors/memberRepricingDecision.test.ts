import {memberRepricingDecisionInitialState} from '#/reducers/root/memberRepricingDecision';
import type {RootState} from '#/reducers/root/types';
import {memberPendingClosureSelector, shouldShowMemberRepricingSelector} from './memberRepricingDecision';

test.each([
  {answer: {}, showsRepricing: false, closes: false},
  {answer: {testCell: 2, isPendingClosureForChangeInTerms: false}, showsRepricing: true, closes: false},
  {
    answer: {testCell: 2, decision: 'close_account', isPendingClosureForChangeInTerms: true},
    showsRepricing: false,
    closes: true,
  },
  {answer: {isPendingClosureForChangeInTerms: true}, showsRepricing: false, closes: false},
])('$answer: repricing shows $showsRepricing, account closes $closes', example => {
  const memberRepricingDecision = {...memberRepricingDecisionInitialState, ...example.answer};
  const state = {memberRepricingDecision} as RootState;
  expect(shouldShowMemberRepricingSelector(state)).toBe(example.showsRepricing);
  expect(memberPendingClosureSelector(state)).toBe(example.closes);
});
