import {copy} from '#/copy/copy';
import type {CreditLineUpgrade} from '#/reducers/root/user';
import {formatDollarsDisplay} from '#/services/format';
import {Text} from '#/view/components/atoms/Text';
import IMAGE_SOURCES from '#/view/styles/imageSources';
import {Outcome} from './Outcome';
import {offerTracking} from './offerTracking';

const texts = copy.limitIncrease.success;

const newLimitOf = ({upgradedLimit}: CreditLineUpgrade) =>
  Number.isFinite(upgradedLimit) ? `${formatDollarsDisplay(upgradedLimit)}!` : texts.unknownLimit;

export const Success = ({upgrade}: {upgrade: CreditLineUpgrade}) => (
  <Outcome
    notes={[texts.originally(formatDollarsDisplay(upgrade.originalLimit)), texts.email]}
    picture={IMAGE_SOURCES.creditLimitIncrease}
    title={texts.excited}
    tracking={offerTracking(upgrade, 'line_upgrade_success_view')}
  >
    <Text align="center" size="xxl" weight="thick">
      {newLimitOf(upgrade)}
    </Text>
  </Outcome>
);
