/*
 * Runs a PIN dialog without a back end, through its own client and its own service configuration.
 * Settings writes the configuration into AppSettingsDataProvider, the outermost provider, while
 * Opener sits inside PinProtectionProvider and asks for the PIN. The client's validatePin judges
 * what is typed, and Opener prints how the dialog ended and whether the scope is open.
 */
import { useEffect, useState } from 'react';
import { PinProtectionProvider } from '../access/pin/PinProtectionProvider';
import { usePinProtection } from '../access/pin/pinProtectionContext';
import type { UserDataClient } from '../clients/clientTypes';
import { UserDataProvider } from '../clients/dataClients';
import { TertiaryButton } from '../controls/tertiaryButton/TertiaryButton';
import { Text } from '../primitives/Text';
import {
  AppSettingsDataProvider,
  type ServiceConfig,
  useAppSettingsData,
} from '../settings/AppSettingsData';
import { readTheme } from '../theme/readTheme';
import { useTheme } from '../theme/ThemeContext';
import { Column } from './frames';

const PIN = '1234';
const ANSWER_TIME = 600;
const SCOPE = 'adultControl';

const client: UserDataClient = {
  fetchUser: async () => null,
  // A wrong PIN resolves with isPinCodeValid false and does not reject; the 600 ms wait gives the
  // waiting state time to be seen.
  validatePin: async (pin) => {
    await new Promise((resolve) => setTimeout(resolve, ANSWER_TIME));
    return { isPinCodeValid: pin === PIN };
  },
};

/**
 * The cast lets this fragment pass as a whole ServiceConfig, so code that reads other settings
 * finds them undefined here.
 */
const data = {
  features: { pinProtection: { enabled: true, scope: { [SCOPE]: 1 } } },
} as unknown as ServiceConfig;

function Settings() {
  const { setServiceConfigData } = useAppSettingsData();
  useEffect(() => setServiceConfigData({ data, isLoading: false }), [setServiceConfigData]);
  return null;
}

function Opener() {
  const { openPinControl, arePinScopesValidated } = usePinProtection();
  const { color } = readTheme(useTheme().theme);
  const [result, setResult] = useState('');
  // Both outcomes are handled, a rejection counting as a closed dialog, so the button can drop the
  // promise with void.
  const open = () =>
    openPinControl().then(
      () => setResult('Accepted'),
      () => setResult('Closed'),
    );
  return (
    <Column>
      <TertiaryButton title={`Enter the PIN, ${PIN}`} onPress={() => void open()} />
      <Text style={{ color: color.textPrimary }}>
        {`${result} ${arePinScopesValidated([SCOPE]) ? 'Open for a minute' : 'Locked'}`.trim()}
      </Text>
    </Column>
  );
}

export const PinSample = () => (
  <AppSettingsDataProvider>
    <Settings />
    <UserDataProvider client={client}>
      <PinProtectionProvider onForgotPin={() => {}}>
        <Opener />
      </PinProtectionProvider>
    </UserDataProvider>
  </AppSettingsDataProvider>
);
