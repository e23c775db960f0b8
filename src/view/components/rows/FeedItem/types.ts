import type {PressableIconProps} from '#/view/components/buttons/PressableIcon';
import type {ColorName} from '#/view/styles/theme';

/** What a row of a feed shows. Whoever lists rows adds what a press needs. */
export interface FeedRow {
  /** Unique within its list. */
  id: string;
  title: string;
  subtitle?: string | null;
  /** An amount or a word, at the right of the title. */
  value?: string | null;
  /** A state or a cash-back rate, under the value. */
  valueSubtext?: string | null;
  valueSubtextAsTag?: boolean;
  /** Shows the value in green: the member gets money. */
  highlightValueText?: boolean;
  /** A green tag after the title. */
  tagText?: string | null;
  icon?: PressableIconProps['iconName'] | null;
  iconBackgroundColor?: ColorName;
  iconProps?: Partial<PressableIconProps>;
  /** The address of a picture, or the key of one of our own. It takes the icon's place. */
  image?: string | null;
  merchantCategoryCode?: string;
}
