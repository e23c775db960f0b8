import {memoize} from 'es-toolkit/function';
import {CARD_PROGRAM} from '#/constants/card';
import {annualFeeTransaction, annualFeeTransactionReversal} from './fixtures/feeTransactions';
import type {defaultTransactions} from './fixtures/transactions';
import {activeUserPersonas} from './personaRecords/activeUsers';
import type {Persona, Personas} from './personaRecords/answers';
import {getCommonFixtures} from './personaRecords/common';
import {newUserPersonas} from './personaRecords/newUsers';
import {issueUserPersonas} from './personaRecords/usersWithIssues';

/** All personas of a card programme. Their records are shared: who changes one copies it first. */
export const getPersonas: (program: CARD_PROGRAM) => Readonly<Personas> = memoize((program: CARD_PROGRAM) => {
  const common = getCommonFixtures(program);
  const own = Object.assign({}, ...Object.values(generatePersonasByCategory(program))) as Personas;
  return Object.fromEntries(
    Object.entries(own).map(([id, records]) => {
      const persona: Persona = {...common, ...records};
      return [id, {...persona, card: {...persona.card, program}}];
    }),
  );
});

/** What sets the personas apart, by category. */
export const generatePersonasByCategory = (program: CARD_PROGRAM) => ({
  NEW_USER: appendArdoAnnualFeeTransactions(newUserPersonas(program), program),
  ACTIVE_USER: appendArdoAnnualFeeTransactions(activeUserPersonas(), program),
  DELINQUENT_OR_NEEDS_REMEDIATION: appendArdoAnnualFeeTransactions(issueUserPersonas(), program),
});

/**
 * Adds the annual fee and its refund to the personas with transactions of their own. The closed account, 305,
 * has its fees already.
 */
function appendArdoAnnualFeeTransactions(personas: Personas, program: CARD_PROGRAM): Personas {
  if (program !== CARD_PROGRAM.TOVRA_1_ARDO) return personas;
  return Object.fromEntries(
    Object.entries(personas).map(([id, persona]) => {
      const own = persona.transactions as typeof defaultTransactions | undefined;
      if (!own || id === '305') return [id, persona];
      const withFee = [...own.transactions, annualFeeTransactionReversal, annualFeeTransaction];
      return [id, {...persona, transactions: {transactions: withFee}}];
    }),
  );
}
