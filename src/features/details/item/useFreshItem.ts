import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { setAlarm } from '@/base/time/alarm';
import { SECOND } from '@/base/time/units';
import { type ItemModel, ProgramModel } from '@/models/items';
import { appState } from '@/platform/appState';
import { useAppErrorHandler } from '@/state/contexts/appErrorHandler';
import { useStoreApi } from '@/state/store';
import { countsPlays, type FreshDetails, fetchDetails, isKnownWhole } from './fetchDetails';

interface FreshItemOptions {
  /** The details are on the screen. */
  isShown: boolean;
  /** There is nothing to show: the first answer never came, or the item is gone. */
  onGone: () => void;
}

interface Answer extends Omit<FreshDetails, 'offerToCome'> {
  /** What it was asked for. */
  handed: ItemModel;
}

interface Request {
  handed: ItemModel;
  done: Promise<void>;
}

/** Between two attempts to see what the viewer has just changed. */
const REST = 10 * SECOND;

/** Ended, or not even a programme: what was answered before may have changed. */
const isOnAir = (item: ItemModel | undefined) =>
  item instanceof ProgramModel && item.getEndTime() > Date.now();

/**
 * The item that the viewer has opened, as it is now. What is handed over is shown until the first
 * answer, and each answer until the next; only the newest request counts.
 */
export function useFreshItem(handed: ItemModel, { isShown, onGone }: FreshItemOptions) {
  const store = useStoreApi();
  const { setError } = useAppErrorHandler();
  const [answer, setAnswer] = useState<Answer>();
  const latest = useRef<Request>(undefined);
  /** When to ask again after a failure that leaves the item as it was before the viewer's change. */
  const [retryAt, setRetryAt] = useState<number>();
  const known = answer?.handed === handed ? answer : undefined;

  const report = useEffectEvent((error: unknown) => {
    // What is on the screen stays good; nobody has asked to see it anew.
    setError({ error, screenId: 'detail', isToldByPage: known !== undefined });
    if (!known) onGone();
  });
  const leave = useEffectEvent(() => onGone());

  /** What a partner doesn't tell this time stays as it was. */
  const show = (details: Omit<Answer, 'handed'>) =>
    setAnswer((previous) => {
      const last = previous?.handed === handed ? previous : undefined;
      return {
        handed,
        item: details.item,
        playouts: details.playouts ?? last?.playouts,
        entitlements: details.entitlements ?? last?.entitlements,
      };
    });

  function updateItem(isForced = false): Promise<void> {
    const underWay = latest.current;
    // An answer that was asked for before the viewer's change may not know of it.
    if (underWay?.handed === handed && !isForced) return underWay.done;

    const request: Request = { handed, done: Promise.resolve() };
    const isLatest = () => latest.current === request;
    const run = async () => {
      const details = await fetchDetails({
        item: handed,
        viewer: store.getState(),
        mayBeKept: !isForced && isOnAir(known?.item),
      });
      if (!isLatest()) return;
      if (!details) {
        leave();
        return;
      }
      const { offerToCome, ...film } = details;
      show(film);
      if (isForced) setRetryAt(undefined);
      const offer = await offerToCome;
      if (offer && isLatest()) show({ ...film, ...offer });
    };
    const fail = (error: unknown) => {
      if (!isLatest()) return;
      report(error);
      if (isForced) setRetryAt(Date.now() + REST);
    };
    latest.current = request;
    request.done = run()
      .catch(fail)
      .finally(() => {
        if (isLatest()) latest.current = undefined;
      });
    return request.done;
  }

  const isWhole = isKnownWhole(handed);
  const update = useEffectEvent(() => void updateItem());
  // biome-ignore lint/correctness/useExhaustiveDependencies: another item is asked for at once
  useEffect(() => {
    if (isShown && !isWhole) update();
  }, [handed, isWhole, isShown]);
  const retry = useEffectEvent(() => void updateItem(true));
  useEffect(() => {
    if (isShown && retryAt !== undefined) return setAlarm(retryAt, () => retry());
  }, [isShown, retryAt]);
  const isCounted = isShown && countsPlays(handed);
  useEffect(() => {
    if (!isCounted) return;
    // The viewer comes back from the partner, where a film may have been played.
    return appState.subscribe((state) => {
      if (state === 'active') update();
    });
  }, [isCounted]);
  useEffect(
    () => () => {
      latest.current = undefined;
    },
    [],
  );

  return {
    item: known?.item ?? handed,
    /** What depends on the answer can be shown. */
    isComplete: isWhole || known !== undefined,
    playouts: known?.playouts,
    entitlements: known?.entitlements,
    updateItem,
  };
}
