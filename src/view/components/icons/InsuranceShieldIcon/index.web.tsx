import {drawingOf, type InsuranceShieldIconProps, OUTLINE, VIEW_BOX} from './types';

/** Browsers draw it without a library. */
export function InsuranceShieldIcon(props: InsuranceShieldIconProps) {
  const {background, foreground, height, width} = drawingOf(props);
  return (
    <svg aria-hidden="true" height={height} viewBox={VIEW_BOX} width={width}>
      <path d={OUTLINE} fill={background} />
      <path d={OUTLINE} fill={foreground} fillRule="evenodd" />
    </svg>
  );
}
