/*
 * On the web, a language in the address comes before the stored one.
 */
import { keyValueStore } from '@/platform/keyValueStore';
import { languageDetector } from './languageDetector';

// Only the first part of the path counts, and only as an own key of the resources; otherwise the
// stored 'en' decides, before the fallback 'sk'.
test.each([
  ['/sk/films', 'sk'],
  ['/constructor/', 'en'],
  ['/films', 'en'],
])('the address %s starts in %s', async (address, found) => {
  history.replaceState(null, '', address);
  await keyValueStore.setMany([['user-language', 'en']]);
  const detector = languageDetector({ resources: { en: {}, sk: {} }, fallbackLng: 'sk' });
  await expect(new Promise((resolve) => detector.detect(resolve))).resolves.toBe(found);
});
