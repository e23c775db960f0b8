import {Link} from '#/view/components/buttons/Link';
import {Text} from '#/view/components/text/Text';
import {TRACKING_LOCATION} from './tracking';

interface DisclaimerLinkProps {
  /** A page outside, whose address is also what the link reads. */
  to?: string;
  /** For a link that opens something in the application. */
  onPress?: () => void;
  text?: string;
  trigger: string;
}

/** A link within the small print. */
export const DisclaimerLink = ({onPress, text, to, trigger}: DisclaimerLinkProps) => (
  <Link
    isExternal={!onPress}
    isText
    onPress={onPress}
    openInExternalApp
    to={to}
    tracking={{location: TRACKING_LOCATION, trigger}}
  >
    <Text color="darkGray" size="small" underline>
      {text ?? to}
    </Text>
  </Link>
);
