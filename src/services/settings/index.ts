import {buildConfig} from '../buildConfig';
import {locatePictures} from './locatePictures';
import {readSettings, type Settings} from './read';

const written: Settings = {...readSettings({}), ...buildConfig.extra?.settings};

/** The settings that the build was made with; `app.config.ts` reads them and hands them over. */
export const settings: Settings = {...written, IMAGE_BASE_URL: locatePictures(written)};
