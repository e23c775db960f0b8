import {copy} from '#/copy/copy';
import {ErrorCard} from '#/view/components/notices/ErrorCard';
import {ModalBody} from '../ModalLayout/ModalBody';
import {ModalButtonSection} from '../ModalLayout/ModalButtons';
import {ModalSheet} from '../ModalLayout/ModalSheet';

/** Apologises for a content that could not be shown. Not every sheet closes by a tap beside it, so it has a button. */
export const BrokenSheet = ({closeModal}: {closeModal?: () => void}) => (
  <ModalSheet>
    <ModalBody style={{paddingTop: 16}}>
      <ErrorCard />
    </ModalBody>
    {closeModal && <ModalButtonSection cancelProps={{label: copy.cta.close, onPress: closeModal}} />}
  </ModalSheet>
);
