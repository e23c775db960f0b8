import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {batchUpdateAggregatorAccount} from '#/actions/requests';
import {copy} from '#/copy/copy';
import type {AccountWithConnection} from '#/selectors/linkedAccounts';
import {ModalErrorLine} from '#/view/components/fields/ModalErrorLine';
import {Toggle, ToggleStyle} from '#/view/components/fields/Toggle';
import {ModalBodyText} from '#/view/components/sheetParts/ModalBodyText';
import {
  closeButton,
  ModalBody,
  ModalButtonSection,
  ModalRow,
  ModalSheet,
  ModalTitle,
} from '#/view/components/sheetParts/ModalLayout';
import {Text} from '#/view/components/text/Text';
import {useRequest} from '#/view/hooks/useRequest';

interface HiddenAccountsProps {
  accounts: readonly AccountWithConnection[];
  cancelAction: () => void;
}

/** A switch for each hidden account. The rows stay while the sheet is open, whatever becomes visible meanwhile. */
export function HiddenAccounts({accounts, cancelAction}: HiddenAccountsProps) {
  const [rows, setRows] = useState(() =>
    accounts.map(({connection, id, lastFour}) => ({
      id,
      name: `${connection?.institutionName ?? ''} ${lastFour}`,
      isVisible: false,
    })),
  );
  const {hasFailed, isWaiting, send} = useRequest();
  const shown = rows.filter(({isVisible}) => isVisible);
  const flip = (chosenId: number) =>
    setRows(rows.map(row => (row.id === chosenId ? {...row, isVisible: !row.isVisible} : row)));
  const save = () =>
    send(batchUpdateAggregatorAccount(shown.map(({id}) => ({hide: false, id, userSetName: null}))));
  return (
    <ModalSheet>
      <ModalBody>
        <ModalRow thin>
          <ModalTitle>{copy.accountManagement.hiddenAccounts}</ModalTitle>
        </ModalRow>
        <ModalRow thin>
          <ModalBodyText>{copy.accountManagement.hiddenAccountModalDisclaimer}</ModalBodyText>
        </ModalRow>
        {rows.map(({id, isVisible, name}, index) => (
          <ModalRow borderBottomWidth={index === rows.length - 1 ? '0px' : '2px'} key={id} thin>
            <Text style={styles.name}>{name}</Text>
            <Toggle
              accessibilityLabel={name}
              active={isVisible}
              onPress={() => flip(id)}
              toggleStyle={ToggleStyle.Green}
              tracking={{location: TRACKING_LOCATION, trigger: 'toggle-hide-account'}}
            />
          </ModalRow>
        ))}
        <ModalErrorLine errorToShow={copy.genericError} showError={hasFailed} />
      </ModalBody>
      <ModalButtonSection
        cancelProps={closeButton(cancelAction, TRACKING_LOCATION)}
        submitProps={{
          disabled: shown.length === 0,
          label: copy.save,
          onPress: save,
          sends: true,
          submitting: isWaiting,
          tracking: {location: TRACKING_LOCATION, trigger: 'save'},
        }}
      />
    </ModalSheet>
  );
}

const TRACKING_LOCATION = 'hidden-accounts-modal';
const styles = StyleSheet.create({name: {flex: 1, marginRight: 16}});
