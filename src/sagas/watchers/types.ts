import type {AppAction} from '#/actions/types';

// biome-ignore lint/suspicious/noExplicitAny: a task says itself which action it takes
type Task = (action: any) => Generator;

export interface OnActions {
  types: AppAction['type'] | readonly AppAction['type'][];
  /**
   * `every` action starts a run of its own. Of `latest` only the newest run goes on. With `first`, actions that
   * arrive during a run are dropped.
   */
  mode: 'every' | 'latest' | 'first';
  task: Task;
  /**
   * A sign-out ends every run, so that nothing of one member is sent, told or stored for the next. This is for what
   * signs in or out, and for what concerns no member.
   */
  outlivesSession?: boolean | ((action: AppAction) => boolean);
}

interface FromTheStart {
  /** A task that lives as long as the store and waits for things itself. */
  mode: 'always';
  task: () => Generator;
}

/** What starts a background task. A run that fails is logged and ends; the watcher goes on. */
export type Watcher = OnActions | FromTheStart;
