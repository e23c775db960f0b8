import {CARD_PROGRAM} from '#/constants/card';
import {getPersonas} from './personas';

function transactionIds(program: CARD_PROGRAM, persona: string) {
  const answer = getPersonas(program)[persona]?.transactions as {transactions: {id: string}[]};
  return answer.transactions.map(({id}) => id);
}

test('members with an annual fee have it and its refund once, at the end of their own transactions', () => {
  const {TOVRA_1_ARDO, TOVRA_2} = CARD_PROGRAM;
  const fee = ['F65337033', 'F65337092'];
  const usual = transactionIds(TOVRA_2, '201');
  expect(transactionIds(TOVRA_1_ARDO, '201')).toEqual([...usual, ...fee]);
  expect(transactionIds(TOVRA_1_ARDO, '105')).toEqual(fee);
  expect(transactionIds(TOVRA_1_ARDO, '213')).toEqual([...transactionIds(TOVRA_2, '213'), ...fee]);
  // 208 has none of its own, and the closed account has its fees already.
  expect(transactionIds(TOVRA_1_ARDO, '208')).toEqual(usual);
  expect(transactionIds(TOVRA_1_ARDO, '305')).toEqual(transactionIds(TOVRA_2, '305'));
  expect(usual).toHaveLength(42);
});

test('the card programme decides on cash back and fees, and every card names it', () => {
  const {TOVRA_1_ARDO, TOVRA_1_TEST, ZWOT} = CARD_PROGRAM;
  const ardo = getPersonas(TOVRA_1_ARDO);
  expect(ardo['201']).toMatchObject({cashback: {rate: 0}, cashbackEarnings: {earnings: []}});
  expect(ardo['101']).toMatchObject({cashback: {rate: 0.01}});
  expect(getPersonas(ZWOT)['201']).toMatchObject({
    cardProgram: {displayName: 'Tovra 1 Ardo Visa ®', feeTypes: {length: 3}},
    cashback: {rate: 0.0125},
  });
  expect(getPersonas(TOVRA_1_TEST)['201']?.cardProgram).toEqual({cardProgram: TOVRA_1_TEST});
  expect(Object.values(getPersonas(ZWOT)).map(({card}) => card)).toEqual(
    Array(29).fill(expect.objectContaining({program: ZWOT})),
  );
});
