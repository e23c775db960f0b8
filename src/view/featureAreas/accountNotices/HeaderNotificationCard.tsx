import {StyleSheet, View} from 'react-native';
import {USER_STATE_DASHBOARD} from '#/constants/userStates';
import {copy} from '#/copy/copy';
import {Pressable} from '#/view/components/buttons/Pressable';
import {Card} from '#/view/components/rows/Card';
import {CardRow} from '#/view/components/rows/CardRow';
import {Text} from '#/view/components/text/Text';
import {useWordWidth} from '#/view/hooks/useWordWidth';
import {LabelForUserState} from './LabelForUserState';
import {backgroundColorForUserState} from './statusLabels';

interface HeaderNotificationCardProps {
  loading: boolean;
  showActivateCardModal: () => void;
  showBankAccountModal: () => void;
  userState: USER_STATE_DASHBOARD;
}

export function HeaderNotificationCard({
  loading,
  showActivateCardModal,
  showBankAccountModal,
  userState,
}: HeaderNotificationCardProps) {
  const isBankAccountMissing = userState === USER_STATE_DASHBOARD.FIRST_SPEND_NO_ACCOUNT;
  const wordWidth = useWordWidth(80);
  const backgroundColor = backgroundColorForUserState(userState);
  return (
    <Card
      backgroundColor={backgroundColor}
      borderColor={backgroundColor && 'transparent'}
      testID="header-notification-card"
    >
      <CardRow
        backgroundColor={backgroundColor}
        loading={loading}
        loadingHeight={48}
        withBorder={isBankAccountMissing}
      >
        <View style={styles.row}>
          <LabelForUserState userState={userState} />
          {userState === USER_STATE_DASHBOARD.INACTIVE && (
            <ActivateCardButton onPress={showActivateCardModal} />
          )}
        </View>
      </CardRow>
      {isBankAccountMissing && !loading && (
        <CardRow>
          <View style={styles.row}>
            <Text color="blue" style={[styles.text, wordWidth]} weight="thick">
              {copy.headerNotification.planAhead}
            </Text>
            <AddAccountButton onPress={showBankAccountModal} />
          </View>
        </CardRow>
      )}
    </Card>
  );
}

const TRACKING_LOCATION = 'user-state-dashboard';

const ActivateCardButton = ({onPress}: {onPress: () => void}) => (
  <Pressable
    color="black"
    onPress={onPress}
    text={copy.headerNotification.activate}
    tracking={{location: TRACKING_LOCATION, trigger: 'activate-button'}}
  />
);

const AddAccountButton = ({onPress}: {onPress: () => void}) => (
  <Pressable
    color="lightestBlue"
    onPress={onPress}
    text={copy.headerNotification.addNow}
    tracking={{location: TRACKING_LOCATION, trigger: 'add-now-button'}}
  />
);

const styles = StyleSheet.create({
  /** Large texts leave the button a line of its own. */
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 12,
    justifyContent: 'flex-end',
    width: '100%',
  },
  text: {flex: 1},
});
