/*
 * Lets the member choose one document and shows it in one of two views of the same form. UploadBox
 * reports to choose or to fail, and choose writes the document into the form values. A document
 * with an image opens the preview; one without stays here and gets a submit button. Both views
 * share handleSubmit and formError, and isPreview is the only state of its own, so going back
 * keeps the values.
 */
import {useState} from 'react';
import {Platform, StyleSheet} from 'react-native';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {copy} from '#/copy/copy';
import {GENERIC_ERROR_MESSAGE} from '#/copy/messages';
import type {ChosenDocument} from '#/services/chosenDocument';
import {logError} from '#/services/logger';
import type {FormContentProps} from '#/view/components/fields/Form';
import {ErrorLine} from '#/view/components/fields/Form/ErrorLine';
import {CustomImage} from '#/view/components/pictures/CustomImage';
import {DeprecatedModalHeader, ModalBody, ModalButtonSection} from '#/view/components/sheetParts/ModalLayout';
import {Headline} from '#/view/components/text/Headline';
import {Text} from '#/view/components/text/Text';
import IMAGE_SOURCES from '#/view/styles/imageSources';
import {ChosenFile} from './ChosenFile';
import {DocumentPreview} from './DocumentPreview';
import {TRACKING_LOCATION} from './trackingLocation';
import {UploadBox} from './UploadBox';
import type {DocumentFeature} from './UploadBox/types';
import type {DocumentValues} from './VerificationRequiredForm';

interface VerificationRequiredProps extends FormContentProps<DocumentValues> {
  /**
   * Only for display in the instructions; it is no part of the form values.
   */
  accountName: string;
  cancelAction: () => void;
}

const texts = copy.verificationRequired;

/** Takes a document. Pictures are looked at once more before they are sent, other files go from here. */
export function VerificationRequired({
  accountName,
  cancelAction,
  formError,
  handleSubmit,
  isSubmitting,
  setFieldValue,
  setFormError,
  values: {file, image},
}: VerificationRequiredProps) {
  const [isPreview, setPreview] = useState(false);

  const choose = (feature: DocumentFeature, document: ChosenDocument) => {
    // Clears the message of an earlier try, which would otherwise stand under the new document.
    setFormError('');
    // Both fields are written on each choice, so nothing of an earlier document is left. A camera
    // photo carries no file, and file becomes undefined.
    setFieldValue('file', document.file);
    setFieldValue('image', document.image);
    // A null image means there is nothing to look at: a PDF chosen on the web stays in this view,
    // while a photo with a uri opens the preview.
    setPreview(document.image !== null);
    record(feature, 'success');
  };
  // Leaves the values alone, so a document chosen before is still there. The cause goes to the
  // log, and the member reads only the general message.
  const fail = (feature: DocumentFeature, error: unknown) => {
    logError(error, `gAuthenticate ${feature} failed`);
    setFormError(GENERIC_ERROR_MESSAGE);
    record(feature, 'fail');
  };
  // The row with the name and the submit button both depend on file, so this takes both away.
  const removeFile = () => setFieldValue('file', null);

  // The check on image also narrows its type to what DocumentPreview accepts.
  if (isPreview && image) {
    return (
      <DocumentPreview
        backAction={() => setPreview(false)}
        formError={formError}
        handleSubmit={handleSubmit}
        image={image}
        isSubmitting={isSubmitting}
      />
    );
  }
  // A photo from the phone has no file, so going back from its preview shows the box without name
  // or button. A picture chosen on the web has one and shows both.
  return (
    <>
      <DeprecatedModalHeader cancelAction={cancelAction} trackingLocation={TRACKING_LOCATION} />
      <ModalBody style={styles.body}>
        <UploadBox disabled={isSubmitting} onChoose={choose} onFail={fail}>
          <CustomImage
            alt=""
            height={64}
            resizeMode="contain"
            source={IMAGE_SOURCES.uploadDocument}
            width={64}
          />
          <Headline align="center">{texts.verificationRequired}</Headline>
          <Text align="center" color="gray">
            {Platform.OS === 'web' ? (
              <>
                {texts.dragAFileOr}
                <Text color="blue" underline>
                  {texts.chooseFileManually}
                </Text>
              </>
            ) : (
              texts.tapToUploadDocument
            )}
          </Text>
        </UploadBox>
        <ErrorLine errorToShow={formError} hasTopPadding={false} showError />
        {file && <ChosenFile isLocked={isSubmitting} name={file.name} onRemove={removeFile} />}
        <Text>{texts.instructions(<Text weight="thick">{accountName}</Text>)}</Text>
      </ModalBody>
      {file && (
        <ModalButtonSection
          submitProps={{
            label: texts.uploadDocument,
            onPress: handleSubmit,
            sends: true,
            submitting: isSubmitting,
            submittingText: copy.documentPreview.uploading,
            testID: 'verification-required-submit',
            tracking: {location: TRACKING_LOCATION, trigger: 'submit'},
          }}
        />
      )}
    </>
  );
}

/**
 * The feature is the way the document came, the trigger how that went: a camera photo records
 * take-picture with success. This success means chosen, not uploaded.
 */
const record = (feature: DocumentFeature, trigger: 'fail' | 'success') =>
  analyticsEvents.FEATURE_INTERACTION.record({feature, location: TRACKING_LOCATION, trigger});

const styles = StyleSheet.create({body: {gap: 16, paddingBottom: 16, paddingHorizontal: 24}});
