import {CustomImage} from '#/view/components/pictures/CustomImage';
import {ModalImageWrapper} from '#/view/components/sheetParts/ModalImageWrapper';
import IMAGE_SOURCES from '#/view/styles/imageSources';

export const AutopayPicture = () => (
  <ModalImageWrapper>
    <CustomImage alt="" height={143} source={IMAGE_SOURCES.autopayIntro} width={143} />
  </ModalImageWrapper>
);
