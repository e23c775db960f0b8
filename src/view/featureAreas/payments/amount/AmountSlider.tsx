import {TrackingLocation} from '#/constants/analyticsEvents';
import {maxPaymentAmountSelector} from '#/selectors/card';
import {Slider, type SliderProps} from '#/view/components/fields/Slider';
import {CardRow} from '#/view/components/rows/CardRow';
import {useAppSelector} from '#/view/hooks/store';
import {minimumPaymentAmountSelector} from '../initialValues';
import {pivotValuesSelector} from './milestones';

type AmountSliderProps = Pick<
  SliderProps,
  'color' | 'onChange' | 'onPressIn' | 'onSlidingComplete' | 'value'
>;

/** Chooses any amount that can be paid, if there is more than one. */
export function AmountSlider(props: AmountSliderProps) {
  const minValue = useAppSelector(minimumPaymentAmountSelector);
  const maxValue = useAppSelector(maxPaymentAmountSelector);
  const pivotValues = useAppSelector(pivotValuesSelector);
  return maxValue !== null && minValue < maxValue ? (
    <CardRow padding={[2.5, 1.5, 3]} testID="AmountSlider">
      <Slider
        {...props}
        maxValue={maxValue}
        minValue={minValue}
        pivotValues={pivotValues}
        trackingLocation={TrackingLocation.PAYMENTS_PPR}
      />
    </CardRow>
  ) : null;
}
