import {copy} from '#/copy/copy';
import {Card} from '#/view/components/rows/Card';
import IMAGE_SOURCES from '#/view/styles/imageSources';
import {CenteredRow, PictureRow, StepNote, StepTitle} from './layout';

const texts = copy.onboarding.linkAccounts;

export const LinkAccountsStep = () => (
  <Card testID="onboarding-link-accounts">
    <PictureRow source={IMAGE_SOURCES.linkAccounts} />
    <CenteredRow>
      <StepTitle>{texts.body}</StepTitle>
    </CenteredRow>
    <CenteredRow>
      <StepNote>{texts.dueDate}</StepNote>
    </CenteredRow>
    <CenteredRow padding={[1.5, 2.5, 3]}>
      <StepNote>{texts.disclaimer}</StepNote>
    </CenteredRow>
  </Card>
);
