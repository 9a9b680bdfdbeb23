/*
 * Turns a page id into the rows that the page shows, each with a label in the wanted language and
 * a query that fetches its content. createPage finds the page name by its hashed id, runs the
 * builder stored under that name in PAGES, and fills in the defaults of each row. The rows hold
 * queries and no programmes or films; the catalogue is consulted just for the tips of the day and
 * for the length of the home page. The small helpers films, series, genre and programmes keep the
 * paging and filter syntax in one place.
 */
import type { Three } from '../material/types.ts';
import type { Catalogue, Language, Ms } from '../types.ts';
import { textIn } from '../words.ts';
import { documentId, rowId } from './documentId.ts';

/**
 * A row states what differs from the usual: createPage adds "single_row" and "still" where type
 * and display are left out. The playlist is a relative query that reaches the client twice, as
 * playlistId and as the link.
 */
interface Row {
  label: Three;
  playlist: string;
  type?: 'slider' | 'single_row' | 'single_highlight' | 'double_row' | 'grid';
  display?: 'still' | 'poster';
}

/**
 * Number of home rows by catalogue size. The full list has 32, so "large" shows all of it, while
 * "tiny" ends after "Coming in spring" and "default" after "Something new".
 */
const HOME_ROWS = { tiny: 12, default: 17, large: 32 };

/** The service's window for "tonight": the next of these hours, ten minutes either way. */
const PRIME_STARTS = '<today_time@05:50,11:50,17:50,19:50,23:50>';
/**
 * Matches PRIME_STARTS by position: 17:50 there and 18:10 here enclose 18:00. Adding or moving an
 * hour means changing both lists alike.
 */
const PRIME_ENDS = '<today_time@06:10,12:10,18:10,20:10,00:10>';

/**
 * The filter is encoded because it contains "=" and sometimes commas: genre(12) sends
 * categories.genres.id%3D%3D12. An empty filter keeps the parameter but leaves it without a value.
 */
const films = (filter: string) =>
  `vod/movies?limit=20&offset=0&getTotalCount=true&filter=${encodeURIComponent(filter)}&sorting=publishDate:DESC`;
/**
 * Differs from films in that it asks for no particular sorting.
 */
const series = (filter: string) =>
  `vod/series?limit=20&offset=0&getTotalCount=true&filter=${encodeURIComponent(filter)}`;
const genre = (id: number) => films(`categories.genres.id==${id}`);
/**
 * The filter goes in exactly as written, with its time placeholders, so it must not contain "&",
 * which would end the parameter early.
 */
const programmes = (filter: string) => `v2/television/epg?limit=20&offset=0&filter=${filter}`;

/** Yesterday's episode, which plays from the archive, and what comes next on the main channels. */
function tipsOfTheDay(catalogue: Catalogue, now: Ms): string {
  // Days are whole numbers here, so today - 1 below is yesterday.
  const today = catalogue.dayOf(now);
  // The first match on channel 1, or undefined if the series was not on yesterday.
  const harbour = catalogue
    .programmesOfDay(1, today - 1)
    .find((programme) => programme.seriesId === 501);
  // A channel with nothing next adds an empty list, which flatMap removes, so the result may have
  // fewer than five programmes.
  const coming = [1, 4, 5, 9, 16].flatMap(
    (channelId) => catalogue.onAir(channelId, now).next ?? [],
  );
  // Drops a missing harbour and keeps the schedule ids, with yesterday's episode in front when
  // there is one.
  const ids = [harbour, ...coming].flatMap((programme) =>
    programme ? [programme.scheduleId] : [],
  );
  // Ids 7 and 12 would give the filter scheduleId=in=(7,12); as one query for exactly these
  // programmes.
  return programmes(`scheduleId=in=(${ids.join(',')});`);
}

/**
 * Builds the whole list on each call, since the tips depend on the present time. The order is also
 * a ranking: the cut at the end removes rows from the bottom, so a row meant for every catalogue
 * size has to be among the first twelve.
 */
