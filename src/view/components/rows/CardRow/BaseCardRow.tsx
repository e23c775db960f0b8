import type {ReactNode} from 'react';
import {Platform, StyleSheet, View, type ViewStyle} from 'react-native';
import {namesAsValues, type ValueOf} from '#/constants/namesAsValues';
import {Touchable, type TouchableProps} from '#/view/components/buttons/Touchable';
import {Spacing} from '#/view/components/layout/Spacing';
import theme, {type ColorName} from '#/view/styles/theme';
import {LoadingBar} from '../LoadingBar';
import {rowFeedback} from '../rowFeedback';
import {margin as margins, padding as paddings, type SpacingList, spacingStyle} from './spacing';

export const CardRowBackgroundColor = namesAsValues(
  'blue',
  'firePink',
  'lightBlue',
  'lightGreen',
  'lighterGrayEEE',
  'lightestBlue',
  'lightestGray2',
  'lightestGreen',
  'lightestGreen2',
  'pink',
  'softPink',
);
export type CardRowBackgroundColor = ValueOf<typeof CardRowBackgroundColor>;

export interface CardRowProps extends Pick<TouchableProps, 'href' | 'onPress'> {
  /** Left part of the row. */
  label?: ReactNode;
  /** Right part of the row. */
  value?: ReactNode;
  /** Free content in place of label and value. */
  children?: ReactNode;
  backgroundColor?: CardRowBackgroundColor;
  /** A line along the bottom, within the margins. */
  withBorder?: boolean;
  borderColor?: ColorName;
  padding?: SpacingList | null;
  /** Lies inside the background. */
  margin?: SpacingList | null;
  loading?: boolean;
  /** Height of what will be there, so that the page keeps still when it comes; by default that of one line. */
  loadingHeight?: number;
  testID?: string;
}

/** A row of a card, on the spacing that all of them share. */
export function BaseCardRow({
  backgroundColor,
  borderColor = 'lightestGray',
  children,
  href,
  label,
  loading = false,
  loadingHeight = 24,
  margin,
  onPress,
  padding,
  testID,
  value,
  withBorder = false,
}: CardRowProps) {
  const room = (loadingHeight - LOADING_BAR_HEIGHT) / 2;
  const place = {marginBottom: room, marginTop: room};
  const hasChildren = children !== undefined && children !== null;
  const row = (
    <View style={backgroundColor && {backgroundColor: theme.colors[backgroundColor]}} testID={testID}>
      <View
        style={[
          styles.box,
          !hasChildren && !loading && styles.wrapping,
          spacingStyle('margin', margin ?? margins.default),
          spacingStyle('padding', padding ?? paddings.default),
          {borderBottomColor: theme.colors[borderColor], borderBottomWidth: withBorder ? 2 : 0},
        ]}
      >
        {hasChildren && (loading ? <LoadingContent style={place} /> : children)}
        {!hasChildren && label ? (
          loading ? (
            <LoadingBar style={place} />
          ) : (
            <View style={[styles.label, value ? styles.besideValue : undefined]}>{label}</View>
          )
        ) : null}
        {!hasChildren && value ? (
          loading ? (
            <LoadingBar style={place} />
          ) : (
            <>
              <Spacing right={1} />
              <View style={styles.value}>{value}</View>
            </>
          )
        ) : null}
      </View>
    </View>
  );
  return onPress ? (
    <Touchable {...rowFeedback} href={href} onPress={onPress}>
      {row}
    </Touchable>
  ) : (
    row
  );
}

const LOADING_BAR_HEIGHT = 16;

const LoadingContent = ({style}: {style: ViewStyle}) => (
  <>
    <LoadingBar style={[styles.firstBar, style]} wide />
    <LoadingBar style={style} />
  </>
);

const styles = StyleSheet.create({
  /** Narrow screens have no room for two full bars. */
  firstBar: {flexShrink: 1, marginRight: 16},
  /** An icon has its place beside even the longest name, which then breaks. */
  besideValue: Platform.OS === 'web' ? {maxWidth: 'calc(100% - 32px)' as ViewStyle['maxWidth']} : {},
  box: {flexDirection: 'row', justifyContent: 'space-between'},
  label: {
    alignItems: 'center',
    flex: 1,
    flexDirection: 'row',
    minWidth: '45%',
    // No word is broken while the value can go below.
    ...(Platform.OS === 'web' && {flexBasis: 'min-content' as ViewStyle['flexBasis']}),
  },
  value: {alignItems: 'center', flexDirection: 'row', justifyContent: 'flex-end', marginLeft: 'auto'},
  /** Large texts leave no room for both parts in one line. */
  wrapping: {flexWrap: 'wrap'},
});
