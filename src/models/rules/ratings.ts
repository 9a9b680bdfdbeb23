/** True when the content is rated at or above the limit; nothing when a limit meets unrated content. */
export function compareRatings(
  limit: number | undefined,
  rating: string | null | undefined,
): boolean | undefined {
  if (!rating) return undefined;
  return limit ? limit <= Number(rating.slice(1)) : false;
}
