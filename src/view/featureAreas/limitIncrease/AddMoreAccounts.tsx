import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {checkAccountsForDepository} from '#/actions/requests';
import {FETCH_STATUSES} from '#/constants/fetchStatus';
import {copy} from '#/copy/copy';
import {
  accountsHaveDepositorySelector,
  fetchAccountsHaveDepositoryStatusSelector,
} from '#/selectors/institutions';
import type {LinkedAccount} from '#/selectors/linkedAccounts';
import {creditLineUpgradeSelector} from '#/selectors/user';
import {Pressable} from '#/view/components/buttons/Pressable';
import {ErrorLine} from '#/view/components/fields/Form/ErrorLine';
import {trackedPress} from '#/view/components/press/trackedPress';
import {Card} from '#/view/components/rows/Card';
import {CardRow, HeaderLabelText} from '#/view/components/rows/CardRow';
import {LinkAnotherAccountRow} from '#/view/components/widgets/LinkAnotherAccountRow';
import {useAppDispatch, useAppSelector} from '#/view/hooks/store';
import {useBankLinking} from '#/view/hooks/useBankLinking';
import {useLimitDecision} from '#/view/hooks/useLimitDecision';
import {LinkedAccountChecklist} from './LinkedAccountChecklist';
import {offerTracking} from './offerTracking';

const texts = copy.limitIncrease.addMoreAccounts;

/** Lets members with linked accounts start the decision on their limit. */
export function AddMoreAccounts({accounts}: {accounts: readonly LinkedAccount[]}) {
  const upgrade = useAppSelector(creditLineUpgradeSelector);
  const dispatch = useAppDispatch();
  const hasDepository = useAppSelector(accountsHaveDepositorySelector);
  const depositoryStatus = useAppSelector(fetchAccountsHaveDepositoryStatusSelector);
  const [hasAsked, setHasAsked] = useState(false);
  const decision = useLimitDecision();
  const linkBank = useBankLinking();

  const isUnsure = hasAsked && !hasDepository;
  const lacksDepository = isUnsure && depositoryStatus === FETCH_STATUSES.fetched;
  const couldNotRead = isUnsure && depositoryStatus === FETCH_STATUSES.error;
  const isReading = isUnsure && depositoryStatus === FETCH_STATUSES.fetching;
  const isUnderWay = isReading || decision.isUnderWay;
  const reveal = () => {
    if (hasDepository) return decision.start();
    setHasAsked(true);
    if (depositoryStatus === FETCH_STATUSES.error) dispatch(checkAccountsForDepository());
  };
  const linkAnother = trackedPress(offerTracking(upgrade, TRACKING_LOCATION, 'link_another_bank'), linkBank);
  return (
    <Card>
      <CardRow
        label={<HeaderLabelText accessibilityRole="header" text={texts.title} />}
        padding={[2, 1.5]}
        withBorder
      />
      <View style={styles.body}>
        <LinkedAccountChecklist accounts={accounts} />
        <LinkAnotherAccountRow onPress={linkAnother} />
        <ErrorLine
          errorToShow={lacksDepository ? texts.mustHaveDepositoryAccount : copy.genericError}
          hasTopPadding={false}
          showError={lacksDepository || couldNotRead || (decision.hasFailed && !isUnderWay)}
        />
        <Pressable
          color="black"
          fontSize="large"
          isBusy={isUnderWay}
          onPress={reveal}
          sends
          testID="revealIncreaseCreditLimitIncrease"
          text={isUnderWay ? copy.loading : texts.cta}
          tracking={offerTracking(upgrade, TRACKING_LOCATION)}
        />
      </View>
    </Card>
  );
}

const TRACKING_LOCATION = 'line_upgrade_linked_accounts_view';

const styles = StyleSheet.create({
  body: {gap: 16, paddingHorizontal: 26, paddingVertical: 24},
});
