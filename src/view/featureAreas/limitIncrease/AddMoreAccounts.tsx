import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {checkAccountsForDepository, startCreditLineUpgradeEvaluation} from '#/actions/requests';
import {CreditLineUpgradeStatus} from '#/constants/card';
import {FETCH_STATUSES} from '#/constants/fetchStatus';
import {copy} from '#/copy/copy';
import {
  accountsHaveDepositorySelector,
  fetchAccountsHaveDepositoryStatusSelector,
} from '#/selectors/institutions';
import type {LinkedAccount} from '#/selectors/linkedAccounts';
import {creditLineUpgradeSelector} from '#/selectors/user';
import {Card} from '#/view/components/atoms/Card';
import {CardRow, HeaderLabelText} from '#/view/components/atoms/CardRow';
import {ErrorLine} from '#/view/components/atoms/Form/ErrorLine';
import {Pressable} from '#/view/components/atoms/Pressable';
import {trackedPress} from '#/view/components/atoms/trackedPress';
import {LinkAnotherAccountRow} from '#/view/components/ui/LinkAnotherAccountRow';
import {useAppDispatch, useAppSelector, useRequest} from '#/view/hooks';
import {useBankLinking} from '#/view/hooks/useBankLinking';
import {LinkedAccountChecklist} from './LinkedAccountChecklist';
import {offerTracking} from './offerTracking';

const texts = copy.limitIncrease.addMoreAccounts;
const {EVALUATION_IN_PROGRESS, NOT_STARTED} = CreditLineUpgradeStatus;

/** Lets members with linked accounts start the decision on their limit. */
export function AddMoreAccounts({accounts}: {accounts: readonly LinkedAccount[]}) {
  const upgrade = useAppSelector(creditLineUpgradeSelector);
  const dispatch = useAppDispatch();
  const hasDepository = useAppSelector(accountsHaveDepositorySelector);
  const depositoryStatus = useAppSelector(fetchAccountsHaveDepositoryStatusSelector);
  const [hasAsked, setHasAsked] = useState(false);
  const [isStarting, setStarting] = useState(false);
  const {hasFailed, isWaiting, send} = useRequest();
  const linkBank = useBankLinking();

  const isUnsure = hasAsked && !hasDepository;
  const lacksDepository = isUnsure && depositoryStatus === FETCH_STATUSES.fetched;
  const couldNotRead = isUnsure && depositoryStatus === FETCH_STATUSES.error;
  const status = upgrade?.status;
  const isReading = isUnsure && depositoryStatus === FETCH_STATUSES.fetching;
  const isUnderWay =
    isReading || isWaiting || status === EVALUATION_IN_PROGRESS || (isStarting && status === NOT_STARTED);
  const start = () =>
    send(startCreditLineUpgradeEvaluation(), {
      onSuccess() {
        setStarting(true);
        setTimeout(() => setStarting(false), STARTING_MS);
      },
    });
  const reveal = () => {
    if (hasDepository) return start();
    setHasAsked(true);
    if (depositoryStatus === FETCH_STATUSES.error) dispatch(checkAccountsForDepository());
  };
  const linkAnother = trackedPress(offerTracking(upgrade, TRACKING_LOCATION, 'link_another_bank'), linkBank);
  return (
    <Card>
      <CardRow label={<HeaderLabelText text={texts.title} />} padding={[2, 1.5]} withBorder />
      <View style={styles.body}>
        <LinkedAccountChecklist accounts={accounts} />
        <LinkAnotherAccountRow onPress={linkAnother} />
        <ErrorLine
          errorToShow={lacksDepository ? texts.mustHaveDepositoryAccount : copy.genericError}
          hasTopPadding={false}
          showError={lacksDepository || couldNotRead || (hasFailed && !isUnderWay)}
        />
        <Pressable
          color="black"
          fontSize="large"
          isBusy={isUnderWay}
          onPress={reveal}
          testID="revealIncreaseCreditLimitIncrease"
          text={isUnderWay ? copy.loading : texts.cta}
          tracking={offerTracking(upgrade, TRACKING_LOCATION)}
        />
      </View>
    </Card>
  );
}

/** Once started, the decision takes a moment to show in the offer. One that never does can be asked for again. */
const STARTING_MS = 10_000;

const TRACKING_LOCATION = 'line_upgrade_linked_accounts_view';

const styles = StyleSheet.create({
  body: {gap: 16, paddingHorizontal: 26, paddingVertical: 24},
});
