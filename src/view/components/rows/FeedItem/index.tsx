/*
 * Draws a feed row from a data item: a picture, the texts and, for one merchant category, an offer
 * below. A press on the row hands the item to `handleClick`. The offer needs a feature flag, a
 * matching category and no earlier dismissal, and it takes over the row's bottom line while it
 * shows.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Thumbnail} from '#/view/components/pictures/Thumbnail';
import {useFeatureFlag} from '#/view/hooks/useFeatureFlag';
import IMAGE_SOURCES, {isImageSourceKey} from '#/view/styles/imageSources';
import {ActivityFeedRow} from '../ActivityFeedRow';
import {ActivityFeedRowWrapper} from '../ActivityFeedRowWrapper';
import {ItemDetails} from './ItemDetails';
import type {FeedRow} from './types';
import {ZodizTransactionBanner} from './ZodizTransactionBanner';

export type {FeedRow} from './types';

/**
 * Generic, so that `handleClick` gets the caller's own row type back, including fields that
 * `FeedRow` lacks.
 */
interface FeedItemProps<Row extends FeedRow> {
  handleClick: (item: Row) => void;
  /** Where a press leads, if to a page. */
  href?: string | null;
  item: Row;
  shouldShowBottomBorder?: boolean;
  /** A thin ring around the picture. */
  shouldShowImageBorder?: boolean;
}

/** One row of a feed. */
export function FeedItem<Row extends FeedRow>({
  handleClick,
  href,
  item,
  shouldShowBottomBorder = true,
  shouldShowImageBorder = false,
}: FeedItemProps<Row>) {
  // `image` may be a key of `IMAGE_SOURCES`, which is looked up, or an address, which passes
  // through unchanged.
  const {image, title} = item;
  // Lasts as long as this row is mounted: a new mount shows the banner again, and other rows keep
  // theirs.
  const [isBannerWanted, setBannerWanted] = useState(true);
  const hasPartners = Boolean(useFeatureFlag('SHOW_TOVRA_PARTNERS'));
  // An item without a category code gets no banner. With a banner, the row gets no border and the
  // strip gets it instead, so the line lies below the pair and not between them.
  const hasBanner = hasPartners && isBannerWanted && item.merchantCategoryCode === INSURANCE_CATEGORY;
  return (
    <>
      <ActivityFeedRowWrapper
        href={href}
        onPress={() => handleClick(item)}
        showBottomBorder={shouldShowBottomBorder && !hasBanner}
        testID={`activityFeedItem${title}`}
      >
        <ActivityFeedRow>
          <View style={styles.thumbnail}>
            <Thumbnail
              iconBackground={item.iconBackgroundColor}
              iconName={item.icon ?? undefined}
              iconProps={item.iconProps}
              imageBorder={shouldShowImageBorder}
              imageUrl={image && isImageSourceKey(image) ? IMAGE_SOURCES[image] : image}
              title={title}
            />
          </View>
          <ItemDetails {...item} />
        </ActivityFeedRow>
      </ActivityFeedRowWrapper>
      {hasBanner && (
        <ZodizTransactionBanner onDismiss={setBannerWanted} withBorder={shouldShowBottomBorder} />
      )}
    </>
  );
}

export const INSURANCE_CATEGORY = '6300';

const styles = StyleSheet.create({thumbnail: {marginRight: 12}});
