import {StyleSheet, View} from 'react-native';
import {copy} from '#/copy/copy';
import {EXTERNAL_LINKS, SUPPORT_EMAIL} from '#/services/externalLinks';
import {Link} from '#/view/components/buttons/Link';
import {Field} from '#/view/components/fields/Form/Field';
import {FramedInput} from '#/view/components/fields/Form/FramedInput';
import {LinkText} from '#/view/components/text/LinkText';
import {Text} from '#/view/components/text/Text';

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
