/*
 * Checks that both sign-in parameters leave addresses and nested records, while everything else
 * keeps its exact spelling.
 */
import {withoutLinkTokens, withoutTokensInside} from './linkTokens';

// In the third address %54 decodes to T, so names must be compared decoded, and repetitions go
// too. After a # a question mark starts no query.
test.each([
  ['/confirm?token=secret', '/confirm'],
  ['/confirm?a=1&token=secret&b=%2F#top', '/confirm?a=1&b=%2F#top'],
  ['/app/verify-id?url%54oken=secret&urlToken=again&a=1', '/app/verify-id?a=1'],
  ['/app?mytoken=1&x', '/app?mytoken=1&x'],
  ['/app#?token=1', '/app#?token=1'],
])('%s is kept as %s', (address, kept) => {
  expect(withoutLinkTokens(address)).toBe(kept);
});

test('what a link carried is recorded without tokens, also those in its addresses', () => {
  const params = {
    $canonical_url: 'https://app.tovra.example/confirm?token=secret&source=mail',
    '+is_first_session': false,
    custom: {token: 'secret', step: 2},
    urlToken: 'secret',
  };
  expect(withoutTokensInside(params)).toEqual({
    $canonical_url: 'https://app.tovra.example/confirm?source=mail',
    '+is_first_session': false,
    custom: {step: 2},
  });
});
