import {StyleSheet} from 'react-native';
import {copy} from '#/copy/copy';
import {Animation} from '#/view/components/atoms/Animation';
import {ModalHeadline} from '#/view/components/atoms/ModalHeadline';
import {ModalBody, ModalButtonSection} from '#/view/components/atoms/ModalLayout';
import {Text} from '#/view/components/atoms/Text';
import uploadSuccess from '../../../../../assets/animations/uploadSuccess.json';

const texts = copy.verificationRequired;

export const UploadSucceeded = ({cancelAction}: {cancelAction: () => void}) => (
  <>
    <ModalBody style={styles.body}>
      <Animation source={uploadSuccess} style={styles.animation} />
      <ModalHeadline align="center">{texts.uploadSucceededTitle}</ModalHeadline>
      <Text align="center">{texts.uploadSucceededInstructions}</Text>
    </ModalBody>
    <ModalButtonSection
      submitProps={{
        label: texts.great,
        onPress: cancelAction,
        sends: false,
        tracking: {location: 'upload-succeeded', trigger: texts.great},
      }}
    />
  </>
);

const styles = StyleSheet.create({
  animation: {height: 121, width: 139},
  body: {alignItems: 'center', gap: 16, paddingVertical: 24},
});
