import {StyleSheet, View, type ViewProps} from 'react-native';
import {type Pixels, pixelsOf} from '#/view/styles/pixels';
import theme from '#/view/styles/theme';

interface ModalRowProps extends ViewProps {
  thin?: boolean;
  /** "0px" for the last row. */
  borderBottomWidth?: Pixels;
  /** Stacks the content in place of spreading it from edge to edge. */
  verticalizeContent?: boolean;
}

/** One line of a sheet's content. */
export const ModalRow = ({
  borderBottomWidth = '2px',
  style,
  thin,
  verticalizeContent,
  ...props
}: ModalRowProps) => (
  <View
    {...props}
    style={[
      thin ? styles.thin : styles.thick,
      verticalizeContent ? styles.stacked : styles.spread,
      {borderBottomColor: theme.colors.lightestGray, borderBottomWidth: pixelsOf(borderBottomWidth)},
      style,
    ]}
  />
);

const styles = StyleSheet.create({
  spread: {alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between'},
  stacked: {alignItems: 'flex-start', flexDirection: 'column', justifyContent: 'center'},
  thick: {paddingHorizontal: 12, paddingVertical: 26},
  thin: {paddingHorizontal: 8, paddingVertical: 16},
});
