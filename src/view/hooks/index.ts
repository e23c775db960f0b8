/**
 * Every hook under one roof, for looking around, as with the kit in `components`. Components import the hook's own
 * file, so that a page loads only what it runs.
 */
export {useAppDispatch, useAppSelector} from './store';
export {useAggregatorWidget} from './useAggregatorWidget';
export {useAnimation} from './useAnimation';
export {useAnnouncement} from './useAnnouncement';
export {useAutoPayModal} from './useAutoPayModal';
export {useBackButton} from './useBackButton';
export {useBankLinking} from './useBankLinking';
export {useCardProgram} from './useCardProgram';
export {useDisableAndroidBackButton} from './useDisableAndroidBackButton';
export {useFeatureFlag} from './useFeatureFlag';
export {useFetchStatus} from './useFetchStatus';
export {useFocusAfterRefusal} from './useFocusAfterRefusal';
export {useFocusOnceDrawn} from './useFocusOnceDrawn';
export {useFormErrorData} from './useFormErrorData';
export {useGetFocusValue} from './useGetFocusValue';
export {useHasLeft} from './useHasLeft';
export {default as useHover} from './useHover';
export {useInterruptedPayment} from './useInterruptedPayment';
export {useKeyboardHeight} from './useKeyboardHeight';
export {useKeyboardVisibility} from './useKeyboardVisibility';
export {useLargeTexts} from './useLargeTexts';
export {useLate} from './useLate';
export {useLimitDecision} from './useLimitDecision';
export {useLinkTo} from './useLinkTo';
export {useLongWait} from './useLongWait';
export {useMarkModalAsDismissed} from './useMarkModalAsDismissed';
export {useModal} from './useModal';
export {useOpenUrl} from './useOpenUrl';
export {usePreserveScrollPosition} from './usePreserveScrollPosition';
export {useReadFailedAgain} from './useReadFailedAgain';
export {useRequest} from './useRequest';
export {useScreenViewedEvent} from './useScreenViewedEvent';
export {useStopwatch} from './useStopwatch';
export {useToday} from './useToday';
export {useWordWidth} from './useWordWidth';
