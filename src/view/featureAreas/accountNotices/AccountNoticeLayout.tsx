import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {Headline} from '#/view/components/atoms/Headline';
import {Pressable, type PressableProps} from '#/view/components/atoms/Pressable';
import {AnimatedChildrenWrapper} from '#/view/components/ui/AnimatedChildrenWrapper';
import {BandedPage, PageColumn} from '#/view/components/ui/BandedPage';

interface AccountNoticeLayoutProps {
  /** Names the whole page, above the notice. */
  header: string;
  /** The headline of the notice. */
  title: string;
  buttons: Pick<PressableProps, 'color' | 'href' | 'onPress' | 'testID' | 'text' | 'tracking'>[];
  children: ReactNode;
}

/** A notice that takes a whole page, outside the signed-in frame. */
export const AccountNoticeLayout = ({buttons, children, header, title}: AccountNoticeLayoutProps) => (
  <BandedPage
    foot={
      <PageColumn style={styles.buttons}>
        {buttons.map(button => (
          <Pressable fontSize="large" key={button.text} {...button} />
        ))}
      </PageColumn>
    }
    header={
      <PageColumn style={styles.header}>
        <Headline aria-level={1}>{header}</Headline>
      </PageColumn>
    }
  >
    <AnimatedChildrenWrapper useDefaultPadding={false}>
      <PageColumn role="main" style={styles.notice}>
        <Headline>{title}</Headline>
        {children}
      </PageColumn>
    </AnimatedChildrenWrapper>
  </BandedPage>
);

const styles = StyleSheet.create({
  buttons: {gap: 8, paddingVertical: 16},
  header: {height: 60, justifyContent: 'center'},
  notice: {gap: 24, paddingVertical: 24},
});
