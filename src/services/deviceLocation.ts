import {
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location';

export interface Position {
  latitude: number;
  longitude: number;
}

/** Where the phone is. It tells only while the application is in use, and only if the member allows it. */
export const deviceLocation = {
  getPermission: async () => (await getForegroundPermissionsAsync()).status,
  /** Has the system ask the member, who is asked once. */
  requestPermission: async () => (await requestForegroundPermissionsAsync()).status,
  async getPosition(): Promise<Position> {
    const {latitude, longitude} = (await getCurrentPositionAsync()).coords;
    return {latitude, longitude};
  },
};
