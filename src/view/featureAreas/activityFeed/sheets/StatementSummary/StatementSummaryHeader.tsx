import {format} from 'date-fns/format';
import {StyleSheet, View} from 'react-native';
import {MONTH_DAY_FORMAT} from '#/constants/dateFormats';
import {copy} from '#/copy/copy';
import {isOverdueSelector} from '#/selectors/card';
import {closedStatementSelector} from '#/selectors/statements';
import {formatDollarsDisplay} from '#/services/format';
import {ModalTitle} from '#/view/components/sheetParts/ModalLayout';
import {Text} from '#/view/components/text/Text';
import {useAppSelector} from '#/view/hooks/store';
import {getAmountSize} from '#/view/styles/textStyle';
import theme, {type ColorName} from '#/view/styles/theme';

/** What the statement asks for, and by when. It turns pink once the member is late. */
export function StatementSummaryHeader() {
  const statement = useAppSelector(closedStatementSelector);
  const color = useAppSelector(isOverdueSelector) ? 'firePink' : 'blue';
  const faded = fadeToTenPercentOpacity(color);
  const {dueDate, minimumPayment, statementBalance} = copy.statementSummary;
  return (
    <View style={[styles.header, {backgroundColor: faded}]}>
      <View style={[styles.row, {borderBottomColor: faded, borderBottomWidth: 2}]}>
        <ModalTitle color={color}>
          {statement?.displayLabel ? `${statement.displayLabel} ${statementBalance}` : statementBalance}
        </ModalTitle>
        <Text color={color} lineHeight={61} size="xxl" style={styles.balance} weight="thick">
          {formatDollarsDisplay(statement?.balance)}
        </Text>
      </View>
      <View style={[styles.row, styles.halves]}>
        {statement?.paymentDueDate && (
          <>
            <Half color={color} label={dueDate} value={format(statement.paymentDueDate, MONTH_DAY_FORMAT)} />
            <View style={[styles.divider, {backgroundColor: faded}]} />
          </>
        )}
        <Half
          color={color}
          label={minimumPayment}
          value={formatDollarsDisplay(statement?.minimumPaymentAmount)}
        />
      </View>
    </View>
  );
}

const fadeToTenPercentOpacity = (color: ColorName) => `${theme.colors[color]}1a`;

const Half = ({color, label, value}: {color: ColorName; label: string; value: string}) => (
  <View style={styles.half}>
    <Text color={color} size="small">
      {label}
    </Text>
    <Text color={color} weight="thick">
      {value}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  balance: {fontSize: getAmountSize(48), letterSpacing: -0.4},
  divider: {marginRight: 16, width: 1},
  half: {flex: 1},
  halves: {flexDirection: 'row'},
  header: {paddingHorizontal: 16},
  row: {paddingHorizontal: 8, paddingVertical: 16},
});
