import {StyleSheet, View} from 'react-native';
import {createProductInteraction} from '#/actions/requests';
import {FETCH_STATUSES} from '#/constants/fetchStatus';
import {ModalName} from '#/constants/modalNames';
import {productInteractionNames, productInteractionTypes} from '#/constants/productInteractions';
import {copy} from '#/copy/copy';
import type {RootState} from '#/reducers/root/types';
import {accountsAndConnectionsFetchStatusSelector} from '#/selectors/institutions';
import {
  institutionAccountsWithConnectionSelector,
  manuallyAddedPaymentSourcesSelector,
} from '#/selectors/linkedAccounts';
import {productInteractionHasTypeSelector} from '#/selectors/productInteractions';
import {EXTERNAL_LINKS} from '#/services/externalLinks';
import {openBySystem} from '#/services/openBySystem';
import {Pressable} from '#/view/components/buttons/Pressable';
import {CustomImage} from '#/view/components/pictures/CustomImage';
import {Card} from '#/view/components/rows/Card';
import {Modal} from '#/view/components/sheetParts/Modal';
import {ModalImageWrapper} from '#/view/components/sheetParts/ModalImageWrapper';
import {Headline} from '#/view/components/text/Headline';
import {Text} from '#/view/components/text/Text';
import {useAppDispatch, useAppSelector} from '#/view/hooks/store';
import {useModal} from '#/view/hooks/useModal';
import IMAGE_SOURCES from '#/view/styles/imageSources';
import {LinkBankAccountModal} from './LinkBankAccountModal';

const texts = copy.incomeVerification;

/** Asks a member whose payment accounts were all typed in to link a bank or to send a document about the income. */
export function IncomeVerificationCard() {
  const isDue = useAppSelector(isVerificationDueSelector);
  const {hideModal, showModal, visible} = useModal();
  if (!isDue) return null;
  return (
    <>
      <Card>
        <View style={styles.content}>
          <ModalImageWrapper style={styles.picture}>
            <CustomImage alt="" height={48} source={IMAGE_SOURCES.incomeVerification} width={48} />
          </ModalImageWrapper>
          <Headline align="center" text={`${texts.title1}\n${texts.title2}`} />
          <Text align="center" size="small" weight="thick">
            {`${texts.subtitle1} ${texts.subtitle2}`}
          </Text>
          <View style={styles.ways}>
            <LinkBankAccountButton onPress={showModal} />
            <Text align="center" size="small">
              {texts.subtext}
            </Text>
            <UploadDocButton />
          </View>
        </View>
      </Card>
      <Modal modalName={ModalName.addBankAccount} visible={visible}>
        <LinkBankAccountModal cancelAction={hideModal} />
      </Modal>
    </>
  );
}

const hasSentDocumentSelector = productInteractionHasTypeSelector(
  productInteractionNames.INCOME_VERIFICATION_SEND_SAFELY,
  productInteractionTypes.COMPLETED,
);

const isVerificationDueSelector = (state: RootState) =>
  accountsAndConnectionsFetchStatusSelector(state) !== FETCH_STATUSES.error &&
  manuallyAddedPaymentSourcesSelector(state).length > 0 &&
  institutionAccountsWithConnectionSelector(state).length === 0 &&
  !hasSentDocumentSelector(state);

const LinkBankAccountButton = ({onPress}: {onPress: () => void}) => (
  <Pressable
    color="black"
    fontSize="medium"
    onPress={onPress}
    text={texts.linkBankAccountBtnText}
    tracking={{location: 'dashboard', trigger: 'link-bank-account-button'}}
  />
);

function UploadDocButton() {
  const dispatch = useAppDispatch();
  const upload = () => {
    dispatch(
      createProductInteraction({
        lastInteractionType: productInteractionTypes.COMPLETED,
        name: productInteractionNames.INCOME_VERIFICATION_SEND_SAFELY,
      }),
    );
    openBySystem(EXTERNAL_LINKS.incomeDocUpload);
  };
  return (
    <Pressable
      color="white"
      fontSize="medium"
      href={EXTERNAL_LINKS.incomeDocUpload}
      onPress={upload}
      text={texts.uploadDocBtnText}
      tracking={{location: 'dashboard', trigger: 'upload-doc-button'}}
    />
  );
}

const styles = StyleSheet.create({
  content: {alignItems: 'center', gap: 8, padding: 24},
  picture: {marginTop: 0},
  ways: {gap: 8, marginTop: 8},
});
