import {type ReactNode, useContext} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {CustomImage} from '#/view/components/pictures/CustomImage';
import {Text} from '#/view/components/text/Text';
import {useAnnouncement} from '#/view/hooks/useAnnouncement';
import {ERROR_PICTURE} from '#/view/styles/errorPicture';
import {getImageUrl} from '#/view/styles/imageUrl';
import {errorLineId} from './errorProps';
import {FormContext} from './FormContext';

export interface ErrorLineProps {
  errorToShow?: ReactNode;
  /** The field of the form around that is wrong; without it the error is the form's. */
  fieldName?: string;
  showError?: boolean;
  hasTopPadding?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Says what is wrong, behind an icon. Screen readers speak it when they have finished their sentence. */
export function ErrorLine({
  errorToShow,
  fieldName,
  hasTopPadding = true,
  showError = false,
  style,
  testID,
}: ErrorLineProps) {
  const form = useContext(FormContext);
  if (!showError || !errorToShow) return null;
  return (
    <View
      aria-live="polite"
      id={errorLineId(form, fieldName)}
      style={[styles.line, hasTopPadding && styles.padded, style]}
      testID={testID}
    >
      <ErrorIcon />
      <View style={styles.text}>
        <ErrorText text={errorToShow} />
      </View>
    </View>
  );
}

export const ErrorIcon = () => (
  <View aria-hidden>
    <CustomImage alt="" height={24} source={getImageUrl(ERROR_PICTURE)} width={24} />
  </View>
);

/** An element, such as a text with a link, is drawn as it is. */
export function ErrorText({testID, text}: {text: ReactNode; testID?: string}) {
  useAnnouncement(text);
  return typeof text === 'string' ? (
    <Text color="errorText" size="small" testID={testID} weight="thick">
      {text}
    </Text>
  ) : (
    text
  );
}

const styles = StyleSheet.create({
  line: {alignItems: 'center', flexDirection: 'row'},
  padded: {paddingTop: 8},
  text: {flexShrink: 1, marginLeft: 8, maxWidth: 350},
});
