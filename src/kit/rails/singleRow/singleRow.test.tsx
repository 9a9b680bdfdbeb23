/*
 * Draws rails with a renderer that records its calls, and checks what the tiles are handed as well
 * as list building, the sizes of recycling cells and the texts under a rail. Cases about tiles go
 * through `drawTiles`, which returns the recorded props in the order of the calls; `drawTile`
 * narrows this to a rail of one film. Icon font and English texts are loaded before the first
 * case, so that labels such as "Show all" can be matched as plain text.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import i18next from 'i18next';
import { initReactI18next } from 'react-i18next';
import { ScrollView, Text } from 'react-native';
import { ASSET_TYPE } from '../../constants/modelEnums';
import type { PageSection } from '../../guards/pageSection';
import { ActivityIndicator } from '../../primitives/ActivityIndicator';
import { hasGlyph } from '../../runtime/iconFonts';
import { i18nVeboDefault } from '../../texts/i18nConfig';
import { messageFormat } from '../../texts/messageFormat';
import Main, { Layout, View as SingleRow, SingleRowTextUnderRow } from '.';
import { getRailKeys, type RailItem, transformItems } from './railItem';
import type { SingleRowProps } from './SingleRow';
import type { RailTileProps } from './useSingleRowItem';

beforeAll(async () => {
  // Drawn at once from then on.
  await hasGlyph('materialIcons', 'chevron-right');
  // Awaited before any case runs, since the expected titles and durations below are English texts.
  await i18next
    .use(messageFormat)
    .use(initReactI18next)
    .init({ ...i18nVeboDefault, lng: 'en' });
});

/**
 * `changes` comes last, so a case can replace the id, type or title as well as add fields.
 */
const makeFilm = (index: number, changes: Partial<RailItem> = {}): RailItem => ({
  id: `film ${index}`,
  type: ASSET_TYPE.MOVIE,
  title: `Film ${index}`,
  ...changes,
});
const films = (count: number) => Array.from({ length: count }, (_, index) => makeFilm(index));

/** What the rail gives its tiles. */
function drawTiles(props: Partial<SingleRowProps>, section: PageSection): RailTileProps[] {
  // Filled while the rail draws. The same array keeps growing when the list draws more later,
  // which the case on scrolling depends on.
  const tiles: RailTileProps[] = [];
  const keep: SingleRowProps['renderPackshot'] = (tile) => {
    // A tile that is drawn twice is recorded twice, so the length counts calls and not items.
    tiles.push(tile);
    return <Text>{tile.title}</Text>;
  };
  render(<SingleRow title="Films" section={section} renderPackshot={keep} {...props} />);
  return tiles;
}
/**
 * Lays the given fields over film 0 and returns the first tile, so that a case names just what it
 * is about.
 */
const drawTile = (item: Partial<RailItem>, section: PageSection = {}, props = {}) =>
  drawTiles(props, { ...section, items: [makeFilm(0, item)] })[0] as RailTileProps;

test('tiles of the editors stand at both ends, those at the end in reverse order', () => {
  const additionalItems = [
    { title: 'A', position: 'start' },
    { title: 'B', position: 'end' },
    { title: 'C', position: 'start' },
    { title: 'D', position: 'end' },
    { title: 'nowhere' },
    { title: '', position: 'end' },
  ];
  // The limit of 2 cuts the three films to two, and the last argument adds the "See-all" entry
  // after everything else. The end tiles B, D and the untitled one come out reversed: untitled, D,
  // B. The untitled one goes by the id "0", and the tile without a position is left out.
  const list = transformItems({ items: films(3), additionalItems }, 2, true);
  expect(list.map(({ id }) => id)).toEqual([
    'A',
    'C',
    'film 0',
    'film 1',
    '0',
    'D',
    'B',
    'See-all',
  ]);
  // Keys must differ within a list, so the second "A" becomes "A 1" while the first keeps its id.
  expect(getRailKeys([{ id: 'A' }, { id: 'B' }, { id: 'A' }])).toEqual(['A', 'B', 'A 1']);
});

