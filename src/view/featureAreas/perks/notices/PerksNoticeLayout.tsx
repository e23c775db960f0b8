import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {
  ModalBody,
  ModalButtonSection,
  ModalRow,
  ModalSheet,
  type ModalSubmitButtonProps,
} from '#/view/components/sheetParts/ModalLayout';
import {Headline} from '#/view/components/text/Headline';
import {Text} from '#/view/components/text/Text';

interface PerksNoticeLayoutProps {
  button: ModalSubmitButtonProps;
  picture?: ReactNode;
  testID?: string;
  text?: string;
  title?: string;
}

/** A picture, what has happened, and one button. */
export const PerksNoticeLayout = ({button, picture, testID, text, title}: PerksNoticeLayoutProps) => (
  <ModalSheet testID={testID}>
    <ModalBody>
      <ModalRow borderBottomWidth="0px" style={styles.content} verticalizeContent>
        {picture}
        {title ? <Headline align="center">{title}</Headline> : null}
        {text ? (
          <Text align="center" color="gray">
            {text}
          </Text>
        ) : null}
      </ModalRow>
    </ModalBody>
    <ModalButtonSection submitProps={button} />
  </ModalSheet>
);

/** Both dimensions of the notices' pictures. */
export const PICTURE_SIZE = 143;

const styles = StyleSheet.create({content: {alignItems: 'center', gap: 12}});
