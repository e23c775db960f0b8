import {StyleSheet, View} from 'react-native';
import {copy} from '#/copy/copy';
import {type LinkedAccount, shortNameOf} from '#/selectors/linkedAccounts';
import {FontIcon} from '#/view/components/icons/FontIcon';
import {Card} from '#/view/components/rows/Card';
import {CardRow, LabelText} from '#/view/components/rows/CardRow';
import {LinkAnotherAccountRow} from '#/view/components/widgets/LinkAnotherAccountRow';
import {useBankLinking} from '#/view/hooks/useBankLinking';
import {StepTitle} from './layout';

/** Lists what is linked, and asks for more before the limit is worked out. */
export function OnboardingAddMoreAccounts({accounts}: {accounts: readonly LinkedAccount[]}) {
  return (
    <View>
      <View style={styles.title}>
        <StepTitle>{copy.onboarding.creditLineUpgrade.bodyLoading}</StepTitle>
      </View>
      <Card>
        {accounts.map((account, index) => (
          <CardRow
            key={account.id}
            label={<LabelText text={shortNameOf(account)} />}
            padding={[2, 1.5]}
            value={<FontIcon color="blue" iconName="ic_check" />}
            withBorder={index < accounts.length - 1}
          />
        ))}
      </Card>
      <View style={styles.more}>
        <LinkAnotherAccountRow onPress={useBankLinking()} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  more: {marginBottom: 40, marginHorizontal: 16},
  title: {paddingVertical: 48},
});
