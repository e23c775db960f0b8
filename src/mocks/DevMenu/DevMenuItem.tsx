import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {ModalBodyText} from '#/view/components/sheetParts/ModalBodyText';
import {ModalRow} from '#/view/components/sheetParts/ModalLayout';
import type {Pixels} from '#/view/styles/pixels';

interface DevMenuItemProps {
  borderBottomWidth?: Pixels;
  label: string;
  selector: ReactNode;
}

/** A line of the menu: what is chosen, and the control that chooses it. */
export const DevMenuItem = ({borderBottomWidth, label, selector}: DevMenuItemProps) => (
  <ModalRow borderBottomWidth={borderBottomWidth} thin>
    <ModalBodyText>{label}</ModalBodyText>
    <View style={styles.selector}>{selector}</View>
  </ModalRow>
);

const styles = StyleSheet.create({selector: {width: '50%'}});
