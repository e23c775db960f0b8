import type {ComponentProps} from 'react';
import {StyleSheet} from 'react-native';
import {CustomImage} from '#/view/components/atoms/CustomImage';
import {Headline} from '#/view/components/atoms/Headline';
import {ModalBodyText} from '#/view/components/atoms/ModalBodyText';
import {ModalImageWrapper} from '#/view/components/atoms/ModalImageWrapper';
import {ModalBody, ModalButtonSection, ModalRow, ModalSheet} from '#/view/components/atoms/ModalLayout';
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
