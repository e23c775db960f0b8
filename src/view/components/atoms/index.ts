/**
 * The common parts of the kit under one roof, for looking around. Screens import the component's own file, so that a page
 * loads only what it shows.
 */
export {BarChart} from '../ui/BarChart';
export {FeedbackWidget} from '../ui/FeedbackWidget';
export {ActivityFeedRow} from './ActivityFeedRow';
export {ActivityFeedRowWrapper} from './ActivityFeedRowWrapper';
export {AlignedView} from './AlignedView';
export {BareTextInput} from './BareTextInput';
export {default as ButtonSection} from './ButtonSection';
export {Card, type CardProps} from './Card';
export {
  CardRow,
  CardRowBackgroundColor,
  type CardRowProps,
  type CardRowTwoColumnsProps,
  HeaderLabelText,
  LabelText,
} from './CardRow';
export {CenteredView} from './CenteredView';
export {ChildrenScrollWrapper} from './ChildrenScrollWrapper';
export {CustomImage as Image} from './CustomImage';
export {Drawer} from './Drawer';
export {Else} from './Else';
export {FontIcon} from './FontIcon';
export {If} from './If';
export {ICON_MAP} from './icons/iconMap';
export {BACKGROUND_SIZE_MAP, DEFAULT_COLOR, DEFAULT_ICON_SIZE, ICON_FONT_SIZE_MAP} from './icons/iconStyles';
export {Link} from './Link';
export {LinkText} from './LinkText';
export {LoadingBar} from './LoadingBar';
export {LoadingCard} from './LoadingCard';
export {LabelTextWrapper, LoadingItem, LoadingValueWrapper} from './LoadingItem';
export {LoadingOrErrorView} from './LoadingOrErrorView';
export {LoadingSpinner} from './LoadingSpinner';
export {LoadingTransaction} from './LoadingTransaction';
export {MultipleLoadingItems} from './MultipleLoadingItems';
export {Notification, NotificationStyle, NotificationType} from './Notification';
export {NumberInputWithForwardRef} from './NumberInputWithForwardRef';
export {PIIWrapper} from './PIIWrapper';
export {Pressable} from './Pressable';
export {PressableIcon} from './PressableIcon';
export {QuestionMarkIcon} from './QuestionMarkIcon';
export {Separator} from './Separator';
export {SLIDER_DEFAULT_COLOR, Slider, type SliderProps} from './Slider';
export {Spacing} from './Spacing';
export {Tag} from './Tag';
export {Text} from './Text';
export {TextWithAttrs} from './TextWithAttrs';
export {Then} from './Then';
export {Thumbnail} from './Thumbnail';
export {Toggle, ToggleStyle} from './Toggle';
export {ToolTipStyle, Tooltip} from './Tooltip';
export {Touchable} from './Touchable';
export {Unless} from './Unless';
export {VerticalReveal} from './VerticalReveal';
export {When} from './When';
