import {withoutQueries} from '../logger';
import {runtimeFlags} from '../runtimeFlags';
import {settings} from '../settings';

interface Breadcrumb {
  category?: string;
  data?: Record<string, unknown>;
  message?: string;
}

interface ErrorReport {
  exception?: {values?: {value?: string}[]};
  extra?: Record<string, unknown>;
  request?: {headers?: Record<string, string>; query_string?: unknown; url?: string};
}

/** What a pressed element is called: it may name an address, a purchase or a bank account. */
const LABELS = /\[(?:alt|aria-label|title)=".*?"\]/g;

/** How phones and browsers report alike. Addresses lose their queries, which carry codes and tokens. */
export const makeClientOptions = () => ({
  environment: runtimeFlags.PROD ? 'production' : 'staging',
  release: settings.REVISION || undefined,
  sampleRate: 0.7,
  beforeBreadcrumb: <Crumb extends Breadcrumb>(crumb: Crumb): Crumb | null =>
    // What the console shows is reported by itself where it matters.
    crumb.category === 'console'
      ? null
      : {
          ...crumb,
          data: crumb.data && cleaned(crumb.data),
          message: crumb.message && withoutQueries(crumb.message.replace(LABELS, '')),
        },
  beforeSend<Report extends ErrorReport>(report: Report): Report {
    for (const exception of report.exception?.values ?? []) {
      exception.value = exception.value && withoutQueries(exception.value);
    }
    // A failed call that nobody caught would be sent whole, with its address and the answer.
    delete report.extra?.__serialized__;
    if (report.request) {
      report.request.url = report.request.url && withoutQueries(report.request.url);
      delete report.request.query_string;
      delete report.request.headers?.Referer;
    }
    return report;
  },
});

const cleaned = (data: Record<string, unknown>) =>
  Object.fromEntries(
    Object.entries(data).map(([name, value]) => [
      name,
      typeof value === 'string' ? withoutQueries(value) : value,
    ]),
  );
