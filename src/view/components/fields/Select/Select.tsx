/*
 * Keeps a choice in state and shows its label in a row; pressing the row opens a drawer with a
 * picker. Values that pass under the picker's band go to a ref, so the row and the caller see
 * nothing of them until they are confirmed. The drawer, the picker and the reset button all end in
 * `confirm`, which stores the value and reports it. Cancelling only closes the drawer, and the
 * next opening starts from the stored choice again.
 */
import {useRef, useState} from 'react';
import {Platform, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle} from 'react-native';
import {commonTexts} from '#/copy/common';
import {PressableIcon} from '#/view/components/buttons/PressableIcon';
import {Touchable} from '#/view/components/buttons/Touchable';
import {FontIcon} from '#/view/components/icons/FontIcon';
import {Drawer} from '#/view/components/sheetParts/Drawer';
import {Text} from '#/view/components/text/Text';
import theme, {type ColorName, type FontWeightName} from '#/view/styles/theme';
import {errorPropsOf, shownErrorOf} from '../Form/errorProps';
import type {FieldComponentProps} from '../Form/types';
import {DrawerPicker} from './DrawerPicker';
import {getIconName} from './getIconName';
import type {SelectOptions} from './types';

export interface SelectProps {
  options?: SelectOptions;
  /** Shown until the member chooses; the cross at the right returns to it. */
  defaultValue?: string;
  /** Gets each confirmed value. */
  onChange?: (value: string) => void;
  /**
   * Called just before the drawer is set open.
   */
  onOpen?: () => void;
  /**
   * Called after a cancel and after a confirm, including the one made by the reset button, which
   * needs no open drawer.
   */
  onClose?: () => void;
  /** Given by a form's `Field`. */
  field?: {name?: string; onChange: (value: string) => void};
  /**
   * Read together with `field` to find the error that the row should show.
   */
  form?: FieldComponentProps['form'];
  isGray?: boolean;
  /** Shows a cross while the choice differs from the default. */
  toggleIcon?: boolean;
  /** Draws a line under the row. */
  withBorder?: boolean;
  /**
   * Merged after the row's own styles, so they win. `arrow` applies to whichever icon box is drawn
   * at the right.
   */
  nativeStyles?: {
    wrapper?: StyleProp<ViewStyle>;
    value?: StyleProp<TextStyle>;
    arrow?: StyleProp<ViewStyle>;
  };
  /** What the choice is about, for screen readers. */
  accessibilityLabel?: string;
  testID?: string;
}

