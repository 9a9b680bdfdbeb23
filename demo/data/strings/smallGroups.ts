import type { TextTable } from './types.ts';

/** All the smaller groups, by prefix; the texts without a prefix stand under "". */
export const smallGroups: Readonly<Record<string, TextTable>> = {
  CONSENTS: {
    MAIN_POPUP_BTN_OK_MOBILES: ['Agree to all', 'Súhlasím so všetkým', 'Souhlasím se vším'],
    MAIN_POPUP_BTN_SETTINGS_MOBILES: ['Let me choose', 'Vybrať si', 'Vybrat si'],
    MAIN_POPUP_DESCRIPTION_MOBILES: [
      '<p>With your consent we recommend programmes that suit you and keep improving the app. Read more in our <a href="https://www.tavelo.example/en/privacy">privacy notice</a>.</p>',
      '<p>S vaším súhlasom vám odporučíme programy podľa vášho vkusu a budeme aplikáciu ďalej zlepšovať. Viac nájdete v <a href="https://www.tavelo.example/sk/sukromie">zásadách ochrany súkromia</a>.</p>',
      '<p>S vaším souhlasem vám doporučíme pořady podle vašeho vkusu a budeme aplikaci dál zlepšovat. Více najdete v <a href="https://www.tavelo.example/cs/soukromi">zásadách ochrany soukromí</a>.</p>',
    ],
    MAIN_POPUP_TITLE_MOBILES: [
      'Your privacy, your choice',
      'Vaše súkromie, vaša voľba',
      'Vaše soukromí, vaše volba',
    ],
    SETTINGS_CONSENTS_ALL_MOBILES: ['Agree to all', 'Súhlasiť so všetkým', 'Souhlasit se vším'],
    SETTINGS_SAVE_BTN_MOBILES: ['Save my choice', 'Uložiť voľbu', 'Uložit volbu'],
    SETTINGS_SAVE_ERROR_TITLE: [
      'Not everything was saved',
      'Nepodarilo sa uložiť všetko',
      'Nepodařilo se uložit vše',
    ],
    SETTINGS_SAVE_OK_DESCRIPTION: [
      'You can change your choice at any time in settings.',
      'Svoju voľbu môžete kedykoľvek zmeniť v nastaveniach.',
      'Svou volbu můžete kdykoli změnit v nastavení.',
    ],
    SETTINGS_SAVE_OK_TITLE: [
      'Your choice is saved',
      'Vaša voľba je uložená',
      'Vaše volba je uložena',
    ],
    SETTINGS_TEXT_MOBILES: [
      'Choose what we may use your data for. The service works without these consents too.',
      'Vyberte si, na čo môžeme vaše údaje použiť. Služba funguje aj bez týchto súhlasov.',
      'Vyberte si, k čemu můžeme vaše údaje použít. Služba funguje i bez těchto souhlasů.',
    ],
    SETTINGS_TITLE_MOBILES: [
      'Privacy consents',
      'Súhlasy so spracovaním údajov',
      'Souhlasy se zpracováním údajů',
    ],
  },
  AD_SKIPPING: {
    FORCED_RETURN_TO_WATCH_AD_BLOCK_MSG: [
      'Ads cannot be skipped in this programme.',
      'V tomto programe sa reklamy nedajú preskočiť.',
      'V tomto pořadu nelze reklamy přeskočit.',
    ],
    SEEKING_GRACE_PERIOD_COUNTER: [
      'Free seeking for another: ',
      'Voľný posun ešte: ',
      'Volný posun ještě: ',
    ],
    SEEKING_GRACE_PERIOD_MSG: [
      'You can move around the programme freely for a moment. After that, ads will play.',
      'Chvíľu sa môžete v programe voľne posúvať. Potom sa budú prehrávať reklamy.',
      'Chvíli se můžete v pořadu volně posouvat. Poté se budou přehrávat reklamy.',
    ],
  },
  BUY_PAID_PACKAGE: {
    'BTN___PACKAGE.BENEFIT': [
      'Choose a paid plan',
      'Vybrať platený program',
      'Vybrat placený tarif',
    ],
  },
  CHANGE_CREDENTIALS: {
    CHANGE_LATER: ['Later', 'Neskôr', 'Později'],
    CHANGE_NOW: ['Change now', 'Zmeniť teraz', 'Změnit nyní'],
    DESCRIPTION: [
      'You have signed in with the login that we gave you. Choose your own username and password, so that only you know them.',
      'Prihlásili ste sa údajmi, ktoré sme vám pridelili. Zvoľte si vlastné meno a heslo, ktoré budete poznať len vy.',
      'Přihlásili jste se údaji, které jsme vám přidělili. Zvolte si vlastní jméno a heslo, které budete znát jen vy.',
    ],
    TITLE: ['Welcome to Tavelo GO', 'Vitajte v Tavelo GO', 'Vítejte v Tavelo GO'],
  },
  DATE: {
    FRIDAY: ['Friday', 'piatok', 'pátek'],
    MONDAY: ['Monday', 'pondelok', 'pondělí'],
    SATURDAY: ['Saturday', 'sobota', 'sobota'],
    SUNDAY: ['Sunday', 'nedeľa', 'neděle'],
    THURSDAY: ['Thursday', 'štvrtok', 'čtvrtek'],
    TUESDAY: ['Tuesday', 'utorok', 'úterý'],
    WEDNESDAY: ['Wednesday', 'streda', 'středa'],
  },
  DEVICE_INFO: { DEVICE_ID: ['Customer number', 'Zákaznícke číslo', 'Zákaznické číslo'] },
  DOWNLOAD: { PAUSED: ['Paused', 'Pozastavené', 'Pozastaveno'] },
  DOWNLOADS: {
    DELETE_DIALOG_TEXT: [
      'You can download them again later.',
      'Neskôr si ich môžete stiahnuť znova.',
      'Později si je můžete stáhnout znovu.',
    ],
    DELETE_DIALOG_TITLE: [
      'Delete the selected downloads?',
      'Vymazať vybrané stiahnuté tituly?',
      'Smazat vybrané stažené tituly?',
    ],
    TO_CANCEL: ['Cancel', 'Zrušiť', 'Zrušit'],
  },
  EPG: {
    FILTER_BY_CHANNELS: ['Choose channels', 'Výber staníc', 'Výběr stanic'],
    SHOW_ONLY_FAVORITES: ['Favourites only', 'Len obľúbené', 'Jen oblíbené'],
  },
  ERROR: {
    INVALID_CREDENTIALS: [
      'The username or password is not right.',
      'Nesprávne meno alebo heslo.',
      'Nesprávné jméno nebo heslo.',
    ],
    'LOGIN_NOT_VALID_FOR_PACKAGE___PACKAGE.BENEFIT': [
      'The free plan works in the app for phones and tablets only. To watch on the web, choose a paid plan.',
      'Bezplatný program funguje len v aplikácii pre telefóny a tablety. Ak chcete pozerať na webe, vyberte si platený program.',
      'Bezplatný tarif funguje jen v aplikaci pro telefony a tablety. Chcete-li sledovat na webu, vyberte si placený tarif.',
    ],
    MAINTENANCE: [
      'We are working on the service. Please try again later.',
      'Na službe práve pracujeme. Skúste to neskôr.',
      'Na službě právě pracujeme. Zkuste to později.',
    ],
    UNKNOWN: ['Something went wrong', 'Niečo sa pokazilo', 'Něco se pokazilo'],
    WRONG_PIN: ['That PIN is not right.', 'Nesprávny PIN.', 'Nesprávný PIN.'],
  },
  LIVE: {
    'UPGRADE_PACKAGE_DESCRIPTION___PACKAGE.BENEFIT': [
      'This channel is not part of the free plan. With a paid plan you can watch it, together with the archive and recordings.',
      'Táto stanica nie je súčasťou bezplatného programu. S plateným programom ju môžete pozerať, a k nej aj archív a nahrávky.',
      'Tato stanice není součástí bezplatného tarifu. S placeným tarifem ji můžete sledovat, a k ní i archiv a nahrávky.',
    ],
    'UPGRADE_PACKAGE_TITLE___PACKAGE.BENEFIT': [
      'Watch more with a paid plan',
      'S plateným programom uvidíte viac',
      'S placeným tarifem uvidíte více',
    ],
  },
  LOGIN: {
    FORGOTTEN_PASSWORD: ['Forgotten your password?', 'Zabudli ste heslo?', 'Zapomněli jste heslo?'],
    FORGOTTEN_PASSWORD_DESCRIPTION: [
      'We will send you a verification code. With it you can choose a new password.',
      'Pošleme vám overovací kód. Pomocou neho si zvolíte nové heslo.',
      'Pošleme vám ověřovací kód. Pomocí něj si zvolíte nové heslo.',
    ],
    NEW_TO_TAVELO_GO: [
      'New to Tavelo GO?',
      'Ste v Tavelo GO po prvý raz?',
      'Jste v Tavelo GO poprvé?',
    ],
    REMEMBER_PASSWORD: ['Keep me signed in', 'Zostať prihlásený', 'Zůstat přihlášen'],
  },
  MONTH: {
    APRIL: ['April', 'apríl', 'duben'],
    AUGUST: ['August', 'august', 'srpen'],
    DECEMBER: ['December', 'december', 'prosinec'],
    FEBRUARY: ['February', 'február', 'únor'],
    JANUARY: ['January', 'január', 'leden'],
    JULY: ['July', 'júl', 'červenec'],
    JUNE: ['June', 'jún', 'červen'],
    MARCH: ['March', 'marec', 'březen'],
    MAY: ['May', 'máj', 'květen'],
    NOVEMBER: ['November', 'november', 'listopad'],
    OCTOBER: ['October', 'október', 'říjen'],
    SEPTEMBER: ['September', 'september', 'září'],
  },
  NETWORK: {
    DATA_WARNING_TXT: [
      'Warn me before using mobile data',
      'Upozorniť ma pred použitím mobilných dát',
      'Upozornit mě před použitím mobilních dat',
    ],
    VIDEO_STREAMING: ['Watching video', 'Sledovanie videa', 'Sledování videa'],
    WIFI_CELLULAR: [
      'Over Wi-Fi and mobile data',
      'Cez Wi-Fi aj mobilné dáta',
      'Přes Wi-Fi i mobilní data',
    ],
    WIFI_ONLY: ['Over Wi-Fi only', 'Len cez Wi-Fi', 'Jen přes Wi-Fi'],
  },
  NOTIFICATION: {
    ALERT: ['starts in', 'sa začína o', 'začíná za'],
    ALERT_STARTING_NOW: ['is starting now', 'sa práve začína', 'právě začíná'],
    SWITCH_QUESTION: [
      'Do you want to watch it?',
      'Chcete si ho pozrieť?',
      'Chcete se na něj podívat?',
    ],
    SWITCH_SYSTEM_MESSAGE: ['Tap to watch.', 'Ťuknite a pozerajte.', 'Klepněte a sledujte.'],
    SYSTEM_BLOCKED: [
      'Notifications are switched off for this app, so the reminder could not reach you. Allow them in the settings of your device.',
      'Upozornenia tejto aplikácie sú vypnuté, preto by vás pripomienka nezastihla. Povoľte ich v nastaveniach zariadenia.',
      'Oznámení této aplikace jsou vypnutá, proto by vás připomínka nezastihla. Povolte je v nastavení zařízení.',
    ],
  },
  ONBOARDING: {
    BROWSER_INFO_TXT_MOBILES: [
      'The offer opens in your browser.',
      'Ponuka sa otvorí v prehliadači.',
      'Nabídka se otevře v prohlížeči.',
    ],
    TRIAL_TEXT_MOBILES: [
      'Over a hundred channels, a seven-day archive, recordings and films. No contract, on up to four devices.',
      'Vyše sto staníc, sedemdňový archív, nahrávky a filmy. Bez viazanosti, až na štyroch zariadeniach.',
      'Přes sto stanic, sedmidenní archiv, nahrávky a filmy. Bez závazku, až na čtyřech zařízeních.',
    ],
    TRIAL_TITLE_MOBILES: [
      'Try Tavelo GO for free',
      'Vyskúšajte Tavelo GO zadarmo',
      'Vyzkoušejte Tavelo GO zdarma',
    ],
  },
  PLAYER: {
    FAILURE_MSG: [
      'Something went wrong while trying to play the video.',
      'Pri prehrávaní videa sa niečo pokazilo.',
      'Při přehrávání videa se něco pokazilo.',
    ],
    NETWORK_MSG: [
      'The video could not be loaded. Please check your connection.',
      'Video sa nepodarilo načítať. Skontrolujte svoje pripojenie.',
      'Video se nepodařilo načíst. Zkontrolujte své připojení.',
    ],
    PLAYING_ON: ['Playing on', 'Prehráva sa na zariadení', 'Přehrává se na zařízení'],
    PROTECTED_MSG: [
      'This device cannot play protected videos.',
      'Toto zariadenie nevie prehrávať chránené videá.',
      'Toto zařízení neumí přehrávat chráněná videa.',
    ],
    UNAVAILABLE_MSG: [
      'This video is not available at the moment.',
      'Toto video momentálne nie je dostupné.',
      'Toto video momentálně není dostupné.',
    ],
    UNSUPPORTED_MSG: [
      'This video cannot be played on this device.',
      'Toto video sa na tomto zariadení nedá prehrať.',
      'Toto video na tomto zařízení nelze přehrát.',
    ],
    WAITING_MSG: [
      'The video is taking longer than usual to load. Still trying…',
      'Načítanie videa trvá dlhšie než zvyčajne. Skúšame to ďalej…',
      'Načítání videa trvá déle než obvykle. Zkoušíme to dál…',
    ],
  },
  REGISTRATION: {
    CREATE_ACC_MAIL: ['E-mail', 'E-mail', 'E-mail'],
    CREATE_ACC_NAME: ['Login', 'Prihlasovacie meno', 'Přihlašovací jméno'],
  },
  REMIND: {
    BTN_CANCEL: ['Not now', 'Teraz nie', 'Teď ne'],
    BTN_WATCH: ['Watch', 'Pozerať', 'Sledovat'],
    TITLE: ['Reminder', 'Pripomienka', 'Připomínka'],
  },
  REMINDER: {
    FIRST_OPTION: ['When it starts', 'Na začiatku', 'Na začátku'],
    SECOND_OPTION: ['5 minutes before', '5 minút vopred', '5 minut předem'],
    THIRD_OPTION: ['15 minutes before', '15 minút vopred', '15 minut předem'],
  },
  SEARCH: {
    INIT: ['Programmes and films', 'Programy a filmy', 'Pořady a filmy'],
  },
  SUBSCRIPTION: {
    '.MANAGE_ACCOUNT_TITLE_MOBILES': [
      'Change your subscription',
      'Zmena predplatného',
      'Změna předplatného',
    ],
    MANAGE_ACCOUNT_BROWSER_INFO_TXT_MOBILES: [
      'Your account opens in the browser.',
      'Váš účet sa otvorí v prehliadači.',
      'Váš účet se otevře v prohlížeči.',
    ],
    OPTION_ADDON: ['Add-on', 'Doplnková služba', 'Doplňková služba'],
    OPTION_PACKAGE: ['Packages', 'Balíky', 'Balíčky'],
    OPTION_RATEPLAN: ['Plan', 'Program', 'Tarif'],
    OPTION_RENEWS: ['Renews on', 'Obnoví sa', 'Obnoví se'],
  },
  TV: {
    EPISODE: ['Episode', 'Epizóda', 'Epizoda'],
    GUIDE: ['TV guide', 'TV program', 'TV program'],
  },
  VOD: {
    FILTER_ALL: ['All packages', 'Všetky balíky', 'Všechny balíčky'],
    ORDER_INFO_TXT: [
      'Order it in your account or on our customer line. You can start watching within minutes.',
      'Objednáte si ho vo svojom účte alebo na zákazníckej linke. Pozerať môžete o niekoľko minút.',
      'Objednáte si ho ve svém účtu nebo na zákaznické lince. Sledovat můžete za pár minut.',
    ],
    PACKAGE1_DESCRIPTION_TXT: [
      'Hundreds of films and series for the whole family, with new titles every week.',
      'Stovky filmov a seriálov pre celú rodinu, každý týždeň s novými titulmi.',
      'Stovky filmů a seriálů pro celou rodinu, každý týden s novými tituly.',
    ],
    'PACKAGE1_DESCRIPTION_TXT___PACKAGE.BENEFIT': [
      'Films and series come with a paid plan. Choose one and this title is yours to watch.',
      'Filmy a seriály sú súčasťou platených programov. Vyberte si jeden a tento titul si môžete pozrieť.',
      'Filmy a seriály jsou součástí placených tarifů. Vyberte si jeden a na tento titul se můžete podívat.',
    ],
    PACKAGE2_DESCRIPTION_TXT: [
      'Everything from the smaller package, and on top of it the newest films and complete series.',
      'Všetko z menšieho balíka a k tomu najnovšie filmy a kompletné seriály.',
      'Vše z menšího balíčku a k tomu nejnovější filmy a kompletní seriály.',
    ],
    'PACKAGE2_DESCRIPTION_TXT___PACKAGE.BENEFIT': [
      'The newest films come with the largest paid plan. Choose it and watch this title right away.',
      'Najnovšie filmy sú súčasťou najväčšieho plateného programu. Vyberte si ho a pozrite si tento titul hneď.',
      'Nejnovější filmy jsou součástí největšího placeného tarifu. Vyberte si ho a podívejte se na tento titul hned.',
    ],
    UPGRADE_TO_PACKAGE_BTN: ['Get', 'Získať', 'Získat'],
    UPGRADE_TO_PACKAGE_INFO_TXT: [
      'This title is part of',
      'Tento titul je súčasťou balíka',
      'Tento titul je součástí balíčku',
    ],
    UPGRADE_TO_TITLE: ['Upgrade to', 'Prejdite na', 'Přejděte na'],
  },
  VERIFY_CODE: {
    GET_HELP: ["The code hasn't arrived?", 'Kód neprišiel?', 'Kód nepřišel?'],
    GET_HELP_MSG: [
      'It can take a few minutes. Look among unwanted mail too. If the code is still missing, let us send a new one.',
      'Môže to trvať niekoľko minút. Pozrite sa aj do nevyžiadanej pošty. Ak kód stále nemáte, pošleme vám nový.',
      'Může to trvat několik minut. Podívejte se i do nevyžádané pošty. Pokud kód stále nemáte, pošleme vám nový.',
    ],
    SEND_AGAIN: ['Send a new code', 'Poslať nový kód', 'Poslat nový kód'],
  },
  '': {
    MSEPGC_MV: ['Film', 'Film', 'Film'],
    NOT_LOGGED_IN_MSG: ['Sign in to watch', 'Prihláste sa a pozerajte', 'Přihlaste se a sledujte'],
    NOT_LOGGED_IN_TXT: [
      'Only signed-in viewers can play this. It takes just a moment.',
      'Toto si môžu prehrať len prihlásení diváci. Zaberie to len chvíľku.',
      'Tohle si mohou přehrát jen přihlášení diváci. Zabere to jen chvilku.',
    ],
    current_password_empty: [
      'Enter your current password.',
      'Zadajte súčasné heslo.',
      'Zadejte současné heslo.',
    ],
    password_short: [
      'The password needs at least 6 characters.',
      'Heslo musí mať aspoň 6 znakov.',
      'Heslo musí mít alespoň 6 znaků.',
    ],
  },
  DEMO: {
    'CONSENT.RECOMMENDATIONS': ['Recommendations', 'Odporúčania', 'Doporučení'],
    'CONSENT.RECOMMENDATIONS_DESCRIPTION': [
      'We may use what you watch to suggest programmes that suit you.',
      'Podľa toho, čo pozeráte, vám môžeme odporúčať programy, ktoré vás zaujmú.',
      'Podle toho, co sledujete, vám můžeme doporučovat pořady, které vás zaujmou.',
    ],
    'CONSENT.STATISTICS': ['Improving the app', 'Zlepšovanie aplikácie', 'Zlepšování aplikace'],
    'CONSENT.STATISTICS_DESCRIPTION': [
      'We may measure how the app is used and which parts of it fail.',
      'Môžeme merať, ako sa aplikácia používa a kde zlyháva.',
      'Můžeme měřit, jak se aplikace používá a kde selhává.',
    ],
    'CONSENT.MARKETING': ['Offers and news', 'Ponuky a novinky', 'Nabídky a novinky'],
    'CONSENT.MARKETING_DESCRIPTION': [
      'We may write to you about new packages and discounts, once a month at most.',
      'Môžeme vám napísať o nových balíkoch a zľavách, najviac raz za mesiac.',
      'Můžeme vám napsat o nových balíčcích a slevách, nejvýše jednou za měsíc.',
    ],
    'NOTICE.SPRING': ['Show me the news', 'Ukázať novinky', 'Ukázat novinky'],
    'NOTICE.RECORDINGS': ['Got it', 'Rozumiem', 'Rozumím'],
    'NOTICE.KIDS': ['Great', 'Super', 'Super'],
    'VOYO.TRIAL': ['VOYO free trial', 'VOYO na skúšku', 'VOYO na zkoušku'],
    'VOYO.TASTING': ['A taste of VOYO', 'Ochutnávka VOYO', 'Ochutnávka VOYO'],
    'VOYO.FULL': ['Full VOYO', 'Celé VOYO', 'Celé VOYO'],
    'VOYO.NONE': ['VOYO is not active', 'VOYO nie je aktívne', 'VOYO není aktivní'],
    'VOYO.UPSELL_COMMON': ['Watch with', 'Pozerajte s', 'Sledujte s'],
    'VOYO.UPSELL_BOLD': ['full VOYO', 'celým VOYO', 'celým VOYO'],
    'CANALPLUS.FULL': ['Canal+', 'Canal+', 'Canal+'],
    'CANALPLUS.NONE': ['Canal+ is not active', 'Canal+ nie je aktívny', 'Canal+ není aktivní'],
    'CANALPLUS.UPSELL_COMMON': ['Watch with', 'Pozerajte s balíkom', 'Sledujte s balíčkem'],
    'CANALPLUS.UPSELL_BOLD': ['Canal+', 'Canal+', 'Canal+'],
    'PARTNER.WATCH_COMMON': ['Watch in', 'Pozerať v', 'Sledovat v'],
    'PARTNER.WATCH_BOLD': ['the partner app', 'aplikácii partnera', 'aplikaci partnera'],
  },
};
