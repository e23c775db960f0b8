import {View} from 'react-native';
import {isOffline} from '#/services/online';
import {Card} from '#/view/components/rows/Card';
import {CardRow} from '#/view/components/rows/CardRow';
import {LoadingCard} from '../LoadingCard';
import {LongWaitHint} from '../LongWaitHint';
import {MultipleLoadingItems} from '../MultipleLoadingItems';

/** Loading rows show a bar for each part that is there. */
const part = <View />;

/** Stands for a page of cards. */
export const LoadingSkeleton = () => (
  <View testID={LoadingSkeleton.testID}>
    {/* The frame says when there is no network at all. */}
    {!isOffline() && <LongWaitHint />}
    <LoadingCard height={98} />
    <Card>
      <CardRow label={part} loading value={part} />
      <CardRow label={part} loading value={part} withBorder />
      <CardRow label={part} loading value={part} />
    </Card>
    <Card>
      <CardRow label={part} loading value={part} />
    </Card>
    <Card>
      <CardRow label={part} loading value={part} />
      <CardRow label={part} loading value={part} />
    </Card>
    <Card>
      <CardRow label={part} loading withBorder />
      <MultipleLoadingItems />
    </Card>
  </View>
);

LoadingSkeleton.testID = 'LoadingSkeleton';
