import {buildConfig} from '../buildConfig';
import {locatePictures} from './locatePictures';
import {readSettings} from './read';

afterEach(() => {
  delete buildConfig.hostUri;
});

test.each([
  ['production', {}, 'https://app.tovra.example/images/'],
  ['staging', {}, 'https://app.staging.tovra.example/images/'],
  ['development', {}, 'http://localhost:8000/images/'],
  ['development', {hostUri: '10.0.0.7:8081'}, 'http://10.0.0.7:8081/images/'],
])('in %s with %j a path of pictures leads to %s', (APP_ENV, config, address) => {
  Object.assign(buildConfig, config);
  expect(locatePictures(readSettings({APP_ENV}))).toBe(address);
});

test('a host of the pictures’ own stays', () => {
  const IMAGE_BASE_URL = 'https://pictures.tovra.example/';
  expect(locatePictures(readSettings({IMAGE_BASE_URL}))).toBe(IMAGE_BASE_URL);
});
