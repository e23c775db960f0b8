import IMAGE_SOURCES from '#/view/styles/imageSources';
import {CustomImage} from '../CustomImage';

/** The picture at the head of a notice. */
export const alertBird = <CustomImage alt="" height={24} source={IMAGE_SOURCES.alertBird} width={24} />;
