import {StyleSheet, View} from 'react-native';
import {routerPaths} from '#/constants/routerPaths';
import {shouldShowZentCTASelector} from '#/selectors/zent';
import {CustomImage} from '#/view/components/atoms/CustomImage';
import {Link} from '#/view/components/atoms/Link';
import {LinkText} from '#/view/components/atoms/LinkText';
import {Text} from '#/view/components/atoms/Text';
import {useAppSelector} from '#/view/hooks/store';
import IMAGE_SOURCES from '#/view/styles/imageSources';
import {FeatureCard} from './FeatureCard';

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
