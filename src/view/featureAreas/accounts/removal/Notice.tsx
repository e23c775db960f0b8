/*
 * Draws the common frame of the sheets about removal: a warning icon with the title, the body,
 * optional content, an error line and the buttons. It keeps no state and sends nothing. The sheets
 * that use it own the request and pass its outcome in as props.
 */
import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {copy} from '#/copy/copy';
import {ErrorLine} from '#/view/components/fields/Form/ErrorLine';
import {DefaultErrorIcon} from '#/view/components/notices/DefaultErrorIcon';
import {ModalBodyText} from '#/view/components/sheetParts/ModalBodyText';
import {
  closeButton,
  ModalBody,
  ModalButtonSection,
  ModalRow,
  ModalSheet,
  type ModalSubmitButtonProps,
  ModalTitle,
} from '#/view/components/sheetParts/ModalLayout';

interface NoticeProps {
  body: string;
  cancelAction: () => void;
  /** Under the body. */
  children?: ReactNode;
  /**
   * Shows the general error under the body and any children. Sheets without a request leave it
   * out.
   */
  hasFailed?: boolean;
  /**
   * Left out where there is nothing to confirm, as in CancelScheduledPayment, so that the close
   * button is the only one passed on.
   */
  submitProps?: ModalSubmitButtonProps;
  title: string;
  /**
   * Goes to the close button only; a submit button brings its own tracking within submitProps.
   */
  trackingLocation: string;
}

/** How the sheets look that stand between a member and the loss of an account. */
export const Notice = ({
  body,
  cancelAction,
  children,
  hasFailed,
  submitProps,
  title,
  trackingLocation,
}: NoticeProps) => (
  <ModalSheet>
    <ModalBody>
      <ModalRow style={styles.head} thin>
        <DefaultErrorIcon />
        <ModalTitle paddingLeft="12px">{title}</ModalTitle>
      </ModalRow>
      <ModalRow borderBottomWidth="0px" style={styles.body} thin verticalizeContent>
        <ModalBodyText>{body}</ModalBodyText>
        {children}
        <ErrorLine errorToShow={copy.genericError} hasTopPadding={false} showError={hasFailed} />
      </ModalRow>
    </ModalBody>
    <ModalButtonSection cancelProps={closeButton(cancelAction, trackingLocation)} submitProps={submitProps} />
  </ModalSheet>
);

const styles = StyleSheet.create({body: {gap: 16}, head: {justifyContent: 'flex-start'}});
