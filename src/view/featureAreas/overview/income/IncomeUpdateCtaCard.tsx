import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {ModalName} from '#/constants/modalNames';
import {copy} from '#/copy/copy';
import {shouldRenderUpdateCardSelector} from '#/selectors/incomeUpdate';
import {Pressable} from '#/view/components/buttons/Pressable';
import {onDemand} from '#/view/components/loading/onDemand';
import {Card} from '#/view/components/rows/Card';
import {CardRow} from '#/view/components/rows/CardRow';
import {Modal} from '#/view/components/sheetParts/Modal';
import {Text} from '#/view/components/text/Text';
import {useAppSelector} from '#/view/hooks/store';
import {useFeatureFlag} from '#/view/hooks/useFeatureFlag';
import {useModal} from '#/view/hooks/useModal';
import {useToday} from '#/view/hooks/useToday';

const IncomeUpdateModalContent = onDemand(
  async () => (await import('#/view/components/modals/IncomeUpdate')).IncomeUpdateModalContent,
);

/** Leads to the income form for a while after it came by itself. */
export function IncomeUpdateCtaCard({trackingLocation}: {trackingLocation: string}) {
  useToday();
  const isDue = useAppSelector(shouldRenderUpdateCardSelector);
  const isShown = Boolean(useFeatureFlag('INCOME_UPDATE')) && isDue;
  const {hideModal, showModal, visible} = useModal();
  useEffect(() => {
    if (!isShown) return;
    analyticsEvents.WIDGET_VIEWED.record({location: 'Dashboard', type: 'income-update-cta-card'});
  }, [isShown]);
  // The form stays until it is left, also when its answer takes the card away.
  return (
    <>
      {isShown && (
        <Card>
          <CardRow backgroundColor="lightestBlue">
            <View style={styles.row}>
              <Text style={styles.text} weight="thick">
                {copy.incomeUpdateCard.description}
              </Text>
              <Pressable
                color="blue"
                onPress={showModal}
                text={copy.incomeUpdateCard.buttonCta}
                tracking={{location: trackingLocation, trigger: 'income-update-cta'}}
              />
            </View>
          </CardRow>
        </Card>
      )}
      <Modal closeModal={hideModal} modalName={ModalName.incomeUpdate} visible={visible}>
        <IncomeUpdateModalContent dismissModal={hideModal} />
      </Modal>
    </>
  );
}

const styles = StyleSheet.create({
  row: {alignItems: 'center', flexDirection: 'row', gap: 16, width: '100%'},
  text: {flex: 1},
});
