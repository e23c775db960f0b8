import {View} from 'react-native';
import {CreditLineUpgradeStatus} from '#/constants/card';
import {copy} from '#/copy/copy';
import type {CreditLineUpgrade} from '#/reducers/root/user';
import {accountsWithoutTovraSelector} from '#/selectors/linkedAccounts';
import {creditLineUpgradeSelector} from '#/selectors/user';
import {formatDollarsDisplay} from '#/services/format';
import {Card} from '#/view/components/rows/Card';
import {Text} from '#/view/components/text/Text';
import {useAppSelector} from '#/view/hooks/store';
import {useAnnouncement} from '#/view/hooks/useAnnouncement';
import IMAGE_SOURCES from '#/view/styles/imageSources';
import {CreditLineUpgradeTeaser} from './CreditLineUpgradeTeaser';
import {CenteredRow, PictureRow, StepNote, StepTitle} from './layout';
import {OnboardingAddMoreAccounts} from './OnboardingAddMoreAccounts';

const {pending, success} = copy.limitIncrease;

/** Offers a higher limit in return for a linked bank, and tells what has become of it. */
export function LineUpgradeOfferStep() {
  const upgrade = useAppSelector(creditLineUpgradeSelector);
  return <View testID="onboarding-line-upgrade-offer">{upgrade && <Offer upgrade={upgrade} />}</View>;
}

function Offer({upgrade}: {upgrade: CreditLineUpgrade}) {
  const accounts = useAppSelector(accountsWithoutTovraSelector);
  const {originalLimit, status, upgradedLimit} = upgrade;
  if (status === CreditLineUpgradeStatus.COMPLETE && upgradedLimit) {
    return <CreditLineUpgradeSuccess originalLimit={originalLimit} upgradedLimit={upgradedLimit} />;
  }
  if (status === CreditLineUpgradeStatus.TECHNICAL_ISSUES) return <CreditLineUpgradePending />;
  return (
    <View testID="limitIncreaseScreen">
      {accounts.length > 0 ? (
        <OnboardingAddMoreAccounts accounts={accounts} />
      ) : (
        <CreditLineUpgradeTeaser {...upgrade} />
      )}
    </View>
  );
}

interface SuccessProps {
  originalLimit: number;
  upgradedLimit: number;
}

function CreditLineUpgradeSuccess({originalLimit, upgradedLimit}: SuccessProps) {
  const limit = formatDollarsDisplay(upgradedLimit);
  useAnnouncement(limit, false);
  return (
    <Card>
      <PictureRow source={IMAGE_SOURCES.sun} />
      <CenteredRow>
        <StepTitle>{success.excited}</StepTitle>
        <Text align="center" color="blue" size="xxl">
          {limit}
        </Text>
      </CenteredRow>
      <CenteredRow padding={[1.5, 2.5, 4]}>
        <StepNote color="lightGray">{success.originally(formatDollarsDisplay(originalLimit))}</StepNote>
        <StepNote color="lightGray">{success.email}</StepNote>
      </CenteredRow>
    </Card>
  );
}

const CreditLineUpgradePending = () => (
  <Card>
    <PictureRow size={200} source={IMAGE_SOURCES.creditLineUpgradeApproved} />
    <CenteredRow padding={[2, 1.5]} withBorder>
      <StepTitle>{pending.confirmation}</StepTitle>
    </CenteredRow>
    <CenteredRow padding={[2, 1.5]} withBorder>
      <Text align="center" color="gray">
        {success.email}
      </Text>
    </CenteredRow>
  </Card>
);
