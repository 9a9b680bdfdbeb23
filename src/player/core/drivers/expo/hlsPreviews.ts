import { secondsToMilliseconds } from '@/base/time/units';
import type { PlayerThumbnail } from '../../types';
import { fetchPlaylist, readAttributes, readLines, resolveUrl } from './hlsAttributes';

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

export function readPreviewSheets(text: string, url: string): PreviewSheet[] {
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

export function findPreview(sheets: PreviewSheet[], position: number): PlayerThumbnail | null {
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

export async function fetchPreviewSheets(url: string, signal: AbortSignal) {
  return readPreviewSheets(await fetchPlaylist(url, signal), url);
}
