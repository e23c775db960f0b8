import {Platform} from 'react-native';
import {enrollInBiometrics, optOutOfBiometrics} from '#/actions/creators';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {copy} from '#/copy/copy';
import {biometricsSelector} from '#/selectors/meta';
import {Card} from '#/view/components/rows/Card';
import {useAppDispatch, useAppSelector} from '#/view/hooks/store';
import {SwitchRow} from './SwitchRow';

/** Whether this phone signs the member in by face or finger. Browsers can't. */
export function BiometricsSetting() {
  const dispatch = useAppDispatch();
  const {enabled, enrolled, type} = useAppSelector(biometricsSelector);
  if (Platform.OS === 'web' || !enabled || !type) return null;

  const toggleEnrolled = () => {
    analyticsEvents.ON_PRESS.record({
      location: 'settings',
      trigger: 'biometrics',
      value: enrolled ? 'disable' : 'enable',
    });
    dispatch(enrolled ? optOutOfBiometrics() : enrollInBiometrics());
  };
  const texts = copy.biometrics[type];
  return (
    <Card>
      <SwitchRow
        isOn={enrolled}
        label={enrolled ? texts.disable : texts.enable.header}
        onPress={toggleEnrolled}
        toggleTestID="settings-biometrics-card-row-native-toggle"
        trigger="toggle-biometrics"
      />
    </Card>
  );
}
