import {activateModal} from '#/actions/creators';
import {ModalName} from '#/constants/modalNames';
import {copy} from '#/copy/copy';
import {routerLocationSelector} from '#/selectors/router';
import {setAggregatorState} from '#/services/linkWidget/storage';
import {PressableIcon} from '#/view/components/buttons/PressableIcon';
import {Card} from '#/view/components/rows/Card';
import {CardRow} from '#/view/components/rows/CardRow';
import {Text} from '#/view/components/text/Text';
import {useAppDispatch, useAppSelector} from '#/view/hooks/store';

/** Leads to the ways to add a bank account, and back here from a bank's own sign-in. */
export function AddInstitutionConnection() {
  const dispatch = useAppDispatch();
  const route = useAppSelector(routerLocationSelector);
  const addAccount = () => {
    setAggregatorState({route});
    dispatch(activateModal({modalName: ModalName.addBankAccount}));
  };
  return (
    <Card backgroundColor="blue" borderColor="blue" onPress={addAccount} testID="addBank">
      <CardRow
        label={
          <Text color="white" size="large">
            {copy.addAccount}
          </Text>
        }
        padding={[1.75, 1.5]}
        value={<PressableIcon color="white" iconName="ic_circle_plus" />}
      />
    </Card>
  );
}
