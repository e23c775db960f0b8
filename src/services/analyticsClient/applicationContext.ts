/** Tells our events apart from those of the other pages that write to the same service. */
export const withApplicationContext = (properties?: Record<string, unknown>) => ({
  ...properties,
  applicationContext: 'dashboard',
});
