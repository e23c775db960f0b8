import {Provider} from 'react-redux';
import {legacy_createStore} from 'redux';
import {activateModal} from '#/actions/creators';
import type {AppAction} from '#/actions/types';
import {FETCH_STATUS} from '#/constants/fetchStatus';
import {ModalName} from '#/constants/modalNames';
import {initialState, rootReducer} from '#/reducers/root';
import type {RootState} from '#/reducers/root/types';
import {act, press, render, screen} from '#/testing';
import {stateAfter} from '#/testing/stateAfter';
import {PortalProvider} from '#/view/components/sheetParts/Portal';
import {PostRoutePerksModals} from './PostRoutePerksModals';

jest.mock('#/view/components/pictures/Animation', () => ({Animation: () => null}));
jest.mock('#/services/openSheets', () => ({
  noteOpenSheet: () => () => {},
  whenNoSheetIsOpen: (callback: () => void) => {
    callback();
    return () => {};
  },
}));

const INTRO = /^Get 1% to 1.5% cash back/;
const TIER = /You unlocked 1.25% cash back/;

/** A member of the second programme at its second rate, who has seen no notice yet. */
function createMember(): RootState {
  const state = stateAfter({
    GET_CARD_PROGRAM_SUCCEEDED: {cardProgram: 2},
    GET_CASHBACK_SUCCEEDED: {balance: 0, rate: 0.0125},
    GET_PRODUCT_INTERACTIONS_SUCCEEDED: {productInteractions: []},
  });
  const operations = Object.entries(state.meta.boundaryOperations).map(([name, operation]) => [
    name,
    {...operation, status: FETCH_STATUS.SUCCESS},
  ]);
  const meta = {...state.meta, boundaryOperations: Object.fromEntries(operations)};
  return {...state, meta};
}

async function openPage(state: RootState) {
  const requests: string[] = [];
  const store = legacy_createStore((current: RootState | undefined, action: AppAction) => {
    if (action.type === 'CREATE_PRODUCT_INTERACTION') requests.push(action.payload.values.name);
    return rootReducer(current, action);
  }, state as never);
  await render(
    <Provider store={store}>
      <PortalProvider>
        <PostRoutePerksModals />
      </PortalProvider>
    </Provider>,
  );
  return {requests, store};
}

const pressText = (text: string) => act(async () => press(screen.getByText(text)));

test('each notice that is due shows once, after the one before, and is remembered at once', async () => {
  const {requests, store} = await openPage(createMember());
  expect(screen.getByText(INTRO)).toBeTruthy();
  expect(screen.queryByText(TIER)).toBeNull();
  expect(requests).toEqual(['perks_welcome']);
  await pressText('Got it');
  expect(screen.queryByText(INTRO)).toBeNull();
  expect(screen.getByText(TIER)).toBeTruthy();
  await pressText('Awesome');
  expect(screen.queryByText(TIER)).toBeNull();
  expect(requests).toEqual(['perks_welcome', 'cashback_tier_1_unlocked']);
  expect(store.getState().productInteractions).toHaveProperty('perks_welcome');
});

test('staff who look at the page see each notice once, and leave it to the member', async () => {
  const member = createMember();
  const auth = {...member.meta.auth, impersonatorName: 'Sam Staff'};
  const {requests} = await openPage({...member, meta: {...member.meta, auth}});
  await pressText('Got it');
  await pressText('Awesome');
  expect(screen.queryByText(INTRO)).toBeNull();
  expect(requests).toEqual([]);
});

test('nothing comes over a sheet that is open already, nor before it is known what the member has seen', async () => {
  const member = createMember();
  const withSheet = rootReducer(member, activateModal({modalName: ModalName.vantageScore}) as AppAction);
  await openPage(withSheet);
  expect(screen.queryByText(INTRO)).toBeNull();
  await openPage({...member, meta: initialState.meta});
  expect(screen.queryByText(INTRO)).toBeNull();
});
