/*
 * Shows a fixed title and a text for a dismissed offer, with no button to bring it back.
 */
import {copy} from '#/copy/copy';
import {Card} from '#/view/components/rows/Card';
import {CardRow} from '#/view/components/rows/CardRow';
import {Headline} from '#/view/components/text/Headline';
import {Text} from '#/view/components/text/Text';
import {useFeatureFlag} from '#/view/hooks/useFeatureFlag';

const texts = copy.zent.limitIncrease.offerDismissed;

/** What stays of an offer that has been put away. */
export function CreditLimitIncreaseDismissedCard() {
  // Chooses the text alone; a flag that is off or has no value gives the ordinary body.
  const isAutoAccepting = useFeatureFlag('ZENT_AUTO_ACCEPT');
  return (
    <Card>
      <CardRow label={<Headline>{texts.title}</Headline>} padding={[2, 1.5]} withBorder />
      <CardRow
        label={<Text size="small">{isAutoAccepting ? texts.body_B : texts.body}</Text>}
        padding={[2, 1.5]}
      />
    </Card>
  );
}
