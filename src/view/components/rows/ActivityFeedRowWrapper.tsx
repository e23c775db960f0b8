import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {Touchable, type TouchableProps} from '#/view/components/buttons/Touchable';
import theme from '#/view/styles/theme';
import {rowFeedback} from './rowFeedback';

interface ActivityFeedRowWrapperProps extends Pick<TouchableProps, 'href' | 'onPress'> {
  children?: ReactNode;
  showBottomBorder?: boolean;
  testID?: string;
}

/** A feed item, pressable when it leads somewhere. */
export function ActivityFeedRowWrapper({
  href,
  showBottomBorder,
  onPress,
  ...props
}: ActivityFeedRowWrapperProps) {
  const look = [styles.item, showBottomBorder && styles.withBorder];
  return onPress ? (
    <Touchable {...rowFeedback} {...props} href={href} onPress={onPress} style={look} />
  ) : (
    <View {...props} style={look} />
  );
}

const styles = StyleSheet.create({
  item: {borderBottomWidth: 0, borderColor: theme.colors.lightestGray, maxWidth: '100%'},
  withBorder: {borderBottomWidth: 2},
});
