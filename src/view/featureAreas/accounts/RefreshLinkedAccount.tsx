/*
 * Shows a small pill that starts the linking of one bank over again. The hook is called while
 * rendering and gives back a function, which a press then runs after the caller's own
 * cancelAction.
 */
import {StyleSheet} from 'react-native';
import {copy} from '#/copy/copy';
import {Touchable} from '#/view/components/buttons/Touchable';
import {trackedPress} from '#/view/components/press/trackedPress';
import {Text} from '#/view/components/text/Text';
import {useBankLinking} from '#/view/hooks/useBankLinking';
import theme from '#/view/styles/theme';

interface RefreshLinkedAccountProps {
  aggregatorIdentifier: string;
  cancelAction?: () => void;
  trackingLocation: string;
}

/** Has the member sign in once more at a bank that no longer tells anything. */
export function RefreshLinkedAccount({
  aggregatorIdentifier,
  cancelAction,
  trackingLocation,
}: RefreshLinkedAccountProps) {
  const linkAgain = useBankLinking(aggregatorIdentifier);
  // cancelAction goes first, so that whatever the caller wants to undo is begun before linking
  // starts. Without one, linking starts straight away.
  const refresh = () => {
    cancelAction?.();
    linkAgain();
  };
  return (
    <Touchable
      hitSlop={8}
      onPress={trackedPress({location: trackingLocation, trigger: 'reconnect'}, refresh)}
      style={styles.pill}
    >
      <Text color="blue" size="small" weight="thick">
        {copy.refresh}
      </Text>
    </Touchable>
  );
}

/**
 * The height of 28 less the two margins of -2 takes up 24 in the layout, while hitSlop adds 8
 * above and below for a touch height of 44.
 */
const styles = StyleSheet.create({
  pill: {
    backgroundColor: theme.colors.lightestBlue,
    borderRadius: 14,
    height: 28,
    justifyContent: 'center',
    marginVertical: -2,
    paddingHorizontal: 12,
  },
});
