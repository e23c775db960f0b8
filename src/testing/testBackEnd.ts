import AsyncStorage from '@react-native-async-storage/async-storage';
import {runtimeFlags} from '#/services/runtimeFlags';
import {startTestServer} from '../../testServer/server';

type TestServer = Awaited<ReturnType<typeof startTestServer>>;

/** The back-end of one file's tests, over real HTTP. Each test finds it, and the device's storage, as new. */
export function testBackEnd() {
  let server: TestServer;
  beforeAll(async () => {
    server = await startTestServer();
    runtimeFlags.API = server.url;
  });
  afterAll(() => server.close());
  beforeEach(async () => {
    server.reset();
    await AsyncStorage.clear();
  });
  return {
    get control() {
      return server.control;
    },
    get url() {
      return server.url;
    },
    requestsOf: (path: string) => server.control.requests.filter(request => request.path === path),
    reset: () => server.reset(),
  };
}
