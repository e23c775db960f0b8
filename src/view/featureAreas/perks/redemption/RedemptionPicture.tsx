import {StyleSheet} from 'react-native';
import {CustomImage} from '#/view/components/pictures/CustomImage';
import {Headline} from '#/view/components/text/Headline';
import {useAnnouncement} from '#/view/hooks/useAnnouncement';
import IMAGE_SOURCES from '#/view/styles/imageSources';

/** What the green sheets of a redemption show: a coin in a hand, and how far it has come. */
export function RedemptionPicture({title}: {title: string}) {
  useAnnouncement(title, false);
  return (
    <>
      <CustomImage alt="" height={162} source={IMAGE_SOURCES.cashbackRedeemedModal} width={149} />
      <Headline align="center" testID="styled-header-text">
        {title}
      </Headline>
    </>
  );
}

/** Both sheets have one height, so that nothing jumps between them. */
export const redemptionStyles = StyleSheet.create({
  content: {alignItems: 'center', gap: 24, minHeight: 330, paddingHorizontal: 24, paddingVertical: 40},
});
