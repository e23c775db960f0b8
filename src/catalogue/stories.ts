import {mapValues} from 'es-toolkit/object';
import type {ComponentType, ReactNode} from 'react';

/**
 * Some states of one component. A `stories.tsx` beside the component exports a list of groups by default, and the
 * catalogue finds it there.
 */
export interface StoryGroup {
  /**
   * Shelf and component, joined by "/". Groups with the same title show together. Written out, since release
   * builds shorten the names of functions.
   */
  title: string;
  /** From the inside out. */
  decorators?: readonly Decorator[];
  parameters?: StoryParameters;
  /** By name, in the order of showing. */
  stories: Readonly<Record<string, ComponentType>>;
}

/** One story for each case of a table. */
export const storiesOf = <Name extends string, Case>(
  cases: Readonly<Record<Name, Case>>,
  draw: (one: Case, name: Name) => ReactNode,
): StoryGroup['stories'] => mapValues(cases, (one, name) => () => draw(one, name));

/** Puts a story into its surroundings: a frame, a store, a theme. */
export type Decorator = ComponentType<{children: ReactNode} & StoryParameters>;

interface StoryParameters {
  /** For `withMockedDate`: the date at which the clock stands. What is no date lets it run. */
  mockedDate?: unknown;
}
