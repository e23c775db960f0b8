/*
 * Draws the top line of a sheet in two forms. `ModalHeader` leaves both ends to the caller, and
 * `ModalHeaderWithClose` fills its right end with a close icon; `DeprecatedModalHeader` builds its
 * icons from the callbacks it is given. The icons made here go through `HeaderIcon`, so they share
 * their colours, and each passes a `trigger` that tells its presses apart. Both forms read the
 * same `header`, `border` and `besideIcon` styles, so a change to one of these shows in both.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {PressableIcon, type PressableIconProps} from '#/view/components/buttons/PressableIcon';
import {Spacing} from '#/view/components/layout/Spacing';
import {Headline} from '#/view/components/text/Headline';
import theme from '#/view/styles/theme';

interface ModalHeaderProps {
  title?: ReactNode;
  left?: ReactNode;
  right?: ReactNode;
  /** A header with a title always has one. */
  showBorder?: boolean;
  /**
   * Moves the left icon and the title to the start of the line. Otherwise they are centred in the
   * room that `right` leaves, not in the whole sheet.
   */
  leftAlign?: boolean;
}

/** The top line of a sheet: its title between what stands at either end. */
export function ModalHeader({left, leftAlign, right, showBorder, title}: ModalHeaderProps) {
  // An empty string still counts as a title; only null and undefined leave out the headline.
  const hasTitle = title != null;
  return (
    <View style={[styles.header, styles.even, (hasTitle || showBorder) && styles.border]}>
      <View style={[styles.content, leftAlign && styles.leftAligned]}>
        {left && (
          <Spacing bottom={2} top={2}>
            {left}
          </Spacing>
        )}
        {hasTitle && (
          <View style={[styles.title, Boolean(left) && styles.besideIcon]}>
            <Headline>{title}</Headline>
          </View>
        )}
      </View>
      {right && (
        <Spacing bottom={2} top={2}>
          {right}
        </Spacing>
      )}
    </View>
  );
}

type HeaderIconProps = Pick<PressableIconProps, 'accessibilityLabel' | 'iconName' | 'onPress' | 'tracking'>;

interface KnownIconProps extends Pick<PressableIconProps, 'onPress'> {
  trackingLocation?: string;
}

/**
 * The colours come after the spread, so no caller can change them.
 */
const HeaderIcon = (props: HeaderIconProps) => (
  <PressableIcon {...props} color="lightGray" hoverBackgroundColor="lightestGray" />
);

const BackIcon = ({onPress, trackingLocation}: KnownIconProps) => (
  <HeaderIcon
    iconName="ic_arrow_left"
    onPress={onPress}
    tracking={{location: trackingLocation, trigger: 'modal-header-back-icon'}}
  />
);

const CloseIcon = ({onPress, trackingLocation}: KnownIconProps) => (
  <HeaderIcon
    iconName="ic_x"
    onPress={onPress}
    tracking={{location: trackingLocation, trigger: 'modal-header-close-icon'}}
  />
);

// Hung on the component so that a caller who imports only `ModalHeader` can fill `left` or `right`
// with them.
ModalHeader.Icon = HeaderIcon;
ModalHeader.BackIcon = BackIcon;
ModalHeader.CloseIcon = CloseIcon;

interface ModalHeaderWithCloseProps extends Pick<ModalHeaderProps, 'left' | 'leftAlign' | 'title'> {
  /**
   * Matters only without a title, since a title brings the border by itself.
   */
  dontShowBorder?: boolean;
  cancelAction?: () => void;
  trackingLocation?: string;
  /**
   * Its `location` counts only when `trackingLocation` is missing or empty. An empty `entryPoint`
   * is left out of the event.
   */
  tracking?: {location?: string; entryPoint?: string};
}

/** A header with a close icon at its right. */
export const ModalHeaderWithClose = ({
  cancelAction,
  dontShowBorder,
  tracking,
  trackingLocation,
  ...props
}: ModalHeaderWithCloseProps) => (
  <ModalHeader
    {...props}
    right={
      <HeaderIcon
        iconName="ic_x"
        onPress={() => cancelAction?.()}
        tracking={{
          location: trackingLocation || tracking?.location,
          trigger: 'close',
          ...(tracking?.entryPoint && {entryPoint: tracking.entryPoint}),
        }}
      />
    }
    showBorder={!dontShowBorder}
  />
);

interface DeprecatedModalHeaderProps {
  title?: ReactNode;
  backAction?: () => void;
  cancelAction?: () => void;
  /** Puts the close icon where the back icon would stand. */
  closeLeft?: boolean;
  trackingLocation?: string;
}

/** The older header, which places its icons itself. New sheets take `ModalHeader`. */
export function DeprecatedModalHeader({
  backAction,
  cancelAction,
  closeLeft,
  title,
  trackingLocation,
}: DeprecatedModalHeaderProps) {
  const hasTitle = title != null;
  const close = cancelAction && (
    <HeaderIcon
      iconName="ic_x"
      onPress={() => cancelAction()}
      tracking={{location: trackingLocation, trigger: 'modal-header-dismiss-icon'}}
    />
  );
  // Without its callback an icon isn't drawn. The arrow function keeps the press event from
  // reaching the callback.
  const back = backAction && <BackIcon onPress={() => backAction()} trackingLocation={trackingLocation} />;
  // With `closeLeft` and both callbacks the back icon isn't drawn at all. With `closeLeft` but no
  // `cancelAction` the back icon keeps its place.
  const left = closeLeft && close ? close : back;
  return (
    <View style={[styles.header, hasTitle && styles.border]}>
      {left && (
        <Spacing bottom={2} top={2.5}>
          {left}
        </Spacing>
      )}
      <View style={[styles.middle, Boolean(left) && styles.besideIcon]}>
        {hasTitle && <Headline>{title}</Headline>}
      </View>
      {!closeLeft && close && (
        <Spacing bottom={2} left={1} top={2.5}>
          {close}
        </Spacing>
      )}
    </View>
  );
}

export default DeprecatedModalHeader;

/**
 * The 4 of `even` and the 16 above `title` add up to the 20 that `middle` has above it, so a
 * change to one of them sets the two headers apart.
 */
const styles = StyleSheet.create({
  /** Without an icon the title starts where the sheet's texts do. */
  besideIcon: {marginLeft: 8},
  border: {borderBottomColor: theme.colors.lightestGray, borderBottomWidth: 2},
  content: {alignItems: 'center', flex: 1, flexDirection: 'row', justifyContent: 'center'},
  even: {marginTop: 4},
  header: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginHorizontal: 16,
    paddingHorizontal: 8,
  },
  leftAligned: {justifyContent: 'flex-start'},
  middle: {flex: 1, marginBottom: 16, marginTop: 20},
  title: {flexShrink: 1, marginBottom: 16, marginTop: 16},
});
