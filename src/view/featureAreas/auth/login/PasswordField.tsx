import type {RefObject} from 'react';
import {type TextInput as PlatformTextInput, StyleSheet} from 'react-native';
import {signInTexts} from '#/copy/signIn';
import {Touchable} from '#/view/components/buttons/Touchable';
import {Field} from '#/view/components/fields/Form/Field';
import {TextInput} from '#/view/components/fields/Form/TextInput';
import {PIIWrapper} from '#/view/components/layout/PIIWrapper';
import {keepFocus} from '#/view/components/press/keepFocus';
import {trackedPress} from '#/view/components/press/trackedPress';
import {LinkText} from '#/view/components/text/LinkText';
import {FieldRow} from '../fields/FieldsCard';
import {FONT_SIZE_PX} from './EmailField';
import {trackingOf} from './track';

interface PasswordFieldProps {
  inputRef: RefObject<PlatformTextInput | null>;
  /** The last sign-in failed by it. */
  isRefused: boolean;
  isShown: boolean;
  onSubmitEditing: () => void;
  onToggle: () => void;
}

export function PasswordField({inputRef, isRefused, isShown, onSubmitEditing, onToggle}: PasswordFieldProps) {
  const toggleText = isShown ? signInTexts.login.hide : signInTexts.login.show;
  const tracking = {...trackingOf('show_hide_password'), passwordMasked: isShown ? 'OFF' : 'ON'};
  return (
    <FieldRow>
      <PIIWrapper exclude>
        <Field
          accessibilityLabel={signInTexts.login.passwordInput}
          aria-required
          autoCapitalize="none"
          autoComplete="current-password"
          autoCorrect={false}
          component={TextInput}
          enablesReturnKeyAutomatically
          fontSizePx={FONT_SIZE_PX}
          hasError={isRefused || undefined}
          id="password"
          input={{ref: inputRef}}
          name="password"
          onBlurTracking={trackingOf('password')}
          onFocusTracking={trackingOf('password')}
          onSubmitEditing={onSubmitEditing}
          placeholder={signInTexts.login.password}
          returnKeyType="go"
          style={styles.input}
          testID="login_password_field"
          type={isShown ? 'text' : 'password'}
        />
      </PIIWrapper>
      <Touchable
        {...keepFocus}
        accessibilityLabel={signInTexts.login.showOrHidePassword(toggleText)}
        hitSlop={12}
        onPress={trackedPress(tracking, onToggle)}
      >
        <LinkText>{toggleText}</LinkText>
      </Touchable>
    </FieldRow>
  );
}

const styles = StyleSheet.create({input: {flex: 1, height: '100%'}});
