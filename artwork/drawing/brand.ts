import { path } from './svg.ts';

export const COLOURS = {
  accent: '#E20074',
  accentLight: '#FF3D9E',
  accentDark: '#8E0049',
  black: '#000000',
  surface: '#17131A',
  white: '#FFFFFF',
  text: '#EBEBEB',
  quiet: '#A4A4A4',
  grey: '#7C7C7C',
  dim: '#4B4B4B',
  link: '#00A0DE',
  gold: '#FFC233',
  green: '#6BB324',
  red: '#E5383B',
} as const;

/** The service's sign, a play button on the move, in a field of 100 x 100. */
export const mark = (colour: string): string =>
  `<g fill="none" stroke="${colour}" stroke-width="9" stroke-linecap="round"><path d="M14 37V63" opacity=".45"/><path d="M29 29V71" opacity=".72"/></g>` +
  path('M50 25V75L88 50Z', colour, `stroke="${colour}" stroke-width="14" stroke-linejoin="round"`);
