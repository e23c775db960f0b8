import {copy} from '#/copy/copy';
import {PerksNoticeLayout} from './PerksNoticeLayout';
import {PiggyBank} from './PiggyBank';

const {body, header} = copy.perks.cashback.introModal;

/** Introduces everyday cash back. */
export const PerksIntro = ({cancelAction}: {cancelAction: () => void}) => (
  <PerksNoticeLayout
    button={{
      label: copy.gotIt,
      onPress: cancelAction,
      sends: false,
      tracking: {location: 'perks-intro-modal', trigger: 'submit'},
    }}
    picture={<PiggyBank />}
    text={body}
    title={`${header}.`}
  />
);
