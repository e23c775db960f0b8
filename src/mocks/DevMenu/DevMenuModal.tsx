import {Modal} from '#/view/components/sheetParts/Modal';
import {useModal} from '#/view/hooks/useModal';
import {DevMenuButton} from './DevMenuButton';
import {NativeDevMenu} from './NativeDevMenu';

/** The button that lies over every screen of a test build, and the menu behind it. */
export function DevMenuModal() {
  const {hideModal, showModal, visible} = useModal();
  return (
    <>
      <DevMenuButton onPress={showModal} />
      <Modal closeModal={hideModal} modalName="devMenu" visible={visible}>
        <NativeDevMenu cancelAction={hideModal} />
      </Modal>
    </>
  );
}
