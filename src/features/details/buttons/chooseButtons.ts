/*
 * Decides which buttons an item gets and in what order. The kind of item, the time and the rights
 * of the viewer become a few flags, and a table pairs each button with its condition. Filtering
 * keeps the order of the table, so moving a row moves the button. Some buttons have two rows, to
 * stand in a different place for another kind of item.
 */
import { APP_CONSTANTS } from '@/base/constants';
import { type ItemModel, ProgramModel } from '@/models/items';
import { ON_DEMAND_CHANNEL } from '@/models/items/programMetaData';
import {
  isEpisode,
  isLiveTv,
  isRecording,
  isSeason,
  isSeries,
  isVod,
} from '@/models/rules/assetHelpers';
import {
  getRecordingForItem,
  hasRecordingData,
  RECORDING_STATUS,
} from '@/models/rules/recordingHelpers';
import { isUserFreemium, type UserData } from '@/state/manager';
import { isPartner } from '../item/fetchDetails';
import { getPlatform } from '../partner';

export type DetailButton =
  | 'upgrade'
  | 'partnerUpsell'
  | 'record'
  | 'restart'
  | 'showtimes'
  | 'trailer'
  | 'partnerBadge'
  | 'availability';

interface ChooseInput {
  item: ItemModel;
  now: number;
  hasPackage: boolean;
  userData: UserData | undefined;
  hasTrailer: boolean;
  isUpsellSceneExternal: boolean;
  /** What tiles and the guide hand over does not tell yet whether it can be recorded. */
  isComplete: boolean;
}

/**
 * Anything but a ProgramModel has neither right. Before the item is complete, a program outside
 * the on-demand channel counts as recordable, which keeps room for the button.
 */
function getRights(item: ItemModel, now: number, isComplete: boolean) {
  if (!(item instanceof ProgramModel)) return { isRecordable: false, isOnAir: false };
  const isOnDemandChannel = item.getChannelType() === ON_DEMAND_CHANNEL;
  // Both ends are excluded: from 100 to 200 a program is on air at 101 and 199, but not at 100 or
  // 200.
  return {
    isRecordable: isComplete
      ? item.isRecordable(now) || hasRecordingData(item)
      : !isOnDemandChannel,
    isOnAir: item.getStartTime() < now && now < item.getEndTime(),
    isOnDemandChannel,
  };
}

export const getAvailableUntil = (item: ItemModel): number | undefined => {
  const { data } = getRecordingForItem(item as ProgramModel);
  // Some back ends send null for a recording that stays.
  return (data?.status === RECORDING_STATUS.DONE && data.validTo) || undefined;
};

/** What the viewer can do with the item beside playing it, from top to bottom. */
export function chooseButtons({
  item,
  now,
  hasPackage,
  userData,
  hasTrailer,
  isUpsellSceneExternal,
  isComplete,
}: ChooseInput): DetailButton[] {
  const isVoyo = getPlatform(item) === APP_CONSTANTS.PLATFORMS.VOYO;
  // With an end at 200 the program has ended at 200 and is still to come at 199, so "to come"
  // includes what is on air.
  const hasEnded = isLiveTv(item) && (item as ProgramModel).getEndTime() <= now;
  const isToCome = isLiveTv(item) && !hasEnded;
  const { isRecordable, isOnAir, isOnDemandChannel } = getRights(item, now, isComplete);
  // Needs a user who is not freemium. An existing recording passes even if it can no longer be
  // recorded, so that it can be deleted.
  const mayRecord =
    Boolean(userData) && !isUserFreemium(userData) && (isRecording(item) || isRecordable);
  const isOfSeries = isSeries(item) || isSeason(item) || isEpisode(item);

  // A recordable program on air gives record, restart, showtimes; once ended, record and
  // showtimes.
  const buttons: [DetailButton, boolean][] = [
    ['upgrade', isVod(item) && !isVoyo && !hasPackage],
    ['partnerUpsell', isVod(item) && isVoyo && isUpsellSceneExternal],
    ['record', isToCome && mayRecord],
    ['restart', isToCome && isOnAir],
    ['showtimes', isToCome && !isOnDemandChannel],
    ['trailer', isVod(item) && hasTrailer],
    ['partnerBadge', isPartner(item)],
    ['record', (hasEnded || isRecording(item)) && mayRecord],
    ['showtimes', hasEnded],
    ['trailer', isOfSeries && hasTrailer],
    ['availability', getAvailableUntil(item) !== undefined],
  ];
  return buttons.filter(([, isShown]) => isShown).map(([button]) => button);
}
