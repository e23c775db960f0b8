/*
 * Turns a fixed table of routes into one card, with a row per route. The press handler of a row
 * comes from linkTo, which gets the path and a tracked wrapper. The table is declared below the
 * component, which works because it is read only at render.
 */
import {routerPaths} from '#/constants/routerPaths';
import {copy} from '#/copy/copy';
import {withOnPressTracking} from '#/view/components/buttons/withOnPressTracking';
import {Card} from '#/view/components/rows/Card';
import {HeaderLabelText} from '#/view/components/rows/CardRow';
import {useLinkTo} from '#/view/hooks/useLinkTo';
import {Caret, ListRow} from './ListRow';

/** Leads to the pages below the settings. */
export function InternalSettingsRoutes() {
  const linkTo = useLinkTo();
  return (
    <Card testID="InternalSettingsRoutes">
      {rows.map(({path, title, trigger}, index) => (
        <ListRow
          {...linkTo(path, withOnPressTracking(trigger))}
          key={trigger}
          label={<HeaderLabelText text={title} />}
          value={<Caret />}
          withBorder={index < rows.length - 1}
        />
      ))}
    </Card>
  );
}

const {help, notificationCenter, personal} = copy.settingsSections;

/**
 * The order here is the order on screen. The trigger is also the React key, so it must stay
 * unique. With three rows, indexes 0 and 1 get a border and index 2 does not.
 */
const rows = [
  {path: routerPaths.notificationCenterSettings, title: notificationCenter, trigger: 'notification-center'},
  {path: routerPaths.personalSettings, title: personal, trigger: 'personal'},
  {path: routerPaths.help, title: help, trigger: 'help'},
];
