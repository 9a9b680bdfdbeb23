import { useState } from 'react';
import { t } from '@/base/translations';
import { PinInputModal } from '@/ui';

interface SetPinProps {
  save: (newPin: string) => Promise<unknown>;
  onSubmitted: () => void;
  onCancel: () => void;
}

/** A new PIN, typed twice. Whatever goes wrong leads back to its first entry. */
export function SetPin({ save, onSubmitted, onCancel }: SetPinProps) {
  const [newPin, setNewPin] = useState('');
  const [isRepeated, setRepeated] = useState(false);
  const [errorMessage, setErrorMessage] = useState('');

  if (!isRepeated) {
    return (
      <PinInputModal
        key="newPin"
        header={t('SETTINGS.PARENTAL_NEW')}
        invalidPinMessage={errorMessage}
        pinValidateFunction={(pin) => {
          setNewPin(pin);
          return null;
        }}
        onPinSuccess={() => setRepeated(true)}
        onCancel={onCancel}
      />
    );
  }
  return (
    <PinInputModal
      key="newPinAgain"
      header={t('SETTINGS.PARENTAL_NEW_CONFIRM')}
      pinValidateFunction={async (pin) => {
        if (pin !== newPin) return { errorMessage: t('SETTINGS.CHANGE_PARENTAL_PIN_WRONG_MSG') };
        await save(newPin);
        return null;
      }}
      onPinSuccess={onSubmitted}
      onPinFailed={(message) => {
        setErrorMessage(message);
        setRepeated(false);
      }}
      onCancel={onCancel}
    />
  );
}
