import {startTestServer} from '../../testServer/server';
import {uploadFileToPresignedS3Url} from './uploadFile';

test('a document goes to the file store with its fields first, and a refusal says why', async () => {
  const server = await startTestServer();
  const upload = {
    fields: {key: 'a/b.txt', acl: 'private'},
    url: `${server.url}uploads`,
    file: new File(['my statement'], 'b.txt', {type: 'text/plain'}),
  };
  await expect(uploadFileToPresignedS3Url(upload)).resolves.toBe('File Uploaded success!');
  const [{headers, body}] = server.control.requests as [(typeof server.control.requests)[0]];
  expect(headers.authorization).toBeUndefined();
  expect(body).toMatch(/name="key".*a\/b\.txt.*name="acl".*name="file"; filename="b\.txt".*my statement/s);

  server.control.addRule({status: 403, body: 'expired'});
  await expect(uploadFileToPresignedS3Url(upload)).rejects.toMatchObject({body: 'expired', status: 403});
  await server.close();
  jest.spyOn(console, 'error').mockImplementation(() => {});
  await expect(uploadFileToPresignedS3Url(upload)).rejects.toMatchObject({body: '', status: 0});
});
