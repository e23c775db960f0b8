import {useEffect, useEffectEvent} from 'react';
import {StyleSheet, View} from 'react-native';
import {actionTypes} from '#/actions/actionTypes';
import {createProductInteraction, updateProductInteraction} from '#/actions/requests';
import {productInteractionNames, productInteractionTypes} from '#/constants/productInteractions';
import {copy} from '#/copy/copy';
import {isImpersonatingSelector} from '#/selectors/meta';
import {productInteractionSelector} from '#/selectors/productInteractions';
import {CenteredView} from '#/view/components/layout/CenteredView';
import {CustomImage} from '#/view/components/pictures/CustomImage';
import {ModalSheet} from '#/view/components/sheetParts/ModalLayout';
import {Text} from '#/view/components/text/Text';
import {useAppDispatch, useAppSelector} from '#/view/hooks/store';
import IMAGE_SOURCES from '#/view/styles/imageSources';
import {IncomeUpdateForm} from './IncomeUpdateForm';

/** Asks for the member's income, employment and housing cost. */
export function IncomeUpdateModalContent({dismissModal}: {dismissModal: () => void}) {
  useRememberPrompt();
  return (
    <ModalSheet>
      <View style={styles.head}>
        <CenteredView>
          <CustomImage alt="" height={128} source={IMAGE_SOURCES.incomeUpdate} width={160} />
        </CenteredView>
        <Text accessibilityRole="header">{copy.incomeUpdateModal.description}</Text>
      </View>
      <IncomeUpdateForm dismissModal={dismissModal} trackingLocation="update_income_modal" />
    </ModalSheet>
  );
}

const name = productInteractionNames.INCOME_UPDATE_MODAL_DISMISSED;
const lastInteractionType = productInteractionTypes.COMPLETED;
const lastPromptSelector = productInteractionSelector(name);

/** Notes that the member sees the form now, which puts off the next time that it comes by itself. */
function useRememberPrompt() {
  const dispatch = useAppDispatch();
  const isImpersonating = useAppSelector(isImpersonatingSelector);
  const uuid = useAppSelector(lastPromptSelector)?.uuid;
  const remember = useEffectEvent(() => {
    if (isImpersonating) {
      // Only this page knows of it: it was not the member who saw the form.
      const lastInteractionDate = new Date().toISOString();
      const productInteraction = {
        lastInteractionDate,
        lastInteractionType,
        memberUuid: 'memberUuid',
        name,
        uuid: 'uuid',
      };
      dispatch({
        type: actionTypes.CREATE_PRODUCT_INTERACTION_SUCCEEDED,
        payload: {productInteraction, success: true},
      });
    } else if (uuid) {
      dispatch(updateProductInteraction({lastInteractionType, name, uuid}));
    } else {
      dispatch(createProductInteraction({lastInteractionType, name}));
    }
  });
  useEffect(() => remember(), []);
}

const styles = StyleSheet.create({head: {gap: 16, padding: 24, paddingBottom: 16}});
