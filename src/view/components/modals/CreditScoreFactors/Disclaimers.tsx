import {View} from 'react-native';
import {copy} from '#/copy/copy';
import {EXTERNAL_LINKS} from '#/services/externalLinks';
import {Text} from '#/view/components/text/Text';
import {BASE_SPACING_UNIT} from '#/view/styles/theme';
import {DisclaimerLink} from './DisclaimerLink';

const {calculatedUsingVantage, howToRequestCopy, vantage} = copy.creditScore;

/** Who works out the score, and where a copy of the report comes from. */
export const Disclaimers = ({onPress}: {onPress: () => void}) => (
  <View style={{flex: 1, gap: 1.5 * BASE_SPACING_UNIT}}>
    <Text color="gray" size="small">
      {calculatedUsingVantage} <DisclaimerLink onPress={onPress} text={vantage} trigger="vantage-score" />
    </Text>
    <Text color="gray" size="small">
      {howToRequestCopy(
        <DisclaimerLink to={EXTERNAL_LINKS.freeCreditReport} trigger="annual-credit-report-link" />,
        <DisclaimerLink to={EXTERNAL_LINKS.vantageScore} trigger="your-vantage-score-link" />,
      )}
    </Text>
  </View>
);
