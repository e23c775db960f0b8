import {StyleSheet, View} from 'react-native';
import {Pressable, type PressableProps} from '../Pressable';

interface ButtonSectionProps {
  leftButtonProps: PressableProps;
  rightButtonProps: PressableProps;
}

/** Two buttons side by side, each in its half of the row. */
const ButtonSection = ({leftButtonProps, rightButtonProps}: ButtonSectionProps) => (
  <View style={styles.row}>
    <View style={styles.half}>
      <Pressable {...leftButtonProps} />
    </View>
    <View style={styles.half}>
      <Pressable {...rightButtonProps} />
    </View>
  </View>
);

export default ButtonSection;

const styles = StyleSheet.create({
  half: {paddingHorizontal: 8, width: '50%'},
  row: {flexDirection: 'row', justifyContent: 'space-between'},
});
