import {randomUUID} from 'expo-crypto';

/** A version 4 UUID that nobody can guess. The phones' script engine cannot make one by itself. */
export const randomUuid = (): string => randomUUID();
