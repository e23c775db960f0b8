import type {ReactNode} from 'react';
import {Platform, StyleSheet, View} from 'react-native';
import {FullSizeCenteredView} from '#/view/components/layout/FullSizeCenteredView';
import {ErrorBoundary} from '#/view/components/notices/ErrorBoundary';
import {ServiceStatusNotification} from '#/view/components/notices/ServiceStatusNotification';
import theme from '#/view/styles/theme';
import {OfflineNotice} from './OfflineNotice';
import {PAGE_WIDTH} from './pageWidth';

interface SceneWrapperProps {
  children?: ReactNode;
  testID?: string;
}

/**
 * The ground and the column of every signed-in page, headed by the notices of a disturbance. A page that throws
 * leaves an apology there, and the bars usable.
 */
export const SceneWrapper = ({children, testID}: SceneWrapperProps) => (
  <FullSizeCenteredView style={styles.ground} testID={testID}>
    <View style={styles.column}>
      <ErrorBoundary>
        <ServiceStatusNotification />
        <OfflineNotice />
        {children}
      </ErrorBoundary>
    </View>
  </FullSizeCenteredView>
);

const styles = StyleSheet.create({
  ground: {backgroundColor: theme.colors.lightestGray, flex: 1, paddingBottom: 20},
  column: {
    flex: 1,
    marginHorizontal: 'auto',
    maxWidth: Platform.OS === 'web' ? PAGE_WIDTH : undefined,
    paddingHorizontal: 12,
    width: '100%',
  },
});
