import {createSelector} from 'reselect';
import {cardProgramSelector} from '#/selectors/card';
import {mapCardProgramAttributes} from '#/selectors/cardProgramAttributes';
import {memberRepricingDecisionSelector} from '#/selectors/memberRepricingDecision';
import {useAppSelector} from './store';

const cardProgramAttributesSelector = createSelector(
  [cardProgramSelector, memberRepricingDecisionSelector],
  mapCardProgramAttributes,
);

/** What screens show of the member's card programme. */
export const useCardProgram = () => useAppSelector(cardProgramAttributesSelector);
