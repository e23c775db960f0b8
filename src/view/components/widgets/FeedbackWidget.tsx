import type {AppFeedbackSource} from '#/constants/appFeedbackSource';
import {copy} from '#/copy/copy';
import {PressableIcon} from '#/view/components/buttons/PressableIcon';
import {AppFeedbackWithRatingForm} from '#/view/components/modals/AppFeedback/AppFeedbackWithRatingForm';
import {trackedPress} from '#/view/components/press/trackedPress';
import {Card} from '#/view/components/rows/Card';
import {CardRow} from '#/view/components/rows/CardRow';
import {Modal} from '#/view/components/sheetParts/Modal';
import {Text} from '#/view/components/text/Text';
import {useModal} from '#/view/hooks/useModal';

interface FeedbackWidgetProps {
  source: AppFeedbackSource;
  subtitle?: string;
  /** Heads the form. */
  title: string;
  trackingLocation: string;
}

/** Asks for the member's opinion of the page. */
export function FeedbackWidget({source, subtitle, title, trackingLocation}: FeedbackWidgetProps) {
  const {hideModal, showModal, visible} = useModal();
  return (
    <>
      <Card
        onPress={trackedPress({location: trackingLocation, trigger: 'open-feedback-modal'}, showModal)}
        webHighlightOnHover
      >
        <CardRow
          label={<Text weight="thick">{copy.feedback.title}</Text>}
          padding={[1.5, 1.5]}
          value={
            <PressableIcon
              backgroundColor="lightestBlue"
              backgroundSize="small"
              color="blue"
              iconName="ic_circle_email"
              size="small"
            />
          }
          withBorder={Boolean(subtitle)}
        />
        {subtitle ? <CardRow label={<Text color="gray">{subtitle}</Text>} padding={[2, 1.5]} /> : null}
      </Card>
      <Modal closeModal={hideModal} modalName="appFeedbackWithRating" visible={visible}>
        <AppFeedbackWithRatingForm cancelAction={hideModal} source={source} title={title} />
      </Modal>
    </>
  );
}
