import { t } from './t';

interface GrammarKeys {
  readonly singleKey: string;
  /** For 2 and 3. */
  readonly lessThanFourKey: string;
  /** For every other number, 4 included. */
  readonly moreThanFourKey: string;
}

export const episodesGrammarTranslationKeys: GrammarKeys = Object.freeze({
  singleKey: 'COMMON.EPISODE',
  lessThanFourKey: 'COMMON.EPISODES',
  moreThanFourKey: 'COMMON.EPISODES_GRAMMAR',
});

export const seriesGrammarTranslationKeys: GrammarKeys = Object.freeze({
  singleKey: 'COMMON.SEASON',
  lessThanFourKey: 'COMMON.SEASONS',
  moreThanFourKey: 'COMMON.SEASONS_GRAMMAR',
});

/** The count and the word form that it needs; the empty text for none. */
export function getGrammarCountString(count?: number, keys?: GrammarKeys): string {
  if (!count || !keys) return '';
  if (count === 1) return `1 ${t(keys.singleKey)}`;
  const isFew = count > 1 && count < 4;
  return `${count} ${t(isFew ? keys.lessThanFourKey : keys.moreThanFourKey)}`;
}
