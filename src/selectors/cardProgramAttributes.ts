import {CARD_PROGRAM} from '#/constants/card';
import type {MemberRepricingDecisionState} from '#/reducers/root/memberRepricingDecision';

/** What screens show of a card programme and branch on. */
export interface CardProgramAttributes {
  cardProgram: CARD_PROGRAM | null | undefined;
  /** Palette name of the card picture's background. */
  cardColor: 'lightGreen' | 'lightYellow' | undefined;
  /** The base programme that the card counts as. */
  cardProgramNumber: CARD_PROGRAM.TOVRA_1 | CARD_PROGRAM.TOVRA_2 | null | undefined;
  /** Empty without a programme. */
  cardProgramDisplayName: string | undefined;
  isCardProgramT1: boolean;
  isCardProgramT1Ardo: boolean;
  isCardProgramT2: boolean;
  isCardProgramT1Test: boolean;
  isCardProgramT2Test: boolean;
  isCardProgramT1ArdoTest: boolean;
  isZWOT: boolean;
}

/** Members of this repricing test cell move to the first programme and see its card. */
const TEST_CELL_MOVED_TO_FIRST_PROGRAM = 6;

/** A null programme is one not loaded yet, an absent one is unknown: they differ in colour. */
export function mapCardProgramAttributes(
  cardProgram: CARD_PROGRAM | null | undefined,
  repricingDecision: Pick<MemberRepricingDecisionState, 'testCell'> | null | undefined,
): CardProgramAttributes {
  const isMoved = repricingDecision?.testCell === TEST_CELL_MOVED_TO_FIRST_PROGRAM;
  return {
    cardProgram,
    cardColor: cardColorOf(cardProgram, isMoved),
    cardProgramNumber: baseProgramOf(cardProgram, isMoved),
    cardProgramDisplayName: cardProgram == null ? '' : programs[cardProgram]?.name,
    isCardProgramT1: cardProgram === CARD_PROGRAM.TOVRA_1,
    isCardProgramT1Ardo: cardProgram === CARD_PROGRAM.TOVRA_1_ARDO,
    isCardProgramT2: cardProgram === CARD_PROGRAM.TOVRA_2,
    isCardProgramT1Test: cardProgram === CARD_PROGRAM.TOVRA_1_TEST,
    isCardProgramT2Test: cardProgram === CARD_PROGRAM.TOVRA_2_TEST,
    isCardProgramT1ArdoTest: cardProgram === CARD_PROGRAM.TOVRA_1_ARDO_TEST,
    isZWOT: cardProgram === CARD_PROGRAM.ZWOT,
  };
}

const first = {color: 'lightGreen', base: CARD_PROGRAM.TOVRA_1} as const;
const second = {color: 'lightYellow', base: CARD_PROGRAM.TOVRA_2} as const;

/** Partial, since the back-end may number a programme that this version does not know. */
const programs: Partial<Record<CARD_PROGRAM, (typeof first | typeof second) & {name: string}>> = {
  [CARD_PROGRAM.TOVRA_1_ARDO]: {...first, name: 'Tovra 1 Ardo'},
  [CARD_PROGRAM.TOVRA_1]: {...first, name: 'Tovra 1'},
  [CARD_PROGRAM.TOVRA_2]: {...second, name: 'Tovra 2'},
  [CARD_PROGRAM.TOVRA_1_TEST]: {...first, name: 'Tovra 1 Test'},
  [CARD_PROGRAM.TOVRA_2_TEST]: {...second, name: 'Tovra 2 Test'},
  [CARD_PROGRAM.TOVRA_1_ARDO_TEST]: {...first, name: 'Tovra 1 Ardo Test'},
  [CARD_PROGRAM.ZWOT]: {...first, name: 'Tovra 1 Ardo'},
};

function cardColorOf(
  cardProgram: CARD_PROGRAM | null | undefined,
  isMoved: boolean,
): CardProgramAttributes['cardColor'] {
  if (cardProgram === null) return 'lightYellow';
  if (isMoved) return 'lightGreen';
  return cardProgram === undefined ? undefined : programs[cardProgram]?.color;
}

function baseProgramOf(
  cardProgram: CARD_PROGRAM | null | undefined,
  isMoved: boolean,
): CardProgramAttributes['cardProgramNumber'] {
  if (cardProgram == null) return null;
  if (!isMoved) return programs[cardProgram]?.base;
  const canMove = cardProgram === CARD_PROGRAM.TOVRA_2 || cardProgram === CARD_PROGRAM.ZWOT;
  return canMove ? CARD_PROGRAM.TOVRA_1 : undefined;
}
