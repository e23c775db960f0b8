import {StyleSheet, View} from 'react-native';
import {Spacing} from '#/view/components/layout/Spacing';
import {TextWithAttrs, type TextWithAttrsProps} from '#/view/components/text/TextWithAttrs';
import {BASE_SPACING_UNIT} from '#/view/styles/theme';

const HeaderText = TextWithAttrs({size: 'large', weight: 'thick'});

/** Heads a card. */
export const HeaderLabelText = (props: TextWithAttrsProps) => (
  <View style={styles.header}>
    <Spacing right={1}>
      <HeaderText {...props} />
    </Spacing>
  </View>
);

/** Names the value at the other end of its row. Members choose some of the names: the longest word breaks. */
export const LabelText = TextWithAttrs(
  {color: 'gray'},
  {flexShrink: 1, minWidth: 0, paddingRight: BASE_SPACING_UNIT},
);

const styles = StyleSheet.create({header: {flex: 1}});
