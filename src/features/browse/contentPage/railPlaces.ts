/** What stands in the place of a rail: its shape, its tiles, or nothing. */
export type Phase = 'waiting' | 'filled' | 'empty';

interface RailInPage {
  key: string;
  phase: Phase;
  height: number;
}

/** Part of the page, from the first rail on. */
export interface ViewedPart {
  top: number;
  bottom: number;
}

export interface Settled {
  phases: Readonly<Record<string, Phase>>;
  /** Empty rails that keep their room until nobody looks. */
  gaps: readonly string[];
}

export const NOTHING_SETTLED: Settled = { phases: {}, gaps: [] };

const isInView = (top: number, bottom: number, view: ViewedPart) =>
  bottom > view.top && top < view.bottom;

/**
 * Which rails without items keep their room. One that would pull up tiles that the viewer looks at
 * stays as a gap until it is out of view. Gives `before` itself where nothing changed.
 */
export function settleRails(
  before: Settled,
  rails: readonly RailInPage[],
  view: ViewedPart,
): Settled {
  const hadRoom = ({ key, phase }: RailInPage) =>
    phase !== 'empty' || before.phases[key] === 'waiting' || before.gaps.includes(key);
  let top = 0;
  const placed = rails.map((rail) => {
    const place = { rail, top, bottom: top + (hadRoom(rail) ? rail.height : 0) };
    top = place.bottom;
    return place;
  });
  const last = placed.findLast(
    (place) =>
      place.rail.phase === 'filled' &&
      // Those that appear just now have not been looked at.
      before.phases[place.rail.key] === 'filled' &&
      isInView(place.top, place.bottom, view),
  );
  const gaps = placed
    .filter(
      (place) =>
        place.rail.phase === 'empty' &&
        hadRoom(place.rail) &&
        isInView(place.top, place.bottom, view) &&
        last !== undefined &&
        last.top >= place.bottom,
    )
    .map(({ rail }) => rail.key);

  const isSame =
    rails.every(({ key, phase }) => before.phases[key] === phase) &&
    String(gaps) === String(before.gaps);
  if (isSame) return before;
  return { phases: Object.fromEntries(rails.map(({ key, phase }) => [key, phase])), gaps };
}

/** The rails that lie further from the view than `reach`. */
export function findFarRails(
  rails: readonly RailInPage[],
  gaps: readonly string[],
  view: ViewedPart,
  reach: number,
): ReadonlySet<string> {
  const near = { top: view.top - reach, bottom: view.bottom + reach };
  const far = new Set<string>();
  let top = 0;
  for (const { key, phase, height } of rails) {
    const bottom = top + (phase !== 'empty' || gaps.includes(key) ? height : 0);
    if (!isInView(top, bottom, near)) far.add(key);
    top = bottom;
  }
  return far;
}

/**
 * Rails appear from the top, so that one which turns out empty closes among others that are still
 * waiting. After a while nobody waits for the slow ones.
 */
export function holdBack(phases: readonly Phase[], isPatient: boolean): Phase[] {
  const firstWaiting = isPatient ? phases.indexOf('waiting') : -1;
  if (firstWaiting < 0) return [...phases];
  return phases.map((phase, index) =>
    phase === 'filled' && index > firstWaiting ? 'waiting' : phase,
  );
}
