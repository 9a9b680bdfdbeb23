/*
 * Lets the viewer change the language of the app, and puts a choice into effect by sending the app
 * through its entry page again. Each time the page gains focus, the languages are loaded and,
 * unless none are on offer, the preferences are passed on to the language context. A choice goes
 * through choose, which builds on the loaded result, so nothing can be chosen before the first
 * load has succeeded.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { ScrollView } from 'react-native';
import { t } from '@/base/translations';
import { LoadingPage, useLoad, useRequest } from '@/shared/form';
import { useLanguageSettingsContext } from '@/state/contexts';
import { useAppErrorHandler } from '@/state/contexts/appErrorHandler';
import { NavigationService } from '@/state/manager';
import { useStoreApi } from '@/state/store';
import { Background, OptionsSelectBox, sectionListStyles } from '@/ui';
import { loadLanguages } from './loadLanguages';

/**
 * Only labels; what is offered comes from the loaded options. A code missing here is still listed,
 * under the code itself.
 */
const APP_LANGUAGE_LABELS = new Map([
  ['EN', 'English'],
  ['CZ', 'Čeština'],
  ['SK', 'Slovenčina'],
]);

/** The language of the app. Another one starts the app anew. */
export function LanguageSettings() {
  const store = useStoreApi();
  const { setError } = useAppErrorHandler();
  const setPreferredLangSettings = useLanguageSettingsContext(
    (settings) => settings.setPreferredLangSettings,
  );
  const saving = useRequest();
  const { result, message, isBusy, load } = useLoad(async () => {
    const { appManager, userData } = store.getState();
    const languages = await loadLanguages(appManager.getApi(), Boolean(userData), setError);
    // No options means that none were configured or that the current language is not among them.
    // The context then keeps what it had.
    if (languages.options.length > 0) {
      setPreferredLangSettings(languages.preferences, languages.audioLanguages);
    }
    return languages;
  });

  // The page stays built while others cover it, and the viewer has other devices.
  const isShown = useIsFocused();
  // Always calls the newest load, without making it a dependency. The effect below therefore runs
  // when the focus changes, not on every render.
  const update = useEffectEvent(load);
  useEffect(() => {
    if (isShown) void update();
  }, [isShown]);

  function choose(applicationLanguage: string) {
    const current = result?.preferences.applicationLanguage;
    // A second press during a save is dropped, as is the language already in use.
    if (!result || saving.isBusy || applicationLanguage === current) return undefined;
    const { appManager, setLanguage } = store.getState();
    return saving.send(
      async () => {
        const api = appManager.getApi();
        // All of them are saved together, and the sound may have been chosen elsewhere since.
        const { preferredAudioLanguage } = (await api.fetchLanguage()) ?? result.preferences;
        // The later keys win over the loaded ones. With SK and SK loaded, sound since set to CZ,
        // and CZ pressed, CZ is sent for both.
        const preferences = { ...result.preferences, preferredAudioLanguage, applicationLanguage };
        await api.setLanguages(preferences);
        setPreferredLangSettings(preferences, result.audioLanguages);
        // Reached only once the save has succeeded. A failure in any step skips those after it, so
        // the app is not sent to its entry page with a half-made change.
        await appManager.resetTranslations();
        setLanguage(applicationLanguage.toLowerCase());
        NavigationService.getTopLevelNavigationInstance()?.navigate('AppEntry');
      },
      {
        leavesPage: true,
        // The language from before the press is put back, unless the settings had none and it is
        // empty.
        onFailure: (error) => {
          // Requests have been asking for the new one since it was sent.
          if (current) appManager.getApi().setConnectorLocale(current);
          setError({ error, screenId: 'languageSettings' });
        },
      },
    );
  }
  if (!result) {
    return <LoadingPage message={message} isBusy={isBusy} load={load} />;
  }
  return (
    <Background>
      <ScrollView contentContainerStyle={sectionListStyles.container}>
        <OptionsSelectBox
          heading={t('SETTINGS.LANGUAGE_APP').toUpperCase()}
          items={result.options.map((id) => ({ id, label: APP_LANGUAGE_LABELS.get(id) ?? id }))}
          selected={result.preferences.applicationLanguage}
          onChange={choose}
          testID="app_language_select"
        />
      </ScrollView>
    </Background>
  );
}
