import {ExternalLinkManager} from './externalLinkManager';

test('finds the address of an attribution link', () => {
  const getUrl = ExternalLinkManager.getUrlFromBranchEvent;
  expect(getUrl({params: {$canonical_url: '', $desktop_url: 'https://app.tovra.example/app'}})).toBe(
    'https://app.tovra.example/app',
  );
  expect(getUrl({params: {'+non_branch_link': 'https://app.tovra.example/app'}})).toBeNull();
  expect(getUrl({error: 'offline'})).toBeNull();
});
