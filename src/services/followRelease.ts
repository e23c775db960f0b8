/**
 * A host has only the files of its last release. A page that began before that loads itself again, so that the member
 * gets what it can no longer fetch. While a payment is under way, the browser asks first. It never fails.
 */
export async function followRelease(): Promise<void> {
  try {
    const program = document.querySelector('body > script[src]')?.getAttribute('src');
    const startPage = await (await fetch(location.pathname, {cache: 'no-cache'})).text();
    const [programNow] = startPage.match(/\/_expo\/static\/js\/[^"]+/) ?? [];
    if (program && programNow && programNow !== program) location.reload();
  } catch {
    // Without a network nobody knows.
  }
}
