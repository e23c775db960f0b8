/*
 * Shows either a button that asks for older activity or, while a page is being fetched, a spinner
 * in its place. With the button gone, a second press cannot ask for the same page again.
 */
import {StyleSheet, View} from 'react-native';
import {copy} from '#/copy/copy';
import {Touchable} from '#/view/components/buttons/Touchable';
import {LoadingSpinner} from '#/view/components/loading/LoadingSpinner';
import {innerFocusRing} from '#/view/components/rows/rowFeedback';
import {Text} from '#/view/components/text/Text';

interface ShowMoreItemsButtonProps {
  isFetchingNextTransactionsPage: boolean;
  onPress: () => void;
}

/** The foot of the feed, while the account has older activity. */
export const ShowMoreItemsButton = ({isFetchingNextTransactionsPage, onPress}: ShowMoreItemsButtonProps) =>
  isFetchingNextTransactionsPage ? (
    <View style={styles.foot}>
      <LoadingSpinner />
    </View>
  ) : (
    <Touchable
      {...innerFocusRing}
      hoverColor="faintGray"
      onPress={onPress}
      style={styles.foot}
      testID="showMore"
    >
      <Text align="center" color="gray" weight="thick">
        {copy.cta.showMoreItems}
      </Text>
    </Touchable>
  );

/**
 * Shared by both states, so the card keeps its height when one replaces the other.
 */
const styles = StyleSheet.create({foot: {height: 92, justifyContent: 'center'}});
