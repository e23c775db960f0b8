import {setRoute} from '#/actions/creators';
import {useAppDispatch} from './store';

/**
 * Gives what any control needs to lead to a page of the application: `<Pressable {...linkTo(routerPaths.payments)} />`.
 * What is done on the way there can be added.
 */
export function useLinkTo() {
  const dispatch = useAppDispatch();
  return (path: string, onTheWay?: () => unknown) => ({
    href: path,
    onPress: () => {
      onTheWay?.();
      dispatch(setRoute(path));
    },
  });
}
