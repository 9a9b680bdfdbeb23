import { useState } from 'react';
import { useMinute } from '@/base/time/minuteClock';
import { SECOND } from '@/base/time/units';
import type { Asset } from '../../../guards/asset';

interface LiveInputs {
  item: Pick<Asset, 'startsAt' | 'endsAt' | 'start' | 'end'>;
  progress?: number;
  isLive?: boolean;
  isChannel?: boolean;
}

/** How long the programme lasts; nothing where one end is not known. */
function getSlot({ startsAt, endsAt, start, end }: LiveInputs['item']): number | undefined {
  const begin = startsAt ? startsAt * SECOND : start;
  const finish = endsAt ? endsAt * SECOND : end;
  return begin && finish && finish !== begin ? finish - begin : undefined;
}

/** In which minute an item came with its progress: a rail draws its tiles anew when they come into view. */
const arrivals = new WeakMap<LiveInputs['item'], { progress: number; minute: number }>();

function getArrival(item: LiveInputs['item'], progress: number, minute: number): number {
  const known = arrivals.get(item);
  if (known?.progress === progress) return known.minute;
  arrivals.set(item, { progress, minute });
  return minute;
}

const getThisMinute = (minute: number) => minute;
const getNoMinute = () => 0;

/** The progress as it is by now: what came with the item, and the part of its slot that has passed since. */
export function useLiveProgress({ item, progress = 0, isLive, isChannel }: LiveInputs): number {
  const slot = getSlot(item);
  const isMoving = Boolean(slot && (isLive || isChannel));
  const minute = useMinute(isMoving ? getThisMinute : getNoMinute);

  const arrival = isMoving ? getArrival(item, progress, minute) : minute;
  const came = { progress, slot, isMoving, minute: arrival };
  const [known, setKnown] = useState(came);
  const isKnown = known.progress === progress && known.slot === slot && known.isMoving === isMoving;
  if (!isKnown) setKnown(came);
  const { minute: start } = isKnown ? known : came;
  return slot ? progress + (minute - start) / slot : progress;
}
