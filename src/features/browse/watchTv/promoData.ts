import { MINUTE } from '@/base/time/units';
import { t } from '@/base/translations';
import type { ProgramModel } from '@/models/items';
import type { EpgCategory } from '@/models/records/home';
import { getAssetImageUrl, getItemStartTime } from '@/models/rules/assetHelpers';
import {
  filterOutAdultItemsByCategories,
  getParentalRatingByModel,
  isContentBlocked,
  isContentHidden,
  isContentLocked,
  type ParentalLockConfig,
} from '@/models/rules/parentalControlRules';
import type { PromoData as BannerData } from '@/ui';

/** What a banner shows of a programme. */
export interface PromoData extends BannerData {
  item: ProgramModel;
}

/** Time for the next programme to take the place of one that has ended. */
const GRACE = MINUTE / 2;

/**
 * The first programmes that the viewer may see and that are still on. One that looked ended when the
 * back end named it (`confirmedAt`) is on all the same: the device's clock is ahead.
 */
export const choosePromos = (
  programs: ProgramModel[],
  count: number,
  categories: readonly EpgCategory[],
  lock: ParentalLockConfig,
  now: number,
  confirmedAt = 0,
): ProgramModel[] =>
  filterOutAdultItemsByCategories(programs, categories, lock)
    .filter((program) => {
      const end = program.getEndTime();
      const hasEnded = end + GRACE <= now && end > confirmedAt;
      return !hasEnded && !isContentHidden(program.isAdult(), lock);
    })
    .slice(0, count);

export function createPromoData(
  item: ProgramModel,
  lock: ParentalLockConfig,
  progress: number,
): PromoData {
  const { data } = item;
  const isAdultLocked = isContentLocked(item.isAdult(), lock);
  return {
    item,
    isAdultLocked,
    isBlocked: isContentBlocked(getParentalRatingByModel(item), lock),
    header: isAdultLocked ? '' : item.getCategory(),
    title: isAdultLocked ? t('COMMON.LOCKED_ADULT_CONTENT') : item.getTitle(),
    subTitle:
      data.channelname && data.start ? `${data.channelname} | ${getItemStartTime(data)}` : '',
    imageUrl: isAdultLocked ? '' : getAssetImageUrl(item, 'PREVIEW'),
    progress,
  };
}
