import {runtimeFlags} from '#/services/runtimeFlags';
import {initialValuesFor} from './initialValues';

test('a test build fills in a sample member, the live application never does', () => {
  runtimeFlags.PROD = false;
  expect(initialValuesFor('maya@example.com').email).toMatch(/^persona_201@/);
  runtimeFlags.PROD = true;
  expect(initialValuesFor('maya@example.com')).toEqual({
    email: 'maya@example.com',
    password: '',
    shouldRememberEmail: true,
  });
});
