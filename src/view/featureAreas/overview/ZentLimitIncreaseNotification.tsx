import {StyleSheet, View} from 'react-native';
import {createProductInteraction} from '#/actions/requests';
import {LineIncreaseOfferStatus} from '#/constants/paymentStreak';
import {productInteractionNames, productInteractionTypes} from '#/constants/productInteractions';
import {routerPaths} from '#/constants/routerPaths';
import {copy} from '#/copy/copy';
import type {RootState} from '#/reducers/root/types';
import {isInteractionDueSelector} from '#/selectors/productInteractions';
import {zentLineIncreaseOfferSelector} from '#/selectors/zent';
import {Pressable} from '#/view/components/buttons/Pressable';
import {PressableIcon} from '#/view/components/buttons/PressableIcon';
import {FontIcon} from '#/view/components/icons/FontIcon';
import {Card} from '#/view/components/rows/Card';
import {Text} from '#/view/components/text/Text';
import {useAppDispatch, useAppSelector} from '#/view/hooks/store';
import {useLinkTo} from '#/view/hooks/useLinkTo';

const texts = copy.zent.limitIncrease.increaseNotification;

/** Tells on the home page that the member's limit has been raised without a question. */
export function ZentLimitIncreaseNotification() {
  const dispatch = useAppDispatch();
  const linkTo = useLinkTo();
  const isDue = useAppSelector(isDueSelector);
  if (!isDue) return null;

  const dismiss = () => dispatch(createProductInteraction(dismissal));
  return (
    <Card style={styles.card}>
      <View style={styles.sign}>
        <FontIcon color="green" iconName="ic_zent_nav" size="large" />
        <Text size="small" weight="thick">
          {texts.zent}
        </Text>
      </View>
      <View style={styles.message}>
        <Text weight="thick">{texts.arrived}</Text>
        <Pressable
          {...linkTo(routerPaths.zent, dismiss)}
          color="lightestGreen"
          text={texts.buttonText}
          tracking={{location: 'zent-dashboard-notification', trigger: 'submit'}}
        />
      </View>
      <PressableIcon
        accessibilityLabel={copy.controls.dismiss}
        color="lightGray"
        iconName="ic_x"
        onPress={dismiss}
      />
    </Card>
  );
}

const dismissal = {
  lastInteractionType: productInteractionTypes.DISMISSED,
  name: productInteractionNames.ZENT_AUTO_ACCEPT_LIMIT_INCREASE_NOTIFICATION_DISMISSED,
};

const isUnseenSelector = isInteractionDueSelector(dismissal.name, dismissal.lastInteractionType);

const isDueSelector = (state: RootState) => {
  const offer = zentLineIncreaseOfferSelector(state);
  return (
    offer?.isAutoAccepted === true &&
    offer.status === LineIncreaseOfferStatus.ACCEPTED &&
    isUnseenSelector(state)
  );
};

const styles = StyleSheet.create({
  card: {alignItems: 'flex-start', flexDirection: 'row', gap: 16, paddingHorizontal: 26, paddingVertical: 24},
  message: {alignItems: 'flex-start', flex: 1, gap: 12},
  sign: {alignItems: 'center', gap: 4},
});
