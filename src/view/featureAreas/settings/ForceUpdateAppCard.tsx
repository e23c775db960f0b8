import {Alert} from 'react-native';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {copy} from '#/copy/copy';
import {logError} from '#/services/logger';
import {updates} from '#/services/updates';
import {PressableIcon} from '#/view/components/buttons/PressableIcon';
import {Card} from '#/view/components/rows/Card';
import {CardRow} from '#/view/components/rows/CardRow';
import {Text} from '#/view/components/text/Text';

/** Fetches the newest program on demand. Browsers do so with every load of the page, and some builds have no service. */
export const ForceUpdateAppCard = () =>
  updates.channel === null ? null : (
    <Card onPress={askWhetherToUpdate} testID={ForceUpdateAppCard.testID}>
      <CardRow
        label={<Text weight="thick">{copy.forcedUpdate.updateToLatestVersion}</Text>}
        padding={[3, 1.5, 3]}
        value={<PressableIcon color="blue" iconName="ic_download" />}
      />
    </Card>
  );

ForceUpdateAppCard.testID = 'ForceUpdateAppCard';

const {cancel, ok} = copy;

function askWhetherToUpdate() {
  recordPress('force-update-app-card', 'settings');
  Alert.alert(copy.forceUpdateAppCard.title, copy.forceUpdateAppCard.cta, [
    {onPress: update, text: ok},
    {onPress: () => recordPress('force-update-cancel'), text: cancel},
  ]);
}

async function update() {
  recordPress('force-update-confirm');
  try {
    const {isNew} = await updates.fetch();
    if (isNew) tell(copy.forceUpdateAppCard.newVersionAvailable, reload);
    else tell(copy.forceUpdateAppCard.noNewVersionAvailable);
  } catch (error) {
    logError(error, 'Failed with: ');
    tell(copy.genericError);
  }
}

const recordPress = (trigger: string, location = 'force-update') =>
  analyticsEvents.ON_PRESS.record({location, trigger});

const tell = (message: string, onPress?: () => void) =>
  Alert.alert(copy.forceUpdateAppCard.title, message, [{onPress, text: ok}]);

const reload = () => {
  updates.reload().catch(logError);
};
