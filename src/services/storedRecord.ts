import {logError} from './logger';
import {outsideServices} from './outsideServices';

/**
 * A record that outlives a reload of the page: members leave it to sign in at a bank. None of its functions rejects, so
 * that callers need not wait for them.
 */
export function storedRecord<Value extends object>(key: string) {
  return {
    async get(): Promise<Value | null> {
      try {
        const text = await outsideServices.storageInterface?.get(key);
        return text ? JSON.parse(text) : null;
      } catch (error) {
        logError(error, `Reading ${key}`);
        return null;
      }
    },
    async set(value: Value): Promise<void> {
      try {
        await outsideServices.storageInterface?.set(key, JSON.stringify(value));
      } catch (error) {
        logError(error, `Storing ${key}`);
      }
    },
    async clear(): Promise<void> {
      try {
        await outsideServices.storageInterface?.remove(key);
      } catch (error) {
        logError(error, `Removing ${key}`);
      }
    },
  };
}
