import {analyticsEvents} from '#/constants/analyticsEvents';
import {validateNativeAppRequiresForcedUpdate} from './forcedUpdateSaga';

const nothing = {shouldUpdateJsLayer: false, shouldUpdateNativeLayer: false};

test.each([
  ['1.14.98', '4.13.3', nothing],
  ['1.14.97', '4.13.3', {...nothing, shouldUpdateJsLayer: true}],
  ['1.14.98-beta', '4.13.3', {...nothing, shouldUpdateJsLayer: true}],
  ['1.14.98', '4.13.2', {...nothing, shouldUpdateNativeLayer: true}],
  ['1.9.0', '4.9.0', {...nothing, shouldUpdateNativeLayer: true}],
])('program %s in shell %s', (currentJsVersion, currentRuntimeVersion, update) => {
  const minimum = {minSupportedPackageJsonVersion: '1.14.98', minSupportedRuntimeVersion: '4.13.3'};
  expect(
    validateNativeAppRequiresForcedUpdate({currentJsVersion, currentRuntimeVersion, ...minimum}),
  ).toEqual(update);
});

test.each(['4.13', 'v4.13.3', '', null, undefined])(
  'the minimum %j is no version and forces nobody',
  minimum => {
    const record = jest.spyOn(analyticsEvents.FORCED_UPDATE.FAILED_TO_VERIFY_APP_VERSION, 'record');
    const versions = {
      currentJsVersion: '1.0.0',
      currentRuntimeVersion: '1.0.0',
      minSupportedPackageJsonVersion: '1.14.98',
      minSupportedRuntimeVersion: minimum,
    };
    expect(validateNativeAppRequiresForcedUpdate(versions)).toEqual(nothing);
    expect(record).toHaveBeenCalledWith(versions);
  },
);
