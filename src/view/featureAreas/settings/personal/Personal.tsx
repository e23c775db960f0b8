import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {activateModal} from '#/actions/creators';
import {FETCH_STATUS} from '#/constants/fetchStatus';
import {ModalName} from '#/constants/modalNames';
import {copy} from '#/copy/copy';
import {formatMemberFullName} from '#/selectors/formatMemberFullName';
import {canChangeAddressSelector, userSelector} from '#/selectors/user';
import {formatPhone} from '#/services/format';
import {PressableIcon} from '#/view/components/buttons/PressableIcon';
import {withOnPressTracking} from '#/view/components/buttons/withOnPressTracking';
import {ErrorCard} from '#/view/components/notices/ErrorCard';
import {Card} from '#/view/components/rows/Card';
import {CardRow} from '#/view/components/rows/CardRow';
import {Modal} from '#/view/components/sheetParts/Modal/Modal';
import {Text} from '#/view/components/text/Text';
import {useAppDispatch, useAppSelector} from '#/view/hooks/store';
import {useFetchStatus} from '#/view/hooks/useFetchStatus';
import {useModal} from '#/view/hooks/useModal';
import {AddressChangeHelp} from './AddressChangeHelp';
import {ContactCheck} from './ContactCheck';
import {DetailRow} from './DetailRow';
import {IncomeCard} from './IncomeCard';
import {mailingAddressSelector} from './mailingAddress';
import {NonEditableFieldModal} from './NonEditableFieldModal';
import {useContactChange} from './useContactChange';
import {useShowMFA} from './useShowMFA';

/** The member's name, contact details and income, and the way to change them. */
export function Personal() {
  const dispatch = useAppDispatch();
  const user = useAppSelector(userSelector);
  const mailingAddress = useAppSelector(mailingAddressSelector);
  const status = useFetchStatus('getUser');
  const isLoading = status === FETCH_STATUS.FETCHING;
  const isUnread = status === FETCH_STATUS.FAIL;
  const canChangeAddress = useAppSelector(canChangeAddressSelector);
  const mustVerify = useShowMFA();
  // After the code, a member whose address stays as it is learns by e-mail what to do.
  const hasWayToChangeAddress = canChangeAddress || mustVerify;

  const contactChange = useContactChange();
  const [lockedField, setLockedField] = useState<string>(texts.fields.name);
  const explanation = useModal();
  const explain = (fieldName: string) => {
    setLockedField(fieldName);
    explanation.showModal();
  };
  return (
    <View style={styles.page} testID="personalSettingsScreen">
      {isUnread ? (
        <ErrorCard />
      ) : (
        <Card>
          <DetailRow
            iconName="ic_lock"
            isLoading={isLoading}
            onPress={withOnPressTracking('name', () => explain(texts.fields.name))}
            subtitle={formatMemberFullName(user) ?? ''}
            testID="settingsNameCardRow"
            title={texts.name}
            withBorder
          />
          <DetailRow
            iconName="ic_lock"
            isLoading={isLoading}
            onPress={withOnPressTracking('phone-number', () => explain(texts.fields.phone))}
            subtitle={formatPhone(user.phone)}
            testID="settingsPhoneCardRow"
            title={copy.phone}
            withBorder
          />
          <DetailRow
            iconName="ic_caret_right"
            isLoading={isLoading}
            onPress={withOnPressTracking('email', () => contactChange.start('email'))}
            subtitle={user.email ?? ''}
            testID="settingsEmailCardRow"
            title={copy.email}
            withBorder
          />
          <DetailRow
            iconName={hasWayToChangeAddress ? 'ic_caret_right' : 'ic_lock'}
            isLoading={isLoading}
            onPress={
              hasWayToChangeAddress
                ? withOnPressTracking('address', () => contactChange.start('mailingAddress'))
                : undefined
            }
            subtitle={mailingAddress ?? ' '}
            testID="settingsAddressCardRow"
            title={texts.mailingInfo}
          />
        </Card>
      )}
      {!hasWayToChangeAddress && !isLoading && !isUnread && <AddressChangeHelp />}
      <IncomeCard />
      <Card webHighlightOnHover>
        <CardRow
          label={<Text size="large">{texts.resetPassword}</Text>}
          loading={isLoading}
          onPress={withOnPressTracking('change-password', () =>
            dispatch(activateModal({modalName: ModalName.changePassword})),
          )}
          padding={[2, 1.5]}
          value={<PressableIcon color="gray" iconName="ic_lock" size="medium" />}
        />
      </Card>
      <Modal
        closeModal={explanation.hideModal}
        modalName={ModalName.nonEditableField}
        trackingData={{field: lockedField}}
        visible={explanation.visible}
      >
        <NonEditableFieldModal cancelAction={explanation.hideModal} fieldName={lockedField} />
      </Modal>
      <ContactCheck {...contactChange} />
    </View>
  );
}

const texts = copy.settingsSections;

const styles = StyleSheet.create({page: {width: '100%'}});
