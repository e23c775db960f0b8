import {StyleSheet, View} from 'react-native';
import {copy} from '#/copy/copy';
import {LoadingSpinner} from '#/view/components/atoms/LoadingSpinner';
import {innerFocusRing} from '#/view/components/atoms/rowFeedback';
import {Text} from '#/view/components/atoms/Text';
import {Touchable} from '#/view/components/atoms/Touchable';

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

const styles = StyleSheet.create({foot: {height: 92, justifyContent: 'center'}});
