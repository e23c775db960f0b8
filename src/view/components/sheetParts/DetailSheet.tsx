import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {
  closeButton,
  ModalBody,
  ModalButtonSection,
  ModalSheet,
  type ModalSubmitButtonProps,
} from './ModalLayout';

interface DetailSheetProps {
  cancelAction: () => void;
  /** `ModalRow`s. */
  children: ReactNode;
  /** Stands above the rows, from edge to edge. */
  header?: ReactNode;
  submitProps?: ModalSubmitButtonProps;
  /** Where a press on "Close" is said to have happened. */
  trackingLocation: string;
  closeTestID?: string;
  testID?: string;
}

/** A sheet that tells about one thing. */
export const DetailSheet = ({
  cancelAction,
  children,
  closeTestID,
  header,
  submitProps,
  testID,
  trackingLocation,
}: DetailSheetProps) => (
  <ModalSheet testID={testID}>
    {header}
    <ModalBody style={styles.body}>
      <View style={styles.rows}>{children}</View>
    </ModalBody>
    <ModalButtonSection
      cancelProps={{...closeButton(cancelAction, trackingLocation), testID: closeTestID}}
      submitProps={submitProps}
    />
  </ModalSheet>
);

/** Any row may be the last one, whose line then goes. */
const styles = StyleSheet.create({body: {overflow: 'hidden'}, rows: {marginBottom: -2}});
