/** All that loads when the development back-end first answers a call. */
export * as zent from './fixtures/zent';
export {generatePersonasByCategory, getPersonas} from './personas';
