import { mkdir, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import sharp from 'sharp';
import { svgDocument } from '../drawing/svg.ts';

const ASSETS = join(import.meta.dirname, '../../platformAssets');

export interface Picture {
  /** Path below the folder of the packaged pictures; its ending names the format. */
  file: string;
  width: number;
  height: number;
  body: string;
  /** Width and height that the body is drawn in, when they differ from the picture's. */
  field?: [number, number];
  /** Colours of the palette of a PNG; fewer make smaller files, none keeps all. */
  colours?: number;
  isOpaque?: boolean;
}

const JPEG_QUALITY = 84;

export async function writeAsset(file: string, content: Uint8Array): Promise<void> {
  const target = join(ASSETS, file);
  await mkdir(dirname(target), { recursive: true });
  await writeFile(target, content);
}

export async function writePicture(picture: Picture): Promise<void> {
  const { file, width, height, body, field, colours, isOpaque } = picture;
  let pixels = sharp(Buffer.from(svgDocument(width, height, body, field)), { unlimited: true });
  if (isOpaque) pixels = pixels.removeAlpha();
  const content = file.endsWith('.jpg')
    ? await pixels.jpeg({ quality: JPEG_QUALITY, mozjpeg: true }).toBuffer()
    : await pixels
        .png(colours ? { colours, palette: true, effort: 10, dither: 1 } : { compressionLevel: 9 })
        .toBuffer();
  await writeAsset(file, content);
}
