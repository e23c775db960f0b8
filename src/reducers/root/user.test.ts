import {actionTypes} from '#/actions/actionTypes';
import {partially} from '#/testing/partially';
import {userInitialState, userReducer} from './user';

const reduce = partially(userReducer);

const member = {...userInitialState, authToken: 'session', email: 'old@tovra.example', phone: '6195550123'};

test('a link that carries a session goes before the stored one', () => {
  const start = (payload: object) => reduce(member, {type: actionTypes.INITIALIZE, payload});

  expect(start({authToken: 'stored', urlToken: 'linked', rememberedEmail: null})).toMatchObject({
    authToken: 'linked',
    confirmToken: null,
    email: 'old@tovra.example',
  });
  expect(start({authToken: 'stored', token: 'reset'})).toMatchObject({
    authToken: 'stored',
    confirmToken: 'reset',
  });
});

test('a profile lays its known fields over what is held, but not over the session', () => {
  const payload = {
    authToken: null,
    dateCreated: '2021-01-28T10:00:00Z',
    favoriteColor: 'green',
    firstName: 'Jordan',
  };
  const state = reduce(member, {type: actionTypes.GET_USER_PROFILE_SUCCEEDED, payload});

  expect(state).toEqual({...member, firstName: 'Jordan', dateCreated: new Date(payload.dateCreated)});
});

test('an accepted change takes the submitted values, and a new session only when there is one', () => {
  const values = {email: 'new@tovra.example', emailConfirmation: 'new@tovra.example'};
  const update = (payload?: object) =>
    reduce(member, {type: actionTypes.UPDATE_USER_SUCCEEDED, payload, requestValues: {values}});

  expect(update()).toEqual({...member, email: 'new@tovra.example'});
  expect(update({token: 'renewed'}).authToken).toBe('renewed');
});
