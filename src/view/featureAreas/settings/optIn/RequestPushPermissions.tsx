/*
 * Offers push notices in a sheet with two answers. Once mounted, it stores that the offer was
 * seen, whatever the member does next. An answer then dispatches one of two action types and
 * closes the sheet. The component asks the system for nothing itself; that is left to whatever
 * handles the action.
 */
import {useEffect} from 'react';
import {actionTypes} from '#/actions/actionTypes';
import {PUSH_PERMISSIONS_MODAL_STATE} from '#/constants/notifications';
import {copy} from '#/copy/copy';
import {logError} from '#/services/logger';
import {AsyncStorage, storageKeys} from '#/services/storage';
import {CustomImage} from '#/view/components/pictures/CustomImage';
import {ModalBodyText} from '#/view/components/sheetParts/ModalBodyText';
import {ModalImageWrapper} from '#/view/components/sheetParts/ModalImageWrapper';
import {
  ModalBody,
  ModalButtonSection,
  ModalRow,
  ModalSheet,
  ModalTitle,
} from '#/view/components/sheetParts/ModalLayout';
import {useAppDispatch} from '#/view/hooks/store';
import IMAGE_SOURCES from '#/view/styles/imageSources';

/** Asks whether the phone may show notices, before the system asks: it does so only once. */
export function RequestPushPermissions({cancelAction}: {cancelAction: () => void}) {
  const dispatch = useAppDispatch();
  // Runs once per mount because the list of dependencies is empty. A member who leaves without an
  // answer has therefore still seen the offer. A failed write is logged and does not disturb the
  // sheet.
  useEffect(() => {
    AsyncStorage.set(ANSWER_KEY, PUSH_PERMISSIONS_MODAL_STATE.VIEWED).catch(logError);
  }, []);
  // Called at render with a type, it returns the handler that runs at the press. The dispatch
  // comes first, so the answer is on its way before the sheet closes.
  const answerWith = (type: 'USER_OPTED_IN_TO_PUSH' | 'USER_OPTED_OUT_OF_PUSH') => () => {
    dispatch({type});
    cancelAction();
  };
  return (
    <ModalSheet>
      <ModalBody testID="request-push-permissions-modal">
        <ModalImageWrapper>
          <CustomImage alt="" height={143} source={IMAGE_SOURCES.pushNotifications} width={143} />
        </ModalImageWrapper>
        <ModalRow borderBottomWidth="0px" style={{paddingBottom: 0}} thin>
          <ModalTitle>{texts.header}</ModalTitle>
        </ModalRow>
        <ModalRow borderBottomWidth="0px" thin>
          <ModalBodyText>{texts.body}</ModalBodyText>
        </ModalRow>
      </ModalBody>
      <ModalButtonSection
        cancelProps={{
          label: texts.decline,
          onPress: answerWith(actionTypes.USER_OPTED_OUT_OF_PUSH),
          sends: true,
          testID: 'request-push-permissions-dismiss-modal-button',
          tracking: {location: TRACKING_LOCATION, trigger: 'close'},
        }}
        submitProps={{
          label: texts.accept,
          onPress: answerWith(actionTypes.USER_OPTED_IN_TO_PUSH),
          sends: true,
          tracking: {location: TRACKING_LOCATION, trigger: 'submit'},
        }}
      />
    </ModalSheet>
  );
}

const texts = copy.pushNotifications.optinModal;

/**
 * What is stored under this key here is the mark that the offer was viewed. Which button was
 * pressed travels only in the dispatched action.
 */
const ANSWER_KEY = storageKeys.HAS_SEEN_PUSH_PERMISSIONS_MODAL_STORAGE_KEY;

/**
 * Both buttons report this same location and differ in their trigger, "close" or "submit".
 */
const TRACKING_LOCATION = 'request-push-permissions-modal';
