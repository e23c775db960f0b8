const MINUTE_MS = 60_000;

interface ElapsedTimeWords {
  now: string;
  singleMinute: string;
  minutes: string;
  singleHour: string;
  hours: string;
}

/** How long ago something was, for things of today: "5m ago", or "5 minutes ago" with words for it. */
export function getPreciseFormatDisplayText(date: Date, words?: ElapsedTimeWords): string {
  const minutes = Math.floor((Date.now() - date.getTime()) / MINUTE_MS);
  if (minutes <= 0) return words?.now ?? 'Just now';

  const hours = Math.floor(minutes / 60);
  if (!words) return hours ? `${hours}h ago` : `${minutes}m ago`;
  return hours
    ? `${hours} ${hours === 1 ? words.singleHour : words.hours} ago`
    : `${minutes} ${minutes === 1 ? words.singleMinute : words.minutes} ago`;
}
