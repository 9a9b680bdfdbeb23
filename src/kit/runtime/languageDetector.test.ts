/*
 * Checks the order in which the start language is chosen on a device: the stored one, then the
 * device's, each only if there are texts for it, then the fallback. Store and locale are fakes
 * that each case fills before it detects.
 */
import { fakes } from '@/platform/testing';
import { languageDetector } from './languageDetector';

/**
 * `detect` is async and reports success through its callback alone, so what it throws has to be
 * caught from its promise.
 */
const detect = (languages: string[], fallbackLng?: string | string[]) =>
  new Promise((resolve, reject) => {
    const resources = Object.fromEntries(languages.map((code) => [code, {}]));
    Promise.resolve(languageDetector({ resources, fallbackLng }).detect(resolve)).catch(reject);
  });

// 'sk_SK' is cut at the underscore to 'sk'. 'constructor' is inherited by plain objects, so only a
// check for own keys turns it down; the fallback 'de' is then taken without asking for texts.
test.each<
  [languages: string[], stored: string, device: string, fallback: string | string[], found: string]
>([
  [['en', 'sk'], 'sk', 'en-GB', 'en', 'sk'],
  [['en', 'sk'], 'de', 'sk_SK', 'en', 'sk'],
  [['en', 'sk'], '', 'sk-SK', 'en', 'sk'],
  [['en'], 'sk', 'cs-CZ', 'en', 'en'],
  [['en'], 'constructor', 'cs', ['de', 'en'], 'de'],
])(
  'texts in %j, last used "%s", device in %s, fallback %j',
  async (languages, stored, device, fallback, found) => {
    fakes.keyValueStore.records.set('user-language', stored);
    fakes.locale.preferred = device;
    await expect(detect(languages, fallback)).resolves.toBe(found);
  },
);

test('a store that cannot be read leaves the choice to the device', async () => {
  jest.spyOn(fakes.keyValueStore, 'getMany').mockRejectedValueOnce(new Error('locked'));
  fakes.locale.preferred = 'sk-SK';
  await expect(detect(['en', 'sk'], 'en')).resolves.toBe('sk');
});

test('without any language there is no start', async () => {
  await expect(detect([])).rejects.toThrow('Please set at least one fallback language.');
});
