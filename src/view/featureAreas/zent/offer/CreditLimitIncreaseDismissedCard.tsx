import {copy} from '#/copy/copy';
import {Card} from '#/view/components/atoms/Card';
import {CardRow} from '#/view/components/atoms/CardRow';
import {ModalHeadline} from '#/view/components/atoms/ModalHeadline';
import {Text} from '#/view/components/atoms/Text';
import {useFeatureFlag} from '#/view/hooks/useFeatureFlag';

const texts = copy.zent.limitIncrease.offerDismissed;

/** What stays of an offer that has been put away. */
export function CreditLimitIncreaseDismissedCard() {
  const isAutoAccepting = useFeatureFlag('ZENT_AUTO_ACCEPT');
  return (
    <Card>
      <CardRow label={<ModalHeadline>{texts.title}</ModalHeadline>} padding={[2, 1.5]} withBorder />
      <CardRow
        label={<Text size="small">{isAutoAccepting ? texts.body_B : texts.body}</Text>}
        padding={[2, 1.5]}
      />
    </Card>
  );
}
