import {settings} from '#/services/settings';

/** The address of a picture by the name of its file. */
export const getImageUrl = (fileName: string) => `${settings.IMAGE_BASE_URL}${fileName}`;
