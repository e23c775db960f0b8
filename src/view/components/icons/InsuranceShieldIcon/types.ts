import theme, {type ColorName} from '#/view/styles/theme';

export interface InsuranceShieldIconProps {
  /** Fills the shield. */
  backgroundColor: ColorName;
  color?: ColorName;
  /** The width in pixels. */
  size?: number;
}

export const VIEW_BOX = '0 0 22 24';
/** The shield, its inside and the check mark in it: by the even-odd rule, only rim and mark are filled. */
export const OUTLINE =
  'M11 0 22 4v7c0 6.5-4.5 11-11 13C4.5 22 0 17.5 0 11V4Z' +
  'M11 2.1 2 5.4V11c0 5.3 3.6 9 9 10.9 5.4-1.9 9-5.6 9-10.9V5.400Z' +
  'M9.7 16.2 5.8 12.3l1.4-1.4 2.5 2.5 5.2-5.2 1.4 1.4Z';

export const drawingOf = ({backgroundColor, color = 'gray', size = 24}: InsuranceShieldIconProps) => ({
  background: theme.colors[backgroundColor],
  foreground: theme.colors[color],
  height: (size * 11) / 12,
  width: size,
});
