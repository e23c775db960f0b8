import type {ComponentType, ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {namesAsValues, type ValueOf} from '#/constants/namesAsValues';
import {PressableIcon, type PressableIconProps} from '#/view/components/buttons/PressableIcon';
import type {TouchableProps} from '#/view/components/buttons/Touchable';
import {Card} from '#/view/components/rows/Card';
import {BaseCardRow} from '#/view/components/rows/CardRow/BaseCardRow';
import {padding} from '#/view/components/rows/CardRow/spacing';
import {Text} from '#/view/components/text/Text';
import type {ColorName} from '#/view/styles/theme';

export const NotificationStyle = namesAsValues(
  'blue',
  'gray',
  'green',
  'lightYellow',
  'lightestGray',
  'lightestGreen',
  'pink',
  'royalBlue',
  'white',
  'yellow',
);
export type NotificationStyle = ValueOf<typeof NotificationStyle>;

/** An alert is smaller than a notification. */
export const NotificationType = namesAsValues('alert', 'notification');
export type NotificationType = ValueOf<typeof NotificationType>;

interface NoticeColors {
  background: ColorName;
  text: ColorName;
  icon: ColorName;
}

const colorsByStyle: Record<NotificationStyle, NoticeColors> = {
  blue: {background: 'lightestBlue', text: 'black', icon: 'blue'},
  gray: {background: 'lighterGrayEEE', text: 'gray', icon: 'gray'},
  green: {background: 'lightestGreen', text: 'black', icon: 'white'},
  lightYellow: {background: 'lightYellow2', text: 'darkGold', icon: 'white'},
  lightestGray: {background: 'lightestGray', text: 'gray', icon: 'white'},
  lightestGreen: {background: 'lightestGreen2', text: 'green', icon: 'white'},
  pink: {background: 'softPink', text: 'black', icon: 'black'},
  royalBlue: {background: 'lightestBlue', text: 'royalBlue', icon: 'blue'},
  white: {background: 'white', text: 'gray', icon: 'gray'},
  yellow: {background: 'lightYellow', text: 'black', icon: 'white'},
};
const otherColors: NoticeColors = {background: 'white', text: 'black', icon: 'white'};

const colorsOf = (style?: NotificationStyle) => (style && colorsByStyle[style]) ?? otherColors;

interface NotificationIconProps extends Pick<PressableIconProps, 'iconName' | 'onPress' | 'size' | 'testID'> {
  notificationStyle?: NotificationStyle;
}

/** The icon at a notice's right; a notice without an icon name has none. */
export const NotificationIcon = ({
  iconName,
  notificationStyle,
  onPress,
  size = 'large',
  testID,
}: NotificationIconProps) =>
  iconName ? (
    <View style={styles.icon}>
      <PressableIcon
        color={colorsOf(notificationStyle).icon}
        iconName={iconName}
        onPress={onPress}
        size={size}
        testID={`${testID}-icon`}
      />
    </View>
  ) : null;

export interface NotificationProps extends Pick<TouchableProps, 'href' | 'onPress'> {
  innerText: ReactNode;
  notificationStyle?: NotificationStyle;
  notificationType?: NotificationType;
  centered?: boolean;
  iconName?: PressableIconProps['iconName'];
  onIconPress?: PressableIconProps['onPress'];
  /** Takes the place of the usual icon. */
  Icon?: ComponentType<NotificationIconProps>;
  /** One of several notices under one another. */
  stacked?: boolean;
  testID?: string;
}

/** A coloured card that tells the member something. */
export function Notification({
  centered = false,
  href,
  Icon = NotificationIcon,
  iconName,
  // biome-ignore lint/performance/useDomNodeTextContent: a property of the notice, not of a page's node
  innerText,
  notificationStyle,
  notificationType = NotificationType.notification,
  onIconPress,
  onPress,
  stacked = false,
  testID,
}: NotificationProps) {
  const {background, text} = colorsOf(notificationStyle);
  const isAlert = notificationType === NotificationType.alert;
  return (
    <Card
      backgroundColor={background}
      borderColor={notificationStyle === NotificationStyle.white ? undefined : 'transparent'}
      borderRadius={notificationType === NotificationType.notification ? 'large' : 'small'}
      href={href}
      onPress={onPress}
      stacked={stacked}
      testID={testID}
    >
      <BaseCardRow
        label={
          <Text
            accessibilityRole="header"
            color={text}
            size={isAlert ? 'small' : 'medium'}
            weight="thick"
            {...(centered && {align: 'center', width: '100%'})}
          >
            {innerText}
          </Text>
        }
        padding={isAlert ? padding.small : padding.default}
        value={
          // Even an empty place would push a centred text aside.
          (iconName || Icon !== NotificationIcon) && (
            <Icon
              iconName={iconName}
              notificationStyle={notificationStyle}
              onPress={onIconPress}
              size="large"
              testID={testID}
            />
          )
        }
      />
    </Card>
  );
}

export default Notification;

/** A notice with an icon is as high as one without. */
const styles = StyleSheet.create({icon: {marginVertical: -3}});
