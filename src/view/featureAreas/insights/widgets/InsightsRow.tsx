import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import type {InsightsWidgetType} from '#/constants/insights';
import {copy} from '#/copy/copy';
import {Touchable} from '#/view/components/buttons/Touchable';
import {Thumbnail} from '#/view/components/pictures/Thumbnail';
import {pointerOnly} from '#/view/components/press/pointerOnly';
import {trackedPress} from '#/view/components/press/trackedPress';
import {ActivityFeedRowWrapper} from '#/view/components/rows/ActivityFeedRowWrapper';
import {Text} from '#/view/components/text/Text';
import {TextWithAttrs, type TextWithAttrsProps} from '#/view/components/text/TextWithAttrs';
import {useLargeTexts} from '#/view/hooks/useLargeTexts';

interface InsightsRowProps {
  /** Name of a glyph, and address of a picture, which goes before it. */
  icon?: string | null;
  imageUrl?: string | null;
  /** Gives its initial where there is neither. */
  title: string;
  /** What stands beside the sign. */
  children: ReactNode;
  /** What stands at the row's end. */
  value?: ReactNode;
  inModal?: boolean;
  onPress?: () => void;
  showBorder?: boolean;
  testID?: string;
}

/** The layout that all lists of spending share. */
export const InsightsRow = ({
  children,
  icon,
  imageUrl,
  inModal = false,
  onPress,
  showBorder = true,
  testID,
  title,
  value,
}: InsightsRowProps) => (
  <ActivityFeedRowWrapper onPress={onPress} showBottomBorder={showBorder} testID={testID}>
    <View style={[styles.content, inModal ? styles.inModal : styles.onPage]}>
      <Thumbnail iconName={icon ?? undefined} imageUrl={imageUrl} title={title} />
      <View style={[styles.titles, useLargeTexts() && styles.wideTitles]}>{children}</View>
      {value && <View style={styles.value}>{value}</View>}
    </View>
  </ActivityFeedRowWrapper>
);

/** One line; a long name gives way to the amount. */
export const TitleText = (props: TextWithAttrsProps) => (
  <OneLine {...props} numberOfLines={useLargeTexts() ? undefined : 1} />
);
const OneLine = TextWithAttrs({color: 'gray', weight: 'thick'});
export const ValueText = TextWithAttrs({align: 'right', color: 'gray', weight: 'thick'});

/** Stands in an empty list. A press leads nowhere and is only recorded. */
export const NoPurchasesRow = ({inModal, type}: {inModal?: boolean; type?: InsightsWidgetType}) => (
  <Touchable
    {...pointerOnly}
    onPress={trackedPress({
      location: 'insights-row-item',
      rowType: type,
      trigger: copy.insights.noPurchases,
    })}
    style={styles.idle}
    underlayColor="transparent"
  >
    <InsightsRow icon="ic_bag" inModal={inModal} showBorder={false} title={copy.insights.noPurchases}>
      <Text color="gray" weight="thick">
        {copy.insights.noPurchases}
      </Text>
    </InsightsRow>
  </Touchable>
);

const styles = StyleSheet.create({
  /** Large texts push the amount below the name, which would otherwise vanish. */
  content: {
    alignItems: 'center',
    columnGap: 12,
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: 4,
    paddingVertical: 16,
    width: '100%',
  },
  idle: {cursor: 'auto'},
  inModal: {paddingHorizontal: 8},
  onPage: {paddingLeft: 24, paddingRight: 26},
  titles: {flexBasis: 48, flexGrow: 1, flexShrink: 1, marginRight: -4},
  wideTitles: {flexBasis: 100},
  value: {alignItems: 'flex-end', marginLeft: 'auto'},
});
