import {trackedPress} from '#/view/components/press/trackedPress';

/** A press handler of the settings, which records the press first. */
export const withOnPressTracking = <Arguments extends unknown[]>(
  trigger: string,
  handler?: (...args: Arguments) => unknown,
) => trackedPress({location: 'settings', trigger}, handler);
