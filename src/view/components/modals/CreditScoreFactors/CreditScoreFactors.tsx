import {StyleSheet, View} from 'react-native';
import {copy} from '#/copy/copy';
import type {CreditScoreFactor} from '#/reducers/root/creditScore';
import {EXTERNAL_LINKS} from '#/services/externalLinks';
import {FontIcon} from '#/view/components/icons/FontIcon';
import {LoadingBar} from '#/view/components/rows/LoadingBar';
import {Text} from '#/view/components/text/Text';
import {BASE_SPACING_UNIT} from '#/view/styles/theme';
import {DisclaimerLink} from './DisclaimerLink';

interface CreditScoreFactorsProps {
  creditScoreFactors: readonly CreditScoreFactor[];
  isLoading: boolean;
}

/** What the credit report gives as the reasons for the score. */
export const CreditScoreFactors = ({creditScoreFactors, isLoading}: CreditScoreFactorsProps) =>
  isLoading ? (
    <>
      <LoadingBar fullWidth spacingBottom={1} />
      <LoadingBar fullWidth />
    </>
  ) : (
    <View style={styles.list}>
      {creditScoreFactors.map(factor => (
        <Factor factor={factor} key={factor.factorCode} />
      ))}
    </View>
  );

function Factor({factor: {description, factorCode, factorType}}: {factor: CreditScoreFactor}) {
  const isGood = factorType === 'positive';
  const meaning = copy.creditScore.factorTypes[isGood ? 'positive' : 'negative'];
  return (
    <View style={styles.row}>
      <View accessibilityLabel={meaning} accessible role="img">
        <FontIcon
          color={isGood ? 'green' : 'firePink'}
          iconName={isGood ? 'ic_circle_check' : 'ic_circle_exclamation'}
          size="small"
        />
      </View>
      <Text color="darkGray" size="small" style={styles.text}>
        {description ||
          copy.creditScore.undefinedCode(
            factorCode,
            <DisclaimerLink to={EXTERNAL_LINKS.reasonCodes} trigger="unknown-reason-code" />,
          )}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  list: {gap: 2.5 * BASE_SPACING_UNIT, marginBottom: 2},
  row: {flexDirection: 'row', paddingRight: 2 * BASE_SPACING_UNIT},
  text: {flex: 1, marginLeft: BASE_SPACING_UNIT, minWidth: 0},
});
