/** Only lists that know a limit come page by page. */
export const hasPages = (playlistUrl: string): boolean => playlistUrl.includes('limit=');

const OFFSET = /offset=(\d+)/;

/** Where the address itself begins. */
export const getFirstOffset = (playlistUrl: string): number =>
  Number(OFFSET.exec(playlistUrl)?.[1] ?? 0);

/** The address of the page that begins at `offset`. */
export function getPageUrl(playlistUrl: string, offset: number): string {
  if (!hasPages(playlistUrl)) return playlistUrl;
  return OFFSET.test(playlistUrl)
    ? playlistUrl.replace(OFFSET, `offset=${offset}`)
    : `${playlistUrl}&offset=${offset}`;
}
