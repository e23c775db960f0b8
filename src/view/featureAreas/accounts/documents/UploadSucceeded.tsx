/*
 * Shows the end of an upload: an animation, a headline, a short text and one button that runs
 * cancelAction. It sends nothing and keeps no state.
 */
import {StyleSheet} from 'react-native';
import {copy} from '#/copy/copy';
import {Animation} from '#/view/components/pictures/Animation';
import {ModalBody, ModalButtonSection} from '#/view/components/sheetParts/ModalLayout';
import {Headline} from '#/view/components/text/Headline';
import {Text} from '#/view/components/text/Text';
import {useAnnouncement} from '#/view/hooks/useAnnouncement';
import uploadSuccess from '../../../../../assets/animations/uploadSuccess.json';

const texts = copy.verificationRequired;

export function UploadSucceeded({cancelAction}: {cancelAction: () => void}) {
  // Gets the same text as the headline, so what is announced and what is shown can't drift apart.
  useAnnouncement(texts.uploadSucceededTitle, false);
  // The button's label is its tracking trigger too, so new wording in the copy also changes what
  // is recorded.
  return (
    <>
      <ModalBody style={styles.body}>
        <Animation source={uploadSuccess} style={styles.animation} />
        <Headline align="center">{texts.uploadSucceededTitle}</Headline>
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
}

/**
 * The fixed size keeps the room for the animation independent of its source.
 */
const styles = StyleSheet.create({
  animation: {height: 121, width: 139},
  body: {alignItems: 'center', gap: 16, paddingVertical: 24},
});
