import {StyleSheet, View} from 'react-native';
import {activateModal} from '#/actions/creators';
import {ModalName} from '#/constants/modalNames';
import {copy} from '#/copy/copy';
import {QuestionMarkIcon} from '#/view/components/buttons/QuestionMarkIcon';
import {CardRow} from '#/view/components/rows/CardRow';
import {Text} from '#/view/components/text/Text';
import {useAppDispatch, useAppSelector} from '#/view/hooks/store';
import {estimateInterest, interestOutlookSelector, isInterestKnownSelector} from './estimatedInterest';

interface EstimatedInterestProps {
  paymentAmount: number;
  paymentDate: Date;
}

/** What the next statement is likely to charge if the member makes this payment. */
export function EstimatedInterest({paymentAmount, paymentDate}: EstimatedInterestProps) {
  const dispatch = useAppDispatch();
  const outlook = useAppSelector(interestOutlookSelector);
  const isKnown = useAppSelector(isInterestKnownSelector);
  const interest = isKnown ? estimateInterest(outlook, {amount: paymentAmount, date: paymentDate}) : null;
  return (
    <CardRow padding={[2, 1.5, 2.5]} testID="EstimatedInterestTestID">
      <View style={styles.row}>
        <Text size="medSmall" style={styles.text} weight="thick">
          {copy.payments.estimatedInterestPPR(interest)}
        </Text>
        <QuestionMarkIcon
          onPress={() => dispatch(activateModal({modalName: ModalName.interestNextMonthTooltip}))}
        />
      </View>
    </CardRow>
  );
}

const styles = StyleSheet.create({
  row: {alignItems: 'center', flexDirection: 'row', gap: 8, minHeight: 20, width: '100%'},
  text: {flexShrink: 1},
});
