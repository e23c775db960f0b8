import {StyleSheet, View} from 'react-native';
import {routerPaths} from '#/constants/routerPaths';
import {shouldShowZentCTASelector} from '#/selectors/zent';
import {Link} from '#/view/components/buttons/Link';
import {CustomImage} from '#/view/components/pictures/CustomImage';
import {FeatureCard} from '#/view/components/rows/FeatureCard';
import {LinkText} from '#/view/components/text/LinkText';
import {Text} from '#/view/components/text/Text';
import {useAppSelector} from '#/view/hooks/store';
import IMAGE_SOURCES from '#/view/styles/imageSources';

interface ZentUpgradeWidgetProps {
  title: string;
  /** The words of the link. */
  subtitle: string;
  trackingLocation: string;
}

/** Points members to the Zent programme from other pages, as long as it has something to offer them. */
export function ZentUpgradeWidget({subtitle, title, trackingLocation}: ZentUpgradeWidgetProps) {
  const isOffered = useAppSelector(shouldShowZentCTASelector);
  if (!isOffered) return null;
  return (
    <FeatureCard
      image={<CustomImage alt="" height={92} source={IMAGE_SOURCES.zentWelcome} width={92} />}
      label={
        <View style={styles.text}>
          <Text weight="thick">{title}</Text>
          <Link to={routerPaths.zent} tracking={{location: trackingLocation, trigger: 'check_out_zent'}}>
            <LinkText text={subtitle} />
          </Link>
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({text: {alignItems: 'flex-start', flexShrink: 1, gap: 8}});
