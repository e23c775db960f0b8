/*
 * Shows a chosen file as an icon, its name and a cross that removes it. It has no state: the
 * parent owns the file and takes this row away by clearing it.
 */
import {StyleSheet, View} from 'react-native';
import {copy} from '#/copy/copy';
import {PressableIcon} from '#/view/components/buttons/PressableIcon';
import {FontIcon} from '#/view/components/icons/FontIcon';
import {PIIWrapper} from '#/view/components/layout/PIIWrapper';
import {Text} from '#/view/components/text/Text';
import theme from '#/view/styles/theme';
import {TRACKING_LOCATION} from './trackingLocation';

interface ChosenFileProps {
  /** It is on its way and can't be taken back. */
  isLocked: boolean;
  name: string;
  /**
   * Only reports the press; the name stays in view until the parent stops rendering it.
   */
  onRemove: () => void;
}

export const ChosenFile = ({isLocked, name, onRemove}: ChosenFileProps) => (
  <View style={styles.chip}>
    <FontIcon color="gray" iconName="ic_documents" />
    <View style={styles.name}>
      <PIIWrapper>
        <Text numberOfLines={1}>{name}</Text>
      </PIIWrapper>
    </View>
    <PressableIcon
      accessibilityLabel={copy.verificationRequired.removeFile}
      color="gray"
      disabled={isLocked}
      iconName="ic_x"
      onPress={onRemove}
      size="xs"
      tracking={{location: TRACKING_LOCATION, trigger: 'dismiss-file'}}
    />
  </View>
);

/**
 * The name takes the width that the two icons leave, so a long one is cut off in its single line
 * and can't push the cross out.
 */
const styles = StyleSheet.create({
  chip: {
    alignItems: 'center',
    borderColor: theme.colors.lighterGray,
    borderRadius: 8,
    borderWidth: 1,
    flexDirection: 'row',
    gap: 8,
    padding: 12,
  },
  name: {flex: 1},
});
