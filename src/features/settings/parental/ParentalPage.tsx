import { type RouteProp, useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { t } from '@/base/translations';
import type { SectionRoutes } from '@/models/routes';
import { LoadingPage, useLoad } from '@/shared/form';
import { loadParentalControls, useStoreApi } from '@/state/store';
import { Background, PinInput, usePinCheck } from '@/ui';
import { ParentalSettings } from './ParentalSettings';

function useResetPin() {
  const navigation = useNavigation();
  return () => navigation.navigate('ResetPin', { nextRoute: 'SettingsParental' });
}

function Gate({ onPinSuccess = () => {} }) {
  return (
    <Background>
      <PinInput
        {...usePinCheck()}
        header={t('SETTINGS.PARENTAL_CONTROL_ENTER_PARENTAL_PIN')}
        message={t('SETTINGS.PARENTAL_CONTROL_ENTER_PARENTAL_PIN_INFO')}
        onPinSuccess={onPinSuccess}
        onForgotPinPressed={useResetPin()}
      />
    </Background>
  );
}

/** From the gate to the moment when another page covers this one. */
function ParentalVisit() {
  const store = useStoreApi();
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<Pick<SectionRoutes, 'SettingsParental'>>>();
  const [pinProvided, setPinProvided] = useState(false);
  const { pinValidateFunction } = usePinCheck();
  const resetPin = useResetPin();
  // Under way while the viewer enters the PIN.
  const settings = useLoad(() => loadParentalControls(store));

  const isPinJustSet = params?.isPinJustSet;
  useEffect(() => {
    if (!isPinJustSet) return;
    setPinProvided(true);
    // Good for this one visit.
    navigation.setParams({ isPinJustSet: undefined });
  }, [navigation, isPinJustSet]);

  if (!pinProvided) return <Gate onPinSuccess={() => setPinProvided(true)} />;
  if (settings.result) {
    return (
      <Background>
        <ParentalSettings pinValidateFunction={pinValidateFunction} onForgotPinPressed={resetPin} />
      </Background>
    );
  }
  const { message, isBusy, load } = settings;
  return <LoadingPage message={message} isBusy={isBusy} load={load} />;
}

/**
 * Parental control, behind its PIN. Whoever comes back has to enter it again, and finds the settings as
 * the family has them by then: other devices change them, too.
 */
export const ParentalPage = () => (useIsFocused() ? <ParentalVisit /> : <Gate />);
