import {copy} from '#/copy/copy';
import {FontIcon} from '#/view/components/icons/FontIcon';
import type {IconName} from '#/view/components/icons/iconMap';
import {Card} from '#/view/components/rows/Card';
import {CardRow} from '#/view/components/rows/CardRow';
import {Text} from '#/view/components/text/Text';
import IMAGE_SOURCES from '#/view/styles/imageSources';
import {CenteredRow, PictureRow, StepTitle} from './layout';

const texts = copy.onboarding.pushAlerts;

export const PushAlertsStep = () => (
  <Card testID="onboarding-push-alerts">
    <PictureRow source={IMAGE_SOURCES.pushNotifications} />
    <CenteredRow>
      <StepTitle>{texts.body}</StepTitle>
    </CenteredRow>
    <PushAlertExample iconName="ic_circle_dollar" text={texts.cashbackEarned} />
    <PushAlertExample iconName="ic_circle_exclamation" text={texts.fraudAlerts} />
    <PushAlertExample iconName="ic_credit_debt" text={texts.purchaseNotifications} />
    <PushAlertExample iconName="ic_circle_clock" text={texts.upcomingDueDates} withBorder={false} />
  </Card>
);

interface PushAlertExampleProps {
  iconName: IconName;
  text: string;
  withBorder?: boolean;
}

const PushAlertExample = ({iconName, text, withBorder = true}: PushAlertExampleProps) => (
  <CardRow.TwoColumns
    left={<Text color="gray">{text}</Text>}
    leftColProps={{width: '75%'}}
    padding={[2, 1.5]}
    right={<FontIcon iconName={iconName} />}
    rightColProps={{alignItems: 'flex-end', width: '25%'}}
    withBorder={withBorder}
  />
);
