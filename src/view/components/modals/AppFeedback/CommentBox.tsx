import {StyleSheet, View} from 'react-native';
import {copy} from '#/copy/copy';
import {EXTERNAL_LINKS, SUPPORT_EMAIL} from '#/services/externalLinks';
import {Field} from '#/view/components/atoms/Form/Field';
import {FramedInput} from '#/view/components/atoms/Form/FramedInput';
import {Link} from '#/view/components/atoms/Link';
import {LinkText} from '#/view/components/atoms/LinkText';
import {Text} from '#/view/components/atoms/Text';

interface CommentBoxProps {
  placeholder: string;
  trackingLocation: string;
}

/** Takes what the member has to say, and tells where questions are answered. */
export const CommentBox = ({placeholder, trackingLocation}: CommentBoxProps) => {
  const tracking = {location: trackingLocation, trigger: 'feedback'};
  return (
    <View style={styles.box}>
      <Field
        accessibilityLabel={placeholder}
        component={FramedInput}
        multiline
        name="feedback"
        onBlurTracking={tracking}
        onFocusTracking={tracking}
        placeholder={placeholder}
        style={styles.input}
      />
      <Text color="gray" size="small" weight="thin">
        {copy.feedback.fyi(
          <Link isExternal isText openInExternalApp to={EXTERNAL_LINKS.dynamic.mailToSupport}>
            <LinkText size="small">{SUPPORT_EMAIL}</LinkText>
          </Link>,
        )}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  box: {gap: 12, width: '100%'},
  input: {minHeight: 96, paddingVertical: 12, textAlignVertical: 'top'},
});
