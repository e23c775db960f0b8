/*
 * Draws a looping animation, a title, a line, a description and a button that leads to the
 * overview. It reads nothing from the store and takes no props: whoever renders it decides when it
 * is due.
 */
import {StyleSheet, View} from 'react-native';
import {routerPaths} from '#/constants/routerPaths';
import {copy} from '#/copy/copy';
import {Pressable} from '#/view/components/buttons/Pressable';
import {Animation} from '#/view/components/pictures/Animation';
import {Card} from '#/view/components/rows/Card';
import {Separator} from '#/view/components/rows/Separator';
import {Headline} from '#/view/components/text/Headline';
import {Text} from '#/view/components/text/Text';
import {useLinkTo} from '#/view/hooks/useLinkTo';
import limitIncreasePendingAnimation from '../../../../assets/animations/limitIncreasePending.json';

const texts = copy.zent.limitIncrease.success;

/** The member has done all that the programme asks for; the increase is being confirmed. */
export function CreditLimitIncreasePendingCard() {
  // Gives the props that make the button a link. They are spread first, so the look and text set
  // after them win.
  const linkTo = useLinkTo();
  return (
    <Card style={styles.card}>
      <Animation loop source={limitIncreasePendingAnimation} style={styles.picture} />
      <Headline align="center">{texts.title}</Headline>
      <View style={styles.wide}>
        <Separator fullWidth />
      </View>
      <Text align="center">{texts.description}</Text>
      <View style={styles.wide}>
        <Pressable
          {...linkTo(routerPaths.overview)}
          color="black"
          fontSize="large"
          text={texts.confirmationText}
        />
      </View>
    </Card>
  );
}

/**
 * The card centres its children, which would leave them only as wide as their content; `wide`
 * gives the line and the button the full width back.
 */
const styles = StyleSheet.create({
  card: {alignItems: 'center', gap: 16, padding: 26},
  picture: {height: 175, width: 175},
  wide: {width: '100%'},
});
