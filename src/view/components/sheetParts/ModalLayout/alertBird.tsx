import {CustomImage} from '#/view/components/pictures/CustomImage';
import IMAGE_SOURCES from '#/view/styles/imageSources';

/** The picture at the head of a notice. */
export const alertBird = <CustomImage alt="" height={24} source={IMAGE_SOURCES.alertBird} width={24} />;
