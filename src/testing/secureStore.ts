/** For tests: stands in for the phone's store of secrets, as `jest.mock('expo-secure-store', …)` wants it. */
export const secrets = new Map<string, string>();

export const getItem = (key: string) => secrets.get(key) ?? null;
export const setItem = (key: string, value: string) => void secrets.set(key, value);
export const deleteItemAsync = async (key: string) => void secrets.delete(key);
export const getItemAsync = async (key: string) => getItem(key);
export const setItemAsync = async (key: string, value: string) => setItem(key, value);
