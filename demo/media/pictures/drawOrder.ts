/*
 * Turns a picture order into a drawing by choosing which artwork function gets it. Titles and
 * channel logos go straight to theirs. Named pictures pass a chain of tests on folder and words,
 * where the first hit wins, so the order of the tests matters. What passes them all becomes a
 * message with the name's own words as title.
 */
import type { Drawing } from '../../../artwork/drawing/render.ts';
import { drawBackground, drawGuideSwitch } from '../../../artwork/pictures/backgrounds.ts';
import { drawBadge, drawChannelLogo, drawWordmark } from '../../../artwork/pictures/logos.ts';
import { drawMessage, drawPoster, drawStill } from '../../../artwork/pictures/titles.ts';
import { NOTICES, SLIDES } from './messages.ts';
import type { PictureOrder } from './planPicture.ts';

const PACKAGES: Readonly<Record<string, string>> = { 101: 'M', 102: 'L', 201: 'V', 301: 'C+' };
const PARTNERS: Readonly<Record<string, string>> = { voyo: 'VOYO', canalplus: 'Canal+' };
const SERVICE = 'tavelo';
const LANDSCAPE = { width: 1920, height: 1080 };
const PORTRAIT = { width: 1080, height: 1920 };

/**
 * Covers every kind of order, so it needs no default. Whether the result leaves as SVG or pixels
 * is decided by renderPicture.
 */
export function drawOrder(order: PictureOrder): Drawing {
  switch (order.kind) {
    case 'title':
      return order.isPoster ? drawPoster(order.subject) : drawStill(order.subject);
    case 'channelLogo':
      return drawChannelLogo(order.name);
    case 'named':
      return drawNamed(order.folder, order.name);
  }
}

/** From "welcome-en-1-1080x1920" or "about-portrait". */
function sizeOf(name: string): { width: number; height: number } {
  // Two to four digits without a leading zero keep each side between 10 and 9999, so no shape is
  // divided by zero.
  const [, width, height] = /([1-9]\d{1,3})x([1-9]\d{1,3})/.exec(name) ?? [];
  if (width && height) return { width: Number(width), height: Number(height) };
  return /portrait|vert|poster/i.test(name) ? PORTRAIT : LANDSCAPE;
}

/** Pictures that belong to no title: the words of the name tell what they are. */
function drawNamed(folder: string, name: string): Drawing {
  const words = name.toLowerCase().split('-');
  const [first = ''] = words;
  if (folder === 'provider') return drawChannelLogo(name.replaceAll('-', ' '));
  if (folder === 'rating') return drawBadge(name);
  if (folder === 'package') return drawBadge(PACKAGES[name] ?? 'M');
  if (first === 'epg') return drawGuideSwitch(name);
  if (words.includes('badge')) return drawBadge('C+');
  // Stands in a square, in places of 24 points.
  if (name === 'voyo-logo') return drawBadge('V');
  // In the partner folder a single word such as "voyo" is already a logo.
  const isLogo = words.includes('logo') || (folder === 'partner' && words.length === 1);
  if (isLogo) return drawWordmark(PARTNERS[first] ?? SERVICE);

  const { width, height } = sizeOf(name);
  const isPortrait = height > width;
  if (first === 'landing')
    return drawMessage({ title: 'Lighthouse', id: name }, '', width, height, isPortrait);
  if (folder === 'background' || words.includes('background'))
    return drawBackground(name, width, height);
  // "welcome-en-1-1080x1920" gives "welcome-en" and 1, hence index 0. Without such a number, or
  // with one past the end, no message is found and the name itself is used.
  const [, slides = '', number] = /^(.+?)-(\d)(?:-|$)/.exec(name) ?? [];
  const message = folder === 'notice' ? NOTICES[first] : SLIDES[slides]?.[Number(number) - 1];
  if (message)
    return drawMessage(
      message,
      message.text,
      width,
      height,
      folder === 'slide' && isPortrait && message.text !== '',
    );
  // "summer-sale-portrait-1080x1920" becomes "summer sale".
  const title = words.filter((word) => !/portrait|landscape|\d/.test(word)).join(' ');
  return drawMessage({ title, id: name }, '', width, height, isPortrait);
}
