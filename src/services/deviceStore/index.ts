import AsyncStorage from '@react-native-async-storage/async-storage';
import type {StorageInterface} from '../outsideServices';

export const deviceStore: StorageInterface = {
  get: key => AsyncStorage.getItem(key),
  set: (key, value) => AsyncStorage.setItem(key, value),
  remove: key => AsyncStorage.removeItem(key),
};
