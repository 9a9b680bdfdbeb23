const FREEMIUM = 'MOBILE';

/** Freemium users watch on phones and tablets only and can't record. */
export const isUserFreemium = (user: { benefit?: string } | null | undefined): boolean =>
  user?.benefit === FREEMIUM;

/** Whether the user has the package that offers the item. */
export function hasRelevantPackage(
  item: { data?: object } | null | undefined,
  user: { packages?: readonly number[] } | null | undefined,
): boolean {
  const { pckg } = (item?.data ?? {}) as { pckg?: { id?: number } | null };
  return pckg?.id !== undefined && Boolean(user?.packages?.includes(pckg.id));
}
