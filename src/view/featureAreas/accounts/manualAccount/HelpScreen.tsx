/*
 * Lays out a static help page with one row for the routing number and one for the account number,
 * each a picture with a text beside it. It holds no state: the Back button and the device's own
 * back button both end in cancelAction, so the caller decides where they lead.
 * ManuallyAddAccountContent passes a function that returns to its number fields.
 */
import {StyleSheet} from 'react-native';
import {copy} from '#/copy/copy';
import {CustomImage} from '#/view/components/pictures/CustomImage';
import {ModalBodyText} from '#/view/components/sheetParts/ModalBodyText';
import {ModalBody, ModalButtonSection, ModalRow} from '#/view/components/sheetParts/ModalLayout';
import {Headline} from '#/view/components/text/Headline';
import {Text} from '#/view/components/text/Text';
import {useBackButton} from '#/view/hooks/useBackButton';
import IMAGE_SOURCES from '#/view/styles/imageSources';

const texts = copy.manuallyAddAccount;

/** Shows where a check has the two numbers. */
export function HelpScreen({cancelAction}: {cancelAction: () => void}) {
  // True marks the press as handled, as React Native expects of back handlers. Otherwise the same
  // press could go on to act on what lies behind this page.
  useBackButton(() => {
    cancelAction();
    return true;
  });
  return (
    <>
      <ModalBody style={styles.body}>
        <ModalRow borderBottomWidth="0px" style={styles.head} thin verticalizeContent>
          <Headline>{texts.helpHeader}</Headline>
          <ModalBodyText>{texts.helpBody}</ModalBodyText>
        </ModalRow>
        <ModalRow borderBottomWidth="0px" style={styles.row} thin>
          <CustomImage alt="" height={84} source={IMAGE_SOURCES.routingNumberCheque} width={84} />
          <Text style={styles.text}>{texts.helpRoutingNumber}</Text>
        </ModalRow>
        <ModalRow style={styles.row} thin>
          <CustomImage alt="" height={84} source={IMAGE_SOURCES.accountNumberCheque} width={84} />
          <Text style={styles.text}>{texts.helpAccountNumber}</Text>
        </ModalRow>
      </ModalBody>
      <ModalButtonSection
        cancelProps={{
          label: copy.back,
          onPress: cancelAction,
          // Spelled so on purpose: the reports know the place by this name.
          tracking: {location: 'manuall_add_account_help_screen', trigger: 'cancel'},
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  body: {paddingBottom: 8, paddingTop: 8},
  head: {gap: 8},
  row: {gap: 16, paddingVertical: 0},
  text: {flex: 1},
});
