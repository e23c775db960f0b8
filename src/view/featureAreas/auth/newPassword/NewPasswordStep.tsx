import {StyleSheet, View} from 'react-native';
import {copy} from '#/copy/copy';
import {userConfirmTokenSelector} from '#/selectors/user';
import {PasswordChecklist} from '#/view/components/fields/PasswordChecklist';
import {useAppSelector} from '#/view/hooks/store';
import {AuthStepLayout} from '../AuthStepLayout';
import {AccountRecoveryScreen} from '../recovery/EnterIdentifier';
import {NewPasswordForm} from './NewPasswordForm';

/**
 * Where a member who came by the link of a set-up or recovery e-mail chooses a password. Only the first page knows the
 * link: loaded again, it offers a new one.
 */
export const NewPasswordStep = () =>
  useAppSelector(userConfirmTokenSelector) ? <NewPassword /> : <AccountRecoveryScreen />;

const NewPassword = () => (
  <AuthStepLayout headerText={copy.newPasswordHeader} testID="new_password">
    <View style={styles.form}>
      <NewPasswordForm />
    </View>
    <PasswordChecklist />
  </AuthStepLayout>
);

const styles = StyleSheet.create({form: {marginBottom: 20}});
