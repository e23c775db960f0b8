import {StyleSheet, View} from 'react-native';
import {CenteredView} from '#/view/components/layout/CenteredView';
import {Card} from '#/view/components/rows/Card';
import {CardRow} from '#/view/components/rows/CardRow';
import {LoadingBar} from '#/view/components/rows/LoadingBar';

/** Stands for a card with a picture and a few lines. */
export const LoadingStepCard = () => (
  <Card testID="loading-step-card">
    <CardRow>
      <CenteredView>
        <LoadingBar borderRadius={8} height={143} width={143} />
      </CenteredView>
    </CardRow>
    <CardRow withBorder>
      <View style={styles.bars}>
        <LoadingBar />
        <LoadingBar wide />
      </View>
    </CardRow>
    <CardRow>
      <View style={styles.bars}>
        <LoadingBar wide />
        <LoadingBar wide />
        <LoadingBar wide />
      </View>
    </CardRow>
  </Card>
);

const styles = StyleSheet.create({bars: {alignItems: 'center', gap: 12, width: '100%'}});
