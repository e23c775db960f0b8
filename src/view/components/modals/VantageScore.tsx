import {View} from 'react-native';
import {copy} from '#/copy/copy';
import {EXTERNAL_LINKS} from '#/services/externalLinks';
import {Link} from '#/view/components/buttons/Link';
import {ModalBodyText} from '#/view/components/sheetParts/ModalBodyText';
import {
  closeButton,
  ModalBody,
  ModalButtonSection,
  ModalRow,
  ModalSheet,
  ModalTitle,
} from '#/view/components/sheetParts/ModalLayout';
import {LinkText} from '#/view/components/text/LinkText';

const {vantage, vantageScoreExplanation, vantageScoreLearnMore} = copy.creditScore;

/** Tells what the credit score is made by. */
export const VantageScore = ({cancelAction}: {cancelAction: () => void}) => (
  <ModalSheet>
    <ModalBody>
      <ModalRow thin>
        <ModalTitle>{vantage}</ModalTitle>
      </ModalRow>
      <ModalRow borderBottomWidth="0px" thin>
        <View style={{flex: 1, gap: 14}}>
          <ModalBodyText fontSize="13px">{vantageScoreExplanation}</ModalBodyText>
          <Link isExternal openInExternalApp to={EXTERNAL_LINKS.buildingCredit}>
            <LinkText size="small">{vantageScoreLearnMore}</LinkText>
          </Link>
        </View>
      </ModalRow>
    </ModalBody>
    <ModalButtonSection cancelProps={closeButton(cancelAction, 'vantage-score-modal')} />
  </ModalSheet>
);
