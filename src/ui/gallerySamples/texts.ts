import { appI18n } from '@/base/translations';

// What the middleware sends when the app starts; the gallery works without it.
const SLOVAK_TEXTS = {
  'COMMON.BACK': 'Späť',
  'COMMON.CANCEL': 'Zrušiť',
  'COMMON.CLOSE': 'Zavrieť',
  'COMMON.LESS': 'Menej',
  'COMMON.LOCKED_ADULT_CONTENT': 'Obsah pre dospelých',
  'COMMON.MORE': 'Viac',
  'COMMON.NO_DATA': 'Momentálne tu nič nie je.',
  'COMMON.RECORD': 'Nahrať',
  'ERROR.UNKNOWN': 'Niečo sa nepodarilo. Skúste to znova.',
  'RECORDINGS.FULL_CAPACITY_WARNING_TITLE': 'Úložisko je takmer plné',
  'RECORDINGS.FULL_CAPACITY_WARNING_DESCRIPTION':
    'Ak budete nahrávať ďalej, najstaršie nahrávky sa vymažú, aby uvoľnili miesto.',
  'REMIND.BTN_CANCEL': 'Teraz nie',
  'REMIND.BTN_WATCH': 'Pozerať',
  'REMIND.TITLE': 'Pripomienka',
  'SEARCH.INIT': 'Programy, filmy, osobnosti',
  'SETTINGS.PARENTAL_CONTROL_ENTER_PARENTAL_PIN_INFO':
    'Ak ste si PIN ešte nezmenili, je to 1111. Zmeníte ho v nastaveniach.',
  'SETTINGS.PARENTAL_FORGOT_PIN': 'Zabudli ste PIN?',
  'SETTINGS.PARENTAL_PIN_BLOCKED_TITLE': 'PIN je zablokovaný',
  'SETTINGS.PARENTAL_PIN_BLOCKED_DESCRIPTION':
    'Trikrát ste zadali nesprávny PIN. Počkajte dve minúty a skúste to znova.',
  'TV.EPISODE': 'Časť',
};

export function loadSampleTexts() {
  appI18n.addResourceBundle('sk', 'common', SLOVAK_TEXTS, true, false);
  void appI18n.changeLanguage('sk');
}
