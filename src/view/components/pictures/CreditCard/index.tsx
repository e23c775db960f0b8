import {type DimensionValue, StyleSheet, View} from 'react-native';
import {shouldShowActivation} from '#/selectors/memberRepricingDecision';
import {PIIWrapper} from '#/view/components/layout/PIIWrapper';
import {Text} from '#/view/components/text/Text';
import {useAppSelector} from '#/view/hooks/store';
import {useCardProgram} from '#/view/hooks/useCardProgram';
import IMAGE_SOURCES from '#/view/styles/imageSources';
import theme from '#/view/styles/theme';
import {CustomImage} from '../CustomImage';
import {CardWrapperWithShadow} from './CardWrapperWithShadow';

interface FrontProps {
  fullName: string;
  /** The small picture leaves out what could not be read. */
  variant: 'fullSize' | 'mini';
}

/** The front of the member's card, in the colour of its programme. */
function Front({fullName, variant}: FrontProps) {
  const {cardColor, cardProgramNumber, isCardProgramT1Ardo, isZWOT} = useCardProgram();
  const isActivationDue = useAppSelector(shouldShowActivation);
  const isArdo = isCardProgramT1Ardo || isZWOT || isActivationDue;
  const isFullSize = variant === 'fullSize';
  const {chip, padding, spaceAboveChip, visaLogo} = sizes[variant];
  const backgroundColor = cardColor && theme.colors[cardColor];
  return (
    <CardWrapperWithShadow variant={variant}>
      <View style={[styles.upper, {backgroundColor, padding}]}>
        <View style={[styles.chip, {marginTop: spaceAboveChip}]}>
          <CustomImage alt="" source={IMAGE_SOURCES.creditCardChip} {...chip} />
        </View>
        {isFullSize && (
          <View>
            <View style={styles.number}>
              <Text lineHeight={16} size="xs">
                {cardProgramNumber}
              </Text>
            </View>
            <PIIWrapper>
              <Text size="xxs" textTransform="uppercase">
                {fullName}
              </Text>
            </PIIWrapper>
          </View>
        )}
      </View>
      <View style={[styles.lower, {paddingHorizontal: padding}]}>
        <Text size="xs" weight="thick">
          {isFullSize && isArdo && 'Ardo'}
        </Text>
        <CustomImage alt="" source={IMAGE_SOURCES.visaLogoGray} {...visaLogo} />
      </View>
    </CardWrapperWithShadow>
  );
}

export const CreditCard = {Front};

const sizes = {
  fullSize: {
    chip: {height: 43, width: 32},
    padding: 16,
    spaceAboveChip: 14,
    visaLogo: {height: 23, width: 70},
  },
  mini: {chip: {height: 5, width: 4}, padding: 2, spaceAboveChip: 4, visaLogo: {height: 3, width: 9}},
};

const styles = StyleSheet.create({
  chip: {alignItems: 'flex-end', marginRight: '25%' as DimensionValue},
  lower: {
    alignItems: 'center',
    backgroundColor: theme.colors.white,
    flexDirection: 'row',
    height: '12%',
    justifyContent: 'space-between',
  },
  number: {
    alignItems: 'center',
    borderColor: theme.colors.black,
    borderRadius: 13,
    borderWidth: 1,
    height: 26,
    justifyContent: 'center',
    marginBottom: 8,
    width: 26,
  },
  upper: {height: '88%', justifyContent: 'space-between'},
});
