import type {ReactNode} from 'react';
import {Card} from './Card';
import {CardRow, type CardRowProps} from './CardRow';

interface FeatureCardProps extends Pick<CardRowProps, 'padding'> {
  label?: ReactNode;
  image: ReactNode;
  /** For what is yet to come. */
  disabled?: boolean;
}

/** Presents a feature: words at the left, a picture at the right. */
export const FeatureCard = ({disabled = false, image, label, padding = [2, 1.5]}: FeatureCardProps) => (
  <Card {...(disabled && {backgroundColor: 'lightestGray2', borderColor: 'lighterGrayEEE'})}>
    <CardRow label={label} padding={padding} value={image} />
  </Card>
);
