import type {ComponentProps} from 'react';
import {action} from '#/catalogue/actions';
import {withMockStore} from '#/catalogue/decorators';
import {type StoryGroup, storiesOf} from '#/catalogue/stories';
import {VERIFY_CONTACT_REJECTION_REASON} from '#/constants/signIn';
import {VerificationStatusText} from './VerificationStatusText';

const {EXPIRED_CODE, INCORRECT_CODE} = VERIFY_CONTACT_REJECTION_REASON;

const stories: StoryGroup[] = [
  {
    title: 'Atoms/VerificationStatusText',
    decorators: [withMockStore()],
    stories: storiesOf<string, Partial<ComponentProps<typeof VerificationStatusText>>>(
      {
        regular: {timeLeft: 17, timeLeftDisplay: '00:17'},
        'incorrect code': {errorReason: INCORRECT_CODE, formError: 'Error'},
        'expired code': {errorReason: EXPIRED_CODE, formError: 'Error'},
        'sent code': {},
      },
      props => <VerificationStatusText {...props} resendCode={action('resendCode')} />,
    ),
  },
];

export default stories;
