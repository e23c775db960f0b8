import {runtimeFlags} from '#/services/runtimeFlags';
import {AsyncStorage} from '#/services/storage';
import {startTestServer} from '../../testServer/server';
import {wait} from './testStore';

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
    /** Ends once no request has come for a while. */
    async atRest() {
      for (let count = -1; count !== server.control.requests.length; ) {
        count = server.control.requests.length;
        await wait(150);
      }
    },
  };
}
