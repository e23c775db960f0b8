import {tierOf} from '#/constants/cashback';
import {copy} from '#/copy/copy';
import {rateSelector} from '#/selectors/cashback';
import {Animation} from '#/view/components/pictures/Animation';
import {useAppSelector} from '#/view/hooks/store';
import firstTier from '../../../../../assets/animations/cashbackTier1.json';
import secondTier from '../../../../../assets/animations/cashbackTier2.json';
import {PerksNoticeLayout, PICTURE_SIZE} from './PerksNoticeLayout';

const {tier1Unlocked, tier2Unlocked, tierUnlocked} = copy.perks.cashback;

/** By the place of the rate among those of the tiers. */
const contents = [
  undefined,
  {...tier1Unlocked, animation: firstTier},
  {...tier2Unlocked, animation: secondTier},
];

/** Congratulates on a higher rate. */
export function CashbackTierUnlocked({cancelAction}: {cancelAction: () => void}) {
  const rate = useAppSelector(rateSelector);
  const content = contents[tierOf(rate)];
  return (
    <PerksNoticeLayout
      button={{
        label: content?.cta ?? tierUnlocked.cta,
        onPress: cancelAction,
        sends: false,
        testID: 'cashback-tier-unlocked-dismiss-modal-button',
        tracking: {location: 'cashback-tier-unlocked-modal', trigger: 'submit'},
      }}
      picture={
        content && (
          <Animation loop source={content.animation} style={{height: PICTURE_SIZE, width: PICTURE_SIZE}} />
        )
      }
      testID="cashback-tier-unlocked-modal"
      text={content?.subtitle}
      title={content?.header}
    />
  );
}