/** A row with the current choice; pressing it opens the list of all. */
export function Select({
  accessibilityLabel,
  defaultValue,
  field,
  form,
  isGray = false,
  nativeStyles = {},
  onChange,
  onClose,
  onOpen,
  options = [],
  testID,
  toggleIcon = true,
  withBorder = false,
}: SelectProps) {
  const [isOpen, setOpen] = useState(false);
  /** Null until there is a choice or a default. Later defaults change nothing. */
  const [held, setHeld] = useState<string | null>(null);
  // Setting state while rendering makes React render again at once, before the children are drawn.
  // The null check keeps this from looping, and keeps a later default from replacing a choice.
  if (held === null && defaultValue) setHeld(defaultValue);
  const value = held ?? '';
  /** The value under the picker's band, which only "Done" makes the choice. */
  const picked = useRef(value);

  // Without a default the row counts as being at it, whatever was chosen. So the reset button,
  // which hands `defaultValue` to `confirm`, is drawn only when there is a default to hand over.
  const isAtDefault = defaultValue === undefined || value === defaultValue;
  // A default that matches no option is shown as it stands, so it can serve as a prompt: with the
  // default 'Choose' and no such option, the row reads 'Choose'.
  const shown = options.find(option => option.value === value)?.label ?? defaultValue ?? '';
  const look = isGray ? grayLook : whiteLook;
  const isWrong = Boolean(shownErrorOf({field, form}));

  // The ref may still hold a value from an opening that was cancelled. If A is chosen, the band is
  // moved to C and the drawer is cancelled, then opening it again and pressing "Done" must confirm
  // A, not C.
  const open = () => {
    picked.current = value;
    onOpen?.();
    setOpen(true);
  };
  // Leaves `picked` as it is, since `open` overwrites it before it is read again.
  const cancel = () => {
    onClose?.();
    setOpen(false);
  };
  // Does not compare `next` with the present value, so confirming the same option again is
  // reported too. The caller's `onChange` runs before the form's, and `onClose` comes last.
  const confirm = (next: string) => {
    setOpen(false);
    setHeld(next);
    onChange?.(next);
    field?.onChange(next);
    onClose?.();
  };
  // Reads the ref when called, so it gets the latest value although moving the band has not drawn
  // this component again.
  const confirmPicked = () => confirm(picked.current);

  // At the default the icon lies inside the touchable, so pressing it opens the list. Otherwise it
  // becomes a button beside the touchable, so that resetting does not open the list as well.
  const iconName = getIconName(toggleIcon, isAtDefault);
  return (
    <>
      <View
        style={[
          styles.row,
          {backgroundColor: theme.colors[look.ground]},
          isWrong && styles.wrong,
          nativeStyles.wrapper,
        ]}
      >
        <Touchable
          {...errorPropsOf({field, form}, isWrong)}
          accessibilityLabel={accessibilityLabel && `${accessibilityLabel}, ${shown}`}
          accessibilityState={{expanded: isOpen}}
          onPress={open}
          style={styles.value}
          testID={testID}
          underlayColor={look.pressedGround}
        >
          <Text
            color={look.text}
            numberOfLines={1}
            style={[styles.label, nativeStyles.value]}
            weight={look.weight}
          >
            {shown}
          </Text>
          {isAtDefault && (
            <View style={[styles.icon, {borderLeftColor: look.divider}, nativeStyles.arrow]}>
              <FontIcon color="lightGray" iconName={iconName} size="small" />
            </View>
          )}
        </Touchable>
        {!isAtDefault && (
          <View style={[styles.icon, {borderLeftColor: look.divider}, nativeStyles.arrow]}>
            <PressableIcon
              accessibilityLabel={commonTexts.controls.reset}
              backgroundSize="large"
              color="lightGray"
              iconName={iconName}
              onPress={() => confirm(defaultValue)}
              size="medium"
            />
          </View>
        )}
      </View>
      <Drawer
        accessibilityLabel={accessibilityLabel}
        isOpen={isOpen}
        onCancel={cancel}
        onConfirm={confirmPicked}
      >
        <DrawerPicker
          accessibilityLabel={accessibilityLabel}
          onChange={next => {
            // Writing to a ref draws nothing, so `selectedValue` stays at the confirmed choice
            // while the band moves.
            picked.current = next;
          }}
          onConfirm={confirmPicked}
          options={options}
          selectedValue={value}
        />
      </Drawer>
      {withBorder && <View style={styles.border} />}
    </>
  );
}

/**
 * The colours and weight that differ between the white and the gray row. Apart from the divider
 * they are names from the theme, not colour values.
 */
interface Look {
  /** A colour value. */
  divider: string;
  ground: ColorName;
  pressedGround: ColorName;
  text: ColorName;
  weight: FontWeightName;
}

/**
 * The divider is transparent rather than absent, so its 2 px stay and the icon sits in the same
 * place as in the gray row.
 */
const whiteLook: Look = {
  divider: 'transparent',
  ground: 'white',
  pressedGround: 'lightestGray',
  text: 'darkGray',
  weight: 'regular',
};
const grayLook: Look = {
  divider: theme.colors.lighterGray,
  ground: 'lightestGray',
  pressedGround: 'lighterGray',
  text: 'gray',
  weight: 'thick',
};

/**
 * The frame of an error is an inset shadow, which takes no room, so the row keeps its size when an
 * error comes or goes.
 */
const styles = StyleSheet.create({
  border: {backgroundColor: theme.colors.lightestGray, height: 2, marginHorizontal: 8},
  icon: {
    alignItems: 'center',
    borderLeftWidth: 2,
    height: 32,
    justifyContent: 'center',
    marginRight: 8,
    paddingLeft: 4,
    width: 42,
  },
  label: {flex: 1, fontSize: 16, marginLeft: 8},
  row: {
    alignItems: 'center',
    borderRadius: 8,
    flexDirection: 'row',
    height: 48,
    justifyContent: 'space-between',
    overflow: 'hidden',
  },
  value: {
    alignItems: 'center',
    alignSelf: 'stretch',
    borderRadius: 8,
    flex: 1,
    flexDirection: 'row',
    // The ring of the keyboard's focus thickens the frame, as it does around a text input.
    ...(Platform.OS === 'web' && ({outlineOffset: -2} as ViewStyle)),
  },
  wrong: {boxShadow: `inset 0px 0px 0px 2px ${theme.colors.errorInputBorder}`},
});
