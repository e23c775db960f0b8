import {format} from 'date-fns/format';
import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {copy} from '#/copy/copy';
import {FontIcon} from '#/view/components/icons/FontIcon';
import {ModalRow} from '#/view/components/sheetParts/ModalLayout';
import {Text} from '#/view/components/text/Text';

/** Reminds, on the confirmation, that the account may not cover the payment. */
export function LowBalanceWarning({lastSuccessfulUpdate}: {lastSuccessfulUpdate: Date}) {
  useEffect(() => {
    analyticsEvents.MODAL_VIEWED.record({name: 'low_balance_warning'});
  }, []);
  return (
    <ModalRow style={styles.row} thin>
      <FontIcon color="gray" iconName="ic_circle_exclamation" />
      <View style={styles.words}>
        <Text color="gray" size="small">
          {copy.insufficientFundsWarning}
        </Text>
        <Text color="lightGray" size="small" style={styles.check}>
          {copy.schedulePayment.lastBalanceCheck(format(lastSuccessfulUpdate, 'MMM d, h:mma'))}
        </Text>
      </View>
    </ModalRow>
  );
}

const styles = StyleSheet.create({
  check: {marginTop: 4},
  row: {alignItems: 'flex-start'},
  words: {flex: 1, marginLeft: 12},
});
