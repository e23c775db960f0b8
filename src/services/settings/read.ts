import {settingDefinitions} from './definitions';

type Definitions = typeof settingDefinitions;
type ValueOf<Definition> = Definition extends {kind: 'toggle'}
  ? boolean
  : Definition extends {kind: 'choice'; choices: readonly (infer Choice)[]}
    ? Choice
    : string;

export type Settings = {readonly [Name in keyof Definitions]: ValueOf<Definitions[Name]>};

const isAddress = (value: string) => value.startsWith('/') || /^https?:\/\/[^\s/]+/.test(value);

function parse(name: string, written: string): string | boolean {
  const definition = settingDefinitions[name as keyof Definitions] as {
    kind: string;
    choices?: readonly string[];
  };
  const refuse = (expected: string): never => {
    throw new Error(`Build setting ${name} must be ${expected}.`);
  };
  switch (definition.kind) {
    case 'toggle':
      return written === 'true' || (written === 'false' ? false : refuse('"true" or "false"'));
    case 'choice':
      return definition.choices?.includes(written)
        ? written
        : refuse(`one of ${definition.choices?.join(', ')}`);
    case 'address':
      return written.trim().split(/\s+/).every(isAddress) ? written : refuse('an http(s) address or a path');
    default:
      return written;
  }
}

/** Reads all settings from a build's environment. A malformed one stops the build and names itself. */
export function readSettings(environment: Record<string, string | undefined>): Settings {
  const entries = Object.entries(settingDefinitions).map(([name, {defaultValue}]) => {
    const written = environment[name];
    return [name, written === undefined || written === '' ? defaultValue : parse(name, written)];
  });
  return Object.fromEntries(entries);
}

/**
 * The settings of the build under way. A build that doesn't say what it is for counts as production,
 * a development server as development.
 */
export const readBuildSettings = (): Settings =>
  readSettings({APP_ENV: process.env.NODE_ENV === 'development' ? 'development' : undefined, ...process.env});
