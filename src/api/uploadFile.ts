import {shouldMock} from '#/mocks/mockSwitch';
import type {HttpFailure} from '#/services/http';

const UPLOADED = 'File Uploaded success!';

interface PresignedUpload {
  fields: Record<string, string>;
  url: string;
  /** A browser's file, or a phone's by its address. */
  file: Blob | {uri: string; name: string; type: string};
}

/**
 * Puts a file straight into the file store, which must not see the session token. A refusal comes as an
 * `HttpFailure` whose body is the store's own text. `fetch` won't do: on phones it cannot send a file by its address.
 */
export async function uploadFileToPresignedS3Url({fields, url, file}: PresignedUpload): Promise<string> {
  if (await shouldMock()) return UPLOADED;
  const form = new FormData();
  for (const [name, value] of Object.entries(fields)) form.append(name, value);
  form.append('file', file as Blob);
  return new Promise((resolve, reject) => {
    const request = new XMLHttpRequest();
    request.onloadend = () => {
      const {status, responseText} = request;
      if (status === 200 || status === 204) resolve(UPLOADED);
      else reject({body: responseText, status, url} satisfies HttpFailure);
    };
    request.open('POST', url);
    request.send(form);
  });
}
