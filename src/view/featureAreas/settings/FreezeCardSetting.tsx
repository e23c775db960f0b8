import {activateModal} from '#/actions/creators';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {CardStatusCode} from '#/constants/card';
import {ModalName} from '#/constants/modalNames';
import {copy} from '#/copy/copy';
import {cardStatusSelector} from '#/selectors/card';
import {isFreezeControlHiddenSelector} from '#/selectors/cardFreeze';
import {Touchable} from '#/view/components/buttons/Touchable';
import {pointerOnly} from '#/view/components/press/pointerOnly';
import {Card} from '#/view/components/rows/Card';
import {rowFeedback} from '#/view/components/rows/rowFeedback';
import {useAppDispatch, useAppSelector} from '#/view/hooks/store';
import {SwitchRow} from './SwitchRow';

interface FreezeCardSettingProps {
  /** A row within another card, in place of a card of its own. */
  minimal?: boolean;
}

/** Asks whether to freeze the card, or to use it again. The switch moves when that is done. */
export function FreezeCardSetting({minimal = false}: FreezeCardSettingProps) {
  const dispatch = useAppDispatch();
  const isFrozen = useAppSelector(cardStatusSelector) === CardStatusCode.LOST_CARD;
  if (useAppSelector(isFreezeControlHiddenSelector)) return null;

  const ask = () => {
    analyticsEvents.ON_PRESS.record({location: 'settings-help', trigger: 'freeze-card'});
    dispatch(activateModal({isDismissible: true, modalName: ModalName.freezeCard}));
  };
  const row = (
    <SwitchRow
      isOn={isFrozen}
      isPlain={minimal}
      label={isFrozen ? copy.unfreezeCardSettingsCardLabel : copy.freezeCardSettingsCardLabel}
      onPress={ask}
      testID="FreezeCardSetting"
      trigger="toggle-freeze-card"
      withBorder={minimal}
    />
  );
  return minimal ? (
    <Touchable {...rowFeedback} {...pointerOnly} onPress={ask}>
      {row}
    </Touchable>
  ) : (
    <Card
      {...pointerOnly}
      backgroundColor={isFrozen ? 'lightestBlue' : undefined}
      onPress={ask}
      webBorderColorOnHover={isFrozen ? 'blue' : undefined}
      webHighlightOnHover
    >
      {row}
    </Card>
  );
}
