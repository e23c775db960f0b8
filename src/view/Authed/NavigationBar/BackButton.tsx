import {StyleSheet} from 'react-native';
import {routerPaths} from '#/constants/routerPaths';
import {copy} from '#/copy/copy';
import {PressableIcon} from '#/view/components/buttons/PressableIcon';
import {AlignedView} from '#/view/components/layout/AlignedView';
import {useLinkTo} from '#/view/hooks/useLinkTo';
import {parentOf} from '../authedRoutes';
import {AlertIcon} from './AlertIcon';

/** The back arrow of a page that stands below another one; on other pages the way to the settings. */
export function BackButton({location}: {location: string}) {
  const linkTo = useLinkTo();
  const parentPath = parentOf(location);
  const target = parentPath ?? routerPaths.settings;
  if (location === routerPaths.settings) return null;
  return (
    <AlignedView alignItems="center" flexDirection="row" justifyContent="center" testID={BackButton.testID}>
      <PressableIcon
        {...linkTo(target)}
        accessibilityLabel={parentPath ? copy.back : copy.pages.settings}
        backgroundSize="small"
        color="lightGray"
        hoverBackgroundColor="lightestGray"
        iconName={parentPath ? 'ic_arrow_left' : 'ic_settings'}
        testID={parentPath ? 'route-back' : 'navigate-to-settings-icon'}
        tracking={{location, trigger: parentPath ? 'back-button' : 'settings-icon'}}
      >
        {!parentPath && <AlertIcon style={styles.cogDot} />}
      </PressableIcon>
    </AlignedView>
  );
}

BackButton.testID = 'BackButton';

const styles = StyleSheet.create({
  cogDot: {marginRight: 4, marginTop: 2},
});
