import {StyleSheet, View} from 'react-native';
import {routerPaths} from '#/constants/routerPaths';
import {shouldShowZentCTASelector} from '#/selectors/zent';
import {Card} from '#/view/components/atoms/Card';
import {CardRow} from '#/view/components/atoms/CardRow';
import {CustomImage} from '#/view/components/atoms/CustomImage';
import {Link} from '#/view/components/atoms/Link';
import {LinkText} from '#/view/components/atoms/LinkText';
import {Text} from '#/view/components/atoms/Text';
import {canOpen} from '#/view/components/canOpen';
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
  if (!isOffered || !canOpen(routerPaths.zent)) return null;
  return (
    <Card>
      <CardRow
        label={
          <View style={styles.text}>
            <Text weight="thick">{title}</Text>
            <Link to={routerPaths.zent} tracking={{location: trackingLocation, trigger: 'check_out_zent'}}>
              <LinkText text={subtitle} />
            </Link>
          </View>
        }
        padding={[2, 1.5]}
        value={<CustomImage alt="" height={84} source={IMAGE_SOURCES.zentWelcome} width={84} />}
      />
    </Card>
  );
}

const styles = StyleSheet.create({text: {alignItems: 'flex-start', flexShrink: 1, gap: 8}});
