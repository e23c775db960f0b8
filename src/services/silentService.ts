/** Tells developers, once, why a service of this build stays silent. Nothing else depends on it. */
export function noteSilentService(service: string, missingSetting: string): void {
  if (process.env.NODE_ENV === 'development') {
    console.info(`${service} is off: the build setting ${missingSetting} is empty.`);
  }
}