test('a list that is too long ends in a way to all of it, as do title and chevron', () => {
  const onSeeAllItemPress = jest.fn();
  const onItemPress = jest.fn();
  const section = { items: films(4) };
  const open = (itemLimit: number, props = {}) =>
    drawTiles({ itemLimit, onSeeAllItemPress, onItemPress, ...props }, section);

  // The limit counts films and not the tile that leads to the rest: four films with a limit of 3
  // make four tiles. That last tile has no icon, although the callback would give one for any
  // item.
  const tiles = open(3, { getActionIcon: () => 'play' });
  expect(tiles.map(({ title, actionIcon }) => [title, actionIcon])).toEqual([
    ['Film 0', 'play'],
    ['Film 1', 'play'],
    ['Film 2', 'play'],
    ['Show all', undefined],
  ]);
  // Title, chevron and last tile are three ways to the same callback, and each hands over the
  // section itself, uncut.
  fireEvent.press(screen.getByText('Films'));
  fireEvent.press(screen.getByLabelText('Show all: Films'));
  tiles.at(-1)?.onPress?.({});
  expect(onSeeAllItemPress.mock.calls).toEqual([[section], [section], [section]]);
  // An ordinary tile hands over its item instead. One call in total also shows that the three
  // presses above did not reach this callback.
  tiles[0]?.onPress?.({});
  expect(onItemPress.mock.calls).toEqual([[section.items[0]]]);

  // Four films fit a limit of 4 exactly, so there is nothing more to show and no extra tile.
  expect(open(4)).toHaveLength(4);
  // Without the way to all of it the list is still cut to three. `screen` refers to the latest
  // render, so the next check looks at this rail.
  expect(open(3, { showSeeAll: false })).toHaveLength(3);
  expect(screen.queryByLabelText('Show all: Films')).toBeNull();
});

const broadcastMetadata = { label: 'News', still: 'news.jpg' };
const pictures = { heroPortrait: 'hero.jpg', still: 'still.jpg' };
const channel = { type: ASSET_TYPE.CHANNEL };
const episode = { type: ASSET_TYPE.EPISODE, subtitle: 'given' };
const clip = { type: ASSET_TYPE.CLIP, subtitle: 'given' };
/**
 * Months count from zero in `Date.UTC`, so 5 is June. The full hour lets the test below expect
 * ":00" at any whole-hour offset from UTC.
 */
const noon = Date.UTC(2026, 5, 1, 12);

// A row holds its name, the changes to film 0, the section and the props to expect. Some values
// are worked out: 900 of 3600 seconds watched is 0.25, and 5400 seconds is 1 h 30 m. Season 0
// counts as no season, so the given subtitle stays.
test.each<[string, Partial<RailItem>, PageSection, Partial<RailTileProps>]>([
  ['a poster', pictures, { display: 'portrait' }, { image: 'hero.jpg', packshotWidth: 102 }],
  ['a still', pictures, { display: 'landscape' }, { image: 'still.jpg', packshotWidth: 156 }],
  ['a size of its own', { packshotWidth: 300 }, {}, { packshotWidth: 300, packshotHeight: 88 }],
  [
    'what a channel shows',
    { ...channel, broadcastMetadata },
    {},
    { title: 'News', image: 'news.jpg' },
  ],
  ['a channel that tells nothing of it', channel, {}, { title: 'Film 0', time: undefined }],
  ['a label', { title: '', label: 'Label' }, {}, { title: 'Label' }],
  [
    'how far it was watched',
    { continueWatchingOffset: 900, duration: 3600 },
    {},
    { progress: 0.25 },
  ],
  ['an episode', { ...episode, seasonNumber: 2, episodeNumber: 5 }, {}, { subtitle: 'S2 E5' }],
  [
    'an episode of no season',
    { ...episode, seasonNumber: 0, episodeNumber: 5 },
    {},
    { subtitle: 'given' },
  ],
  [
    'an episode of a podcast',
    { ...episode, seasonNumber: 2, episodeNumber: 5, seriesType: 'podcast', podcastName: 'Pod' },
    {},
    { subtitle: 'Pod' },
  ],
  ['a clip', { ...clip, duration: 5400 }, {}, { subtitle: '1 h 30 m' }],
  ['a clip of unknown length', clip, {}, { subtitle: 'given' }],
])('a tile shows %s', (_name, item, section, expected) => {
  // Compares just the props that the row names; the tile has many others.
  expect(drawTile(item, section)).toMatchObject(expected);
});

test('times in seconds and in milliseconds read the same', () => {
  const broadcast = { type: ASSET_TYPE.BROADCAST, isLive: true };
  // Both tiles describe the same hour: this one in seconds under `startsAt` and `endsAt`, the next
  // in milliseconds under `start` and `end`.
  const inSeconds = drawTile({ ...broadcast, startsAt: noon / 1000, endsAt: noon / 1000 + 3600 });
  const inMilliseconds = drawTile({ ...broadcast, start: noon, end: noon + 3_600_000 });
  expect(inSeconds.time).toMatch(/^\d\d:00 - \d\d:00$/);
  expect(inMilliseconds.time).toBe(inSeconds.time);
});

