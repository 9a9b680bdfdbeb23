import { refusalTexts } from './material/refusals.ts';
import type { Three } from './material/types.ts';
import { strings } from './strings/index.ts';
import type { Documents, Language } from './types.ts';
import { textIn } from './words.ts';

/** The middleware's documents that depend only on the language, in the form in which they are sent. */
export function createDocuments(baseUrl: string, language: Language): Documents {
  const text = (...texts: Three) => textIn(language, texts);
  const image = (name: string) => `${baseUrl}/images/${name}.png`;
  const page = (name: string) => `https://www.tavelo.example/${language}/${name}`;

  return {
    strings: strings(baseUrl, language),
    allRatings: [
      { rating: '-1', name: text('No limit', 'Bez obmedzenia', 'Bez omezení') },
      ...['7', '12', '15', '18'].map((rating) => ({
        rating,
        name: text(`From ${rating} years`, `Od ${rating} rokov`, `Od ${rating} let`),
      })),
    ],
    audioLanguages: [
      { name: 'Slovenčina', playerValues: ['sk', 'slk', 'slo'] },
      { name: 'Čeština', playerValues: ['cs', 'ces', 'cze'] },
      { name: 'English', playerValues: ['en', 'eng'] },
      { name: 'Original', playerValues: ['und', 'qaa'] },
    ],
    subtitlesLanguages: [
      { name: 'Off', playerValues: ['--'] },
      { name: 'Slovenčina', playerValues: ['sk', 'slk', 'slo'] },
      { name: 'Čeština', playerValues: ['cs', 'ces', 'cze'] },
      { name: 'English', playerValues: ['en', 'eng'] },
    ],
    nativeConsents: (approvals) => ({
      consents: ['recommendations', 'statistics', 'marketing'].map((name) => ({
        name,
        approval: approvals[name] ?? false,
        consentText: `DEMO.CONSENT.${name.toUpperCase()}`,
        consentDescription: `DEMO.CONSENT.${name.toUpperCase()}_DESCRIPTION`,
        ...(name !== 'statistics' && { consentDescriptionUrl: page(`consents/${name}`) }),
      })),
      backgroundImageUrlPortrait: image('background/consents-portrait'),
      backgroundImageUrlLandscape: image('background/consents-landscape'),
    }),
    voyoConsents: {
      title: text('Watch VOYO with Tavelo', 'Pozerajte VOYO s Tavelo', 'Sledujte VOYO s Tavelo'),
      titleDescription: text(
        'Before the first title we need your agreement. It takes a moment and you give it only once.',
        'Pred prvým titulom potrebujeme váš súhlas. Zaberie to chvíľku a stačí raz.',
        'Před prvním titulem potřebujeme váš souhlas. Zabere to chvilku a stačí jednou.',
      ),
      bottomDescription: text(
        `Titles play in the VOYO app or on the web. [How it works](${page('voyo')})`,
        `Tituly sa prehrávajú v aplikácii VOYO alebo na webe. [Ako to funguje](${page('voyo')})`,
        `Tituly se přehrávají v aplikaci VOYO nebo na webu. [Jak to funguje](${page('voyo')})`,
      ),
      continueButtonText: text(
        'Agree and continue',
        'Súhlasím a pokračujem',
        'Souhlasím a pokračuji',
      ),
      logoUrl: image('partner/voyo-logo'),
      backgroundImageUrlPortrait: image('partner/voyo-background-portrait'),
      backgroundImageUrlLandscape: image('partner/voyo-background-landscape'),
      infoImageUrlPortrait: image('partner/voyo-info-portrait'),
      infoImageUrlLandscape: image('partner/voyo-info-landscape'),
      consentDefinitions: [
        {
          name: 'terms',
          order: 1,
          mandatory: true,
          consentText: text(
            `I accept the [terms of VOYO](${page('voyo-terms')}) and its [privacy notice](${page('voyo-privacy')}).`,
            `Súhlasím s [podmienkami VOYO](${page('voyo-terms')}) a so [zásadami ochrany súkromia](${page('voyo-privacy')}).`,
            `Souhlasím s [podmínkami VOYO](${page('voyo-terms')}) a se [zásadami ochrany soukromí](${page('voyo-privacy')}).`,
          ),
        },
        {
          name: 'dataSharing',
          order: 2,
          mandatory: true,
          consentText: text(
            `Tavelo may pass my customer number to VOYO (and nothing else): [what is passed on](${page('voyo-data')}).`,
            `Tavelo môže odovzdať VOYO moje zákaznícke číslo (a nič iné): [čo sa odovzdáva](${page('voyo-data')}).`,
            `Tavelo může předat VOYO mé zákaznické číslo (a nic jiného): [co se předává](${page('voyo-data')}).`,
          ),
        },
        {
          name: 'news',
          order: 3,
          mandatory: false,
          consentText: text(
            'VOYO may send me tips on what to watch.',
            'VOYO mi môže posielať tipy, čo si pozrieť.',
            'VOYO mi může posílat tipy, na co se dívat.',
          ),
        },
      ],
    },
    canalplusConsents: {
      consentPopup: {
        logoImageUrlPortrait: image('partner/canalplus-logo'),
        logoImageUrlLandscape: image('partner/canalplus-logo'),
        badgeImageUrlPortrait: image('partner/canalplus-badge-portrait'),
        badgeImageUrlLandscape: image('partner/canalplus-badge-landscape'),
      },
      consentDetail: {
        title: text('Consents for Canal+', 'Súhlasy pre Canal+', 'Souhlasy pro Canal+'),
        titleDescription: text(
          'Without the first two we cannot open Canal+ for you. The third one is up to you.',
          'Bez prvých dvoch vám Canal+ nevieme otvoriť. Tretí je na vás.',
          'Bez prvních dvou vám Canal+ neumíme otevřít. Třetí je na vás.',
        ),
      },
      consents: [
        {
          name: 'terms',
          mandatory: true,
          consentText: text(
            `I accept the <a href="${page('canalplus-terms')}">terms of Canal+</a> and its <a href="${page('canalplus-privacy')}">privacy notice</a>.`,
            `Súhlasím s <a href="${page('canalplus-terms')}">podmienkami Canal+</a> a so <a href="${page('canalplus-privacy')}">zásadami ochrany súkromia</a>.`,
            `Souhlasím s <a href="${page('canalplus-terms')}">podmínkami Canal+</a> a se <a href="${page('canalplus-privacy')}">zásadami ochrany soukromí</a>.`,
          ),
        },
        {
          name: 'dataSharing',
          mandatory: true,
          consentText: text(
            `Tavelo may pass my subscription number to Canal+ (and nothing else): <a href="${page('canalplus-data')}">what is passed on</a>.`,
            `Tavelo môže odovzdať Canal+ číslo môjho predplatného (a nič iné): <a href="${page('canalplus-data')}">čo sa odovzdáva</a>.`,
            `Tavelo může předat Canal+ číslo mého předplatného (a nic jiného): <a href="${page('canalplus-data')}">co se předává</a>.`,
          ),
        },
        {
          name: 'news',
          mandatory: false,
          consentText: text(
            'Canal+ may send me news about its films and matches.',
            'Canal+ mi môže posielať novinky o filmoch a zápasoch.',
            'Canal+ mi může posílat novinky o filmech a zápasech.',
          ),
        },
      ],
    },
    wizard: (id) => (id === 'canalplus' ? canalplusWizard(image, page, text) : undefined),
    refusalText: (code) => {
      const texts = refusalTexts[code] ?? refusalTexts.OTHER;
      return texts ? textIn(language, texts) : code;
    },
  };
}

