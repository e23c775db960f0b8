import {type IncomingMessage, request} from 'node:http';
import {text} from 'node:stream/consumers';

/** For tests as on a phone, whose own `fetch` has no network behind it. */
export const nodeFetch = ((
  url: string,
  {body, headers, method}: {body?: string; headers: object; method: string},
) =>
  new Promise((resolve, reject) => {
    const onResponse = async (response: IncomingMessage) => {
      const answer = await text(response);
      const status = response.statusCode ?? 0;
      resolve({ok: status < 300, status, text: async () => answer});
    };
    request(url, {headers: {...headers}, method}, onResponse)
      .on('error', reject)
      .end(body);
  })) as unknown as typeof fetch;
