/*
 * Turns account and subscription records into titled rows for display. Each field becomes a row,
 * with an empty description if it has no value, and a final filter removes the empty ones, so the
 * order of the arrays is the order on the page.
 */
import { t } from '@/base/translations';
import type { SubscriptionInfo } from '@/models/records/account';
import type { UserData } from '@/state/manager';

export interface InfoRow {
  title: string;
  description: string;
}

/**
 * Anchored only at the start, so a time after the date is ignored: "2026-03-05T23:30Z" gives
 * "05.03.2026", and "soon" gives no match and hence no row.
 */
const DATE = /^(\d{4})-(\d\d)-(\d\d)/;

/** As the middleware wrote it, in no time zone. */
const formatDate = (text: string) => {
  const [, year, month, day] = DATE.exec(text) ?? [];
  return year ? `${day}.${month}.${year}` : '';
};

/**
 * Falsy values, a 0 included, become the empty string that withValue filters out.
 */
const row = (titleKey: string, description: unknown): InfoRow => ({
  title: t(titleKey),
  description: description ? String(description) : '',
});

const withValue = ({ description }: InfoRow) => description !== '';

export const getAccountInfo = ({ login, email, accountId }: UserData): InfoRow[] =>
  [
    row('REGISTRATION.CREATE_ACC_NAME', login),
    row('REGISTRATION.CREATE_ACC_MAIL', email),
    row('DEVICE_INFO.DEVICE_ID', accountId),
  ].filter(withValue);

/** Accounts may lack any part of it. */
export const getSubscriptionRows = ({
  plans,
  packages,
  addons,
  paidTo,
}: Partial<SubscriptionInfo>): InfoRow[] =>
  [
    row('SUBSCRIPTION.OPTION_RATEPLAN', plans?.join(', ')),
    row('SUBSCRIPTION.OPTION_PACKAGE', packages?.join(', ')),
    ...(addons ?? []).map((addon) => row('SUBSCRIPTION.OPTION_ADDON', addon)),
    row('SUBSCRIPTION.OPTION_RENEWS', formatDate(paidTo ?? '')),
  ].filter(withValue);
