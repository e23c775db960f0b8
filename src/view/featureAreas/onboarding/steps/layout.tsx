import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {CenteredView} from '#/view/components/layout/CenteredView';
import {CustomImage} from '#/view/components/pictures/CustomImage';
import {CardRow, type CardRowProps} from '#/view/components/rows/CardRow';
import type {TextProps} from '#/view/components/text/Text';
import {TextWithAttrs} from '#/view/components/text/TextWithAttrs';
import {useAnnouncement} from '#/view/hooks/useAnnouncement';

/** The sentence that a step is about. Phones speak it as it appears. */
export function StepTitle(props: TextProps) {
  useAnnouncement(props.children, false);
  return <TitleText {...props} />;
}

const TitleText = TextWithAttrs({
  accessibilityRole: 'header',
  align: 'center',
  size: 'large',
  weight: 'thick',
});

/** Says more about it. */
export const StepNote = TextWithAttrs({align: 'center', color: 'gray', weight: 'thick'});

/** The picture of a step, at the head of its card. */
export const PictureRow = ({source, size = 143}: {source: string; size?: number}) => (
  <CenteredRow padding={[3, 0, 1]}>
    <CustomImage alt="" height={size} source={source} width={size} />
  </CenteredRow>
);

type CenteredRowProps = Pick<CardRowProps, 'padding' | 'withBorder'> & {children?: ReactNode};

export const CenteredRow = ({children, padding = [1.5, 2.5], withBorder}: CenteredRowProps) => (
  <CardRow padding={padding} withBorder={withBorder}>
    <CenteredView>{children}</CenteredView>
  </CardRow>
);

export const OnboardingStepWrapper = (props: {children?: ReactNode; testID?: string}) => (
  <View {...props} style={styles.wrapper} />
);

const styles = StyleSheet.create({
  wrapper: {flexGrow: 1, gap: 16, justifyContent: 'space-between', padding: 8},
});
