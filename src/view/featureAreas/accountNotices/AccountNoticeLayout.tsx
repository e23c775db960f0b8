import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {Pressable, type PressableProps} from '#/view/components/buttons/Pressable';
import {AnimatedChildrenWrapper} from '#/view/components/layout/AnimatedChildrenWrapper';
import {Headline} from '#/view/components/text/Headline';
import {BandedPage, PageColumn} from '#/view/components/widgets/BandedPage';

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
    name={title}
  >
    <AnimatedChildrenWrapper useDefaultPadding={false}>
      <PageColumn style={styles.notice}>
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
