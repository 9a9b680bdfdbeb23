import { appI18n } from '@/base/translations';

// What the middleware sends when the app starts; the gallery works without it.
const SLOVAK_TEXTS = {
  'COMMON.BACK': 'Späť',
  'COMMON.CANCEL': 'Zrušiť',
  'COMMON.CLOSE': 'Zavrieť',
  'COMMON.DELETE': 'Vymazať',
  'COMMON.EDIT': 'Upraviť',
  'COMMON.LESS': 'Menej',
  'COMMON.LOCKED_ADULT_CONTENT': 'Obsah pre dospelých',
  'COMMON.MORE': 'Viac',
  'COMMON.NO_DATA': 'Momentálne tu nič nie je.',
  'COMMON.RECORD': 'Nahrať',
  'COMMON.REC_PLATFORM_IPTV': 'Set-top box',
  'COMMON.REC_PLATFORM_OTT': 'Mobil a web',
  'DOWNLOAD.PAUSED': 'Pozastavené',
  'DOWNLOADS.DELETE_DIALOG_TEXT': 'Stiahnuť ich môžete znova.',
  'DOWNLOADS.DELETE_DIALOG_TITLE': 'Vymazať stiahnuté?',
  'DOWNLOADS.TO_CANCEL': 'Zrušiť',
  'ERROR.UNKNOWN': 'Niečo sa nepodarilo. Skúste to znova.',
  'RECORDINGS.BTN_CANCEL': 'Zrušiť',
  'RECORDINGS.BTN_CANCEL_RECORDING': 'Zrušiť nahrávanie',
  'RECORDINGS.BTN_DELETE': 'Vymazať',
  'RECORDINGS.CANCEL_RECORDING_DESCRIPTION': 'Program sa nenahrá.',
  'RECORDINGS.DELETE_RECORDING': 'Vymazať nahrávku',
  'RECORDINGS.DELETE_RECORDING_QUESTION': 'Chcete túto nahrávku natrvalo vymazať?',
  'RECORDINGS.FULL_CAPACITY_WARNING_DESCRIPTION':
    'Ak budete nahrávať ďalej, najstaršie nahrávky sa vymažú, aby uvoľnili miesto.',
  'RECORDINGS.FULL_CAPACITY_WARNING_TITLE': 'Úložisko je takmer plné',
  'RECORDINGS.RECORDING_OPTIONS': 'Možnosti nahrávania',
  'RECORDINGS.RECORD_CANCEL': 'Zrušiť nahrávanie?',
  'RECORDINGS.RECORD_CANCEL_ALL_EPISODES': 'Všetky naplánované epizódy',
  'RECORDINGS.RECORD_CANCEL_EPISODE': 'Len túto epizódu',
  'RECORDINGS.RECORD_DELETE_ALL_EPISODES': 'Všetky nahraté epizódy',
  'RECORDINGS.RECORD_DELETE_EPISODE': 'Len túto epizódu',
  'RECORDINGS.RECORD_EPISODE': 'Len táto epizóda',
  'RECORDINGS.RECORD_SERIES': 'Celý seriál',
  'RECORDINGS.SELECT_ALL': 'Vybrať všetko',
  'RECORDINGS.SELECT_PLATFORM': 'Kde si chcete nahrávku pozrieť?',
  'RECORDINGS.SERIES_NOT_REC_DUPLICATES': 'Reprízy sa druhýkrát nenahrávajú.',
  'REMIND.BTN_CANCEL': 'Teraz nie',
  'REMIND.BTN_WATCH': 'Pozerať',
  'REMIND.TITLE': 'Pripomienka',
  'SEARCH.INIT': 'Programy a filmy',
  'SETTINGS.PARENTAL_CONTROL_ENTER_PARENTAL_PIN_INFO':
    'Ak ste si PIN ešte nezmenili, je to 1111. Zmeníte ho v nastaveniach.',
  'SETTINGS.PARENTAL_FORGOT_PIN': 'Zabudli ste PIN?',
  'SETTINGS.PARENTAL_PIN_BLOCKED_DESCRIPTION':
    'Trikrát ste zadali nesprávny PIN. Počkajte dve minúty a skúste to znova.',
  'SETTINGS.PARENTAL_PIN_BLOCKED_TITLE': 'PIN je zablokovaný',
  'TV.EPISODE': 'Časť',
};

export function loadSampleTexts() {
  appI18n.addResourceBundle('sk', 'common', SLOVAK_TEXTS, true, false);
  void appI18n.changeLanguage('sk');
}
