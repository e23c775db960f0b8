import {withMockStore, withWrapper} from '#/catalogue/decorators';
import type {StoryGroup} from '#/catalogue/stories';
import {FormName} from '#/constants/formNames';
import {MFAChannel} from '#/constants/signIn';
import {EnterVerificationCodeForm} from '#/view/components/modals/EnterVerificationCode/EnterVerificationCodeForm';
import theme from '#/view/styles/theme';
import {MfaInstructions} from './MfaInstructions';

const stories: StoryGroup[] = [
  {
    title: 'Sign-in/Code',
    decorators: [withWrapper({backgroundColor: theme.colors.white, padding: 24}), withMockStore()],
    stories: {
      'choice of the way': () => <MfaInstructions onSubmit={() => {}} />,
      'entering it': () => (
        <EnterVerificationCodeForm
          cancelAction={() => {}}
          channel={MFAChannel.SMS}
          formName={FormName.loginWithMfaForm}
        />
      ),
    },
  },
];

export default stories;
