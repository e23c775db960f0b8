import {copy} from '#/copy/copy';
import {AlignedView} from '#/view/components/layout/AlignedView';
import {Text} from '#/view/components/text/Text';
import {useScreenViewedEvent} from '#/view/hooks/useScreenViewedEvent';

/** Shows for a path that leads nowhere. */
export function NotFound({unknownLocation}: {unknownLocation: string}) {
  useScreenViewedEvent(unknownLocation);
  return (
    <AlignedView alignItems="center" flex={1} justifyContent="center" testID="NotFound">
      <Text color="black" size="medium">
        {copy.pages.notFound}
      </Text>
    </AlignedView>
  );
}
