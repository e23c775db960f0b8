import {readFileSync} from 'node:fs';
import {settings} from '.';
import {settingDefinitions} from './definitions';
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

test('.env.example explains every setting with its default', () => {
  const example = readFileSync('.env.example', 'utf8');
  for (const [name, {about, defaultValue}] of Object.entries(settingDefinitions)) {
    expect(example).toContain(`# ${about}`);
    expect(example).toContain(`#${name}=${defaultValue}\n`);
  }
});
