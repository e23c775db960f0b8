import {View} from 'react-native';
import type {AppFeedbackSource} from '#/constants/appFeedbackSource';
import {FormName} from '#/constants/formNames';
import {copy} from '#/copy/copy';
import {Field} from '#/view/components/fields/Form/Field';
import {Form} from '#/view/components/fields/Form/Form';
import {FormOrFirstFieldError} from '#/view/components/fields/Form/FormOrFirstFieldError';
import {VerticalReveal} from '#/view/components/layout/VerticalReveal';
import {
  DismissKeyboardWrapper,
  ModalBody,
  ModalButtonSection,
  ModalRow,
  ModalSheet,
  ModalTitle,
} from '#/view/components/sheetParts/ModalLayout';
import {CommentBox} from './CommentBox';
import {RatingRow} from './RatingRow';

interface AppFeedbackWithRatingFormProps {
  cancelAction: () => void;
  source: AppFeedbackSource;
  title: string;
}

interface RatingValues {
  feedback: string;
  rating: number | null;
  source: AppFeedbackSource;
}

const validate = ({rating}: RatingValues) => (rating ? {} : {rating: copy.required});

/** Asks for a rating of one page, and then for the reasons. */
export function AppFeedbackWithRatingForm({cancelAction, source, title}: AppFeedbackWithRatingFormProps) {
  const location = `feedback-modal-${source}`;
  return (
    <ModalSheet testID="app-feedback-with-rating-modal">
      <DismissKeyboardWrapper>
        <Form<RatingValues>
          form={FormName.submitAppFeedback}
          initialValues={{feedback: '', rating: null, source}}
          onSubmitSuccess={cancelAction}
          validate={validate}
        >
          {({dirty, handleSubmit, isSubmitting, touched, values: {rating}}) => (
            <>
              <ModalBody>
                <ModalRow borderBottomWidth="0px" thin>
                  <ModalTitle>{title}</ModalTitle>
                </ModalRow>
                <ModalRow borderBottomWidth="0px" thin verticalizeContent>
                  <Field component={RatingRow} name="rating" />
                  <VerticalReveal revealed={Boolean(touched.rating)}>
                    <View style={{marginTop: 24, width: '100%'}}>
                      <CommentBox placeholder={copy.feedback.writeComments} trackingLocation={location} />
                    </View>
                  </VerticalReveal>
                  <FormOrFirstFieldError hasTopPadding />
                </ModalRow>
              </ModalBody>
              <ModalButtonSection
                cancelProps={{
                  label: copy.cta.close,
                  onPress: cancelAction,
                  testID: 'app-feedback-with-rating-modal-cancel-button',
                  tracking: {
                    hasSubmittedFeedback: Boolean(touched.feedback),
                    hasSubmittedRating: Boolean(touched.rating),
                    location,
                    trigger: 'cancel',
                  },
                }}
                submitProps={{
                  disabled: !dirty,
                  label: copy.feedback.submitFeedback,
                  onPress: handleSubmit,
                  sends: true,
                  submitting: isSubmitting,
                  tracking: {
                    hasSubmittedFeedback: Boolean(touched.feedback),
                    location,
                    rating,
                    trigger: 'submit',
                  },
                }}
              />
            </>
          )}
        </Form>
      </DismissKeyboardWrapper>
    </ModalSheet>
  );
}
