import type {ComponentType, ReactNode} from 'react';

/**
 * Stories of one component. A component's folder holds a `stories.tsx` that exports a list of them, and the
 * catalogue finds it there:
 *
 *     export const stories: StoryGroup[] = [
 *       {
 *         title: 'Atoms/Toggle',
 *         decorators: [withWrapper({width: 350})],
 *         stories: {
 *           on: () => <Toggle accessibilityLabel="Alerts" active onPress={action('onPress')} />,
 *         },
 *       },
 *     ];
 */
export interface StoryGroup {
  /**
   * Shelf and component, joined by "/". Groups of one title show together. Written out, since release builds
   * shorten the names of functions.
   */
  title: string;
  /** The first stands closest to the story, the last outermost. */
  decorators?: readonly Decorator[];
  parameters?: StoryParameters;
  /** By name, in the order in which they show. */
  stories: Readonly<Record<string, ComponentType>>;
}

/** Puts something around a story that it needs, such as a store or a frame. */
export type Decorator = (story: ReactNode, parameters: StoryParameters) => ReactNode;

export interface StoryParameters {
  /** For `withMockedDate`: the date at which the clock stands. Anything else lets it run. */
  mockedDate?: unknown;
}
