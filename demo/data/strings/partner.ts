import type { TextTable } from './types.ts';

/** `{base}` stands for the address of the demo back end. */
export const partner: TextTable = {
  'CANALPLUS.ABOUT.IMG_URL_MOBILES': [
    '{base}/images/partner/canalplus-about-portrait.png',
    '{base}/images/partner/canalplus-about-portrait.png',
    '{base}/images/partner/canalplus-about-portrait.png',
  ],
  'CANALPLUS.ABOUT.IMG_URL_TABLET_WEB': [
    '{base}/images/partner/canalplus-about-landscape.png',
    '{base}/images/partner/canalplus-about-landscape.png',
    '{base}/images/partner/canalplus-about-landscape.png',
  ],
  'CANALPLUS.CANCEL_BTN': ['Cancel', 'Zrušiť', 'Zrušit'],
  'CANALPLUS.CONSENTS.CONSENT1_DESCRIPTION_MOBILES': [
    '<p>To open Canal+ from Tavelo GO we need to pass your subscription number to the partner. Read <a href="https://www.tavelo.example/en/partners">how your data is used</a>.</p>',
    '<p>Aby sme vám mohli Canal+ otvoriť z Tavelo GO, musíme partnerovi odovzdať číslo vášho predplatného. Prečítajte si, <a href="https://www.tavelo.example/sk/partneri">ako sa údaje používajú</a>.</p>',
    '<p>Abychom vám mohli Canal+ otevřít z Tavelo GO, musíme partnerovi předat číslo vašeho předplatného. Přečtěte si, <a href="https://www.tavelo.example/cs/partneri">jak se údaje používají</a>.</p>',
  ],
  'CANALPLUS.CONSENTS.I_AGREE': ['I agree to all', 'Súhlasím so všetkým', 'Souhlasím se vším'],
  'CANALPLUS.CONSENTS.I_AGREE_MOBILES': ['I agree', 'Súhlasím', 'Souhlasím'],
  'CANALPLUS.CONSENTS.MENU_ITEM_MOBILES': [
    'Canal+ consents',
    'Súhlasy pre Canal+',
    'Souhlasy pro Canal+',
  ],
  'CANALPLUS.CONSENTS.SETTINGS_BTN_MOBILES': [
    'Choose for myself',
    'Vybrať si jednotlivo',
    'Vybrat si jednotlivě',
  ],
  'CANALPLUS.CONSENTS.TITLE_MOBILES': [
    'One more step to Canal+',
    'Ešte jeden krok ku Canal+',
    'Ještě jeden krok ke Canal+',
  ],
  'CANALPLUS.CONTINUE_BTN': ['Continue', 'Pokračovať', 'Pokračovat'],
  'CANALPLUS.INFO_ABOUT_SERVICE_MOBILES': ['About Canal+', 'O službe Canal+', 'O službě Canal+'],
  'CANALPLUS.I_UNDERSTAND_BTN': ['I understand', 'Rozumiem', 'Rozumím'],
  'VOYO.APP_STORE_OPEN_STORE_BTN': ['Get the app', 'Stiahnuť aplikáciu', 'Stáhnout aplikaci'],
  'VOYO.APP_STORE_TEXT_MOBILES': [
    'This title plays in the VOYO app, which is not on your device yet. Install it, or watch on the web.',
    'Tento titul sa prehráva v aplikácii VOYO, ktorú v zariadení ešte nemáte. Nainštalujte si ju alebo pozerajte na webe.',
    'Tento titul se přehrává v aplikaci VOYO, kterou v zařízení ještě nemáte. Nainstalujte si ji, nebo sledujte na webu.',
  ],
  'VOYO.CLOSE_BTN': ['Close', 'Zavrieť', 'Zavřít'],
  'VOYO.CONTINUE_BTN_MOBILES': ['Continue to VOYO', 'Pokračovať do VOYO', 'Pokračovat do VOYO'],
  'VOYO.CONTINUE_ORDER_PACKAGE2_BTN_MOBILES': [
    'Order full VOYO',
    'Objednať celé VOYO',
    'Objednat celé VOYO',
  ],
  'VOYO.LAUNCH_APP_MARKETING_OPTOUT_MOBILES': [
    'You can refuse marketing messages at any time in your [account settings](https://www.tavelo.example/en/marketing).',
    'Marketingové správy môžete kedykoľvek odmietnuť v [nastaveniach účtu](https://www.tavelo.example/sk/marketing).',
    'Marketingové zprávy můžete kdykoli odmítnout v [nastavení účtu](https://www.tavelo.example/cs/marketing).',
  ],
  'VOYO.NO_APP_TITLE_MOBILES': [
    'You need the VOYO app',
    'Potrebujete aplikáciu VOYO',
    'Potřebujete aplikaci VOYO',
  ],
  'VOYO.OK_UNDERSTAND_BTN': ['OK, I understand', 'Dobre, rozumiem', 'Dobře, rozumím'],
  'VOYO.ORDER.PACKAGE2_DESCRIPTION_MOBILES': [
    'Full VOYO brings hundreds of films and original series without limits. You can order it in any of these ways:',
    'Celé VOYO prináša stovky filmov a pôvodných seriálov bez obmedzenia. Objednáte si ho ktorýmkoľvek z týchto spôsobov:',
    'Celé VOYO přináší stovky filmů a původních seriálů bez omezení. Objednáte si ho kterýmkoli z těchto způsobů:',
  ],
  'VOYO.ORDER.PACKAGE2_TITLE_MOBILES': [
    'Order full VOYO',
    'Objednajte si celé VOYO',
    'Objednejte si celé VOYO',
  ],
  'VOYO.ORNIKA_APP_INFO': ['In the Ornika app', 'V aplikácii Ornika', 'V aplikaci Ornika'],
  'VOYO.ORNIKA_STORE_INFO': ['In an Ornika shop', 'V predajni Ornika', 'V prodejně Ornika'],
  'VOYO.PACKAGE1_DESCRIPTION_MOBILES': [
    'You have used {0} plays. The count starts again on {1}',
    'Využili ste {0} prehraní. Počítadlo sa vynuluje {1}',
    'Využili jste {0} přehrání. Počítadlo se vynuluje {1}',
  ],
  'VOYO.PACKAGE1_INFO_DESCRIPTION_MOBILES': [
    'Do you want to watch without counting? Order full VOYO.',
    'Chcete pozerať bez počítania? Objednajte si celé VOYO.',
    'Chcete sledovat bez počítání? Objednejte si celé VOYO.',
  ],
  'VOYO.PACKAGE1_TITLE_MOBILES': ['A taste of VOYO', 'Ochutnávka VOYO', 'Ochutnávka VOYO'],
  'VOYO.PACKAGE1_TRIAL_DESCRIPTION1_MOBILES': [
    'Your free trial goes on for another {0} days, {1} hours and {2} minutes.',
    'Skúšobné obdobie zadarmo trvá ešte {0} dní, {1} hodín a {2} minút.',
    'Zkušební období zdarma trvá ještě {0} dní, {1} hodin a {2} minut.',
  ],
  'VOYO.PACKAGE1_TRIAL_DESCRIPTION2_MOBILES': [
    'Nothing is charged when it ends. To keep watching, order full VOYO.',
    'Po jeho skončení vám nič neúčtujeme. Ak chcete pozerať ďalej, objednajte si celé VOYO.',
    'Po jeho skončení vám nic neúčtujeme. Chcete-li sledovat dál, objednejte si celé VOYO.',
  ],
  'VOYO.PACKAGE1_TRIAL_INFO_DESCRIPTION_MOBILES': [
    'With your first VOYO title the free trial begins. It lasts fourteen days and ends by itself.',
    'Prvým titulom z VOYO sa začne skúšobné obdobie zadarmo. Trvá štrnásť dní a skončí sa samo.',
    'Prvním titulem z VOYO začne zkušební období zdarma. Trvá čtrnáct dní a skončí samo.',
  ],
  'VOYO.PACKAGE1_TRIAL_INFO_TITLE_MOBILES': [
    'Try VOYO for free',
    'Vyskúšajte VOYO zadarmo',
    'Vyzkoušejte VOYO zdarma',
  ],
  'VOYO.PACKAGE1_TRIAL_TITLE_MOBILES': [
    'VOYO free trial',
    'VOYO na skúšku zadarmo',
    'VOYO na zkoušku zdarma',
  ],
  'VOYO.PACKAGE2_DESCRIPTION_MOBILES': [
    'You have all of VOYO without limits. Your subscription renews on {0}.',
    'Máte celé VOYO bez obmedzenia. Predplatné sa obnoví {0}.',
    'Máte celé VOYO bez omezení. Předplatné se obnoví {0}.',
  ],
  'VOYO.PACKAGE2_TITLE_MOBILES': ['Full VOYO', 'Celé VOYO', 'Celé VOYO'],
  'VOYO.PHONE_NUMBER_INFO': [
    'By phone on 0800 555 010',
    'Telefonicky na 0800 555 010',
    'Telefonicky na 0800 555 010',
  ],
  'VOYO.UNDERSTAND_BTN': ['I understand', 'Rozumiem', 'Rozumím'],
  'VOYO.WATCH_ON_WEB_BTN': ['Watch on the web', 'Pozerať na webe', 'Sledovat na webu'],
};
