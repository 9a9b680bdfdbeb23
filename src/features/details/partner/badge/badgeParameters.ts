import { DAY } from '@/base/time/units';
import type { Playouts } from '@/models/records/onDemand';

const TRIAL_DAYS = 14;

/** Begun days count whole. */
export function getTrialDaysLeft(renewalDate: Playouts['renewalDate'] | undefined, now: number) {
  const left = renewalDate ? new Date(renewalDate).getTime() - now : Number.NaN;
  if (Number.isNaN(left)) return 0;
  return Math.min(Math.max(Math.floor(left / DAY) + 1, 0), TRIAL_DAYS);
}

/** What the ring of the badge shows. */
export interface BadgeRing {
  /** What is left, from 0 to 1. */
  share: number;
  /** Stands inside; nothing means without limit. */
  label?: { strong: string; rest?: string };
}

/** Nothing where the package says nothing about what is left. */
export function getBadgeRing(
  { type, playoutsActualCount: used, playoutsMaxCount: allowed }: Playouts,
  trialDaysLeft: number,
): BadgeRing | undefined {
  switch (type) {
    case 'TASTING':
      if (used == null || !allowed) return undefined;
      return {
        share: Math.min(Math.max((allowed - used) / allowed, 0), 1),
        label: { strong: String(used), rest: `/${allowed}` },
      };
    case 'TRIAL':
      return { share: trialDaysLeft / TRIAL_DAYS, label: { strong: String(trialDaysLeft) } };
    case 'FULL':
      return { share: 1 };
    default:
      return undefined;
  }
}
