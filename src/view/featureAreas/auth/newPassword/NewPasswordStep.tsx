import {StyleSheet, View} from 'react-native';
import {copy} from '#/copy/copy';
import {PasswordChecklist} from '#/view/components/fields/PasswordChecklist';
import {AuthStepLayout} from '../AuthStepLayout';
import {NewPasswordForm} from './NewPasswordForm';

/** Where a member who came by the link of a set-up or recovery e-mail chooses a password. */
export const NewPasswordStep = () => (
  <AuthStepLayout headerText={copy.newPasswordHeader} testID="new_password">
    <View style={styles.form}>
      <NewPasswordForm />
    </View>
    <PasswordChecklist />
  </AuthStepLayout>
);

const styles = StyleSheet.create({form: {marginBottom: 20}});
