import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import type {ZentChallenge} from '#/selectors/zentChallenges';
import {NotificationStyle} from '#/view/components/notices/Notification';
import {ModalBody, ModalHeader, ModalSheet} from '#/view/components/sheetParts/ModalLayout';
import {InnerNotice} from '../InnerNotice';
import {challengeLooks} from './looks';
import {ZentChallengeBadge} from './ZentChallengeBadge';

export interface ChallengeModalProps {
  cancelAction: () => void;
  challenge: ZentChallenge;
  trackingLocation: string;
}

interface ChallengeSheetProps extends ChallengeModalProps {
  /** What there is to do. */
  buttons?: ReactNode;
  children: ReactNode;
  title: string;
}

/** The frame of all challenges: the badge to be earned, and what it takes. */
export const ChallengeSheet = ({
  buttons,
  cancelAction,
  challenge,
  children,
  title,
  trackingLocation,
}: ChallengeSheetProps) => (
  <ModalSheet>
    <ModalHeader
      left={<View style={styles.counterweight} />}
      right={
        <ModalHeader.Icon
          iconName="ic_x"
          onPress={cancelAction}
          tracking={{location: trackingLocation, trigger: 'close'}}
        />
      }
      title={title}
    />
    <ModalBody style={styles.body}>
      <ZentChallengeBadge challenge={challenge} overrideTitle={challengeLooks[challenge.key].successTitle} />
      {children}
    </ModalBody>
    {buttons}
  </ModalSheet>
);

/** Tells that the challenge is done. */
export const CompletedNotice = ({text}: {text: string}) => (
  <InnerNotice innerText={text} notificationStyle={NotificationStyle.green} />
);

const styles = StyleSheet.create({
  body: {gap: 16, paddingBottom: 16, paddingHorizontal: 24, paddingTop: 24},
  /** As wide as the icon at the right, so that the title stands in the middle. */
  counterweight: {width: 24},
});
