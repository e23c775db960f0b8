/*
 * Draws a card with a picture and, once the store has a credit limit, a label with that limit. The
 * outer component reads the limit and the inner one only formats it, so the label can count on a
 * number.
 */
import {StyleSheet, View} from 'react-native';
import {copy} from '#/copy/copy';
import {allocatedCreditLimitSelector} from '#/selectors/card';
import {CustomImage} from '#/view/components/pictures/CustomImage';
import {FeatureCard} from '#/view/components/rows/FeatureCard';
import {Headline} from '#/view/components/text/Headline';
import {Text} from '#/view/components/text/Text';
import {useAppSelector} from '#/view/hooks/store';
import IMAGE_SOURCES from '#/view/styles/imageSources';

const texts = copy.zent.limitIncrease;

/** What the programme is there for, and the limit that it starts from. */
export function CreditIncreaseCard() {
  // Without a limit, or with a limit of 0, the label is left out and the picture stands alone.
  const creditLimit = useAppSelector(allocatedCreditLimitSelector);
  return (
    <FeatureCard
      image={<CustomImage alt="" height={90} source={IMAGE_SOURCES.zentLimitIncrease} width={65} />}
      label={creditLimit ? <CreditIncreaseLabel creditLimit={creditLimit} /> : undefined}
    />
  );
}

const CreditIncreaseLabel = ({creditLimit}: {creditLimit: number}) => (
  <View style={styles.label}>
    <Headline>{texts.title}</Headline>
    <Text>{texts.onTrack}</Text>
    <Text color="gray" size="small">
      {texts.currentLimit.text(creditLimit)}
    </Text>
  </View>
);

/**
 * The gap alone sets the three texts apart, so they need no margins.
 */
const styles = StyleSheet.create({label: {flex: 1, gap: 4, paddingRight: 16}});
