import {readBuildSettings} from '#/services/settings/read';

/** The settings as plain Node sees them, where the test server answers from the fixtures. */
export const buildSettings = readBuildSettings();
