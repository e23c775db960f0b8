import {StyleSheet, View} from 'react-native';
import {copy} from '#/copy/copy';
import {CustomImage} from '#/view/components/pictures/CustomImage';
import {
  closeButton,
  ModalBody,
  ModalButtonSection,
  ModalRow,
  ModalSheet,
  ModalTitle,
} from '#/view/components/sheetParts/ModalLayout';
import {SmallThickText} from '#/view/components/text/SmallThickText';
import IMAGE_SOURCES from '#/view/styles/imageSources';
import theme from '#/view/styles/theme';

/** Tells how the interest of the next statement is estimated. */
export const InterestNextMonthTooltip = ({cancelAction}: {cancelAction: () => void}) => (
  <ModalSheet>
    <ModalBody>
      <ModalRow borderBottomWidth="0px" style={styles.head} thin>
        <CustomImage alt="" height={26} source={IMAGE_SOURCES.tree} width={24} />
        <ModalTitle paddingLeft="12px">{copy.interestTooltipTitle}</ModalTitle>
      </ModalRow>
      <InterestTooltipBody />
    </ModalBody>
    <ModalButtonSection cancelProps={closeButton(cancelAction, 'interest-next-month-tooltip-modal')} />
  </ModalSheet>
);

const InterestTooltipBody = () => (
  <View style={styles.body}>
    <SmallThickText color="gray">{copy.interestTooltipSection1}</SmallThickText>
    <SmallThickText>{copy.interestTooltipSection2}</SmallThickText>
  </View>
);

const styles = StyleSheet.create({
  body: {
    borderBottomWidth: 2,
    borderColor: theme.colors.lightestGray,
    borderTopWidth: 2,
    gap: 20,
    paddingHorizontal: 12,
    paddingVertical: 26,
  },
  head: {justifyContent: 'flex-start'},
});
