import {fatalErrorText} from '#/copy/messages';
import {Card} from '#/view/components/rows/Card';
import {BaseCardRow} from '#/view/components/rows/CardRow/BaseCardRow';
import {LabelText} from '#/view/components/rows/CardRow/labels';

interface ErrorCardProps {
  message?: string;
  testID?: string;
}

/** Apologises in place of what could not be shown. */
export const ErrorCard = ({message = fatalErrorText, testID}: ErrorCardProps) => (
  <Card backgroundColor="lighterGrayEEE" testID={testID}>
    <BaseCardRow label={<LabelText accessibilityRole="alert" text={message} />} />
  </Card>
);
