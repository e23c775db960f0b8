/**
 * The common parts of the kit under one roof, for looking around. Screens import the component's own file, so that a page
 * loads only what it shows.
 */

export {default as ButtonSection} from './buttons/ButtonSection';
export {Link} from './buttons/Link';
export {Pressable} from './buttons/Pressable';
export {PressableIcon} from './buttons/PressableIcon';
export {QuestionMarkIcon} from './buttons/QuestionMarkIcon';
export {Touchable} from './buttons/Touchable';
export {BareTextInput} from './fields/BareTextInput';
export {NumberInputWithForwardRef} from './fields/NumberInputWithForwardRef';
export {SLIDER_DEFAULT_COLOR, Slider, type SliderProps} from './fields/Slider';
export {Toggle, ToggleStyle} from './fields/Toggle';
export {FontIcon} from './icons/FontIcon';
export {ICON_MAP} from './icons/iconMap';
export {BACKGROUND_SIZE_MAP, DEFAULT_COLOR, DEFAULT_ICON_SIZE, ICON_FONT_SIZE_MAP} from './icons/iconStyles';
export {AlignedView} from './layout/AlignedView';
export {CenteredView} from './layout/CenteredView';
export {ChildrenScrollWrapper} from './layout/ChildrenScrollWrapper';
export {Else} from './layout/conditions/Else';
export {If} from './layout/conditions/If';
export {Then} from './layout/conditions/Then';
export {Unless} from './layout/conditions/Unless';
export {When} from './layout/conditions/When';
export {PIIWrapper} from './layout/PIIWrapper';
export {Spacing} from './layout/Spacing';
export {VerticalReveal} from './layout/VerticalReveal';
export {LoadingCard} from './loading/LoadingCard';
export {LabelTextWrapper, LoadingItem, LoadingValueWrapper} from './loading/LoadingItem';
export {LoadingOrErrorView} from './loading/LoadingOrErrorView';
export {LoadingSpinner} from './loading/LoadingSpinner';
export {LoadingTransaction} from './loading/LoadingTransaction';
export {MultipleLoadingItems} from './loading/MultipleLoadingItems';
export {Notification, NotificationStyle, NotificationType} from './notices/Notification';
export {ToolTipStyle, Tooltip} from './notices/Tooltip';
export {BarChart} from './pictures/BarChart';
export {CustomImage as Image} from './pictures/CustomImage';
export {Thumbnail} from './pictures/Thumbnail';
export {ActivityFeedRow} from './rows/ActivityFeedRow';
export {ActivityFeedRowWrapper} from './rows/ActivityFeedRowWrapper';
export {Card, type CardProps} from './rows/Card';
export {
  CardRow,
  CardRowBackgroundColor,
  type CardRowProps,
  type CardRowTwoColumnsProps,
  HeaderLabelText,
  LabelText,
} from './rows/CardRow';
export {LoadingBar} from './rows/LoadingBar';
export {Separator} from './rows/Separator';
export {Tag} from './rows/Tag';
export {Drawer} from './sheetParts/Drawer';
export {LinkText} from './text/LinkText';
export {Text} from './text/Text';
export {TextWithAttrs} from './text/TextWithAttrs';
export {FeedbackWidget} from './widgets/FeedbackWidget';
