import type {ValueOf} from '#/constants/namesAsValues';
import theme, {type ColorName} from '#/view/styles/theme';

export const NOTIFICATION_BUBBLE_STYLES = {
  CONFIRM: 'confirm',
  DANGER: 'danger',
  UPDATE: 'update',
  UPDATE_LIGHT: 'update_light',
  WHITE: 'white',
} as const;
export type NOTIFICATION_BUBBLE_STYLES = ValueOf<typeof NOTIFICATION_BUBBLE_STYLES>;

const {blue, white} = theme.colors;

interface BubbleColors {
  background: ColorName;
  border?: ColorName;
  /** A colour value. */
  pill: string;
  pillText: ColorName;
  text: ColorName;
}

/** Filled with one colour, under a pill that lets a fifth of white through. */
const filled = (color: ColorName): BubbleColors => ({
  background: color,
  border: color,
  pill: `${white}33`,
  pillText: 'white',
  text: 'white',
});

export const bubbleColors: Record<NOTIFICATION_BUBBLE_STYLES, BubbleColors> = {
  confirm: filled('green'),
  danger: filled('firePink'),
  update: filled('blue'),
  update_light: {
    background: 'lightestBlue',
    border: 'lightestBlue',
    pill: `${blue}1A`,
    pillText: 'black',
    text: 'black',
  },
  white: {background: 'white', pill: `${blue}1A`, pillText: 'black', text: 'gray'},
};
