/*
 * Asks whether the user wants to change the name and password now or later, and lets them turn the
 * question off. The buttons only call back to the page flow, while the checkbox writes straight to
 * the device storage.
 */
import { DEVICE_STORAGE_ACTIONS } from '@/base/storage';
import { t } from '@/base/translations';
import { FormPage, FormText } from '@/shared/form';
import { useStore } from '@/state/store';
import { FormButtons } from '@/ui';
import { LabeledCheckbox } from '../LabeledCheckbox';

interface ChangeUsernameQuestionProps {
  onSubmitted: () => void;
  /**
   * Choosing later stores nothing by itself; only the checkbox does. Pressing the checkbox in turn
   * leaves the page open, so one of the buttons is still needed to go on.
   */
  onCancel: () => void;
}

/** Shown to users whom the operator asks for a name and password of their own. */
export function ChangeUsernameQuestion({ onSubmitted, onCancel }: ChangeUsernameQuestionProps) {
  const dispatch = useStore((store) => store.deviceStorageDispatch);
  return (
    <FormPage title={t('SETTINGS.CHANGE_USERNAME_AND_PSW')}>
      <FormText>{t('SETTINGS.CHANGE_USERNAME_AND_PSW_TXT')}</FormText>
      <FormButtons
        buttons={[
          { title: t('COMMON.CHANGE_NOW'), onPress: onSubmitted },
          {
            title: t('COMMON.CHANGE_LATER_IN_SETTINGS'),
            onPress: onCancel,
            isSecondary: true,
          },
        ]}
      />
      <LabeledCheckbox
        label={t('COMMON.DO_NOT_SHOW_AGAIN')}
        // Once asked for, the silence stays.
        onPress={() =>
          dispatch({ type: DEVICE_STORAGE_ACTIONS.setShowEnforceChangePassword, payload: false })
        }
        testID="do_not_show_again"
      />
    </FormPage>
  );
}
