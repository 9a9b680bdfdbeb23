import type { Subject } from '../../../artwork/pictures/titles.ts';
import type { MediaCatalogue } from '../types.ts';

const ADDRESS = /^\/([\w-]{1,40})\/([\w-]{1,80})\.(png|svg|webp|jpg)$/;

/** What to draw, in plain data: it is handed to another process. */
export type PictureOrder = { isVector: boolean } & (
  | { kind: 'title'; subject: Subject; isPoster: boolean }
  | { kind: 'channelLogo'; name: string }
  | { kind: 'named'; folder: string; name: string }
);

/** What an address shows; nothing for those that are to be missing and those that name nothing. */
export function planPicture(path: string, catalogue: MediaCatalogue): PictureOrder | undefined {
  const [, folder = '', name = '', ending] = ADDRESS.exec(path) ?? [];
  if (!folder || folder === 'missing') return undefined;
  const isVector = ending === 'svg';
  const id = Number.parseInt(name, 10);
  switch (folder) {
    case 'programme':
    case 'film':
    case 'series': {
      if (!Number.isSafeInteger(id)) return undefined;
      const item = findTitle(folder, id, catalogue);
      if (!item) return undefined;
      const subject = { title: item.title, genre: item.genre ?? '', id: String(id) };
      return { kind: 'title', subject, isPoster: /poster|vert/i.test(name), isVector };
    }
    case 'logo': {
      const channel = catalogue.channel(id);
      return channel && { kind: 'channelLogo', name: channel.name, isVector };
    }
    default:
      return { kind: 'named', folder, name, isVector };
  }
}

function findTitle(folder: string, id: number, catalogue: MediaCatalogue) {
  if (folder === 'programme') return catalogue.programme(id);
  // Series have their pictures among the films.
  return (folder === 'film' ? catalogue.film(id) : undefined) ?? catalogue.series?.(id);
}
