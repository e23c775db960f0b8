import type {ReactNode} from 'react';
import {type DimensionValue, Platform, StyleSheet, type ViewStyle} from 'react-native';
import {createStructuredSelector} from 'reselect';
import {CARD_PROGRAM} from '#/constants/card';
import {copy} from '#/copy/copy';
import {
  allocatedCreditLimitSelector,
  aprSelector,
  feeTypesSelector,
  programDisplayNameSelector,
} from '#/selectors/card';
import {rateSelector} from '#/selectors/cashback';
import {shouldShowActivation} from '#/selectors/memberRepricingDecision';
import {EXTERNAL_LINKS} from '#/services/externalLinks';
import {formatDollarsDisplay, formatPercentage} from '#/services/format';
import {Link} from '#/view/components/buttons/Link';
import {FontIcon} from '#/view/components/icons/FontIcon';
import {AlignedView} from '#/view/components/layout/AlignedView';
import {Card} from '#/view/components/rows/Card';
import {CardRow, HeaderLabelText} from '#/view/components/rows/CardRow';
import {Text} from '#/view/components/text/Text';
import {useAppSelector} from '#/view/hooks/store';
import {useCardProgram} from '#/view/hooks/useCardProgram';
import {BASE_SPACING_UNIT} from '#/view/styles/theme';

interface CardDetailsProps {
  hasTitle?: boolean;
  /** Adds the card programme. */
  isSettingsPage?: boolean;
  size: 'medSmall' | 'medium';
}

/** The terms of the member's card. */
export const CardDetails = (props: CardDetailsProps) => (
  <CardDetails.Presentation
    {...props}
    {...useAppSelector(termsSelector)}
    cardProgram={useCardProgram().cardProgram}
  />
);

const termsSelector = createStructuredSelector({
  apr: aprSelector,
  cashbackRate: rateSelector,
  creditLimit: allocatedCreditLimitSelector,
  feeTypes: feeTypesSelector,
  isActivationDue: shouldShowActivation,
  programDisplayName: programDisplayNameSelector,
});

interface PresentationProps extends CardDetailsProps, ReturnType<typeof termsSelector> {
  cardProgram?: CARD_PROGRAM | null;
}

CardDetails.Presentation = ({
  apr,
  cardProgram,
  cashbackRate,
  creditLimit,
  feeTypes,
  hasTitle,
  isActivationDue,
  isSettingsPage,
  programDisplayName,
  size,
}: PresentationProps) => {
  const {cardDetails} = copy.settingsSections;
  const cashBack = getCashBackValue(cardProgram, cashbackRate);
  const fees = isActivationDue ? cardDetails.fees.beforeActivation : feeTypes;
  return (
    <Card>
      {hasTitle && (
        <CardRow label={<HeaderLabelText accessibilityRole="header" text={cardDetails.title} />} withBorder />
      )}
      {isSettingsPage && (
        <Term label={copy.cardProgram} labelWidth={45} size={size} value={programDisplayName} withBorder />
      )}
      <Term label={copy.creditLimit} size={size} value={formatDollarsDisplay(creditLimit)} withBorder />
      <Term label={cardDetails.currentAPR} size={size} value={getCurrentAprValue(apr)} withBorder />
      <Term label={cardDetails.dueDate} size={size} value={cardDetails.twentySixth} withBorder />
      <Term
        label={<FeesLabel cardProgram={isActivationDue ? CARD_PROGRAM.ZWOT : cardProgram} size={size} />}
        labelWidth={25}
        size={size}
        value={fees.join('\n')}
        withBorder={Boolean(cashBack)}
      />
      {cashBack ? <Term label={copy.cashBack} size={size} value={cashBack} /> : null}
    </Card>
  );
};

interface TermProps extends Pick<CardDetailsProps, 'size'> {
  label: ReactNode;
  /** In per cent of the row. */
  labelWidth?: number;
  value: string;
  withBorder?: boolean;
}

const Term = ({label, labelWidth = 35, size, value, withBorder}: TermProps) => (
  <CardRow.TwoColumns
    flexWrap="wrap"
    left={
      typeof label === 'string' ? (
        <Text color="gray" size={size}>
          {label}
        </Text>
      ) : (
        label
      )
    }
    leftColProps={{style: styles.label, width: `${labelWidth}%` as DimensionValue}}
    padding={size === 'medSmall' ? [2, 0.5] : undefined}
    right={
      <Text align="right" size={size}>
        {value}
      </Text>
    }
    rightColProps={{style: styles.value, width: `${100 - labelWidth}%` as DimensionValue}}
    withBorder={withBorder}
  />
);

interface FeesLabelProps extends Pick<CardDetailsProps, 'size'> {
  cardProgram?: CARD_PROGRAM | null;
}

/** Only one programme has fees that need explaining. */
export const FeesLabel = ({cardProgram, size}: FeesLabelProps) => (
  <AlignedView.Row alignItems="center">
    <Text color="gray" size={size}>
      {copy.settingsSections.cardDetails.fees.label}
    </Text>
    {cardProgram === CARD_PROGRAM.TOVRA_1 && (
      <Link
        isExternal
        openInExternalApp
        style={styles.help}
        to={EXTERNAL_LINKS.fees}
        tracking={{location: 'onboarding-credit-details', trigger: 'fees-help'}}
      >
        <FontIcon color="gray" iconName="ic_questionmark" size={size === 'medSmall' ? 'small' : size} />
      </Link>
    )}
  </AlignedView.Row>
);

/** Empty while the rate is not known; absent for programmes without cash back. */
export function getCashBackValue(cardProgram?: CARD_PROGRAM | null, rate?: number | null) {
  if (cardProgram === CARD_PROGRAM.TOVRA_2 || cardProgram === CARD_PROGRAM.ZWOT) {
    return rate == null ? '' : formatPercentage(rate);
  }
  return cardProgram == null ? undefined : copy.settingsSections.cardDetails.cashback[cardProgram];
}

export const getCurrentAprValue = (apr?: number | null) => (apr == null ? '' : `${apr}%`);

const styles = StyleSheet.create({
  help: {marginLeft: BASE_SPACING_UNIT},
  label: {
    paddingRight: BASE_SPACING_UNIT,
    // The value goes below before large texts break a word.
    ...(Platform.OS === 'web' && {minWidth: 'min-content' as ViewStyle['minWidth']}),
  },
  value: {marginLeft: 'auto'},
});
