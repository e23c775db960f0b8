/** Every view function that screens share. The kit imports the single files instead. */
export {useAppDispatch, useAppDispatch as useTovraDispatch, useAppSelector} from './store';
export {useAnimation} from './useAnimation';
export {useAutoPayModal} from './useAutoPayModal';
export {useBackButton} from './useBackButton';
export {useCardProgram} from './useCardProgram';
export {useDisableAndroidBackButton} from './useDisableAndroidBackButton';
export {useFeatureFlag} from './useFeatureFlag';
export {useFetchStatus} from './useFetchStatus';
export {useGetFocusValue} from './useGetFocusValue';
export {default as useHover} from './useHover';
export {useKeyboardVisibility} from './useKeyboardVisibility';
export {useMarkModalAsDismissed} from './useMarkModalAsDismissed';
export {useModal} from './useModal';
export {useOpenUrl} from './useOpenUrl';
export {usePreserveScrollPosition} from './usePreserveScrollPosition';
export {useScreenViewedEvent} from './useScreenViewedEvent';
export {useStopwatch} from './useStopwatch';
export {useToday} from './useToday';
