const tables: ((target: string) => boolean)[] = [];

/** The tables of screens and modals lie above the features, which ask through `canOpen` what they hold. */
export const addTargets = (hasTarget: (target: string) => boolean) => void tables.push(hasTarget);

/**
 * Whether a path has a screen or a modal has its content. A control that would lead nowhere is not drawn, so it
 * comes by itself with what it opens.
 */
export const canOpen = (target: string): boolean => tables.some(hasTarget => hasTarget(target));
