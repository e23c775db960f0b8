import {buildConfig} from '../buildConfig';
import {readSettings, type Settings} from './read';

/** The settings that the build was made with; `app.config.ts` reads them and hands them over. */
export const settings: Settings = {...readSettings({}), ...buildConfig.extra?.settings};
