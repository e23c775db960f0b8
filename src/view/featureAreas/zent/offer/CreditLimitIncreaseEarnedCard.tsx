import {StyleSheet, View} from 'react-native';
import {updateZentLineIncreaseOfferStatus} from '#/actions/requests';
import {FETCH_STATUS} from '#/constants/fetchStatus';
import {LineIncreaseOfferStatus} from '#/constants/paymentStreak';
import {copy} from '#/copy/copy';
import {CHANGE_SAVED} from '#/copy/messages';
import type {LineIncreaseOffer} from '#/reducers/root/zent';
import {formatDollarsDisplay} from '#/services/format';
import {Pressable} from '#/view/components/buttons/Pressable';
import {Touchable} from '#/view/components/buttons/Touchable';
import {VerticalReveal} from '#/view/components/layout/VerticalReveal';
import {RequestErrorText} from '#/view/components/notices/RequestErrorText';
import {CustomImage} from '#/view/components/pictures/CustomImage';
import {trackedPress} from '#/view/components/press/trackedPress';
import {Card} from '#/view/components/rows/Card';
import {Tag} from '#/view/components/rows/Tag';
import {Modal} from '#/view/components/sheetParts/Modal';
import {Headline} from '#/view/components/text/Headline';
import {LinkText} from '#/view/components/text/LinkText';
import {Text} from '#/view/components/text/Text';
import {useFetchStatus} from '#/view/hooks/useFetchStatus';
import {useModal} from '#/view/hooks/useModal';
import {useRequest} from '#/view/hooks/useRequest';
import IMAGE_SOURCES from '#/view/styles/imageSources';
import {CreditLimitIncreaseDeclineModal} from './CreditLimitIncreaseDeclineModal';
import {LimitIncreaseOfferDetail} from './LimitIncreaseOfferDetail';
import {getNewLimit} from './newLimit';

interface CreditLimitIncreaseEarnedCardProps {
  lineIncreaseOffer: LineIncreaseOffer;
  onAnswer: () => void;
  trackingLocation: string;
}

const texts = copy.zent.limitIncrease.offer;

/** An offer that waits for the member's decision. It folds up while the decision is on its way. */
export function CreditLimitIncreaseEarnedCard({
  lineIncreaseOffer: offer,
  onAnswer,
  trackingLocation,
}: CreditLimitIncreaseEarnedCardProps) {
  // The store also knows of a decision sent before the member left the page and came back.
  const progress = useFetchStatus('updateZentLineIncreaseOfferStatus');
  const isSending = progress === FETCH_STATUS.FETCHING;
  const {send} = useRequest(CHANGE_SAVED);
  const decline = useModal();
  const answer = (status: LineIncreaseOfferStatus) => {
    onAnswer();
    send(updateZentLineIncreaseOfferStatus({offerId: String(offer.id), status}));
  };
  return (
    <Card style={styles.card}>
      <VerticalReveal keepChildrenMounted revealed={!isSending} unrevealedHeight={0}>
        <View style={styles.offer}>
          <View style={styles.words}>
            <Headline align="center">{texts.title}</Headline>
            <Text align="center">{texts.description}</Text>
          </View>
          <Tag color="lightGray" text={texts.expiry(offer.daysRemainingToExpire)} textTransform="none" />
          <CustomImage
            alt=""
            height={170}
            resizeMode="contain"
            source={IMAGE_SOURCES.zentLimitIncreaseOffer}
            width={133}
          />
          <LimitIncreaseOfferDetail
            newLimit={getNewLimit(offer)}
            oldLimit={formatDollarsDisplay(offer.originalCreditLimit)}
          />
        </View>
      </VerticalReveal>
      {progress === FETCH_STATUS.FAIL && <RequestErrorText>{copy.genericError}</RequestErrorText>}
      <Pressable
        color="black"
        disabledColor="black"
        fontSize="large"
        isBusy={isSending}
        onPress={() => answer(LineIncreaseOfferStatus.ACCEPTED)}
        sends
        text={isSending ? texts.loading : texts.acceptText}
        tracking={{location: trackingLocation, trigger: 'credit_limit_increase_offer_accepted'}}
      />
      {!isSending && (
        <Touchable
          onPress={trackedPress(
            {location: trackingLocation, trigger: 'credit_limit_increase_offer_declined'},
            decline.showModal,
          )}
          style={styles.decline}
        >
          <LinkText text={texts.declineText} />
        </Touchable>
      )}
      <Modal
        closeModal={decline.hideModal}
        modalName="credit-limit-increase-earned-decline-modal"
        visible={decline.visible}
      >
        <CreditLimitIncreaseDeclineModal
          declineOfferAction={() => {
            decline.hideModal();
            answer(LineIncreaseOfferStatus.DECLINED);
          }}
          nevermindAction={decline.hideModal}
          trackingLocation={trackingLocation}
        />
      </Modal>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: {padding: 26, paddingBottom: 16, paddingTop: 32},
  decline: {alignItems: 'center', justifyContent: 'center', marginTop: 8, minHeight: 44},
  offer: {alignItems: 'center', gap: 12, paddingBottom: 24},
  words: {gap: 4},
});
