import type { Time } from '@/base/time/digits';
import { toLocaleDateString } from '@/base/time/words';
import { t } from '@/base/translations';
import { ITEM_TYPES } from '../../items/kinds';

export const TitleLengthEnum = Object.freeze({
  SHORT_DATE: 'short-date',
  SHORT_EPISODE: 'short-episode',
  SHORT_SHOW: 'short-show',
  LONG: 'long',
} as const);

type TitleLength = (typeof TitleLengthEnum)[keyof typeof TitleLengthEnum];

interface TvTitleRecord {
  name?: string;
  title?: string;
  episodeId?: number | string;
  episodeTitle?: string;
  start?: Time;
  /** Recordings name their start so. */
  startTime?: Time;
  schedule?: {
    program?: {
      episodeTitle?: string;
      programValue?: { episodeId?: number | string; episodeTitle?: string };
    };
  };
}

/** A programme or a recording; its `data` is read defensively. */
interface TvTitledItem {
  modelType?: string;
  locale?: string;
  data?: TvTitleRecord;
}

const DATE_ONLY: Intl.DateTimeFormatOptions = { year: 'numeric', month: 'numeric', day: 'numeric' };

function getShortShowTitle({ name, title, episodeId }: TvTitleRecord): string {
  const show = name || title || '';
  return episodeId ? `${show} (${episodeId})` : show;
}

function getLongTitle(data: TvTitleRecord): string {
  if (!data.episodeId) return data.name ?? '';
  if (!data.episodeTitle) return getShortShowTitle(data);
  return `${data.name} (${data.episodeId}): ${data.episodeTitle}`;
}

function getStartText(item: TvTitledItem, options?: Intl.DateTimeFormatOptions): string {
  const start = item.data?.start ?? item.data?.startTime;
  return start === undefined ? '' : toLocaleDateString(start, item.locale, options);
}

function getShortEpisodeTitle(item: TvTitledItem): string {
  const { episodeTitle, episodeId, name, schedule } = item.data ?? {};
  const program = schedule?.program;
  const number = episodeId || program?.programValue?.episodeId;
  const date = getStartText(item);
  if (!number) return date;
  const title =
    episodeTitle || program?.programValue?.episodeTitle || program?.episodeTitle || name;
  const episode = title ? `${number}. ${title}` : `${t('COMMON.EPISODE_LONG')} ${number}`;
  const isBroadcast = item.modelType === ITEM_TYPES.TV || item.modelType === ITEM_TYPES.RECORDING;
  return isBroadcast && date ? `${episode} - ${date}` : episode;
}

/** One of the four forms of a television title; without a form, the show and its episode number. */
export function getTvTitle(item: TvTitledItem, form?: TitleLength): string {
  switch (form) {
    case TitleLengthEnum.LONG:
      return getLongTitle(item.data ?? {});
    case TitleLengthEnum.SHORT_EPISODE:
      return getShortEpisodeTitle(item);
    case TitleLengthEnum.SHORT_DATE:
      return getStartText(item, DATE_ONLY);
    default:
      return getShortShowTitle(item.data ?? {});
  }
}
