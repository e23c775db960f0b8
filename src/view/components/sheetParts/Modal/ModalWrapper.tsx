import {type ReactNode, Suspense, useEffect} from 'react';
import {Platform, StyleSheet, View, type ViewStyle} from 'react-native';
import {noteOpenSheet} from '#/services/openSheets';
import {Touchable} from '#/view/components/buttons/Touchable';
import {FieldScroller} from '#/view/components/layout/FieldScroller';
import {useSafeAreaInsets} from '#/view/components/layout/safeArea';
import {pageScrolled} from '#/view/components/layout/WindowedRows/pageScroll';
import {LoadingSpinner} from '#/view/components/loading/LoadingSpinner';
import {ErrorBoundary} from '#/view/components/notices/ErrorBoundary';
import {CameraProvider} from '#/view/components/pictures/Camera';
import {pointerOnly} from '#/view/components/press/pointerOnly';
import {useKeyboardVisibility} from '#/view/hooks/useKeyboardVisibility';
import {pageInset} from '#/view/styles/pageInset';
import {PortalProvider} from '../Portal/PortalProvider';
import {BrokenSheet} from './BrokenSheet';
import {ModalScrim} from './ModalScrim';
import {SlideUp} from './SlideUp';
import {slideStyles} from './slideStyles';
import {useDialog} from './useDialog';

interface ModalWrapperProps {
  children?: ReactNode;
  /** Called by the back key, by Escape and by a tap beside the sheet. Without it only the content can close. */
  closeModal?: () => void;
  /** A sheet that may not be dismissed ignores the taps beside it. */
  isDismissible?: boolean;
  /** Comes up at once in place of sliding in. */
  isStill?: boolean;
  testID?: string;
}

/**
 * The frame of every sheet: it stands at the lower edge of the dimmed window and scrolls when it is higher.
 * Sheets that its content opens are drawn within it, and so above it. The window dims at once, and can be left, while
 * the content is still being fetched.
 */
export function ModalWrapper({
  children,
  closeModal,
  isDismissible = true,
  isStill = false,
  testID,
}: ModalWrapperProps) {
  const Sheet = isStill ? StillSheet : SlideUp;
  const dialog = useDialog(closeModal);
  const insets = useSafeAreaInsets();
  const stripHeight = useKeyboardVisibility() ? 0 : STRIP_HEIGHT;
  useEffect(noteOpenSheet, []);
  return (
    <View {...dialog} style={styles.window} testID={testID}>
      <PortalProvider>
        <ModalScrim visible />
        <CameraProvider>
          <View style={[styles.column, {paddingTop: insets.top + stripHeight}]}>
            <Touchable
              {...pointerOnly}
              onPress={isDismissible ? () => closeModal?.() : undefined}
              style={styles.outside}
              testID="modal-outside"
            />
            <Suspense fallback={<LoadingSpinner color="white" size="large" style={styles.fetching} />}>
              <Sheet>
                <FieldScroller
                  alwaysBounceVertical={false}
                  onScroll={Platform.OS === 'web' ? undefined : pageScrolled}
                  scrollEventThrottle={100}
                  style={styles.scroller}
                  testID="modal-scrollview"
                >
                  <ErrorBoundary fallback={<BrokenSheet closeModal={closeModal} />}>{children}</ErrorBoundary>
                </FieldScroller>
              </Sheet>
            </Suspense>
          </View>
        </CameraProvider>
      </PortalProvider>
    </View>
  );
}

const StillSheet = ({children}: {children?: ReactNode}) => <View style={slideStyles.column}>{children}</View>;

/** What shows of the dimmed page above a high sheet, and can be pressed. The keyboard leaves no room for it. */
const STRIP_HEIGHT = 32;

const styles = StyleSheet.create({
  column: {
    flex: 1,
    justifyContent: 'flex-end',
    overflow: 'hidden',
    ...(Platform.OS === 'web' && pageInset),
  },
  fetching: {flex: 1, pointerEvents: 'none'},
  outside: {...StyleSheet.absoluteFill, ...(Platform.OS === 'web' && ({cursor: 'auto'} as ViewStyle))},
  scroller: {
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    flexGrow: 0,
    flexShrink: 1,
    maxHeight: '100%',
    // Only as wide as the sheet itself, so that taps beside it count as outside.
    ...(Platform.OS === 'web' && {alignSelf: 'center', maxWidth: 600, width: '100%'}),
  },
  window: {
    ...StyleSheet.absoluteFill,
    ...(Platform.OS === 'web' && ({outlineStyle: 'none', position: 'fixed'} as unknown as ViewStyle)),
    zIndex: 9,
  },
});
