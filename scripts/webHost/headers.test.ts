import {readSettings} from '../../src/services/settings/read';
import {makeHeaderRules} from './headers';

const policyOf = (environment: Record<string, string>) => {
  const rules = makeHeaderRules(readSettings(environment), []);
  const directives = rules['/*']?.['Content-Security-Policy']?.split('; ') ?? [];
  return Object.fromEntries(directives.map(text => [text.split(' ')[0], text.split(' ').slice(1)]));
};

test('the live site talks to its own back-end and to nobody that the settings do not name', () => {
  const policy = policyOf({TOVRA_API_PROD: 'https://api.ex.test/v3/', DOCUMENT_UPLOAD_HOST: '/documents'});
  expect(policy['connect-src']).toEqual(["'self'", 'https://api.ex.test', 'https://production.plaid.com']);
  expect(policy['script-src']).toEqual(["'self'", 'https://cdn.plaid.com/link/v2/stable/link-initialize.js']);
});

test('services that the settings name may be reached, and no key gets into the policy', () => {
  const policy = policyOf({
    PAGE_RECORDING_HOSTS: 'https://recorder.test https://records.test',
    SEGMENT_WEB_PROD: 'write-key',
    SENTRY_PUBLIC_DSN_WEB_PROD: 'https://public-key@errors.test/17',
  });
  const recorder = ['https://recorder.test', 'https://records.test'];
  expect(policy['connect-src']).toEqual(
    expect.arrayContaining(['https://api.segment.io', 'https://errors.test', ...recorder]),
  );
  expect(policy['script-src']).toEqual(expect.arrayContaining(recorder));
  expect(JSON.stringify(policy)).not.toMatch(/-key/);
});
