import {CustomImage} from '#/view/components/pictures/CustomImage';
import IMAGE_SOURCES from '#/view/styles/imageSources';
import {PICTURE_SIZE} from './PerksNoticeLayout';

export const PiggyBank = () => (
  <CustomImage alt="" height={PICTURE_SIZE} source={IMAGE_SOURCES.piggyBank} width={PICTURE_SIZE} />
);
