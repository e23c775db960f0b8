import {type Role, StyleSheet, View} from 'react-native';
import {Link} from '#/view/components/buttons/Link';
import {PressableIcon} from '#/view/components/buttons/PressableIcon';
import type {IconName} from '#/view/components/icons/iconMap';
import {AlignedView} from '#/view/components/layout/AlignedView';
import type {Tracking} from '#/view/components/press/trackedPress';
import {Text} from '#/view/components/text/Text';
import useHover from '#/view/hooks/useHover';
import {AlertIcon} from './AlertIcon';

interface LinkContentProps {
  to: string;
  icon?: IconName;
  text: string;
  /** The current path. */
  location: string;
  isAlert?: boolean;
  onPress?: () => void;
  tracking?: Tracking;
  role?: Role;
}

/** One entry of the side menu. */
export const StyledNavLink = (props: LinkContentProps) => (
  <View style={styles.entry}>
    <LinkContent {...props} />
  </View>
);

/** A link to a signed-in page, with its icon. */
export function LinkContent({icon, isAlert, location, onPress, role, text, to, tracking}: LinkContentProps) {
  const {hovered, ...hoverHandlers} = useHover();
  const color = to === location ? 'black' : hovered ? 'gray' : 'lightGray';
  return (
    <AlignedView
      {...hoverHandlers}
      {...(to === location && {'aria-current': 'page'})}
      alignItems="center"
      flexDirection="row"
      role={role}
    >
      <Link onPress={onPress} testID={`nav_link_${to}`} to={to} tracking={tracking}>
        <View style={styles.link}>
          <View style={styles.icon}>
            <PressableIcon backgroundSize="xs" color={color} iconName={icon}>
              {isAlert && <AlertIcon />}
            </PressableIcon>
          </View>
          <Text color={color} weight="thick">
            {text}
          </Text>
        </View>
      </Link>
    </AlignedView>
  );
}

const styles = StyleSheet.create({
  entry: {alignItems: 'center', flexDirection: 'row', paddingVertical: 16},
  icon: {marginRight: 12, width: 25},
  link: {alignItems: 'center', flexDirection: 'row'},
});
