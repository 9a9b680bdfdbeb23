import { path } from './svg.ts';

/** The service's own colours, as the app has them. */
export const BRAND = {
  accent: '#e20074',
  white: '#ffffff',
  grey: '#7c7c7c',
  dim: '#4b4b4b',
  link: '#00a0de',
  gold: '#ffc233',
  green: '#6bb324',
  red: '#e5383b',
} as const;

/** The service's sign, a play button on the move, in a field of 100 x 100. */
export const mark = (colour: string): string =>
  `<g fill="none" stroke="${colour}" stroke-width="9" stroke-linecap="round"><path d="M14 37V63" opacity=".45"/><path d="M29 29V71" opacity=".72"/></g>` +
  path('M50 25V75L88 50Z', colour, `stroke="${colour}" stroke-width="14" stroke-linejoin="round"`);
