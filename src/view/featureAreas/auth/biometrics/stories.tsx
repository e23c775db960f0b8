import {withMockStore} from '#/catalogue/decorators';
import {initialState} from '#/catalogue/initialState';
import type {StoryGroup} from '#/catalogue/stories';
import {Biometrics} from './Biometrics';

const {auth} = initialState.meta;
const biometrics = {...auth.biometrics, enabled: true, type: 'face'} as const;
const member = {...initialState.user, isAuthTokenValid: true};

const stories: StoryGroup[] = [
  {
    title: 'Sign-in/Biometrics',
    decorators: [withMockStore({meta: {...initialState.meta, auth: {...auth, biometrics}}, user: member})],
    stories: {face: () => <Biometrics />},
  },
];

export default stories;
