import {StyleSheet, View} from 'react-native';
import {useReducedMotion} from '#/view/styles/motion';
import {StepContent} from '../StepContent';
import {aside, type StepContentSlidesProps} from './types';

/** The browser slides by itself: the animation library is as large as the page that is introduced. */
export function StepContentSlides({index, steps, width}: StepContentSlidesProps) {
  const isStill = useReducedMotion();
  return steps.map((step, place) => (
    <View
      {...(place !== index && aside)}
      key={`step-${place}`}
      style={[
        StyleSheet.absoluteFill,
        !isStill && styles.sliding,
        {transform: [{translateX: (place - index) * width}]},
      ]}
    >
      <StepContent {...step} />
    </View>
  ));
}

const styles = StyleSheet.create({
  sliding: {transitionDuration: '300ms', transitionProperty: 'transform'} as object,
});
