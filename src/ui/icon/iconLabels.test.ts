import { TOLVA_SUPPORTED_LANGUAGES } from '@/base/constants/languages';
import { appI18n } from '@/base/translations';
import { getIconLabel } from './iconLabels';

test('an icon is named in each language of the app', async () => {
  const names: string[] = [];
  for (const language of TOLVA_SUPPORTED_LANGUAGES) {
    await appI18n.changeLanguage(language);
    names.push(getIconLabel('close'));
  }
  await appI18n.changeLanguage('en');
  expect(names).toEqual(['Close', 'Zavrieť', 'Zavřít']);
});