function homeRows(catalogue: Catalogue, now: Ms): Row[] {
  const rows: Row[] = [
    {
      type: 'slider',
      label: ['Don’t miss', 'Nenechajte si ujsť', 'Nenechte si ujít'],
      playlist: films('categories.genres.id=in=(11,14)'),
    },
    {
      label: ['Continue watching', 'Pokračovať v sledovaní', 'Pokračovat ve sledování'],
      playlist: 'v2/television/continue-watching',
    },
    {
      label: ['On now', 'Práve vysielame', 'Právě vysíláme'],
      playlist: 'v2/television/channels?list=LIVE&limit=15&offset=0',
    },
    {
      label: ['Up next', 'Nasleduje', 'Následuje'],
      playlist: 'v2/television/channels?list=LIVE&queryScope=NEXT&limit=15&offset=0',
    },
    {
      label: ['Today at {TIME}', 'Dnes o {TIME}', 'Dnes v {TIME}'],
      playlist: programmes(
        `channel.id=in=(1,2,4,9,5,10,16);startTime=ge=${PRIME_STARTS};startTime=le=${PRIME_ENDS};duration>=1800`,
      ),
    },
    {
      label: ['Yesterday in prime time', 'Včera v hlavnom čase', 'Včera v hlavním čase'],
      playlist: programmes(
        'channel.id=in=(1,2,4,5,13,16);startTime=ge=<yesterday_time@20:00>;startTime=le=<yesterday_time@22:30>;duration>=2100',
      ),
    },
    {
      display: 'poster',
      label: ['New films', 'Nové filmy', 'Nové filmy'],
      // Not those that the slider shows already.
      playlist: films('categories.genres.id=in=(12,13,15,16,17)'),
    },
    {
      type: 'single_highlight',
      label: ['Series for the weekend', 'Seriály na víkend', 'Seriály na víkend'],
      playlist: series(''),
    },
    { label: ['Tips of the day', 'Tipy dňa', 'Tipy dne'], playlist: tipsOfTheDay(catalogue, now) },
    {
      type: 'double_row',
      label: ['Documentaries', 'Dokumenty', 'Dokumenty'],
      playlist: films('categories.id==2'),
    },
    {
      type: 'grid',
      label: ['Everything at once', 'Všetko naraz', 'Všechno najednou'],
      playlist: films(''),
    },
    {
      label: ['Coming in spring', 'Pripravujeme na jar', 'Připravujeme na jaro'],
      playlist: films('categories.id==999'),
    },
    {
      label: ['All series', 'Všetky seriály', 'Všechny seriály'],
      playlist: 'vod/series?offset=0&getTotalCount=true&filter=',
    },
    { label: ['Offers', 'Ponuky', 'Nabídky'], playlist: 'vod/promos?limit=20&offset=0' },
    {
      display: 'poster',
      label: ['From VOYO', 'Z VOYO', 'Z VOYO'],
      playlist: 'vod/voyo/carousels/8?limit=20&offset=0',
    },
    {
      display: 'poster',
      label: ['From Canal+', 'Z Canal+', 'Z Canal+'],
      playlist: 'vod/canalplus/carousels/2?limit=20&offset=0',
    },
    {
      label: ['Something new', 'Niečo nové', 'Něco nového'],
      playlist: 'v3/mosaic?limit=20&offset=0',
    },
    { label: ['A good laugh', 'Na dobrú náladu', 'Pro dobrou náladu'], playlist: genre(12) },
    { label: ['Hold your breath', 'Zatajte dych', 'Zatajte dech'], playlist: genre(13) },
    {
      display: 'poster',
      label: ['For the whole family', 'Pre celú rodinu', 'Pro celou rodinu'],
      playlist: genre(15),
    },
    { label: ['From the heart', 'Od srdca', 'Od srdce'], playlist: genre(16) },
    { label: ['Other worlds', 'Iné svety', 'Jiné světy'], playlist: genre(17) },
    { label: ['Into the wild', 'Do prírody', 'Do přírody'], playlist: genre(21) },
    { label: ['Traces of the past', 'Stopy minulosti', 'Stopy minulosti'], playlist: genre(22) },
    { label: ['On the ball', 'Pri lopte', 'U míče'], playlist: genre(31) },
    {
      label: [
        'Yesterday on all channels',
        'Včera na všetkých staniciach',
        'Včera na všech stanicích',
      ],
      playlist: programmes(
        'startTime=ge=<yesterday_time@20:00>;startTime=le=<yesterday_time@20:40>;duration>=1800',
      ),
    },
    { label: ['Strong stories', 'Silné príbehy', 'Silné příběhy'], playlist: genre(11) },
    { label: ['On the road', 'Na cestách', 'Na cestách'], playlist: genre(14) },
    { label: ['Stage and gallery', 'Javisko a galéria', 'Jeviště a galerie'], playlist: genre(23) },
    { label: ['Up the hill', 'Do kopca', 'Do kopce'], playlist: genre(32) },
    {
      label: ['Documentary series', 'Dokumentárne seriály', 'Dokumentární seriály'],
      playlist: series('categories.id==2'),
    },
    { label: ['All films', 'Všetky filmy', 'Všechny filmy'], playlist: films('categories.id==1') },
  ];
  // slice copes with a limit above the number of rows, so the sizes need not match the list
  // exactly.
  return rows.slice(0, HOME_ROWS[catalogue.size]);
}

/**
 * Holds builders instead of finished rows because the home page needs the catalogue and the time;
 * the other builders ignore both. Both home pages share one builder, yet their row ids differ
 * because createPage puts the page name into them. The keys must agree with the page names used in
 * the menus.
 */
