import {TRACKING_LOCATION} from '#/constants/zent';
import {copy} from '#/copy/copy';
import {EXTERNAL_LINKS} from '#/services/externalLinks';
import {Link} from '#/view/components/buttons/Link';
import {Card} from '#/view/components/rows/Card';
import {CardRow} from '#/view/components/rows/CardRow';
import {LinkText} from '#/view/components/text/LinkText';
import {Text} from '#/view/components/text/Text';

/** Says why no score shows, and what it will be good for. */
export const VantageMissingScoreCard = ({title}: {title: string}) => (
  <Card>
    <CardRow
      label={
        <Text accessibilityRole="header" weight="thick">
          {title}
        </Text>
      }
      padding={[2, 1.5]}
      withBorder
    />
    <CardRow padding={[2, 1.5]}>
      <Text color="gray" size="small" style={{flex: 1}}>
        {copy.zent.vantageScore.unavailable}
        <Link
          isExternal
          isText
          openInExternalApp
          to={EXTERNAL_LINKS.creditScoreFAQ}
          tracking={{location: TRACKING_LOCATION, trigger: 'unavailable_vantage_score_learn_more'}}
        >
          <LinkText size="small" text={`${copy.learnMore}.`} />
        </Link>
      </Text>
    </CardRow>
  </Card>
);
