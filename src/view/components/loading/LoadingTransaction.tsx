import {AlignedView} from '#/view/components/layout/AlignedView';
import {Spacing} from '#/view/components/layout/Spacing';
import {ActivityFeedRow} from '#/view/components/rows/ActivityFeedRow';
import {ActivityFeedRowWrapper} from '#/view/components/rows/ActivityFeedRowWrapper';
import {LoadingBar} from '#/view/components/rows/LoadingBar';
import {LabelTextWrapper} from './LoadingItem';

interface LoadingTransactionProps {
  /** The first row of its list stands closer to what is above. */
  isFirst?: boolean;
  testID?: string;
}

/** Stands for a transaction in a list. */
export const LoadingTransaction = ({isFirst = false, testID}: LoadingTransactionProps) => (
  <ActivityFeedRowWrapper showBottomBorder>
    <ActivityFeedRow style={{paddingTop: isFirst ? 5 : 22}}>
      <AlignedView.Row alignItems="center" testID={testID}>
        <LoadingBar borderRadius={24} height={48} width={48} />
        <Spacing right={1.5} />
        <LabelTextWrapper>
          <LoadingBar height={20} narrow spacingBottom={1} />
          <LoadingBar height={20} width={120} />
        </LabelTextWrapper>
      </AlignedView.Row>
    </ActivityFeedRow>
  </ActivityFeedRowWrapper>
);
