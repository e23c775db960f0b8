import {Platform} from 'react-native';
import {Text} from '#/view/components/text/Text';
import {getHeaderTitle} from '../authedRoutes';

/** The heading of a signed-in page. It stands in the bar above the page. */
export const PageTitle = ({location}: {location: string}) => (
  <Text
    accessibilityRole="header"
    size="large"
    weight="thick"
    {...(Platform.OS === 'web' && {'aria-level': 1})}
  >
    {getHeaderTitle(location)}
  </Text>
);
