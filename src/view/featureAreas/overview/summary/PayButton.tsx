/*
 * Renders the pay button as a link to the payments page and records which variant the dashboard
 * has. The variant alone picks colour and text from a table.
 */
import {useEffect} from 'react';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {routerPaths} from '#/constants/routerPaths';
import {USER_STATE_PAY_BUTTON} from '#/constants/userStates';
import {copy} from '#/copy/copy';
import {Pressable, type PressableProps} from '#/view/components/buttons/Pressable';
import {useLinkTo} from '#/view/hooks/useLinkTo';

/** Leads to the payments page, as urgently as the member's situation asks for. */
export function PayButton({variant}: {variant: USER_STATE_PAY_BUTTON}) {
  const linkTo = useLinkTo();
  // Stands above the early return because hooks have to run in the same order on every render.
  // HIDDEN is therefore recorded too, and a new record follows only when the variant changes.
  useEffect(() => {
    analyticsEvents.WIDGET_VIEWED.record({buttonState: variant, type: 'dashboard-pay-button'});
  }, [variant]);

  // Also narrows the type, as the table of looks has no entry for HIDDEN.
  if (variant === USER_STATE_PAY_BUTTON.HIDDEN) return null;
  return (
    <Pressable
      {...looks[variant]}
      {...linkTo(routerPaths.payments)}
      tracking={{buttonState: variant, location: 'dashboard', trigger: 'pay-button'}}
    />
  );
}

const {pay, payEarly, payMore, payNow} = copy.overview.paymentButtons;

/** Black while something is due. */
const looks: Record<Exclude<USER_STATE_PAY_BUTTON, 'HIDDEN'>, Pick<PressableProps, 'color' | 'text'>> = {
  PAY: {color: 'black', text: pay},
  PAY_EARLY: {color: 'lightestGray', text: payEarly},
  PAY_MORE: {color: 'lightestGray', text: payMore},
  PAY_NOW: {color: 'black', text: payNow},
};
