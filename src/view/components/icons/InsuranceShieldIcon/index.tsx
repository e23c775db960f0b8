import Svg, {Path} from 'react-native-svg';
import {drawingOf, type InsuranceShieldIconProps, OUTLINE, VIEW_BOX} from './types';

/** The sign of the partner that compares insurances. */
export function InsuranceShieldIcon(props: InsuranceShieldIconProps) {
  const {background, foreground, height, width} = drawingOf(props);
  return (
    <Svg height={height} viewBox={VIEW_BOX} width={width}>
      <Path d={OUTLINE} fill={background} />
      <Path d={OUTLINE} fill={foreground} fillRule="evenodd" />
    </Svg>
  );
}
