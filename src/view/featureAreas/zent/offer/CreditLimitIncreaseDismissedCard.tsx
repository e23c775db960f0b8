import {copy} from '#/copy/copy';
import {Card} from '#/view/components/atoms/Card';
import {CardRow} from '#/view/components/atoms/CardRow';
import {Headline} from '#/view/components/atoms/Headline';
import {Text} from '#/view/components/atoms/Text';
import {useFeatureFlag} from '#/view/hooks/useFeatureFlag';

const texts = copy.zent.limitIncrease.offerDismissed;

/** What stays of an offer that has been put away. */
export function CreditLimitIncreaseDismissedCard() {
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
