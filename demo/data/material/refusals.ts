import type { Three } from './types.ts';

/** What a viewer reads when a request is refused, by code. */
export const refusalTexts: Readonly<Record<string, Three>> = {
  TOKEN_EXPIRED: [
    'Your session has expired.',
    'Platnosť prihlásenia vypršala.',
    'Platnost přihlášení vypršela.',
  ],
  INVALID_TOKEN: [
    'Your session is not valid.',
    'Prihlásenie nie je platné.',
    'Přihlášení není platné.',
  ],
  INVALID_TOKEN_REFRESH: ['Please sign in again.', 'Prihláste sa znova.', 'Přihlaste se znovu.'],
  Forbidden: ['Please sign in again.', 'Prihláste sa znova.', 'Přihlaste se znovu.'],
  '403': ['Please sign in again.', 'Prihláste sa znova.', 'Přihlaste se znovu.'],
  '417': [
    'This version of the app is too old. Please update it.',
    'Táto verzia aplikácie je príliš stará. Aktualizujte ju.',
    'Tato verze aplikace je příliš stará. Aktualizujte ji.',
  ],
  NO_ACTIVE_ACCOUNTS: [
    'Your account is suspended.',
    'Váš účet je pozastavený.',
    'Váš účet je pozastaven.',
  ],
  INVALID_CREDENTIALS: [
    'The username or password is not right.',
    'Nesprávne meno alebo heslo.',
    'Nesprávné jméno nebo heslo.',
  ],
  DEVICE_MAX_LIMIT: [
    'You are watching on too many devices.',
    'Pozeráte na príliš mnohých zariadeniach.',
    'Sledujete na příliš mnoha zařízeních.',
  ],
  BENEFIT_DEVICE_MAX_LIMIT: [
    'The free plan works on one device only.',
    'Bezplatný program funguje len na jednom zariadení.',
    'Bezplatný tarif funguje jen na jednom zařízení.',
  ],
  NO_LOGGED: [
    'Sign in to watch this.',
    'Na sledovanie sa prihláste.',
    'Ke sledování se přihlaste.',
  ],
  NO_PACKAGE: [
    'This is not part of your packages.',
    'Toto nie je súčasťou vašich balíkov.',
    'Toto není součástí vašich balíčků.',
  ],
  BENEFIT_NO_PACKAGE: [
    'This is not part of the free plan.',
    'Toto nie je súčasťou bezplatného programu.',
    'Toto není součástí bezplatného tarifu.',
  ],
  DUMMY_SCHEDULE: [
    'This programme cannot be played from the archive.',
    'Tento program sa z archívu nedá prehrať.',
    'Tento pořad nelze z archivu přehrát.',
  ],
  NO_CONSENT: [
    'First we need your consent.',
    'Najprv potrebujeme váš súhlas.',
    'Nejdřív potřebujeme váš souhlas.',
  ],
  NOT_FOUND: ['We could not find this.', 'Toto sme nenašli.', 'Tohle jsme nenašli.'],
  INVALID_CODE: ['The code is not right.', 'Nesprávny kód.', 'Nesprávný kód.'],
  WRONG_PIN: [
    'The current PIN is not right.',
    'Súčasný PIN nie je správny.',
    'Současný PIN není správný.',
  ],
  WRONG_PASSWORD: [
    'The current password is not right.',
    'Súčasné heslo nie je správne.',
    'Současné heslo není správné.',
  ],
  WEAK_PASSWORD: [
    'The password is too short. Use at least 6 characters.',
    'Heslo je príliš krátke. Použite aspoň 6 znakov.',
    'Heslo je příliš krátké. Použijte alespoň 6 znaků.',
  ],
  NICKNAME_TAKEN: [
    'This username is taken. Try another one.',
    'Toto meno už niekto používa. Skúste iné.',
    'Toto jméno už někdo používá. Zkuste jiné.',
  ],
  UNKNOWN_LOGIN: ['We do not know this username.', 'Toto meno nepoznáme.', 'Toto jméno neznáme.'],
  INVALID_PIN: ['A PIN has four digits.', 'PIN má štyri číslice.', 'PIN má čtyři číslice.'],
  RECORDING_NOT_IN_PACKAGE: [
    'Recording is not part of your plan.',
    'Nahrávanie nie je súčasťou vášho programu.',
    'Nahrávání není součástí vašeho tarifu.',
  ],
  STORAGE_FULL: [
    'There is no room left for this recording.',
    'Na túto nahrávku už nie je miesto.',
    'Na tuto nahrávku už není místo.',
  ],
  RECORDING_NOT_POSSIBLE: [
    'This programme cannot be recorded.',
    'Tento program sa nedá nahrať.',
    'Tento pořad nelze nahrát.',
  ],
  NOT_AVAILABLE: [
    'This is no longer available.',
    'Toto už nie je dostupné.',
    'Tohle už není dostupné.',
  ],
  OTHER: [
    'It did not work. Please try again.',
    'Nepodarilo sa to. Skúste to znova.',
    'Nepodařilo se to. Zkuste to znovu.',
  ],
};
