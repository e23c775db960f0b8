import {StyleSheet, View} from 'react-native';
import {USER_STATE_DASHBOARD} from '#/constants/userStates';
import {FontIcon} from '#/view/components/icons/FontIcon';
import {GreenBullet} from '#/view/components/icons/GreenBullet';
import {Text} from '#/view/components/text/Text';
import {useAppSelector} from '#/view/hooks/store';
import {useToday} from '#/view/hooks/useToday';
import {ActivateCardLabel} from './ActivateCardLabel';
import {SettlementOfferLabel} from './SettlementOfferLabel';
import {getLabelLines, type LabelLine, labelFactsSelector} from './statusLabels';

/** Where the member stands with payments, in a line or two. */
export function LabelForUserState({userState}: {userState: USER_STATE_DASHBOARD}) {
  const facts = useAppSelector(labelFactsSelector);
  const today = useToday();
  if (userState === USER_STATE_DASHBOARD.INACTIVE) return <ActivateCardLabel />;
  if (userState === USER_STATE_DASHBOARD.SETTLEMENT_OFFER_ELIGIBLE) return <SettlementOfferLabel />;
  return (
    <View style={styles.lines}>
      {getLabelLines(userState, {...facts, today}).map(line => (
        <Line key={line.text} {...line} />
      ))}
    </View>
  );
}

const Line = ({color, sign, text}: LabelLine) => (
  <View style={styles.line}>
    <Text color={color} style={styles.text} weight="thick">
      {text}
    </Text>
    {sign && (
      <View aria-hidden style={styles.sign}>
        {signs[sign]}
      </View>
    )}
  </View>
);

const signs = {
  blueDot: (
    <Text color="blue" size="xs">
      ●
    </Text>
  ),
  greenBullet: <GreenBullet />,
  greenCheck: <FontIcon color="green" iconName="ic_check_small" />,
  greenDot: (
    <Text color="green" size="xs">
      ●
    </Text>
  ),
};

const styles = StyleSheet.create({
  line: {alignItems: 'center', flexDirection: 'row'},
  lines: {flex: 1},
  sign: {marginLeft: 6},
  text: {flexShrink: 1},
});
