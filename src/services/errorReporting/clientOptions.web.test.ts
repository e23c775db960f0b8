import * as Sentry from '@sentry/browser';
import {makeClientOptions} from './clientOptions';

test('a report leaves out the answer of a failed call, addresses’ queries and the labels of controls', async () => {
  const sent: string[] = [];
  Sentry.init({
    ...makeClientOptions(),
    dsn: 'https://key@reports.tovra.example/1',
    sampleRate: 1,
    transport: () => ({
      flush: async () => true,
      send: async envelope => {
        sent.push(JSON.stringify(envelope));
        return {};
      },
    }),
  });
  window.history.replaceState(null, '', '/confirm?token=SECRET');
  document.body.innerHTML = '<button aria-label="Goes to mailto:SECRET">Write</button>';
  document.querySelector('button')!.click();
  Sentry.addBreadcrumb({category: 'fetch', data: {url: 'https://api.tovra.example/api/mfa?code=SECRET'}});

  Sentry.captureException({body: {reason: 'SECRET'}, status: 403, url: '/api/mfa?phone=SECRET'});
  Sentry.captureException(new Error('No page at /confirm?token=SECRET'));
  await Sentry.flush();

  const reports = sent.filter(envelope => envelope.includes('"exception"'));
  expect(reports).toHaveLength(2);
  expect(reports[1]).toMatch(/button.*\/api\/mfa.*|\/api\/mfa.*button/);
  expect(reports.join()).not.toContain('SECRET');
});
