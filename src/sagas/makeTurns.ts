import {call} from 'typed-redux-saga';

/** Gives what runs tasks one by one, in their order: each begins once the one before has ended. */
export function makeTurns() {
  let lastTurn: Promise<unknown> = Promise.resolve();

  return function* inTurn<Args extends unknown[], Result>(
    task: (...args: Args) => Generator<unknown, Result>,
    ...args: Args
  ) {
    const turnBefore = lastTurn;
    let endTurn = () => {};
    lastTurn = new Promise<void>(resolve => {
      endTurn = resolve;
    });
    try {
      yield* call(() => turnBefore);
      return yield* call(task, ...args);
    } finally {
      endTurn();
    }
  };
}
