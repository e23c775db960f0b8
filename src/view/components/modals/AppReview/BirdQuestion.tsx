import type {ComponentProps} from 'react';
import {StyleSheet} from 'react-native';
import {
  alertBird,
  ModalBody,
  ModalButtonSection,
  ModalRow,
  ModalSheet,
  ModalTitle,
} from '#/view/components/sheetParts/ModalLayout';

interface BirdQuestionProps extends ComponentProps<typeof ModalButtonSection> {
  question: string;
  testID?: string;
}

/** A question with two answers. */
export const BirdQuestion = ({question, testID, ...answers}: BirdQuestionProps) => (
  <ModalSheet testID={testID}>
    <ModalBody>
      <ModalRow borderBottomWidth="0px" style={styles.question} thin>
        {alertBird}
        <ModalTitle paddingLeft="12px">{question}</ModalTitle>
      </ModalRow>
    </ModalBody>
    <ModalButtonSection {...answers} />
  </ModalSheet>
);

const styles = StyleSheet.create({question: {justifyContent: 'flex-start'}});
