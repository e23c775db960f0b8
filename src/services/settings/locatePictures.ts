import {buildConfig} from '../buildConfig';
import {joinAddress} from '../urls';
import type {Settings} from './read';

/** Phones have no host of their own: a path leads them to the web application of the same build. */
export function locatePictures(settings: Settings): string {
  const {APP_ENV, IMAGE_BASE_URL, LOCALHOST_BASE_PATH, PROD_BASE_PATH, STAGING_BASE_PATH} = settings;
  const {hostUri} = buildConfig;
  const host = {
    // A phone in the hand reaches the developer's machine by the address that it has the program from.
    development: hostUri ? `http://${hostUri}` : LOCALHOST_BASE_PATH,
    production: PROD_BASE_PATH,
    staging: STAGING_BASE_PATH,
  }[APP_ENV];
  return IMAGE_BASE_URL.startsWith('/') ? joinAddress(host, IMAGE_BASE_URL) : IMAGE_BASE_URL;
}