function canalplusWizard(
  image: (name: string) => string,
  page: (name: string) => string,
  text: (...texts: Three) => string,
): object[] {
  const buttons = {
    next: { type: 'NEXT', order: 2, name: text('Next', 'Ďalej', 'Další') },
    previous: { type: 'PREVIOUS', order: 1, name: text('Back', 'Späť', 'Zpět') },
    action: {
      type: 'ACTION',
      order: 3,
      name: text('Get the app', 'Stiahnuť aplikáciu', 'Stáhnout aplikaci'),
      externalUrl: page('canalplus-app'),
    },
    startOver: {
      type: 'START_OVER',
      order: 1,
      name: text('Show me again', 'Ukázať znova', 'Ukázat znovu'),
    },
    begin: {
      type: 'BEGIN',
      order: 2,
      name: text('Start watching', 'Začať pozerať', 'Začít sledovat'),
    },
  };
  const slide = (number: number, own: object[]) => ({
    imagePortrait: image(`slide/canalplus-${number}-portrait`),
    imageLandscape: image(`slide/canalplus-${number}-landscape`),
    buttons: own,
  });
  return [
    slide(1, [buttons.next]),
    slide(2, [buttons.previous, buttons.next, buttons.action]),
    slide(3, [buttons.startOver, buttons.begin]),
  ];
}
