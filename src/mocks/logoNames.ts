/** Merchants whose logos the fixtures show. The pictures are drawn from this table. */
export const logoNames = [
  'Amazon Prime',
  'Banana Republic',
  'Boxed',
  'Chipotle',
  'Delta',
  'Geico',
  'Hulu',
  'Lyft',
  'Netflix',
  'Spotify',
  'Starbucks',
  'Uber',
  'Fernhill Coffee',
  'Harbor Market',
  'Juniper Books',
  'Lumen Optics',
  'Trailhead Gear',
] as const;
export type LogoName = (typeof logoNames)[number];

/** Path of a merchant's logo on the image host: "logos/amazon-prime.png". */
export const logoPath = (name: LogoName) => `logos/${name.toLowerCase().replaceAll(' ', '-')}.png`;

/** Banks of the sample members. Their logos come with the connection, as `bankLogos.json` holds them. */
export const bankNames = [
  'First Example Bank',
  'Example Savings Bank',
  'Example Checking Bank',
  'Example Credit Union',
  'Example Online Bank',
  'Bad Example Bank',
  'Newly Linked Bank',
] as const;
