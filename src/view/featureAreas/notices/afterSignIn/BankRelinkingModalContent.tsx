import {StyleSheet, View} from 'react-native';
import {copy} from '#/copy/copy';
import type {InstitutionConnection} from '#/reducers/root/institutions';
import {brokenConnectionsSelector} from '#/selectors/institutions';
import {logError} from '#/services/logger';
import {Touchable} from '#/view/components/buttons/Touchable';
import {CustomImage} from '#/view/components/pictures/CustomImage';
import {trackedPress} from '#/view/components/press/trackedPress';
import {ModalButtonSection, ModalHeader, ModalSheet} from '#/view/components/sheetParts/ModalLayout';
import {Text} from '#/view/components/text/Text';
import {useAppSelector} from '#/view/hooks/store';
import {useBankLinking} from '#/view/hooks/useBankLinking';
import IMAGE_SOURCES from '#/view/styles/imageSources';
import theme from '#/view/styles/theme';
import type {NoticeProps} from './PostLoginNotificationsModal';

const {close, description, relink, title} = copy.bankRelinkingModal;
const TRACKING_LOCATION = 'bank-relinking-modal';

/** Enough to act on; the Accounts tab has them all. */
const MAX_BANKS = 3;

/** Tells which banks the member has to link again. */
export function BankRelinkingModalContent({dismissModal, leaveModal}: NoticeProps) {
  const connections = useAppSelector(brokenConnectionsSelector);
  return (
    <ModalSheet>
      <ModalHeader leftAlign title={title} />
      <View style={styles.content}>
        <CustomImage alt="" height={140.5} source={IMAGE_SOURCES.deactivated} width={245.94} />
        <Text>{description}</Text>
        {connections.slice(0, MAX_BANKS).map(connection => (
          <RelinkAccountRow cancelAction={leaveModal} connection={connection} key={connection.connectionId} />
        ))}
      </View>
      <ModalButtonSection
        cancelProps={{
          label: close,
          onPress: dismissModal,
          tracking: {location: TRACKING_LOCATION, trigger: 'close'},
        }}
      />
    </ModalSheet>
  );
}

interface RelinkAccountRowProps {
  cancelAction: () => void;
  connection: InstitutionConnection;
}

function RelinkAccountRow({cancelAction, connection}: RelinkAccountRowProps) {
  const {aggregatorIdentifier, institutionName} = connection;
  const linkBank = useBankLinking(aggregatorIdentifier);
  const linkAgain = () => {
    if (aggregatorIdentifier == null) {
      logError(`RefreshLinkedAccount called with empty aggregatorIdentifier: ${aggregatorIdentifier}`);
      return;
    }
    cancelAction();
    linkBank();
  };
  return (
    <View style={styles.row}>
      <CustomImage alt="" height={48} source={IMAGE_SOURCES.bankBuilding} width={48} />
      <Text style={styles.name} weight="thick">
        {institutionName}
      </Text>
      <Touchable
        accessibilityLabel={`${relink} ${institutionName}`}
        hitSlop={4}
        onPress={trackedPress({location: TRACKING_LOCATION, trigger: 'relink'}, linkAgain)}
        style={styles.pill}
      >
        <Text align="center" color="white" size="small" weight="thick">
          {relink}
        </Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  content: {alignItems: 'center', gap: 24, padding: 24},
  name: {flex: 1},
  pill: {
    backgroundColor: theme.colors.black,
    borderRadius: 18,
    height: 36,
    justifyContent: 'center',
    width: 69,
  },
  row: {alignItems: 'center', flexDirection: 'row', gap: 16, width: '100%'},
});
