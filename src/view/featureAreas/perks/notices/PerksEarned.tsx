import {copy} from '#/copy/copy';
import {latestEarningsTotalSelector} from '#/selectors/perksNotices';
import {useAppSelector} from '#/view/hooks/store';
import {PerksNoticeLayout} from './PerksNoticeLayout';
import {PiggyBank} from './PiggyBank';

const {cta, header, subtitle} = copy.perks.cashback.earnedModal;

/** Tells what the latest month has earned. */
export function PerksEarned({cancelAction}: {cancelAction: () => void}) {
  const total = useAppSelector(latestEarningsTotalSelector);
  if (total === null) return null;
  return (
    <PerksNoticeLayout
      button={{
        label: cta,
        onPress: cancelAction,
        sends: false,
        testID: 'perks-earned-dismiss-modal-button',
        tracking: {location: 'perks-earned-modal', trigger: 'close'},
      }}
      picture={<PiggyBank />}
      testID="perks-earned-modal"
      text={subtitle}
      title={header(total)}
    />
  );
}
