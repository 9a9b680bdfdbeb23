import {
  type RouteProp,
  useFocusEffect,
  useIsFocused,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { t } from '@/base/translations';
import type { SectionRoutes } from '@/models/routes';
import { useLoad } from '@/shared/form';
import { useStoreApi } from '@/state/store';
import { Background, PinInput, usePinCheck } from '@/ui';
import { LoadingPage } from '../LoadingPage';
import { ParentalSettings } from './ParentalSettings';
import { loadParentalControls } from './saveParentalControls';

/** Parental control, behind its PIN. */
export function ParentalPage() {
  const store = useStoreApi();
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<Pick<SectionRoutes, 'SettingsParental'>>>();
  const isFocused = useIsFocused();
  const [pinProvided, setPinProvided] = useState(false);
  const pinCheck = usePinCheck();
  // Under way while the viewer enters the PIN.
  const settings = useLoad(() => loadParentalControls(store));

  // Whoever comes back has to enter it again.
  useFocusEffect(useCallback(() => () => setPinProvided(false), []));

  const isPinJustSet = params?.isPinJustSet;
  useEffect(() => {
    if (!isPinJustSet) return;
    setPinProvided(true);
    // Good for this one visit.
    navigation.setParams({ isPinJustSet: undefined });
  }, [navigation, isPinJustSet]);

  const resetPin = () => navigation.navigate('ResetPin', { nextRoute: 'SettingsParental' });

  if (!pinProvided) {
    return (
      <Background>
        <PinInput
          // The page may have closed its gate while another one covered it: only now is there a focus to take.
          key={String(isFocused)}
          {...pinCheck}
          header={t('SETTINGS.PARENTAL_CONTROL_ENTER_PARENTAL_PIN')}
          message={t('SETTINGS.PARENTAL_CONTROL_ENTER_PARENTAL_PIN_INFO')}
          onPinSuccess={() => setPinProvided(true)}
          onForgotPinPressed={resetPin}
        />
      </Background>
    );
  }
  if (settings.result) {
    return (
      <Background>
        <ParentalSettings
          pinValidateFunction={pinCheck.pinValidateFunction}
          onForgotPinPressed={resetPin}
        />
      </Background>
    );
  }
  const { message, isBusy, load } = settings;
  return <LoadingPage message={message} isBusy={isBusy} load={load} />;
}
