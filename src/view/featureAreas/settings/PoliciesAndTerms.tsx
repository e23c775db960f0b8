/*
 * Gathers links from the store, the card programme and fixed constants into one list, then draws a
 * row for each entry that has a link. Entries without one are dropped before drawing, so the sheet
 * grows as data arrives. Pressing a row opens the document and also calls cancelAction, the same
 * callback that the close button uses.
 */
import {StyleSheet} from 'react-native';
import {CARD_PROGRAM} from '#/constants/card';
import {copy} from '#/copy/copy';
import {cardholderAgreementSelector} from '#/selectors/card';
import {memberRepricingDecisionSelector} from '#/selectors/memberRepricingDecision';
import {EXTERNAL_LINKS} from '#/services/externalLinks';
import {Link} from '#/view/components/buttons/Link';
import {
  closeButton,
  ModalBody,
  ModalButtonSection,
  ModalRow,
  ModalSheet,
  ModalTitle,
} from '#/view/components/sheetParts/ModalLayout';
import {Text} from '#/view/components/text/Text';
import {useAppSelector} from '#/view/hooks/store';
import {useCardProgram} from '#/view/hooks/useCardProgram';

/**
 * Shared by the close button and the document links, so the reports place both in the same sheet.
 */
const LOCATION = 'policies-and-terms';

/** The member's legal documents. Each opens outside the application. */
export function PoliciesAndTerms({cancelAction}: {cancelAction: () => void}) {
  // The default gives the agreement's label a string to work with while the programme has no
  // display name.
  const {cardProgram, cardProgramDisplayName = ''} = useCardProgram();
  const cardholderAgreement = useAppSelector(cardholderAgreementSelector);
  const {linkToCha, linkToCit} = useAppSelector(memberRepricingDecisionSelector);
  // The order here is the order on screen, and labels serve as keys, so they must differ.
  // linkToCha decides only whether the agreement carries an alert; the link itself is
  // cardholderAgreement. Filtering comes before isLast is worked out: if linkToCit and the perks
  // link are missing, three of five entries remain and index 2 is the last.
  const documents = [
    {alert: alerts.citAlert, label: texts.changeInTermsNotice, link: linkToCit},
    {
      alert: linkToCha && alerts.chaAlert,
      label: texts.cardholderAgreement(cardProgramDisplayName),
      link: cardholderAgreement,
    },
    {label: texts.privacyPolicy, link: EXTERNAL_LINKS.privacyPolicy},
    {label: texts.autopay, link: EXTERNAL_LINKS.autopayTerms},
    {label: texts.perks, link: getPerksTermsUrl(cardProgram)},
  ].filter(({link}) => link);
  return (
    <ModalSheet>
      <ModalBody testID="PoliciesAndTermsModal">
        <ModalRow thin>
          <ModalTitle>{texts.title}</ModalTitle>
        </ModalRow>
        {documents.map((document, index) => (
          <LinkRow
            {...document}
            cancelAction={cancelAction}
            isLast={index === documents.length - 1}
            key={document.label}
          />
        ))}
      </ModalBody>
      <ModalButtonSection cancelProps={closeButton(cancelAction, LOCATION)} />
    </ModalSheet>
  );
}

const texts = copy.policiesAndTerms;
const alerts = copy.memberRepricing.policiesAndTerms;

/** The rules that hold for a card's perks. None while the programme is not known. */
function getPerksTermsUrl(cardProgram: CARD_PROGRAM | null | undefined) {
  // A programme that has no case here gets undefined, and the filter then drops its perks row. A
  // new programme therefore needs a case before its members see that row.
  switch (cardProgram) {
    case CARD_PROGRAM.TOVRA_2:
    case CARD_PROGRAM.TOVRA_2_TEST:
      return EXTERNAL_LINKS.perksTovra2;
    case CARD_PROGRAM.TOVRA_1:
    case CARD_PROGRAM.TOVRA_1_ARDO:
    case CARD_PROGRAM.TOVRA_1_TEST:
    case CARD_PROGRAM.TOVRA_1_ARDO_TEST:
    case CARD_PROGRAM.ZWOT:
      return EXTERNAL_LINKS.perksTovra1;
    default:
      return undefined;
  }
}

/**
 * Apart from cancelAction and isLast, the props are one entry of the documents list, spread as it
 * is.
 */
interface LinkRowProps {
  /** What is new about the document. */
  alert?: string;
  cancelAction: () => void;
  isLast: boolean;
  label: string;
  link?: string | null;
}

/**
 * The trigger is derived from the visible label, so "Privacy Policy" would be reported as
 * "privacy-policy", and a change of wording changes the reports too.
 */
const LinkRow = ({alert, cancelAction, isLast, label, link}: LinkRowProps) => (
  <Link
    isExternal
    onPress={cancelAction}
    openInExternalApp
    to={link ?? undefined}
    tracking={{location: LOCATION, trigger: label.toLowerCase().replaceAll(' ', '-')}}
  >
    <ModalRow borderBottomWidth={isLast ? '0px' : '2px'} thin>
      <Text style={styles.label}>{label}</Text>
      {alert ? (
        <Text color="green" weight="thick">
          {alert}
        </Text>
      ) : null}
    </ModalRow>
  </Link>
);

const styles = StyleSheet.create({label: {flexShrink: 1}});
