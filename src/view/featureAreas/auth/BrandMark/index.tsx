import {CustomImage} from '#/view/components/pictures/CustomImage';
import IMAGE_SOURCES from '#/view/styles/imageSources';
import type {BrandMarkProps} from './types';

export const BrandMark = ({alt = '', opacity, size}: BrandMarkProps) => (
  <CustomImage alt={alt} height={size} opacity={opacity} source={IMAGE_SOURCES.brandMark} width={size} />
);
