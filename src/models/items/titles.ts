/*
 * Builds the display title of a programme from its name, episode number, episode title and start,
 * following a chosen pattern. Early exits handle items without a start and non-series; after that
 * a switch picks the pattern, and each pattern falls back to the parts that exist.
 */
import { getPlainDate, getPlainDateAndTime } from '@/base/time/digits';

export const TITLE_FORMATS = {
  TITLE: 'TITLE',
  EPISODE: 'EPISODE',
  TITLE_EPISODE: 'TITLE: EPISODE',
  TITLE_NUMBERING_EPISODE: 'TITLE (NUMBER): EPISODE',
  TITLE_NUMBERING: 'TITLE (NUMBER)',
  START_DATE_ONLY: 'DATE',
  NUMBERING_EPISODE: 'NUMBER. EPISODE',
  NUMBERING_ONLY: 'Episode NUMBER',
  START_TIME_ONLY: 'DATE, TIME',
  SERIES_SEASON: 'SERIES - SEASON',
} as const;

export type TitleFormat = (typeof TITLE_FORMATS)[keyof typeof TITLE_FORMATS];

interface TitleInput {
  name: string;
  episodeTitle?: string | null;
  episodeId?: number | string | null;
  /** Time stamp or date text. Without it the title is the name. */
  start?: number | string | null;
}

export interface TitleTranslations {
  /** The word for "episode" in the user's language. */
  Episode?: string;
}

export function formatTitle(
  input: TitleInput,
  format: TitleFormat = TITLE_FORMATS.TITLE_NUMBERING_EPISODE,
  translations: TitleTranslations = {},
  isSeries = true,
): string {
  const { name, start, episodeTitle: episode, episodeId: number } = input;
  // Comes before any format, so even the date formats give the name here. A start of 0 counts as
  // missing.
  if (!start || !isSeries) return name;

  const startTime = () => getPlainDateAndTime(start);
  // Needs both the number and the translated word: 5 with "Episode" gives "Episode 5"; if either
  // is missing, the start date and time stand in.
  const numberOnly = () =>
    number && translations.Episode ? `${translations.Episode} ${number}` : startTime();
  const titleAndEpisode = episode ? `${name}: ${episode}` : name;

  switch (format) {
    case TITLE_FORMATS.TITLE_NUMBERING_EPISODE:
      if (!number) return titleAndEpisode;
      return episode ? `${name} (${number}): ${episode}` : `${name} (${number})`;
    case TITLE_FORMATS.TITLE_NUMBERING:
      return number ? `${name} (${number})` : titleAndEpisode;
    case TITLE_FORMATS.TITLE_EPISODE:
      return titleAndEpisode;
    case TITLE_FORMATS.NUMBERING_EPISODE:
      // Without an episode title, number 5 reads "Episode 5" rather than a bare "5.".
      if (!episode) return numberOnly();
      return number ? `${number}. ${episode}` : episode;
    case TITLE_FORMATS.NUMBERING_ONLY:
      return numberOnly();
    case TITLE_FORMATS.EPISODE:
      return episode || name;
    case TITLE_FORMATS.START_TIME_ONLY:
      return startTime();
    case TITLE_FORMATS.START_DATE_ONLY:
      return getPlainDate(start);
    // TITLE and SERIES_SEASON have no case of their own and end here.
    default:
      return name;
  }
}
