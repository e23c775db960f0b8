/*
 * Checks how names become event names, and that a failing analytics client does not reach the code
 * that records an event.
 */
import {initialize} from '#/services/telemetry';
import {analyticsEvents, formatEvent} from './analyticsEvents';

// In "XMLRequest" the run of capitals gives back its R, as a small letter follows it, which leaves
// "XML" and "Request".
test.each([
  ['loginWithMfaForm', 'login_with_mfa_form'],
  ['XMLRequest', 'xml_request'],
  ['zentV2 challenges', 'zent_v_2_challenges'],
])('%s is the event name %s', (name, event) => {
  expect(formatEvent(name)).toBe(event);
});

test('an event never disturbs its caller, whenever the analytics client fails', async () => {
  // Rejects the first call only; the later implementation throws at once, so both ways of failing
  // are covered.
  const track = jest.fn().mockRejectedValueOnce(new Error('offline'));
  initialize({
    segmentInterface: {
      track,
      identify: jest.fn(),
      reset: jest.fn(),
      screen: jest.fn(),
      user: {get: jest.fn()},
    },
    storageInterface: {get: async () => null, set: async () => {}, remove: async () => {}},
  });
  analyticsEvents.FORCED_UPDATE.REDIRECT_TO_APP_STORES.record({appStoreUrl: 'https://store'});
  expect(track).toHaveBeenCalledWith('forced_update_redirected_to_app_stores', {
    appStoreUrl: 'https://store',
  });
  track.mockImplementation(() => {
    throw new Error('broken');
  });
  expect(() => analyticsEvents.UI_LOADED.record()).not.toThrow();
});
