/*
 * Lays out the sheet that celebrates a finished challenge: a looping animation behind a picture, a
 * headline and a description, with one button below. The wording comes in through props, so that
 * different pages can use the same sheet, while the headline is fixed.
 */
import {Platform, StyleSheet, View} from 'react-native';
import {copy} from '#/copy/copy';
import {Animation} from '#/view/components/pictures/Animation';
import {CustomImage} from '#/view/components/pictures/CustomImage';
import {trackedPress} from '#/view/components/press/trackedPress';
import {ModalButtonSection, ModalSheet} from '#/view/components/sheetParts/ModalLayout';
import {Headline} from '#/view/components/text/Headline';
import {Text} from '#/view/components/text/Text';
import IMAGE_SOURCES from '#/view/styles/imageSources';
import congratulations from '../../../../../assets/animations/congratulations.json';

interface ZentChallengeCongratulationsModalProps {
  buttonText: string;
  /**
   * Runs when the button is pressed, wrapped for tracking with no details of its own. The owner
   * holds the visibility and has to hide the sheet here.
   */
  cancelAction: () => void;
  description: string;
}

/** Celebrates a new badge. */
export const ZentChallengeCongratulationsModal = ({
  buttonText,
  cancelAction,
  description,
}: ZentChallengeCongratulationsModalProps) => (
  <ModalSheet>
    <Animation loop resizeMode="cover" source={congratulations} style={styles.background} />
    <View style={styles.content}>
      <CustomImage alt="" height={144} source={IMAGE_SOURCES.zentChallengeCongratulations} width={144} />
      <Headline>{copy.zentv2.challengeCompleteModal.title}</Headline>
      <Text align="center">{description}</Text>
    </View>
    <ModalButtonSection
      submitProps={{label: buttonText, onPress: trackedPress({}, cancelAction), sends: false}}
    />
  </ModalSheet>
);

/**
 * The animation fills the sheet without taking part in the layout, and lets presses through to
 * what lies beneath it.
 */
const styles = StyleSheet.create({
  background: {
    ...StyleSheet.absoluteFill,
    pointerEvents: 'none',
    transform: [{scale: Platform.OS === 'web' ? 3 : 1.5}],
  },
  content: {alignItems: 'center', gap: 12, paddingHorizontal: 24, paddingVertical: 32},
});
