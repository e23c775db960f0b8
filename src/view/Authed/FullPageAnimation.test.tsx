import {Provider} from 'react-redux';
import {legacy_createStore} from 'redux';
import {actionTypes} from '#/actions/actionTypes';
import {initialState, rootReducer} from '#/reducers/root';
import {act, render, waitFor} from '#/testing';
import * as motion from '#/view/styles/motion';
import {FullPageAnimationWrapper} from './FullPageAnimation';

let endAnimation: (() => void) | undefined;
jest.mock('lottie-react-native', () => ({
  __esModule: true,
  default: ({onAnimationFinish}: {onAnimationFinish: () => void}) => {
    endAnimation = onAnimationFinish;
    return null;
  },
}));
jest.mock('lottie-web/build/player/lottie_light', () => ({
  __esModule: true,
  default: {
    loadAnimation: () => ({
      addEventListener: (event: string, listener: () => void) => {
        if (event === 'complete') endAnimation = listener;
      },
      destroy: () => {},
      goToAndStop: () => {},
    }),
  },
}));

async function celebrate({isMotionReduced}: {isMotionReduced: boolean}) {
  jest.spyOn(motion, 'useReducedMotion').mockReturnValue(isMotionReduced);
  endAnimation = undefined;
  const store = legacy_createStore(rootReducer, initialState);
  store.dispatch({type: actionTypes.TRIGGER_CONFETTI_ANIMATION});
  await render(
    <Provider store={store}>
      <FullPageAnimationWrapper />
    </Provider>,
  );
  return () => store.getState().meta.fullPageAnimations.animationType;
}

test('confetti goes when it has been played', async () => {
  const playing = await celebrate({isMotionReduced: false});
  await waitFor(() => expect(endAnimation).toBeDefined());
  expect(playing()).toBe('CONFETTI');
  await act(async () => endAnimation?.());
  expect(playing()).toBeNull();
});

test('with less motion nothing plays and nothing waits', async () => {
  const playing = await celebrate({isMotionReduced: true});
  await waitFor(() => expect(playing()).toBeNull());
});
