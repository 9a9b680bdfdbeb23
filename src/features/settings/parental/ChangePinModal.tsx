import { useState } from 'react';
import { t } from '@/base/translations';
import { Modal } from '@/kit/primitives';
import { SuccessPage } from '@/shared/account';
import { FormScreen } from '@/shared/form';
import { useStore } from '@/state/store';
import { PinInputModal, type PinInputProps, SharedBackgroundContext } from '@/ui';
import { SetPin } from './SetPin';

interface ChangePinModalProps {
  onCancel: () => void;
  /** Checks the current PIN. */
  pinValidateFunction: PinInputProps['pinValidateFunction'];
  onForgotPinPressed: () => void;
}

/** The current PIN, the new one, and that it was changed. */
export function ChangePinModal(props: ChangePinModalProps) {
  const { onCancel, pinValidateFunction, onForgotPinPressed } = props;
  const appManager = useStore((store) => store.appManager);
  const [page, setPage] = useState<'enterPin' | 'newPin' | 'pinChangedSuccess'>('enterPin');
  const [oldPin, setOldPin] = useState('');
  return (
    <Modal visible animationType="slide" transparent onRequestClose={onCancel}>
      {page === 'enterPin' ? (
        <PinInputModal
          header={t('SETTINGS.CHANGE_PARENTAL_PIN_ENTER_CURRENT_PIN')}
          message={t('SETTINGS.CHANGE_PARENTAL_PIN_ENTER_CURRENT_PIN_INFO')}
          pinValidateFunction={(pin) => {
            setOldPin(pin);
            return pinValidateFunction(pin);
          }}
          onPinSuccess={() => setPage('newPin')}
          onForgotPinPressed={onForgotPinPressed}
          onCancel={onCancel}
        />
      ) : page === 'newPin' ? (
        <SetPin
          save={(newPin) => appManager.getApi().changePin(oldPin, newPin)}
          onSubmitted={() => setPage('pinChangedSuccess')}
          onCancel={onCancel}
        />
      ) : (
        <SharedBackgroundContext value={false}>
          <FormScreen onClose={onCancel}>
            <SuccessPage message={t('COMMON.PIN_CHANGE_SUCCESS')} onContinue={onCancel} />
          </FormScreen>
        </SharedBackgroundContext>
      )}
    </Modal>
  );
}
