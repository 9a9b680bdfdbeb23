import assert from 'node:assert/strict';
import { globSync, readFileSync } from 'node:fs';
import { describe, it } from 'node:test';
import { createCatalogue } from './catalogue.ts';
import { createCms } from './cms/index.ts';
import { createDocuments } from './documents.ts';

const NOW = Date.parse('2024-03-05T19:15:00.000Z');
const BASE = 'http://localhost:8787';
const LANGUAGES = ['en', 'sk', 'cs'] as const;

const textsOf = (language: (typeof LANGUAGES)[number]) =>
  new Map(createDocuments(BASE, language).strings.map(({ id, value }) => [id, value]));

describe('the texts', () => {
  it('hold their marks in every language', () => {
    const link = /<a href="https:/;
    const marks: [key: string, ...marks: RegExp[]][] = [
      ['SETTINGS.FAV_CHNLS_SAVE_CHANGES_TXT', /""/],
      ['SETTINGS.FAVOURITE_CHANNELS_COPY_TXT', /XXX/],
      ['PARTNER.VOYO.PACKAGE1_TRIAL_DESCRIPTION1_MOBILES', /\{0\}/, /\{1\}/, /\{2\}/],
      ['PARTNER.VOYO.PACKAGE1_DESCRIPTION_MOBILES', /\{0\}.*\{1\}/],
      ['PARTNER.VOYO.PACKAGE2_DESCRIPTION_MOBILES', /\{0\}/],
      ['PARTNER.CANALPLUS.ABOUT.IMG_URL_MOBILES', /^http:\/\/localhost:8787\/images\/.+\.png$/],
      ['PARTNER.CANALPLUS.ABOUT.IMG_URL_TABLET_WEB', /^http:\/\/localhost:8787\/images\/.+\.png$/],
      ['PARTNER.CANALPLUS.CONSENTS.CONSENT1_DESCRIPTION_MOBILES', link],
      ['CONSENTS.MAIN_POPUP_DESCRIPTION_MOBILES', link],
      ['PARTNER.VOYO.LAUNCH_APP_MARKETING_OPTOUT_MOBILES', /\[.+\]\(https:.+\)/],
      ['SUBSCRIPTION..MANAGE_ACCOUNT_TITLE_MOBILES', /./],
      ['password_short', /6/],
    ];
    for (const language of LANGUAGES) {
      const texts = textsOf(language);
      for (const [key, ...expected] of marks)
        for (const mark of expected)
          assert.match(texts.get(key) ?? '', mark, `${key} in ${language}`);
      for (const [key, value] of texts)
        assert.ok(value.trim() !== '' && !value.includes('{base}'), `${key} in ${language}`);
    }
  });

  it('include every key that the app names', () => {
    const keys = [...textsOf('en').keys()];
    // Many are named far from where they are shown: what looks like a key counts, wherever it stands.
    const named = /['"`]([A-Z][A-Z\d_]*\.(?:\$\{[^}]*\}|[^\s'"`])+)['"`]/g;
    const given = /\b(?:t|translateOr)\(\s*'([A-Z][^\s']*)'/g;
    const isSource = (file: string) => !/\.test\.|gallerySamples|^src\/kit\/texts/.test(file);
    // What a key puts together while the app runs may be anything.
    const isKnown = (key: string) => {
      const pattern = key.replaceAll('.', '\\.').replace(/\$\{[^}]*\}/g, '.*');
      return keys.some((known) => new RegExp(`^${pattern}$`).test(known));
    };
    const unknown = globSync('src/**/*.{ts,tsx}')
      .filter(isSource)
      .flatMap((file) => {
        const source = readFileSync(file, 'utf8');
        const found = [...source.matchAll(named), ...source.matchAll(given)].map(
          ([, key = '']) => key,
        );
        return found.filter((key) => !isKnown(key)).map((key) => `${key} in ${file}`);
      });
    assert.deepEqual([...new Set(unknown)], []);
  });

  it('include every key that the service’s own records name', () => {
    const catalogue = createCatalogue({ size: 'tiny', seed: 1, zone: 'Europe/Bratislava' });
    const accounts = catalogue.accountNames.map((name) => catalogue.account(name, NOW));
    const named =
      JSON.stringify([accounts, createDocuments(BASE, 'en').nativeConsents({})]).match(
        /DEMO\.[\w.]+/g,
      ) ?? [];
    assert.ok(named.length > 10);
    const texts = textsOf('en');
    for (const key of named) assert.ok(texts.has(key), key);
  });
});

describe('the CMS documents', () => {
  interface Entry {
    slug: string;
    type: string;
    label: string;
    reference: string | null;
    items: Entry[];
  }

  it('have a page behind every menu entry, with as many home rows as the size says', () => {
    for (const [size, rows] of [
      ['tiny', 12],
      ['default', 17],
      ['large', 32],
    ] as const) {
      const cms = createCms(createCatalogue({ size, seed: 1, zone: 'Europe/Bratislava' }));
      const menus = cms.menus('sk') as { label: string; items: Entry[] }[];
      for (const entry of menus.flatMap((menu) =>
        menu.items.flatMap((item) => [item, ...item.items]),
      )) {
        if (entry.reference === null || entry.type === 'external') continue;
        const page = cms.page(entry.reference, 'sk', NOW);
        assert.ok(page, entry.slug);
        if (entry.slug === 'home') assert.equal(page.length, rows);
      }
      const tabs = menus.flatMap((menu) => menu.items).flatMap((item) => item.items);
      assert.equal(tabs.find((tab) => tab.slug === 'free-sport')?.label, 'Športové');
    }
  });

  it('name welcome screens that exist', () => {
    const cms = createCms(createCatalogue({ size: 'tiny', seed: 1, zone: 'Europe/Bratislava' }));
    const { features } = cms.configuration(BASE) as {
      features: { welcomeScreens: { screens: { welcomeScreenId: string }[] } };
    };
    const names = features.welcomeScreens.screens.map(
      ({ welcomeScreenId }) =>
        (cms.welcomeScreen(welcomeScreenId, BASE) as { name: string } | undefined)?.name,
    );
    assert.deepEqual(names, ['SK', 'EN']);
    assert.equal(cms.welcomeScreen('unknown', BASE), undefined);
  });
});
