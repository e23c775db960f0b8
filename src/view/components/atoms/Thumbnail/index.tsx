import {StyleSheet, View} from 'react-native';
import theme, {type ColorName} from '#/view/styles/theme';
import {CustomImage} from '../CustomImage';
import {PressableIcon, type PressableIconProps} from '../PressableIcon';
import {Text} from '../Text';

interface ThumbnailProps {
  imageUrl?: string | null;
  /** A thin ring around the picture. */
  imageBorder?: boolean;
  iconName?: PressableIconProps['iconName'];
  /** Laid over everything else that is said of the icon. */
  iconProps?: Partial<PressableIconProps>;
  iconBackground?: ColorName;
  iconColor?: ColorName;
  /** Gives its initial where there is neither picture nor icon. */
  title?: string;
}

/** The round sign of a list row: a picture, else an icon, else an initial. */
export function Thumbnail({
  iconBackground = 'lightestBlue',
  iconColor = 'black',
  iconName,
  iconProps,
  imageBorder = false,
  imageUrl,
  title = '',
}: ThumbnailProps) {
  if (imageUrl) {
    const picture = <CustomImage alt="" borderRadius={24} height={48} source={imageUrl} width={48} />;
    return imageBorder ? <View style={styles.ring}>{picture}</View> : picture;
  }
  const glyphName = iconName || iconProps?.iconName;
  if (!glyphName) {
    // Spreading a text keeps the two halves of an emoji together.
    return (
      <View style={styles.disc}>
        <Text color="gray" size="large">
          {[...title][0]}
        </Text>
      </View>
    );
  }
  return (
    <PressableIcon
      backgroundColor={iconBackground}
      backgroundSize="large"
      color={iconColor}
      iconName={glyphName}
      size="medium"
      {...iconProps}
    />
  );
}

const styles = StyleSheet.create({
  disc: {
    alignItems: 'center',
    backgroundColor: theme.colors.lightestGray,
    borderRadius: 24,
    height: 48,
    justifyContent: 'center',
    width: 48,
  },
  ring: {borderColor: '#F3F3F3', borderRadius: 50, borderWidth: 1},
});
