import {Text, type TextProps} from '#/view/components/text/Text';
import {useAnnouncement} from '#/view/hooks/useAnnouncement';

/** Says how something goes that the member waits for. Screen readers speak it as it appears. */
export function StatusText(props: TextProps) {
  useAnnouncement(props.children);
  return <Text accessibilityLiveRegion="polite" role="status" {...props} />;
}
