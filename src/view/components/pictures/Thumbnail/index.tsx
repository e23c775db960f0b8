import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {PressableIcon, type PressableIconProps} from '#/view/components/buttons/PressableIcon';
import {Text} from '#/view/components/text/Text';
import theme, {type ColorName} from '#/view/styles/theme';
import {CustomImage} from '../CustomImage';

interface ThumbnailProps {
  imageUrl?: string | null;
  /** A thin ring around the picture. */
  imageBorder?: boolean;
  iconName?: PressableIconProps['iconName'];
  /** Laid over everything else that is said of the icon. */
  iconProps?: Partial<PressableIconProps>;
  iconBackground?: ColorName;
  iconColor?: ColorName;
  /** Gives its initial where there is neither picture nor icon, and for as long as the picture has not come. */
  title?: string | null;
}

/** The round sign of a list row: a picture, else an icon, else an initial. */
export function Thumbnail({
  iconBackground = 'lightestBlue',
  iconColor = 'black',
  iconName,
  iconProps,
  imageBorder = false,
  imageUrl,
  title,
}: ThumbnailProps) {
  if (imageUrl) {
    const picture = <Picture address={imageUrl} key={imageUrl} title={title} />;
    return imageBorder ? <View style={styles.ring}>{picture}</View> : picture;
  }
  const glyphName = iconName || iconProps?.iconName;
  if (!glyphName) return <Initial of={title} />;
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

/** Merchants' pictures come from elsewhere: late on a slow line, and some never. */
function Picture({address, title}: {address: string; title: ThumbnailProps['title']}) {
  const [hasCome, setCome] = useState(false);
  return (
    <View>
      {!hasCome && (
        <View style={styles.behind}>
          <Initial of={title} />
        </View>
      )}
      <CustomImage
        alt=""
        borderRadius={24}
        height={48}
        onLoad={() => setCome(true)}
        source={address}
        width={48}
      />
    </View>
  );
}

/** Spreading a text keeps the two halves of an emoji together. */
const Initial = ({of: title}: {of: ThumbnailProps['title']}) => (
  <View aria-hidden style={styles.disc}>
    <Text color="gray" size="large">
      {[...(title ?? '')][0]}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  behind: {position: 'absolute'},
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
