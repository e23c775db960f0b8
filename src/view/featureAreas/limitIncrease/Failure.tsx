import {copy} from '#/copy/copy';
import IMAGE_SOURCES from '#/view/styles/imageSources';
import {Outcome} from './Outcome';

const texts = copy.limitIncrease.pending;

/** The decision can't fall now. The offer was approved before, so the increase comes all the same, by hand. */
export const Failure = () => (
  <Outcome
    notes={[texts.email]}
    picture={IMAGE_SOURCES.twoHandsPreapproved}
    title={texts.confirmation}
    tracking={{location: 'obl-failure', trigger: 'obl-failure-done'}}
  />
);
