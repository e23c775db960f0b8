import {StyleSheet} from 'react-native';
import {AppFeedbackSource} from '#/constants/appFeedbackSource';
import {FormName} from '#/constants/formNames';
import {type ProductInteractionType, productInteractionTypes} from '#/constants/productInteractions';
import {copy} from '#/copy/copy';
import {Form} from '#/view/components/fields/Form/Form';
import {FormOrFirstFieldError} from '#/view/components/fields/Form/FormOrFirstFieldError';
import {
  alertBird,
  DismissKeyboardWrapper,
  ModalBody,
  ModalButtonSection,
  ModalRow,
  ModalSheet,
  ModalTitle,
} from '#/view/components/sheetParts/ModalLayout';
import {useRememberReview} from '../AppReview/useRememberReview';
import {CommentBox} from './CommentBox';

const {COMPLETED, DISMISSED} = productInteractionTypes;
const TRACKING_LOCATION = 'app_feedback';

/** Asks a member who does not enjoy the application why. */
export function AppFeedbackForm({cancelAction}: {cancelAction: () => void}) {
  const rememberReview = useRememberReview();
  const leave = (lastInteractionType: ProductInteractionType) => {
    rememberReview(lastInteractionType);
    cancelAction();
  };
  return (
    <ModalSheet testID="app-feedback-modal">
      <DismissKeyboardWrapper>
        <Form
          form={FormName.submitAppFeedback}
          initialValues={{feedback: '', source: AppFeedbackSource.APP_FEEDBACK}}
          onSubmitSuccess={() => leave(COMPLETED)}
          validate={({feedback}) => (feedback ? {} : {feedback: copy.required})}
        >
          {({dirty, formError, handleSubmit, isSubmitting}) => (
            <>
              <ModalBody>
                <ModalRow style={styles.head} thin>
                  {alertBird}
                  <ModalTitle paddingLeft="12px">{copy.feedback.title}</ModalTitle>
                </ModalRow>
                <ModalRow borderBottomWidth="0px" thin verticalizeContent>
                  <CommentBox placeholder={copy.feedback.placeholder} trackingLocation={TRACKING_LOCATION} />
                  {formError ? <FormOrFirstFieldError hasTopPadding /> : null}
                </ModalRow>
              </ModalBody>
              <ModalButtonSection
                cancelProps={{
                  onPress: () => leave(DISMISSED),
                  testID: 'app-feedback-modal-cancel-button',
                  tracking: {location: TRACKING_LOCATION, trigger: 'cancel'},
                }}
                submitProps={{
                  disabled: !dirty,
                  label: copy.feedback.submit,
                  onPress: handleSubmit,
                  sends: true,
                  submitting: isSubmitting,
                  tracking: {location: TRACKING_LOCATION, trigger: 'submit'},
                }}
              />
            </>
          )}
        </Form>
      </DismissKeyboardWrapper>
    </ModalSheet>
  );
}

const styles = StyleSheet.create({head: {justifyContent: 'flex-start'}});
