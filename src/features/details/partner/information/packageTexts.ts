/*
 * Turns a playouts record into the title, description and offer that a viewer reads, chosen by the
 * record's type. The caller passes the present time in, so the trial's countdown can be worked out
 * for a given moment. Placeholders such as {0} in the translations are filled here.
 */
import { getDayDotMonthDotYear } from '@/base/time/digits';
import { DAY, HOUR, MINUTE } from '@/base/time/units';
import { t } from '@/base/translations';
import type { Playouts } from '@/models/records/onDemand';

/** Time left in whole days, hours and minutes; nothing of it is ever negative. */
export function getTimeLeft(renewalDate: Playouts['renewalDate'], now: number) {
  // A missing date counts as now, which leaves zero; one that can't be parsed gives NaN and is
  // turned into zero on the next line.
  const end = renewalDate ? new Date(renewalDate).getTime() : now;
  const left = Number.isNaN(end) ? 0 : Math.max(end - now, 0);
  // For 29.5 hours: 1 day, then 5 whole hours of the remaining 5.5, then 30 minutes of the last
  // half hour.
  return {
    days: Math.floor(left / DAY),
    hours: Math.floor((left % DAY) / HOUR),
    minutes: Math.floor((left % HOUR) / MINUTE),
  };
}

interface PackageTexts {
  title: string;
  description: string;
  /** What more there is to order. */
  offer?: string;
}

const formatDate = ({ renewalDate }: Playouts) =>
  renewalDate ? getDayDotMonthDotYear(renewalDate) : '';

/** What the viewer reads of the package; nothing without a valid one. */
export function getPackageTexts(playouts: Playouts, now: number): PackageTexts | undefined {
  switch (playouts.type) {
    case 'TRIAL': {
      const { days, hours, minutes } = getTimeLeft(playouts.renewalDate, now);
      return {
        title: t('PARTNER.VOYO.PACKAGE1_TRIAL_TITLE_MOBILES'),
        description: t('PARTNER.VOYO.PACKAGE1_TRIAL_DESCRIPTION1_MOBILES')
          .replaceAll('{0}', String(days))
          .replaceAll('{1}', String(hours))
          .replaceAll('{2}', String(minutes)),
        offer: t('PARTNER.VOYO.PACKAGE1_TRIAL_DESCRIPTION2_MOBILES'),
      };
    }
    case 'TASTING': {
      // Two plays of five read as 2/5; a missing count is written as 0.
      const { playoutsActualCount: used, playoutsMaxCount: allowed } = playouts;
      return {
        title: t('PARTNER.VOYO.PACKAGE1_TITLE_MOBILES'),
        description: t('PARTNER.VOYO.PACKAGE1_DESCRIPTION_MOBILES')
          .replace('{0}', `${used ?? 0}/${allowed ?? 0}`)
          .replace('{1}', formatDate(playouts)),
        offer: t('PARTNER.VOYO.PACKAGE1_INFO_DESCRIPTION_MOBILES'),
      };
    }
    // Without an offer, PackageInfoScene shows a single button that closes it.
    case 'FULL':
      return {
        title: t('PARTNER.VOYO.PACKAGE2_TITLE_MOBILES'),
        description: t('PARTNER.VOYO.PACKAGE2_DESCRIPTION_MOBILES').replaceAll(
          '{0}',
          formatDate(playouts),
        ),
      };
    default:
      return undefined;
  }
}
