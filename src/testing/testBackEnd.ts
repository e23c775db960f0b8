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
    /** Ends once no request has come for a while. On a busy machine little happens during one long wait. */
    async atRest() {
      for (let count = 0, waits = 0; waits < 30; waits += 1) {
        await wait(5);
        if (count !== server.control.requests.length) waits = 0;
        count = server.control.requests.length;
      }
    },
  };
}
