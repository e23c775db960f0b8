/*
 * Shows the sheet from which a member copies or shares a referral link. The link, the progress and
 * the error are read from the store, the last two under the operation getReferFriendLink, which is
 * not started here. The copy and share buttons appear once there is a link and no request is
 * running. Whether copying worked is kept in local state, while the outcome of sharing goes to
 * analytics.
 */
import {useState} from 'react';
import {Platform, Share, StyleSheet, View} from 'react-native';
import type {SheetProps} from '#/actions/sheets';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {copy} from '#/copy/copy';
import {isOperationInFlightSelectorV2, operationErrorSelector} from '#/selectors/operations';
import {referralLinkSelector} from '#/selectors/user';
import {copyText} from '#/services/clipboard';
import {logError} from '#/services/logger';
import {Pressable} from '#/view/components/buttons/Pressable';
import {ErrorLine} from '#/view/components/fields/Form/ErrorLine';
import {CenteredView} from '#/view/components/layout/CenteredView';
import {CustomImage} from '#/view/components/pictures/CustomImage';
import {LoadingBar} from '#/view/components/rows/LoadingBar';
import {DeprecatedModalHeader, ModalBody, ModalSheet} from '#/view/components/sheetParts/ModalLayout';
import {Text} from '#/view/components/text/Text';
import {useAppSelector} from '#/view/hooks/store';
import IMAGE_SOURCES from '#/view/styles/imageSources';

/**
 * Serves as the sheet's test ID and as the location in its tracking, so changing it changes the
 * analytics data as well.
 */
const location = 'refer-friend-modal';
const texts = copy.referFriend;

/** Hands the member a link for friends. Whoever opens it asks for the link first. */
export function ReferFriend({cancelAction, triggerLocation}: SheetProps<'referFriend'>) {
  const link = useAppSelector(referralLinkSelector);
  const isLoading = useAppSelector(isLoadingSelector);
  // The error is independent of the link: if a later request fails while an earlier link is still
  // stored, the error line and the buttons show together.
  const hasFailed = useAppSelector(errorSelector) !== null;
  return (
    <ModalSheet testID={location}>
      <DeprecatedModalHeader cancelAction={cancelAction} trackingLocation={location} />
      <ModalBody style={styles.body}>
        <CenteredView>
          <CustomImage
            alt=""
            height={175}
            resizeMode="contain"
            source={IMAGE_SOURCES.referFriend}
            width={175}
          />
        </CenteredView>
        <Text accessibilityRole="header" align="center" weight="thick">
          {texts.modalCta}
        </Text>
        {isLoading && <LoadingBar fullWidth height={48} />}
        <ErrorLine errorToShow={texts.linkRetriveError} showError={hasFailed} />
        {link && !isLoading && <LinkButtons link={link} source={triggerLocation} />}
        <Text color="gray" size="small" style={styles.smallPrint}>
          {texts.byInvitingDisclaimer}
        </Text>
      </ModalBody>
    </ModalSheet>
  );
}

/**
 * Both selectors have to name the same operation, or the loading bar and the error line would
 * report on different requests. They are built once here, not on each render.
 */
const isLoadingSelector = isOperationInFlightSelectorV2('getReferFriendLink');
const errorSelector = operationErrorSelector('getReferFriendLink');

function LinkButtons({link, source}: {link: string; source?: string}) {
  // Lives as long as the buttons are mounted. A new request for the link unmounts them, so the
  // state is back at idle when they return.
  const [copying, setCopying] = useState<'idle' | 'copied' | 'failed'>('idle');
  // The button turns green only after the clipboard call has resolved. Pressing again is allowed
  // in any state: a success after a failure also removes the error line.
  const copyLink = async () => {
    try {
      await copyText(link);
      setCopying('copied');
    } catch (error) {
      logError(error, 'Copying the referral link');
      setCopying('failed');
    }
  };
  const isCopied = copying === 'copied';
  return (
    <View style={styles.buttons}>
      <Pressable
        color={isCopied ? 'green' : 'lightestGreen'}
        iconName={isCopied ? 'ic_check' : 'ic_copy'}
        onPress={copyLink}
        text={isCopied ? texts.linkCopied : texts.copyLink}
        tracking={isCopied ? undefined : {location, source, trigger: 'refer-friend-copy-link'}}
      />
      <ErrorLine errorToShow={copy.genericError} showError={copying === 'failed'} />
      {Platform.OS !== 'web' && (
        <Pressable
          color="lightestGray"
          iconName={Platform.OS === 'android' ? 'ic_share_android' : 'ic_share_ios'}
          onPress={() => shareLink(link, source)}
          text={texts.share}
          tracking={{location, source, trigger: 'refer-friend-share-link'}}
        />
      )}
    </View>
  );
}

/**
 * Called from the share button, which isn't rendered on web. On Android, React Native reports
 * neither a dismissal nor an activity type, so opening the share dialog there ends in the last
 * branch, whatever the member does in it.
 */
async function shareLink(link: string, source?: string) {
  // The fixed fields come after the details, so a detail of the same name can't replace them.
  const record = (trigger: string, details?: object) =>
    analyticsEvents.REFERRAL_LINK_SHARED.record({...details, location, source, trigger});
  try {
    const {action, activityType} = await Share.share({message: texts.shareMessage(link)});
    if (action === Share.dismissedAction) record('refer-friend-share-dismiss');
    else if (activityType) record('refer-friend-share-activity-type', {activityType});
    else record('refer-friend-share-other-type');
  } catch (error) {
    logError(error);
  }
}

const styles = StyleSheet.create({
  body: {gap: 24, paddingBottom: 32},
  buttons: {gap: 8},
  smallPrint: {paddingHorizontal: 8},
});
