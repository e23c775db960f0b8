/*
 * Checks how a programme and a repricing test cell together settle a card's name, colour and base
 * programme.
 */
import {CARD_PROGRAM} from '#/constants/card';
import {mapCardProgramAttributes} from './cardProgramAttributes';

const {TOVRA_1, TOVRA_2, ZWOT} = CARD_PROGRAM;

// Cell 6 turns the second programme green and moves its base to the first, but keeps its name.
// Null and undefined differ only in colour, and the unknown number 99 gives undefined throughout.
test.each`
  program      | testCell | name              | color            | base
  ${ZWOT}      | ${null}  | ${'Tovra 1 Ardo'} | ${'lightGreen'}  | ${TOVRA_1}
  ${TOVRA_2}   | ${7}     | ${'Tovra 2'}      | ${'lightYellow'} | ${TOVRA_2}
  ${TOVRA_2}   | ${6}     | ${'Tovra 2'}      | ${'lightGreen'}  | ${TOVRA_1}
  ${TOVRA_1}   | ${6}     | ${'Tovra 1'}      | ${'lightGreen'}  | ${undefined}
  ${null}      | ${6}     | ${''}             | ${'lightYellow'} | ${null}
  ${undefined} | ${6}     | ${''}             | ${'lightGreen'}  | ${null}
  ${undefined} | ${null}  | ${''}             | ${undefined}     | ${null}
  ${99}        | ${null}  | ${undefined}      | ${undefined}     | ${undefined}
`('programme $program in test cell $testCell', ({program, testCell, name, color, base}) => {
  // toMatchObject leaves the attributes not listed here unchecked.
  expect(mapCardProgramAttributes(program, {testCell})).toMatchObject({
    cardProgramDisplayName: name,
    cardColor: color,
    cardProgramNumber: base,
    isCardProgramT2: program === TOVRA_2,
    isZWOT: program === ZWOT,
  });
});
