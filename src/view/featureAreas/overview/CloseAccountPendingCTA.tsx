import {StyleSheet, View} from 'react-native';
import {CardStatusCode} from '#/constants/card';
import {copy} from '#/copy/copy';
import {cardStatusSelector} from '#/selectors/card';
import {memberPendingClosureSelector} from '#/selectors/memberRepricingDecision';
import {PressableIcon} from '#/view/components/buttons/PressableIcon';
import {Card} from '#/view/components/rows/Card';
import {CardRow} from '#/view/components/rows/CardRow';
import {Text} from '#/view/components/text/Text';
import {useAppSelector} from '#/view/hooks/store';

/** Tells that the account is about to be closed. */
export function CloseAccountPendingCTA() {
  const isPending = useAppSelector(memberPendingClosureSelector);
  const isClosed = useAppSelector(cardStatusSelector) === CardStatusCode.CLOSED;
  if (!isPending || isClosed) return null;
  return (
    <Card backgroundColor="softPink" borderColor="transparent">
      <CardRow>
        <PressableIcon color="firePink" iconName="ic_circle_clock" size="medium" />
        <View style={styles.text}>
          <Text weight="thick">{copy.memberRepricing.pendingCTA.title}</Text>
        </View>
      </CardRow>
    </Card>
  );
}

const styles = StyleSheet.create({text: {flex: 1, marginLeft: 12}});
