import {StyleSheet, View} from 'react-native';
import {routerPaths} from '#/constants/routerPaths';
import {copy} from '#/copy/copy';
import {Link} from '#/view/components/buttons/Link';
import {Spacing} from '#/view/components/layout/Spacing';
import {CustomImage} from '#/view/components/pictures/CustomImage';
import IMAGE_SOURCES from '#/view/styles/imageSources';
import {pixelsOf} from '#/view/styles/pixels';
import theme, {mainContentMaxWidth} from '#/view/styles/theme';
import {parentOf} from '../authedRoutes';
import {useFramePath} from '../useFramePath';
import {BackButton} from './BackButton';
import {LinkContent} from './LinkContent';
import {PageTitle} from './PageTitle';

export const HEADER_HEIGHT = 80;

/** The bar over a wide window. Its title stands right above the texts of the page's cards. */
export function DesktopWidthAuthedHeader() {
  const location = useFramePath();
  return (
    <View style={styles.band}>
      <Spacing bottom={3} left={6} right={10} top={3}>
        <Link to={routerPaths.overview}>
          <CustomImage
            alt={copy.images.logoAlt}
            height={30}
            resizeMode="contain"
            source={IMAGE_SOURCES.headerLogo}
            width={80}
          />
        </Link>
      </Spacing>
      <View style={styles.page}>
        <View style={styles.column}>
          <View style={styles.title}>
            {parentOf(location) && (
              <>
                <BackButton location={location} />
                <Spacing right={1} />
              </>
            )}
            <PageTitle location={location} />
          </View>
          <LinkContent
            icon="ic_help"
            location={location}
            text={copy.helpScreen.pageTitle}
            to={routerPaths.help}
          />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    alignItems: 'center',
    backgroundColor: theme.colors.white,
    borderBottomWidth: 2,
    borderColor: theme.colors.lightestGray,
    flexDirection: 'row',
    height: HEADER_HEIGHT,
  },
  page: {alignItems: 'center', flex: 1},
  column: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginLeft: 5,
    maxWidth: pixelsOf(mainContentMaxWidth),
    paddingHorizontal: 24,
    width: '100%',
  },
  title: {alignItems: 'center', flexDirection: 'row'},
});
