/** A row with this label shows the user's recordings, whatever its address. */
export const RECORDINGS_LABEL = 'RECORDINGS.MY_RECORDINGS';

export type PlaylistType =
  | 'canalplus'
  | 'promo'
  | 'recording'
  | 'recording_archive'
  | 'recording_planned'
  | 'series'
  | 'tv'
  | 'tv-channels'
  | 'tv-continue'
  | 'tv-today-prime'
  | 'tv-yesterday-prime'
  | 'up-next'
  | 'vod'
  | 'voyo';

// The first entry whose texts all stand in the address decides, so narrower ones come first.
const ADDRESS_TEXTS: readonly (readonly [PlaylistType, ...string[]])[] = [
  ['tv-today-prime', 'PRIMETIME'],
  ['tv-today-prime', 'today_time'],
  ['tv-yesterday-prime', 'yesterday_time'],
  ['tv', 'television/epg'],
  ['up-next', 'television/channels', 'queryScope=NEXT'],
  ['tv-channels', 'television/channels'],
  ['tv-continue', 'v2/television/continue-watching'],
  ['vod', 'vod/movies'],
  ['promo', 'vod/promos'],
  ['series', 'vod/series'],
  ['recording_planned', '/recordings?planned=true'],
  ['recording_archive', '/recordings?planned=false'],
  ['recording', '/recordings'],
  ['voyo', 'vod/voyo'],
  ['canalplus', 'vod/canalplus'],
];

/** What a row's address fills it with. */
export function getPlaylistType(url: string, label?: string): PlaylistType {
  if (label === RECORDINGS_LABEL) return 'recording';
  const match = ADDRESS_TEXTS.find(([, ...texts]) => texts.every((text) => url.includes(text)));
  if (!match) throw new Error('fetchPlaylist error: unknown playlist type (url)');
  return match[0];
}
