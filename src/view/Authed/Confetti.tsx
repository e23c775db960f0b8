import {StyleSheet} from 'react-native';
import {Animation} from '#/view/components/pictures/Animation';
import confetti from '../../../assets/animations/confetti.json';

export const Confetti = ({onFinish}: {onFinish: () => void}) => (
  <Animation onFinish={onFinish} resizeMode="cover" source={confetti} style={StyleSheet.absoluteFill} />
);
