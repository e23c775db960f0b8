/*
 * Asks the back-end for its password policy when the list appears, then draws one text for each
 * check that both the answer and `ChecklistPolicyName` contain. Until the answer comes, or if the
 * request fails, the list is empty.
 */
import {type ReactNode, useEffect, useState} from 'react';
import {Platform, StyleSheet, View} from 'react-native';
import {getPasswordPolicy} from '#/api/authentication';
import {ChecklistPolicyName} from '#/constants/signIn';
import {copy} from '#/copy/copy';
import {logError} from '#/services/logger';
import {Text} from '#/view/components/text/Text';

/** What the back-end asks of a new password, as far as the application knows how to say it. */
export function PasswordChecklist() {
  const [policies, setPolicies] = useState<object>({});
  useEffect(() => {
    // `Object.hasOwn` throws on undefined, so a missing answer or one without policies becomes an
    // empty object.
    getPasswordPolicy()
      .then(answer => setPolicies(answer?.policies ?? {}))
      .catch(error => logError(error, 'Asking for the password policy'));
  }, []);
  // The order is that of the constants, not of the answer. Only the presence of a key counts, so a
  // policy that is there with the value false is listed too.
  return Object.values(ChecklistPolicyName)
    .filter(name => Object.hasOwn(policies, name))
    .map(name => <PasswordChecklistItem description={copy.password.checks[name]} key={name} />);
}

const PasswordChecklistItem = ({description}: {description: string}) => (
  <View style={styles.item}>
    <NonAuthedSmallHelpText>{description}</NonAuthedSmallHelpText>
  </View>
);

const NonAuthedSmallHelpText = ({children}: {children: ReactNode}) => (
  <View style={styles.help}>
    <Text color="gray" size="small" weight="thick">
      {children}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  help: {marginHorizontal: Platform.OS === 'web' ? 18 : 26},
  item: {marginTop: 8},
});
