import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {Dimensions, ScrollView, StyleSheet, View} from 'react-native';
import {copy} from '#/copy/copy';
import {TabList} from '#/view/components/buttons/RadioGroup';
import {Touchable} from '#/view/components/buttons/Touchable';
import {CustomImage} from '#/view/components/pictures/CustomImage';
import IMAGE_SOURCES from '#/view/styles/imageSources';
import {isMotionReduced} from '#/view/styles/motion';
import theme from '#/view/styles/theme';

const pictures = ['splash1', 'splash2', 'splash3', 'splash4'] as const;
/** The last picture stands before the first once more, and the first after the last. */
const slides = [pictures[3], ...pictures, pictures[0]];

const slideWidth = Dimensions.get('window').width;
const pictureWidth = Math.min(slideWidth, 500);

/** Pictures to swipe through, round and round. */
export function Carousel() {
  const scroller = useRef<ScrollView>(null);
  const [activeIndex, setActiveIndex] = useState(0);
  const moveTo = (slide: number, animated: boolean) =>
    scroller.current?.scrollTo({animated, x: slide * slideWidth});
  const start = useEffectEvent(() => moveTo(1, false));
  useEffect(() => start(), []);

  function follow(x: number) {
    const lastSlide = slides.length - 1;
    setActiveIndex((Math.round(x / slideWidth) + pictures.length - 1) % pictures.length);
    // Whoever has arrived at a repeated picture goes on from the picture itself.
    if (x < 1) moveTo(pictures.length, false);
    else if (x > lastSlide * slideWidth - 1) moveTo(1, false);
  }

  return (
    <View>
      <ScrollView
        aria-hidden
        horizontal
        onScroll={({nativeEvent}) => follow(nativeEvent.contentOffset.x)}
        pagingEnabled
        ref={scroller}
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
        style={styles.window}
        // The dots are what keys press; browsers would stop at the row of pictures too.
        tabIndex={-1}
      >
        {slides.map((name, index) => (
          <View key={index} style={styles.slide}>
            <CustomImage
              alt=""
              height={0.8 * pictureWidth}
              source={IMAGE_SOURCES[name]}
              width={pictureWidth}
            />
          </View>
        ))}
      </ScrollView>
      <TabList style={styles.dots}>
        {pictures.map((name, index) => (
          <Touchable
            accessibilityLabel={copy.controls.picture(index + 1, pictures.length)}
            accessibilityRole="tab"
            accessibilityState={{selected: index === activeIndex}}
            hitSlop={8}
            key={name}
            onPress={() => moveTo(index + 1, !isMotionReduced())}
            style={[styles.dot, index !== activeIndex && styles.inactive]}
          />
        ))}
      </TabList>
    </View>
  );
}

const styles = StyleSheet.create({
  dot: {backgroundColor: theme.colors.lightGray, borderRadius: 5, height: 10, width: 10},
  dots: {flexDirection: 'row', gap: 16, justifyContent: 'center', paddingVertical: 16},
  inactive: {opacity: 0.4},
  slide: {alignItems: 'center', width: slideWidth},
  window: {flexGrow: 0, width: slideWidth},
});
