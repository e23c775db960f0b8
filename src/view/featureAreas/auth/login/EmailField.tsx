import {type RefObject, useState} from 'react';
import {type TextInput as PlatformTextInput, StyleSheet} from 'react-native';
import {authenticateWithBiometrics} from '#/actions/creators';
import {FETCH_STATUS} from '#/constants/fetchStatus';
import {BiometricsType} from '#/constants/signIn';
import {commonTexts} from '#/copy/common';
import {signInTexts} from '#/copy/signIn';
import {biometricsSelector} from '#/selectors/meta';
import {PressableIcon} from '#/view/components/buttons/PressableIcon';
import {Field} from '#/view/components/fields/Form/Field';
import {TextInput} from '#/view/components/fields/Form/TextInput';
import {PIIWrapper} from '#/view/components/layout/PIIWrapper';
import {useAppDispatch, useAppSelector} from '#/view/hooks/store';
import {parseEmail} from '../fields/email';
import {FieldRow} from '../fields/FieldsCard';
import {trackingOf} from './track';

interface EmailFieldProps {
  inputRef: RefObject<PlatformTextInput | null>;
  onSubmitEditing: () => void;
}

export function EmailField({inputRef, onSubmitEditing}: EmailFieldProps) {
  const [isLeft, setLeft] = useState(false);
  return (
    <FieldRow withBorder>
      <PIIWrapper>
        <Field
          accessibilityLabel={signInTexts.login.emailInput}
          aria-required
          autoCapitalize="none"
          autoComplete="email"
          autoCorrect={false}
          component={TextInput}
          fontSizePx={FONT_SIZE_PX}
          id="email"
          input={{ref: inputRef}}
          name="email"
          onBlur={() => setLeft(true)}
          onBlurTracking={trackingOf('email')}
          onFocus={() => setLeft(false)}
          onFocusTracking={trackingOf('email')}
          onSubmitEditing={onSubmitEditing}
          parse={parseEmail}
          placeholder={commonTexts.email}
          returnKeyType="next"
          // Of a long address the beginning tells whose it is.
          selection={isLeft ? {end: 0, start: 0} : undefined}
          style={styles.input}
          submitBehavior="submit"
          testID="login_email_field"
          textContentType="username"
          type="email"
        />
      </PIIWrapper>
      <BiometricsButton />
    </FieldRow>
  );
}

/** Signs in by face or finger, where the device can do that. */
function BiometricsButton() {
  const dispatch = useAppDispatch();
  const {enabled, status, type} = useAppSelector(biometricsSelector);
  if (!enabled) return null;
  const isRunning = status === FETCH_STATUS.FETCHING;
  return (
    <PressableIcon
      accessibilityLabel={signInTexts.login.toggleBiometrics(type)}
      color={isRunning ? 'gray' : 'blue'}
      disabled={isRunning}
      iconName={type === BiometricsType.face ? 'ic_id_face_on' : 'ic_id_touch_on'}
      onPress={() => dispatch(authenticateWithBiometrics())}
      size="large"
      tracking={trackingOf('biometrics')}
    />
  );
}

export const FONT_SIZE_PX = 16;

const styles = StyleSheet.create({input: {flex: 1, height: '100%'}});
