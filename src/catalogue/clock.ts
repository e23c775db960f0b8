const RealDate = globalThis.Date;

/** Stops the clock of the whole process at a date; without one it runs again. */
export function stopClock(date?: Date): void {
  const time = date?.getTime();
  globalThis.Date =
    time === undefined
      ? RealDate
      : new Proxy(RealDate, {
          construct: (_, values) => Reflect.construct(RealDate, values.length === 0 ? [time] : values),
          get: (_, name) => (name === 'now' ? () => time : Reflect.get(RealDate, name)),
        });
}
