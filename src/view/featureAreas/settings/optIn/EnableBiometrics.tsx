/*
 * Shows a sheet of instructions that fits the kind of biometrics held in the store. It changes no
 * setting itself, and its one button just calls cancelAction.
 */
import {StyleSheet, View} from 'react-native';
import {copy} from '#/copy/copy';
import {biometricsSelector} from '#/selectors/meta';
import {FontIcon} from '#/view/components/icons/FontIcon';
import {ModalBody, ModalButtonSection, ModalRow, ModalSheet} from '#/view/components/sheetParts/ModalLayout';
import {Headline} from '#/view/components/text/Headline';
import {Text} from '#/view/components/text/Text';
import {useAppSelector} from '#/view/hooks/store';

/** Tells whoever wants to sign in by face or finger how to turn that on. */
export function EnableBiometrics({cancelAction}: {cancelAction: () => void}) {
  const {type} = useAppSelector(biometricsSelector);
  // This must come before the lookup below, which uses the type as a key. Without a type there is
  // no text to choose, so nothing is drawn.
  if (!type) return null;
  // The texts differ by type. The icon has two forms: "face" gets the face icon, and any other
  // type gets the touch icon.
  const {body, header} = copy.biometrics[type].enable;
  return (
    <ModalSheet>
      <ModalBody testID="off_confirm_text">
        <ModalRow style={styles.header} thin>
          <FontIcon color="blue" iconName={type === 'face' ? 'ic_id_face_on' : 'ic_id_touch_on'} />
          <View style={styles.text}>
            <Headline>{header}</Headline>
          </View>
        </ModalRow>
        <ModalRow borderBottomWidth="0px" thin>
          <Text color="gray">{body}</Text>
        </ModalRow>
      </ModalBody>
      <ModalButtonSection
        cancelProps={{
          label: copy.biometrics.ok,
          onPress: cancelAction,
          tracking: {location: 'enable-biometrics-modal', trigger: 'close'},
        }}
      />
    </ModalSheet>
  );
}

/**
 * Shrinking lets a long headline wrap beside the icon and not push past the edge of the row.
 */
const styles = StyleSheet.create({
  header: {gap: 12, justifyContent: 'flex-start'},
  text: {flexShrink: 1},
});
