import { Device } from '@/base/device';
import type { MenuEntry } from '@/models/cms/menuEntry';
import { menuPages } from '../featurePages';
import { nameTabs } from './nameTabs';
import { prepareMenuItems } from './prepareMenuItems';
import { SectionTabs } from './SectionTabs';

const prepare = (...items: MenuEntry[]) => prepareMenuItems({ items });

beforeEach(() => Object.assign(Device, { platformString: 'phone' }));

test('a platform item lends its page to its base item and is no section itself', () => {
  const items: MenuEntry[] = [
    { slug: 'watch-tv', label: 'TV', type: 'epg', reference: 'own' },
    { slug: 'watch-tv_extension_tablet', label: 'x', reference: 'lent' },
  ];
  expect(prepare(...items).items).toMatchObject([{ path: 'watch-tv', reference: 'own' }]);
  Object.assign(Device, { platformString: 'tablet' });
  const { routes } = prepare(...items);
  expect([...routes.keys()]).toEqual(['watch-tv']);
  expect(routes.get('watch-tv')?.rootStack.params?.pageOptions).toMatchObject({
    reference: 'lent',
    extendedFrom: 'watch-tv_extension_tablet',
  });
});

test.each<[string, MenuEntry, unknown, Partial<MenuEntry>[] | undefined]>([
  [
    'its only known tab',
    {
      slug: 'my-content',
      type: 'tabs',
      items: [{ slug: 'recordings', type: 'page', label: ' ' }, { slug: 'other' }],
    },
    menuPages.recordings,
    [{ slug: 'recordings', type: 'recordings', parentSlug: 'my-content' }],
  ],
  [
    'the tabs that the app knows, when the CMS names none',
    { slug: 'my-content', type: 'tabs', items: [] },
    SectionTabs,
    [{ slug: 'recordings' }, { slug: 'downloads' }],
  ],
  [
    'settings in place of a text',
    { slug: 'settings', type: 'textPage' },
    menuPages.settings,
    undefined,
  ],
  ['a page of its type', { slug: 'tv', type: 'epg' }, menuPages.epg, undefined],
  ['a CMS page for a type without one', { slug: 'a', type: 'external' }, menuPages.page, undefined],
])('a section shows %s', (_, entry, screen, tabs) => {
  const section = prepare(entry).routes.get(entry.slug)?.rootStack;
  expect(section?.screen).toBe(screen);
  if (tabs) expect(section?.params?.pageOptions.items).toMatchObject(tabs);
});

test.each<[string, MenuEntry, Partial<MenuEntry>]>([
  [
    'of a section without one is that of its only tab',
    { slug: 'videostore', items: [{ slug: 'new', reference: 'films' }] },
    { reference: 'films' },
  ],
  [
    'of a section comes before that of its only tab',
    { slug: 'videostore', reference: 'own', items: [{ slug: 'new', reference: 'films' }] },
    { reference: 'own', items: [{ slug: 'new', reference: 'films' }] },
  ],
  [
    'of tabs that the app adds is that of their section',
    { slug: 'my-content', reference: 'recordings' },
    {
      items: [
        { slug: 'recordings', reference: 'recordings' },
        { slug: 'downloads', reference: 'recordings' },
      ],
    },
  ],
  [
    'of one tab is not that of the others',
    { slug: 'videostore', items: [{ slug: 'new', reference: 'films' }, { slug: 'old' }] },
    {
      reference: undefined,
      items: [
        { slug: 'new', reference: 'films' },
        { slug: 'old', reference: undefined },
      ],
    },
  ],
])('the CMS page %s', (_, entry, expected) => {
  const { params } = prepare(entry).routes.get(entry.slug)?.rootStack ?? {};
  expect(params?.pageOptions).toMatchObject(expected);
});

test('rows keep the order of the CMS, whatever the slugs look like', () => {
  const { items, routes } = prepare(
    { slug: 'b', label: 'Žaláry', icon: 'rewind-2' },
    { slug: '2', icon: 'settings' },
    { slug: '1', icon: 'unheard-of' },
    { slug: 'b', label: 'again' },
  );
  expect(items.map(({ path, title, icon }) => [path, title, icon])).toEqual([
    ['b', 'Žaláry', 'history'],
    ['2', '2', 'nav_settings'],
    ['1', '1', 'film'],
  ]);
  expect([...routes.values()].map(({ title }) => title)).toEqual(['ŽALÁRY', '2', '1']);
});

test('tabs of one label get names of their own', () => {
  const tabs = [
    { slug: 'a', label: 'New' },
    { slug: 'b', label: 'new' },
    { slug: 'c', label: 'Old' },
    { slug: 'd' },
  ];
  expect(nameTabs(tabs).map(({ name, label }) => [name, label])).toEqual([
    ['a', 'NEW'],
    ['b', 'NEW'],
    ['OLD', 'OLD'],
    ['D', 'D'],
  ]);
});

test('the CMS document stays as it came', () => {
  const tab = Object.freeze({ slug: 'new', label: 'New' });
  const items = Object.freeze([Object.freeze({ slug: 'videostore', items: [tab, tab] })]);
  expect(() => prepareMenuItems({ items: items as never })).not.toThrow();
  expect(prepareMenuItems(undefined).items).toEqual([]);
});
