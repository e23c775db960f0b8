import {StyleSheet, View} from 'react-native';
import {LoadingSpinner} from '#/view/components/loading/LoadingSpinner';
import {ModalSheet} from '#/view/components/sheetParts/ModalLayout';

/** Covers the page in browsers until the bank-linking window is up. */
export const LoadingModal = () => (
  <ModalSheet>
    <View style={styles.box}>
      <LoadingSpinner size="large" />
    </View>
  </ModalSheet>
);

const styles = StyleSheet.create({
  box: {alignItems: 'center', height: 536, justifyContent: 'center', width: '100%'},
});
