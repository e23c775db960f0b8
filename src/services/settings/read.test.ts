import {settings} from '.';
import {readSettings} from './read';

test('a malformed setting stops the build and names itself', () => {
  expect(() => readSettings({TOVRA_API_PROD: 'api.tovra'})).toThrow('TOVRA_API_PROD');
  expect(() => readSettings({COMPONENT_CATALOGUE: 'yes'})).toThrow('COMPONENT_CATALOGUE');
  expect(() => readSettings({APP_ENV: 'live'})).toThrow('APP_ENV');
});

test('an empty setting keeps its default, a set one replaces it', () => {
  expect(readSettings({APP_ENV: '', COMPONENT_CATALOGUE: 'true'})).toMatchObject({
    APP_ENV: 'production',
    COMPONENT_CATALOGUE: true,
  });
  expect(settings.TOVRA_API_DEV).toBe('http://localhost:5000/');
});
