import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {AlignedView} from '#/view/components/layout/AlignedView';
import {Spacing} from '#/view/components/layout/Spacing';
import {ActivityFeedRow} from '#/view/components/rows/ActivityFeedRow';
import {ActivityFeedRowWrapper} from '#/view/components/rows/ActivityFeedRowWrapper';
import {LoadingBar} from '#/view/components/rows/LoadingBar';

const MAX_LABEL_TEXT_WIDTH = '70%';

/** Holds the bars that stand for a row's words. */
export const LabelTextWrapper = ({children}: {children?: ReactNode}) => (
  <View style={styles.label}>{children}</View>
);

/** Holds the bars that stand for a row's amount. */
export const LoadingValueWrapper = ({children}: {children?: ReactNode}) => (
  <View style={styles.value}>{children}</View>
);

interface LoadingItemProps {
  /** The last row of its list has no line below. */
  isLast?: boolean;
  testID?: string;
}

/** Stands for an item of the activity feed. */
export const LoadingItem = ({isLast = false, testID}: LoadingItemProps) => (
  <ActivityFeedRowWrapper showBottomBorder={!isLast}>
    <ActivityFeedRow>
      <AlignedView.Row alignItems="center" testID={testID}>
        <LoadingBar borderRadius={24} height={48} width={48} />
        <Spacing right={1.5} />
        <LabelTextWrapper>
          <LoadingBar spacingBottom={1} width={120} />
          <LoadingBar narrow />
        </LabelTextWrapper>
      </AlignedView.Row>
      <LoadingValueWrapper>
        <LoadingBar narrow spacingBottom={1} width={100} />
        <LoadingBar narrow width={60} />
      </LoadingValueWrapper>
    </ActivityFeedRow>
  </ActivityFeedRowWrapper>
);

const styles = StyleSheet.create({
  label: {maxWidth: MAX_LABEL_TEXT_WIDTH},
  value: {alignItems: 'flex-end', justifyContent: 'flex-end', overflow: 'visible'},
});