test('what is blocked has no button, and the channel that plays is marked', () => {
  const getActionIcon = jest.fn(() => 'play');
  const section: PageSection = { actionForAllItems: 'player' };
  expect(drawTile({}, section, { getActionIcon }).actionIcon).toBe('play');
  // The action of the section is passed on as the second argument, so that the callback can choose
  // an icon by it.
  expect(getActionIcon).toHaveBeenCalledWith(expect.anything(), 'player');
  const blocked: RailItem['blocked'] = [{ reason: 'SUBSCRIPTION' }];
  // The callback would still answer "play", so an undefined icon shows that the block takes
  // precedence.
  expect(drawTile({ blocked }, section, { getActionIcon }).actionIcon).toBeUndefined();

  const channelData = [{ data: { channelId: '7' } }];
  // The id comes from the first entry of `channelData` and is compared as it is, string with
  // string.
  const isActive = (active: string) => drawTile({ channelData }, {}, { active }).active;
  expect([isActive('7'), isActive('8')]).toEqual([true, false]);
});

test('a rail without items yet keeps its place; one whose renderer draws nothing stays whole', () => {
  // A section with no `items` at all counts as still loading and shows the indicator.
  render(<SingleRow section={{}} />);
  expect(screen.UNSAFE_getByType(ActivityIndicator)).toBeTruthy();
  // Here the items exist and the renderer returns nothing, which must neither throw nor bring the
  // indicator back.
  render(<SingleRow section={{ items: films(2) }} renderPackshot={() => undefined} />);
  expect(screen.UNSAFE_queryByType(ActivityIndicator)).toBeNull();
});

test('tiles that come into view leave the others alone', () => {
  jest.useFakeTimers();
  // The test renderer measures nothing, so the list is told that each cell is 80 wide. Forty of
  // them make the 3200 that is reported as content width below.
  const getItemLayout = (_items: unknown, index: number) => ({
    length: 80,
    offset: 80 * index,
    index,
  });
  const tiles = drawTiles({ flatListProps: { getItemLayout } }, { items: films(40) });
  // The number of tiles in the first batch, read before any layout or scroll event.
  const first = tiles.length;
  const list = screen.UNSAFE_getByType(ScrollView);
  // The list works out which cells are near the view from these three events together: the view is
  // 400 wide, the content 3200, and the scroll moves it by 200.
  fireEvent(list, 'layout', { nativeEvent: { layout: { width: 400, height: 200 } } });
  fireEvent(list, 'contentSizeChange', 3200, 200);
  fireEvent.scroll(list, {
    nativeEvent: {
      contentOffset: { x: 200, y: 0 },
      contentSize: { width: 3200, height: 200 },
      layoutMeasurement: { width: 400, height: 200 },
    },
  });
  // The list draws further cells in batches behind a timer, so the clock has to move, inside
  // `act`, before there is anything to count.
  act(() => jest.advanceTimersByTime(1000));
  jest.useRealTimers();
  expect(tiles.length).toBeGreaterThan(first);
  // As many different ids as calls means that no tile was drawn a second time.
  expect(new Set(tiles.map(({ id }) => id)).size).toBe(tiles.length);
});

test('the entry of the package knows which tiles play at once', () => {
  const section: PageSection = { items: films(1), actionForAllItems: 'player' };
  const showIcon: SingleRowProps['renderPackshot'] = ({ actionIcon }) => <Text>{actionIcon}</Text>;
  // The caller's function would give "delete", so finding "play" shows that the entry chooses the
  // icon itself for a section whose action is "player".
  render(<Main section={section} renderPackshot={showIcon} getActionIcon={() => 'delete'} />);
  expect(screen.getByText('play')).toBeTruthy();
});

test('texts under a rail tell nothing of what is hidden', () => {
  const item = makeFilm(0, { ...episode, episodeNumber: 3, description: 'Who did it' });
  const draw = (focusedItem: RailItem) =>
    render(
      <SingleRowTextUnderRow theme={undefined} focusedItem={focusedItem} episodeNumberOnTitle />,
    );
  draw(item);
  expect(screen.getByText('3. Film 0')).toBeTruthy();
  expect(screen.getByText('Who did it')).toBeTruthy();
  // The episode number stays, while the title gives way to the blocked text and the description
  // disappears.
  draw({ ...item, isAdult: true });
  expect(screen.getByText('3. Blocked Content')).toBeTruthy();
  expect(screen.queryByText('Who did it')).toBeNull();
});

test('cells of recycling lists', () => {
  const size = { packshotWidth: 100, packshotHeight: 200 };
  const widths = (type: number) =>
    [0, 1].map((index) => Layout.getLayoutProvider(type, size).getCellSize(index).width);
  expect(widths(0)).toEqual([137, 137]);
  expect(widths(3)).toEqual([242, 137]);
  expect(widths(9)[0]).toBe(Layout.getWindowWidth());
});
