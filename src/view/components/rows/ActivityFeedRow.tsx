import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {BASE_SPACING_UNIT} from '#/view/styles/theme';

interface ActivityFeedRowProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The content of a feed item, spread to both ends. */
export const ActivityFeedRow = ({children, style}: ActivityFeedRowProps) => (
  <View style={[styles.row, style]}>{children}</View>
);

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    paddingHorizontal: 2 * BASE_SPACING_UNIT,
    paddingVertical: 2.75 * BASE_SPACING_UNIT,
    rowGap: BASE_SPACING_UNIT,
    width: '100%',
  },
});
