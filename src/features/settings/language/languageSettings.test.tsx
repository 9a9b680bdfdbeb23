/*
 * Runs the language page in a real navigator against a small fake of the API, whose answer the
 * test changes between steps. It first shows that regaining focus loads the settings again, then
 * that a choice sends the newest sound language and not the one the page had loaded.
 */
import '@/platform/testing';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { LanguagePreferences } from '@/models/records/home';
import type { AppManager } from '@/state/manager';
import { createAppStore, StoreContext } from '@/state/store';
import { LanguageSettings } from './LanguageSettings';

const { Navigator, Screen } = createNativeStackNavigator();

const sound = (name: string) => ({ name, playerValues: [name.toLowerCase()] });

test('what another device has chosen is shown on the way back, and not undone by the next choice', async () => {
  // Reassigned below to play the other device; fetchLanguage reads it anew on every call.
  let saved: LanguagePreferences = { applicationLanguage: 'EN', preferredAudioLanguage: 'EN' };
  const api = {
    fetchLanguage: async () => saved,
    fetchTolvaConfig: async () => ({
      stringModifications: ['EN', 'SK', 'CZ'].map((language) => ({ language })),
    }),
    fetchAudioLanguages: async () => ['EN', 'SK', 'CZ'].map(sound),
    fetchSubtitleLanguages: async () => [],
    setLanguages: jest.fn(async (_preferences: LanguagePreferences) => {}),
  };
  const appManager = { getApi: () => api, resetTranslations: async () => {} };
  // There is no userData, so loadLanguages checks only the app language against the options, not
  // the sound.
  const store = createAppStore({ appManager: appManager as unknown as AppManager });
  const navigation = createNavigationContainerRef<Record<string, undefined>>();
  render(
    <StoreContext value={store}>
      <NavigationContainer ref={navigation}>
        <Navigator>
          <Screen name="LanguageSettings" component={LanguageSettings} />
          <Screen name="Other">{() => null}</Screen>
        </Navigator>
      </NavigationContainer>
    </StoreContext>,
  );
  // An empty act lets the promises of the first load settle before anything is looked up.
  await act(async () => {});
  expect(screen.getByRole('radio', { name: 'English' })).toBeChecked();

  // The page stays mounted under the other one, so only the return of focus can bring in the new
  // answer.
  await act(async () => navigation.navigate('Other'));
  saved = { applicationLanguage: 'SK', preferredAudioLanguage: 'SK' };
  await act(async () => navigation.goBack());
  expect(screen.getByRole('radio', { name: 'Slovenčina' })).toBeChecked();

  // Changed after the load, so the page still holds SK for the sound when the button is pressed.
  saved = { ...saved, preferredAudioLanguage: 'CZ' };
  await act(async () => void fireEvent.press(screen.getByRole('radio', { name: 'Čeština' })));
  // Subtitles are left out of the comparison, as toMatchObject ignores keys that are not listed.
  expect(api.setLanguages.mock.calls).toMatchObject([
    [{ applicationLanguage: 'CZ', preferredAudioLanguage: 'CZ' }],
  ]);
});
