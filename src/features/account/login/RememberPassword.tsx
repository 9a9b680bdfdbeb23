/*
 * Ties a labelled checkbox to the `rememberPassword` setting in the device storage state; the
 * sign-in form gets nothing from it directly.
 */
import { DEVICE_STORAGE_ACTIONS } from '@/base/storage';
import { t } from '@/base/translations';
import { useStore } from '@/state/store';
import { LabeledCheckbox } from '../LabeledCheckbox';

/** Decides whether the next sign-in outlives the running app. */
export function RememberPassword() {
  // The box shows what the store holds, so a press becomes visible only once the dispatched action
  // has changed that value.
  const { rememberPassword, dispatch } = useStore((store) => ({
    rememberPassword: store.deviceStorageState.rememberPassword,
    dispatch: store.deviceStorageDispatch,
  }));
  return (
    <LabeledCheckbox
      label={t('LOGIN.REMEMBER_PASSWORD')}
      checked={rememberPassword}
      onPress={(payload) => dispatch({ type: DEVICE_STORAGE_ACTIONS.setRememberPassword, payload })}
      testID="remember_password"
      labelTestID="rememberPassword"
    />
  );
}
