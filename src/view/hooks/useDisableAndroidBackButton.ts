import {useBackButton} from './useBackButton';

/** The back key does nothing while the calling component shows. */
export const useDisableAndroidBackButton = () => useBackButton(() => true);
