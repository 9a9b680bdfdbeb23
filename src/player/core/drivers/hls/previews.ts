import { SECOND, secondsToMilliseconds } from '@/base/time/units';
import type { PlayerThumbnail } from '../../types';
import { fetchPlaylist, type Playlist, readAttributes, readLines, resolveUrl } from './attributes';

/** One image with several pictures, row by row. */
interface PreviewSheet {
  url: string;
  start: number;
  end: number;
  width: number;
  height: number;
  columns: number;
  rows: number;
  /** How long each picture stands for. */
  pictureLength: number;
}

const readPair = (text = ''): [number, number] => {
  const [first = 0, second = 0] = text.split('x').map(Number);
  return [first, second];
};

function readPreviewSheets({ text, url }: Playlist): PreviewSheet[] {
  const sheets: PreviewSheet[] = [];
  let tiles: Record<string, string> = {};
  let length = 0;
  let start = 0;
  for (const line of readLines(text)) {
    if (line.startsWith('#EXTINF:')) {
      length = secondsToMilliseconds(Number.parseFloat(line.slice('#EXTINF:'.length)));
    } else if (line.startsWith('#EXT-X-TILES:')) {
      tiles = readAttributes(line);
    } else if (!line.startsWith('#')) {
      const [width, height] = readPair(tiles.RESOLUTION);
      const [columns, rows] = readPair(tiles.LAYOUT ?? '1x1');
      const pictureLength =
        secondsToMilliseconds(Number(tiles.DURATION)) || length / (columns * rows);
      sheets.push({
        url: resolveUrl(line, url),
        start,
        end: start + length,
        width,
        height,
        columns,
        rows,
        pictureLength,
      });
      start += length;
    }
  }
  return sheets;
}

function findPreview(sheets: PreviewSheet[], position: number): PlayerThumbnail | null {
  const sheet = sheets.find(({ start, end }) => start <= position && position < end);
  if (!sheet) return null;
  const { width, height, columns, rows, pictureLength } = sheet;
  const last = columns * rows - 1;
  const index = Math.min(last, Math.floor((position - sheet.start) / pictureLength));
  const start = sheet.start + index * pictureLength;
  return {
    url: sheet.url,
    start,
    end: Math.min(sheet.end, start + pictureLength),
    width,
    height,
    imageWidth: width * columns,
    imageHeight: height * rows,
    x: (index % columns) * width,
    y: Math.floor(index / columns) * height,
  };
}

/** A programme on air gets more of them. */
const RENEWAL = 30 * SECOND;

/** The preview pictures of one stream. Nothing is fetched for them before the first is wished for. */
export class HlsPreviews {
  private readonly findUrl: () => Promise<string | undefined>;
  private readonly signal: AbortSignal;
  private sheets: Promise<PreviewSheet[]> | undefined;
  private fetchedAt = 0;

  constructor(findUrl: () => Promise<string | undefined>, signal: AbortSignal) {
    this.findUrl = findUrl;
    this.signal = signal;
  }

  async getPicture(position: number): Promise<PlayerThumbnail | null> {
    const picture = findPreview(await this.getSheets(), position);
    if (picture || Date.now() - this.fetchedAt < RENEWAL) return picture;
    this.sheets = undefined;
    return findPreview(await this.getSheets(), position);
  }

  private getSheets(): Promise<PreviewSheet[]> {
    this.sheets ??= this.fetchSheets().catch((error) => {
      // The next wish asks again.
      this.sheets = undefined;
      throw error;
    });
    return this.sheets;
  }

  private async fetchSheets(): Promise<PreviewSheet[]> {
    this.fetchedAt = Date.now();
    const url = await this.findUrl();
    return url ? readPreviewSheets(await fetchPlaylist(url, this.signal)) : [];
  }
}
