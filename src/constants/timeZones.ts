const wallClocks = new Map<string, Intl.DateTimeFormat>();

function wallClockOf(timeZone: string) {
  let wallClock = wallClocks.get(timeZone);
  if (!wallClock) {
    // Only fields that the phones' script engine knows too; it has neither offset names nor parts on iOS.
    wallClock = new Intl.DateTimeFormat('en-US', {
      timeZone,
      hour12: false,
      year: 'numeric',
      month: 'numeric',
      day: 'numeric',
      hour: 'numeric',
      minute: 'numeric',
      second: 'numeric',
    });
    wallClocks.set(timeZone, wallClock);
  }
  return wallClock;
}

/** How far the zone's wall clock is ahead of UTC at an instant. */
function offsetMs(timeZone: string, instant: number): number {
  const fields = wallClockOf(timeZone).format(instant).match(/\d+/g)!.map(Number);
  const [month, day, year, hour, minute, second] = fields as [number, number, number, number, number, number];
  // Some engines write midnight as 24.
  const wallTime = Date.UTC(year, month - 1, day, hour % 24, minute, second);
  return wallTime - Math.floor(instant / 1000) * 1000;
}

/** A date whose fields read, on this device, as the wall clock of the zone does at the instant. */
export function utcToZonedTime(instant: Date | number, timeZone: string): Date {
  const time = Number(instant);
  const wallTime = new Date(time + offsetMs(timeZone, time));
  return new Date(
    wallTime.getUTCFullYear(),
    wallTime.getUTCMonth(),
    wallTime.getUTCDate(),
    wallTime.getUTCHours(),
    wallTime.getUTCMinutes(),
    wallTime.getUTCSeconds(),
    wallTime.getUTCMilliseconds(),
  );
}

/**
 * The instant at which the wall clock of the zone shows the date's fields. An hour that the zone skips in
 * spring counts on from the time before it, as the device's own clock does.
 */
export function zonedTimeToUtc(date: Date, timeZone: string): Date {
  const wallTime = Date.UTC(
    date.getFullYear(),
    date.getMonth(),
    date.getDate(),
    date.getHours(),
    date.getMinutes(),
    date.getSeconds(),
    date.getMilliseconds(),
  );
  const firstGuess = wallTime - offsetMs(timeZone, wallTime);
  const offset = offsetMs(timeZone, firstGuess);
  const secondGuess = wallTime - offset;
  return new Date(offsetMs(timeZone, secondGuess) === offset ? secondGuess : firstGuess);
}
