/** Texts as English, Slovak, Czech. */
export type Three = readonly [en: string, sk: string, cs: string];

/** A television programme that comes back: its title and what the guide says about it. */
export type ShowText = readonly [title: Three, description: Three];

export interface FilmText {
  title: Three;
  description: Three;
  genre: FilmGenre;
  year: number;
  /** Two-letter codes, as the records write them. */
  countries: string;
  minutes: number;
}

export type FilmGenre =
  | 'drama'
  | 'comedy'
  | 'thriller'
  | 'adventure'
  | 'family'
  | 'romance'
  | 'scifi'
  | 'nature'
  | 'history'
  | 'culture'
  | 'football'
  | 'mountains';
