import {Platform} from 'react-native';
import {routerLocationSelector} from '#/selectors/router';
import {withoutQuery} from '#/services/urls';
import {useAppSelector} from '#/view/hooks/store';

/** The path that the frame goes by. In the browser, where anybody may write a query or a slash behind it, without. */
export function useFramePath(): string {
  const path = useAppSelector(routerLocationSelector);
  return Platform.OS === 'web' ? withoutQuery(path).replace(/\/+$/, '') : path;
}
