import {StyleSheet, View} from 'react-native';
import {PressableIcon} from '#/view/components/buttons/PressableIcon';
import type {IconName} from '#/view/components/icons/iconMap';
import {PIIWrapper} from '#/view/components/layout/PIIWrapper';
import {Text} from '#/view/components/text/Text';
import {Caret, ListRow} from '../ListRow';

interface DetailRowProps {
  title: string;
  subtitle: string;
  iconName: Extract<IconName, 'ic_caret_right' | 'ic_lock'>;
  isLoading?: boolean;
  onPress?: () => void;
  testID?: string;
  withBorder?: boolean;
}

/** One of the member's details. It can be pressed once it is known. */
export const DetailRow = ({iconName, isLoading, onPress, subtitle, title, ...props}: DetailRowProps) => (
  <ListRow
    {...props}
    label={<PersonalCardRowLabel subtitle={subtitle} title={title} />}
    loading={isLoading}
    loadingHeight={LABEL_HEIGHT}
    onPress={isLoading ? undefined : onPress}
    value={
      iconName === 'ic_lock' ? <PressableIcon color="gray" iconName={iconName} size="medium" /> : <Caret />
    }
  />
);

const PersonalCardRowLabel = ({subtitle, title}: Pick<DetailRowProps, 'subtitle' | 'title'>) => (
  <View style={styles.label}>
    <Text color="gray" size="small" weight="thick">
      {title}
    </Text>
    <PIIWrapper>
      <Text size="large">{subtitle}</Text>
    </PIIWrapper>
  </View>
);

/** With a detail of one line. */
const LABEL_HEIGHT = 52;

const styles = StyleSheet.create({label: {flexShrink: 1, gap: 4}});
