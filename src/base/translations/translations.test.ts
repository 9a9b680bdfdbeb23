import { appI18n, createOnboardingItem, replaceBrWithNewline, t } from './index';
import { episodesGrammarTranslationKeys, getGrammarCountString } from './plurals';

afterEach(() => appI18n.changeLanguage('en'));

test('texts come from the current language, then from English, then from the key', async () => {
  expect(t('COMMON.RETRY')).toBe('COMMON.RETRY');

  appI18n.addResourceBundle('en', 'common', { 'COMMON.RETRY': 'Retry', 'COMMON.BACK': 'Back' });
  appI18n.addResourceBundle('sk', 'common', { 'COMMON.RETRY': 'Znova' });
  const item = createOnboardingItem(1, 'COMMON.RETRY');
  await appI18n.changeLanguage('sk');

  expect([t('COMMON.RETRY'), t('COMMON.BACK')]).toEqual(['Znova', 'Back']);
  expect([item.getTitle(), item.getButtonTitle()]).toEqual(['Znova', '']);
});

test.each([
  'Alien Visitors: Covenant',
  'Who is {{name}}?',
  '$t(COMMON.RETRY)',
  'constructor',
  '__proto__',
  'Mr. and Mrs. Stone',
])('a title that is not a key comes back whole: %s', (title) => {
  expect(t(title)).toBe(title);
});

test.each([
  ['one<br/>two', 'one\ntwo'],
  ['one<BR class="x">two</br>', 'one\ntwo'],
  ['one<break>two', 'one\ntwo'],
  ['a < b', 'a < b'],
  [undefined, ''],
])('line break tags: %s', (text, expected) => {
  expect(replaceBrWithNewline(text)).toBe(expected);
});

test.each([
  [0, ''],
  [1, '1 COMMON.EPISODE'],
  [3, '3 COMMON.EPISODES'],
  [4, '4 COMMON.EPISODES_GRAMMAR'],
  [22, '22 COMMON.EPISODES_GRAMMAR'],
])('%d takes its word form', (count, text) => {
  expect(getGrammarCountString(count, episodesGrammarTranslationKeys)).toBe(text);
});
