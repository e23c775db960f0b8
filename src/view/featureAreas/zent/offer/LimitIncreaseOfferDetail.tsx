import {StyleSheet, View} from 'react-native';
import {copy} from '#/copy/copy';
import {FontIcon} from '#/view/components/icons/FontIcon';
import {Text} from '#/view/components/text/Text';
import theme, {type ColorName} from '#/view/styles/theme';

const {newCreditLimit, oldCreditLimit} = copy.zent.limitIncrease.offer;

/** The limit as it is, and as it will be. */
export const LimitIncreaseOfferDetail = ({newLimit, oldLimit}: {newLimit: string; oldLimit: string}) => (
  <View style={styles.box}>
    <Limit amount={oldLimit} color="gray" name={oldCreditLimit} />
    <FontIcon color="gray" iconName="ic_arrow_right" size="medium" />
    <Limit amount={newLimit} color="green" name={newCreditLimit} />
  </View>
);

const Limit = ({amount, color, name}: {amount: string; color: ColorName; name: string}) => (
  <View style={styles.limit}>
    <Text color={color} size="large" weight="thick">
      {amount}
    </Text>
    <Text align="center" color="gray" size="small">
      {name}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    backgroundColor: theme.colors.lightestGray2,
    borderRadius: 16,
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    paddingHorizontal: 8,
    paddingVertical: 16,
    width: '100%',
  },
  limit: {alignItems: 'center', flexShrink: 1},
});
