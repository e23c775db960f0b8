import {copy} from '#/copy/copy';
import {Link} from '#/view/components/buttons/Link';
import {Spacing} from '#/view/components/layout/Spacing';
import {Text} from '#/view/components/text/Text';
import {ModalRow} from './ModalLayout';

export interface DescriptionRowProps {
  headerText?: string;
  body?: string;
  /** The address of a page that says more. */
  link?: string;
}

/** A row of a sheet that explains something, with a link behind the explanation. */
export const ActivityFeedItemDescriptionRow = ({body, headerText, link}: DescriptionRowProps) => (
  <ModalRow thin verticalizeContent>
    {headerText && (
      <Spacing bottom={body ? 1 : 0}>
        <Text weight="thick">{headerText}</Text>
      </Spacing>
    )}
    {body && (
      <Text color="gray" size="small">
        {body} {link && <LearnMoreLink to={link} />}
      </Text>
    )}
  </ModalRow>
);

/** Ends a text. */
export const LearnMoreLink = ({to}: {to: string}) => (
  <Link isExternal isText openInExternalApp to={to}>
    <Text color="gray" size="small" underline>
      {copy.learnMore}.
    </Text>
  </Link>
);
