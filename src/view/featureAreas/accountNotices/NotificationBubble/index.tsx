import {StyleSheet, View} from 'react-native';
import type {TouchableProps} from '#/view/components/buttons/Touchable';
import {Card} from '#/view/components/rows/Card';
import {CardRow} from '#/view/components/rows/CardRow';
import {Text} from '#/view/components/text/Text';
import {bubbleColors, type NOTIFICATION_BUBBLE_STYLES} from './bubbleStyles';

export {NOTIFICATION_BUBBLE_STYLES} from './bubbleStyles';

interface NotificationBubbleProps extends Pick<TouchableProps, 'href' | 'onPress'> {
  /** Names what a press does; without a press there is nothing to name. */
  ctaText: string;
  notificationBubbleStyle: NOTIFICATION_BUBBLE_STYLES;
  testID?: string;
  text: string;
}

/** A notice that asks for one action. All of it is the button. */
export const NotificationBubble = ({
  ctaText,
  href,
  notificationBubbleStyle,
  onPress,
  testID = '',
  text,
}: NotificationBubbleProps) => (
  <Card
    backgroundColor={bubbleColors[notificationBubbleStyle].background}
    borderColor={bubbleColors[notificationBubbleStyle].border}
    href={href}
    onPress={onPress}
    testID={testID}
  >
    <CardRow
      label={
        <View style={styles.text}>
          <Text color={bubbleColors[notificationBubbleStyle].text} weight="thick">
            {text}
          </Text>
        </View>
      }
      value={
        onPress ? <CTAPill notificationBubbleStyle={notificationBubbleStyle} text={ctaText} /> : undefined
      }
    />
  </Card>
);

type CTAPillProps = Pick<NotificationBubbleProps, 'notificationBubbleStyle' | 'text'>;

export const CTAPill = ({notificationBubbleStyle, text}: CTAPillProps) => (
  <View style={[styles.pill, {backgroundColor: bubbleColors[notificationBubbleStyle].pill}]}>
    <Text color={bubbleColors[notificationBubbleStyle].pillText} numberOfLines={1} weight="thick">
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  pill: {borderRadius: 24, paddingHorizontal: 16, paddingVertical: 8},
  text: {justifyContent: 'center', maxWidth: '100%'},
});
