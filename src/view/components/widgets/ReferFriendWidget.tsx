import {StyleSheet, View} from 'react-native';
import {activateModal} from '#/actions/creators';
import {createProductInteraction, getReferFriendLink} from '#/actions/requests';
import {ModalName} from '#/constants/modalNames';
import {productInteractionNames, productInteractionTypes} from '#/constants/productInteractions';
import {copy} from '#/copy/copy';
import {productInteractionHasTypeSelector} from '#/selectors/productInteractions';
import {referralLinkSelector} from '#/selectors/user';
import {Pressable} from '#/view/components/buttons/Pressable';
import {PressableIcon} from '#/view/components/buttons/PressableIcon';
import {LoadingCard} from '#/view/components/loading/LoadingCard';
import {Card} from '#/view/components/rows/Card';
import {CardRow} from '#/view/components/rows/CardRow';
import {Text} from '#/view/components/text/Text';
import {useAppDispatch, useAppSelector} from '#/view/hooks/store';
import {useWordWidth} from '#/view/hooks/useWordWidth';
import type {ColorName} from '#/view/styles/theme';

interface ReferFriendWidgetProps {
  /** Lets the member put the widget away, for good and on every device. */
  dismissable?: boolean;
  loading?: boolean;
  textColor: ColorName;
  trackingLocation: string;
}

/** Invites the member to tell friends of the card. */
export function ReferFriendWidget({
  dismissable = false,
  loading = false,
  textColor,
  trackingLocation,
}: ReferFriendWidgetProps) {
  const dispatch = useAppDispatch();
  const isDismissed = useAppSelector(isDismissedSelector);
  const referralLink = useAppSelector(referralLinkSelector);
  if (loading) return <LoadingCard height={HEIGHT} />;
  if (dismissable && isDismissed) return null;

  return (
    <ReferFriendWidget.Presentation
      ctaAction={() => {
        if (!referralLink) dispatch(getReferFriendLink());
        dispatch(activateModal({isDismissible: true, modalName: ModalName.referFriend}));
      }}
      dismissAction={() =>
        dispatch(
          createProductInteraction({
            lastInteractionType: productInteractionTypes.COMPLETED,
            name: productInteractionNames.INCENTIVIZED_REFER_FRIEND_WIDGET_DISMISSED,
          }),
        )
      }
      dismissable={dismissable}
      textColor={textColor}
      trackingLocation={trackingLocation}
    />
  );
}

const isDismissedSelector = productInteractionHasTypeSelector(
  productInteractionNames.INCENTIVIZED_REFER_FRIEND_WIDGET_DISMISSED,
  productInteractionTypes.COMPLETED,
);

interface PresentationProps extends Omit<ReferFriendWidgetProps, 'loading'> {
  ctaAction: () => void;
  dismissAction: () => void;
}

ReferFriendWidget.Presentation = ({
  ctaAction,
  dismissAction,
  dismissable,
  textColor,
  trackingLocation,
}: PresentationProps) => {
  const wordWidth = useWordWidth(64);
  const trackingOf = (trigger: string) => ({
    location: 'refer-friend-widget',
    source: trackingLocation,
    trigger,
  });
  return (
    <Card style={styles.card} testID="ReferFriendWidget">
      <CardRow padding={[2, 1.5]}>
        <View style={styles.row}>
          {dismissable && (
            <PressableIcon
              accessibilityLabel={copy.controls.dismiss}
              backgroundColor="lightestGray"
              backgroundSize="large"
              color="gray"
              iconName="ic_x"
              onPress={dismissAction}
              tracking={trackingOf('dismiss')}
            />
          )}
          <Text color={textColor} style={[styles.text, wordWidth]} weight="thick">
            {copy.referFriend.inviteFriends}
          </Text>
          <Pressable
            color="green"
            onPress={ctaAction}
            text={copy.referFriend.referFriend}
            tracking={trackingOf('refer-friend')}
          />
        </View>
      </CardRow>
    </Card>
  );
};

const HEIGHT = 84;

const styles = StyleSheet.create({
  card: {justifyContent: 'center', minHeight: HEIGHT},
  /** Large texts leave the button a line of its own. */
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 12,
    justifyContent: 'flex-end',
    width: '100%',
  },
  text: {flex: 1},
});
