/** Addresses of the rows, relative to the middleware: without a leading "/", which the base adds. */

const CATEGORIES = { films: 1, documentaries: 2, sport: 3 } as const;
type CategoryName = keyof typeof CATEGORIES;

const GENRES = {
  drama: 11,
  comedy: 12,
  thriller: 13,
  adventure: 14,
  family: 15,
  romance: 16,
  scienceFiction: 17,
  nature: 21,
  history: 22,
  culture: 23,
} as const;
type GenreName = keyof typeof GENRES;

const PAGING = 'limit=20&offset=0&getTotalCount=true';

function makeFilter(category: CategoryName, genres: readonly GenreName[]): string {
  const conditions = [`categories.id==${CATEGORIES[category]}`];
  if (genres.length)
    conditions.push(`categories.genres.id=in=(${genres.map((name) => GENRES[name]).join(',')})`);
  return encodeURIComponent(conditions.join(';'));
}

export const makeFilms = (category: CategoryName, ...genres: GenreName[]) =>
  `vod/movies?${PAGING}&filter=${makeFilter(category, genres)}&sorting=publishDate:DESC`;

export const makeSeries = (category: CategoryName, ...genres: GenreName[]) =>
  `vod/series?${PAGING}&filter=${makeFilter(category, genres)}`;

const EPG = 'v2/television/epg?filter=';
const MAIN_CHANNELS = 'channel.id=in=(1,2,4,9)';

export const PLAYLISTS = {
  liveNow: 'v2/television/channels?list=LIVE&limit=15&offset=0',
  mainChannels:
    'v2/television/channels?list=LIVE&channelIds=1&channelIds=2&channelIds=4&channelIds=9&queryScope=LIVE',
  upNext: 'v2/television/channels?list=LIVE&limit=15&offset=0&queryScope=NEXT',
  continueWatching: 'v2/television/continue-watching',
  tonight:
    `${EPG}${MAIN_CHANNELS};startTime=ge=<today_time@05:50,11:50,17:50,19:50,23:50>` +
    ';startTime=le=<today_time@06:10,12:10,18:10,20:10,00:10>;duration>=1800',
  lastNight:
    `${EPG}${MAIN_CHANNELS};startTime=ge=<yesterday_time@20:00>` +
    ';startTime=le=<yesterday_time@22:30>;duration>=2100',
  recorded: 'v2/television/recordings?planned=false&platform=go',
  planned: 'v2/television/recordings?planned=true&platform=go,iptv',
  setTopBox: 'v2/television/recordings?planned=false&platform=iptv',
  voyo: 'vod/voyo/carousels/8',
  canalPlus: 'vod/canalplus/carousels/2',
} as const;
