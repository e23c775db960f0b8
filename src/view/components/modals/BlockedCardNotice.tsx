import type {ComponentProps} from 'react';
import {StyleSheet} from 'react-native';
import {CustomImage} from '#/view/components/pictures/CustomImage';
import {ModalBodyText} from '#/view/components/sheetParts/ModalBodyText';
import {ModalImageWrapper} from '#/view/components/sheetParts/ModalImageWrapper';
import {ModalBody, ModalButtonSection, ModalRow, ModalSheet} from '#/view/components/sheetParts/ModalLayout';
import {Headline} from '#/view/components/text/Headline';
import IMAGE_SOURCES from '#/view/styles/imageSources';

interface BlockedCardNoticeProps extends ComponentProps<typeof ModalButtonSection> {
  body: string;
  header: string;
  testID: string;
}

/** A sheet on a card that does not work, or soon won't, and on what to do about it. */
export const BlockedCardNotice = ({body, header, testID, ...buttons}: BlockedCardNoticeProps) => (
  <ModalSheet>
    <ModalBody testID={testID}>
      <ModalImageWrapper>
        <CustomImage alt="" height={200} source={IMAGE_SOURCES.cardBlocked} width={200} />
      </ModalImageWrapper>
      <ModalRow borderBottomWidth="0px" style={styles.headline} thin>
        <Headline>{header}</Headline>
      </ModalRow>
      <ModalRow borderBottomWidth="0px" thin>
        <ModalBodyText>{body}</ModalBodyText>
      </ModalRow>
    </ModalBody>
    <ModalButtonSection {...buttons} />
  </ModalSheet>
);

const styles = StyleSheet.create({headline: {paddingBottom: 0}});
