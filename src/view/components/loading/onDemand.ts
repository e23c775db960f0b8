import {retry} from 'es-toolkit/function';
import {type ComponentType, createElement, lazy} from 'react';
import {followRelease} from '#/services/followRelease';

const preloads: (() => Promise<unknown>)[] = [];

/**
 * A component whose code is fetched when it first shows, or before that by `preload`, which tries once. What shows tries
 * again for a minute: a tunnel or a lift must not cost the member the page until the next reload.
 */
export function onDemand<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  let loaded: {default: ComponentType<Props>} | undefined;
  async function preload() {
    loaded ??= {default: await load()};
    return loaded;
  }
  preloads.push(preload);

  const shouldRetry = () => {
    followRelease();
    return true;
  };
  const fetchPatiently = () => retry(preload, {delay: 1000, retries: 60, shouldRetry});
  const lazyPart = () => lazy(() => (loaded ? answerAtOnce(loaded) : fetchPatiently().catch(failOnce)));
  let Part = lazyPart();
  /** React keeps a failure for good. Once it has shown, the next visit fetches anew. */
  function failOnce(error: unknown): never {
    setTimeout(() => {
      Part = lazyPart();
    }, 1000);
    throw error;
  }
  return Object.assign((props: Props) => createElement(Part, props), {preload});
}

/** Fetches whatever has not shown yet, one after the other. What fails is fetched when it shows. */
export async function preloadAll(): Promise<void> {
  // The list grows meanwhile: a page may have such parts itself.
  for (const preload of preloads) await preload().catch(() => {});
}

/** What comes even a moment late, React holds back for 300 ms. A promise always does. */
const answerAtOnce = <Answer>(answer: Answer) =>
  // biome-ignore lint/suspicious/noThenProperty: React asks for a promise, and needs no more of one than this
  ({then: (take: (answer: Answer) => void) => take(answer)}) as unknown as Promise<Answer>;
