/*
 * Shows the chosen picture in a frame with a check mark on its corner, and below it the button
 * that sends. It keeps no form state: picture, error and submitting flag are props, and a press
 * runs the handleSubmit of the form around it. The error has its place under the picture, so a
 * failed send can be told without leaving this view.
 */
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {copy} from '#/copy/copy';
import type {ChosenDocument} from '#/services/chosenDocument';
import {PressableIcon} from '#/view/components/buttons/PressableIcon';
import {ErrorLine} from '#/view/components/fields/Form/ErrorLine';
import {PIIWrapper} from '#/view/components/layout/PIIWrapper';
import {CustomImage} from '#/view/components/pictures/CustomImage';
import {DeprecatedModalHeader, ModalBody, ModalButtonSection} from '#/view/components/sheetParts/ModalLayout';
import {Text} from '#/view/components/text/Text';
import theme from '#/view/styles/theme';

interface DocumentPreviewProps {
  /**
   * Only leaves the preview; nothing here clears the picture.
   */
  backAction: () => void;
  formError: string;
  handleSubmit: () => void;
  /**
   * A ChosenDocument may come without a picture, so the caller has to check for one before it
   * renders this.
   */
  image: NonNullable<ChosenDocument['image']>;
  isSubmitting: boolean;
}

const texts = copy.documentPreview;

/** The last look at a picture before it is sent. */
export function DocumentPreview({
  backAction,
  formError,
  handleSubmit,
  image,
  isSubmitting,
}: DocumentPreviewProps) {
  // In a low or wide window the picture leaves room for the button.
  const {height} = useWindowDimensions();
  // The frame is a quarter taller than wide, up to 60% of the window: 320 wide asks for 400 high,
  // but a window 500 high allows 300. The picture is fitted whole into what remains.
  return (
    <>
      <DeprecatedModalHeader
        backAction={backAction}
        title={texts.title}
        trackingLocation={TRACKING_LOCATION}
      />
      <ModalBody style={styles.body}>
        <Text>{texts.instructions}</Text>
        <View>
          <View style={[styles.frame, {maxHeight: height * 0.6}]}>
            <PIIWrapper exclude>
              <CustomImage alt={texts.title} fullSize resizeMode="contain" source={image.uri} />
            </PIIWrapper>
          </View>
          <View style={styles.mark}>
            <PressableIcon
              backgroundColor="green"
              backgroundSize="xs"
              color="white"
              iconName="ic_check"
              size="xxs"
            />
          </View>
        </View>
        <ErrorLine errorToShow={formError} hasTopPadding={false} showError />
      </ModalBody>
      <ModalButtonSection
        submitProps={{
          label: texts.looksGood,
          onPress: handleSubmit,
          sends: true,
          submitting: isSubmitting,
          submittingText: texts.uploading,
          testID: 'document-preview-submit',
          tracking: {location: TRACKING_LOCATION, trigger: 'submit'},
        }}
      />
    </>
  );
}

/**
 * Differs from the location of the upload view, so presses in the preview are reported apart from
 * those made there.
 */
const TRACKING_LOCATION = 'document-preview';

/**
 * The mark sticks out 8 above and to the left of the frame. It has to be a sibling of the frame,
 * not a child, because the frame hides its overflow and would cut it off.
 */
const styles = StyleSheet.create({
  body: {gap: 16, paddingHorizontal: 24, paddingTop: 16},
  frame: {
    aspectRatio: 0.8,
    borderColor: theme.colors.lighterGray,
    borderRadius: 8,
    borderWidth: 1,
    overflow: 'hidden',
    width: '100%',
  },
  mark: {left: -8, position: 'absolute', top: -8},
});
