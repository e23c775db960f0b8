import {StyleSheet, View} from 'react-native';
import type {LinkedAccount} from '#/selectors/linkedAccounts';
import {CustomImage} from '#/view/components/pictures/CustomImage';
import theme from '#/view/styles/theme';

/** The bank's logo on its colour. */
export function InstitutionBand({connection}: Pick<LinkedAccount, 'connection'>) {
  const {institutionLogo, institutionPrimaryColor} = connection;
  if (!institutionLogo) return null;
  return (
    <View style={[styles.band, {backgroundColor: institutionPrimaryColor ?? theme.colors.lightestGray}]}>
      <CustomImage alt="" height={48} source={`data:image/png;base64,${institutionLogo}`} width={48} />
    </View>
  );
}

const styles = StyleSheet.create({band: {alignItems: 'center', paddingVertical: 24}});
