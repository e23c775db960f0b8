import {StyleSheet, View} from 'react-native';
import {copy} from '#/copy/copy';
import {creditLineUpgradeSelector} from '#/selectors/user';
import {Pressable} from '#/view/components/buttons/Pressable';
import {PressableIcon} from '#/view/components/buttons/PressableIcon';
import {FontIcon} from '#/view/components/icons/FontIcon';
import type {IconName} from '#/view/components/icons/iconMap';
import {Card} from '#/view/components/rows/Card';
import {CardRow, HeaderLabelText} from '#/view/components/rows/CardRow';
import {Text} from '#/view/components/text/Text';
import {useAppSelector} from '#/view/hooks/store';
import {useBankLinking} from '#/view/hooks/useBankLinking';
import {offerTracking} from './offerTracking';

const texts = copy.limitIncrease.addAccounts;

/** What a linked bank does for the limit, for members who have linked none. */
export function AddAccounts() {
  const upgrade = useAppSelector(creditLineUpgradeSelector);
  const linkBank = useBankLinking();
  return (
    <>
      <Card>
        <CardRow
          label={<HeaderLabelText accessibilityRole="header" text={texts.title} />}
          padding={[2, 1.5]}
          withBorder
        />
        <View style={styles.steps}>
          <Step
            hasBottomCaret
            iconName="ic_lock"
            subtitle={texts.confidenceSubtitle}
            title={texts.confidenceTitle}
          />
          <Step
            hasBottomCaret
            iconName="ic_investments"
            subtitle={texts.algoMagic}
            title={texts.algoMagicSubtitle}
          />
          <Step iconName="ic_check" subtitle={texts.result} title={texts.resultSubtitle} />
          <View style={styles.button}>
            <Pressable
              color="black"
              fontSize="large"
              onPress={linkBank}
              testID="addAccountsButton"
              text={texts.cta}
              tracking={offerTracking(upgrade, 'line_upgrade_how_to_view')}
            />
          </View>
        </View>
      </Card>
      <Text align="center" color="gray" size="small">
        {texts.disclaimer}
      </Text>
    </>
  );
}

interface StepProps {
  hasBottomCaret?: boolean;
  iconName: IconName;
  subtitle: string;
  title: string;
}

const Step = ({hasBottomCaret, iconName, subtitle, title}: StepProps) => (
  <View style={styles.step}>
    <View style={styles.icons}>
      <PressableIcon
        backgroundColor="lightestBlue"
        backgroundSize="medium"
        color="blue"
        iconName={iconName}
      />
      {hasBottomCaret && <FontIcon color="lightGray" iconName="ic_caret_down" size="small" />}
    </View>
    <View style={styles.words}>
      <Text weight="thick">{title}</Text>
      <Text color="gray" size="small">
        {subtitle}
      </Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  button: {marginTop: 16},
  icons: {alignItems: 'center', gap: 8},
  step: {flexDirection: 'row', gap: 16},
  steps: {gap: 8, paddingHorizontal: 26, paddingVertical: 24},
  words: {flex: 1},
});