const PAGES: Readonly<Record<string, (catalogue: Catalogue, now: Ms) => Row[]>> = {
  'home-mobiles': homeRows,
  'home-web': homeRows,
  // The finished recordings are split by platform, "go" and "iptv", while the planned ones of both
  // share a row.
  recordings: () => [
    {
      label: ['My recordings', 'Moje nahrávky', 'Moje nahrávky'],
      playlist: 'v2/television/recordings?planned=false&platform=go',
    },
    {
      label: ['Planned', 'Naplánované', 'Naplánované'],
      playlist: 'v2/television/recordings?planned=true&platform=go,iptv',
    },
    {
      label: ['Set-top box', 'Set-top box', 'Set-top box'],
      playlist: 'v2/television/recordings?planned=false&platform=iptv',
    },
  ],
  'movies-and-series': () => [
    {
      type: 'slider',
      label: ['Film of the week', 'Film týždňa', 'Film týdne'],
      playlist: films('categories.id==1'),
    },
    { display: 'poster', label: ['Drama', 'Drámy', 'Dramata'], playlist: genre(11) },
    { label: ['Series', 'Seriály', 'Seriály'], playlist: series('') },
    { display: 'poster', label: ['Comedy', 'Komédie', 'Komedie'], playlist: genre(12) },
    { label: ['Thrillers', 'Trilery', 'Thrillery'], playlist: genre(13) },
    { label: ['Adventure', 'Dobrodružstvo', 'Dobrodružství'], playlist: genre(14) },
    {
      display: 'poster',
      label: ['For the whole family', 'Pre celú rodinu', 'Pro celou rodinu'],
      playlist: genre(15),
    },
    { label: ['Romance', 'Romantika', 'Romantika'], playlist: genre(16) },
    { label: ['Science fiction', 'Sci-fi', 'Sci-fi'], playlist: genre(17) },
  ],
  documentaries: () => [
    {
      type: 'slider',
      label: ['Documentary of the week', 'Dokument týždňa', 'Dokument týdne'],
      playlist: films('categories.id==2'),
    },
    { label: ['Nature', 'Príroda', 'Příroda'], playlist: genre(21) },
    {
      label: ['Nature in episodes', 'Príroda na pokračovanie', 'Příroda na pokračování'],
      playlist: series('categories.id==2'),
    },
    { label: ['History', 'História', 'Historie'], playlist: genre(22) },
    { display: 'poster', label: ['Culture', 'Kultúra', 'Kultura'], playlist: genre(23) },
  ],
  'free-sport': () => [
    {
      type: 'slider',
      label: ['Stories of sport', 'Príbehy športu', 'Příběhy sportu'],
      playlist: films('categories.id==3'),
    },
    { label: ['Football', 'Futbal', 'Fotbal'], playlist: genre(31) },
    { label: ['Mountains and running', 'Hory a beh', 'Hory a běh'], playlist: genre(32) },
  ],
  'watch-tv': () => [
    {
      label: ['On now', 'Práve vysielame', 'Právě vysíláme'],
      playlist: 'v2/television/channels?list=LIVE&limit=15&offset=0',
    },
    {
      label: ['Up next', 'Nasleduje', 'Následuje'],
      playlist: 'v2/television/channels?list=LIVE&queryScope=NEXT&limit=15&offset=0',
    },
  ],
  // A known page without rows: createPage returns an empty list for it, in contrast to undefined
  // for an unknown id.
  settings: () => [],
  // Carousel 8 is the same query as in the row "From VOYO" on the home page, so a change to one
  // usually concerns the other.
  voyo: () => [
    {
      type: 'slider',
      label: ['New on VOYO', 'Novinky na VOYO', 'Novinky na VOYO'],
      playlist: 'vod/voyo/carousels/1?limit=20&offset=0',
    },
    {
      display: 'poster',
      label: ['Most watched', 'Najsledovanejšie', 'Nejsledovanější'],
      playlist: 'vod/voyo/carousels/8?limit=20&offset=0',
    },
  ],
  canalplus: () => [
    {
      display: 'poster',
      label: ['New on Canal+', 'Novinky na Canal+', 'Novinky na Canal+'],
      playlist: 'vod/canalplus/carousels/2?limit=20&offset=0',
    },
  ],
};

/**
 * Leads from the hashed id back to the page name. It is computed once when the module loads, which
 * works because documentId gives the same id for the same name.
 */
const PAGE_NAMES = new Map(Object.keys(PAGES).map((name) => [documentId(name), name]));

/**
 * Returns undefined for an id that belongs to no page, which lets the caller tell it from an empty
 * page. The time is passed in and not read here, so the same arguments describe the same moment
 * throughout.
 */
export function createPage(
  catalogue: Catalogue,
  id: string,
  language: Language,
  now: Ms,
): object[] | undefined {
  const name = PAGE_NAMES.get(id);
  if (name === undefined) return undefined;
  // The row id is made from the page name and the English label, whatever language was asked for,
  // so switching language keeps the ids. Two rows of one page with the same English label would
  // share an id, and rewording that label changes it.
  return PAGES[name]?.(catalogue, now).map(
    ({ label, playlist, type = 'single_row', display = 'still' }) => ({
      id: rowId(`${name} ${label[0]}`),
      label: textIn(language, label),
      type,
      display,
      playlistId: playlist,
      actionForAllItems: 'detail',
      sorting: { field: 'createdAt', order: 'desc' },
      computedPlaylist: null,
      computedPlaylistParameters: null,
      actions: null,
      _links: { href: playlist },
      pinnedItems: [],
      additionalItems: null,
      metadata: { show: true },
    }),
  );
}
