import { skipToken, useQuery } from '@tanstack/react-query';
import type { Asset } from '@/kit/guards/asset';
import type { PageSection } from '@/kit/guards/pageSection';
import { pagesClient } from '../clients/contentClient';

const MOST_RELATED = 20;

/** Titles of the same genre; none for what has no genre with a page. */
export function useRelated(asset: Asset | undefined): Partial<PageSection> {
  const genre = asset?.genres?.[0]?.id;
  const id = `genre-${genre}`;
  const { data } = useQuery({
    queryKey: ['section', id],
    queryFn: genre ? () => pagesClient.fetchSection(id) : skipToken,
  });
  const items = data?.items?.filter((one) => one.id !== asset?.id).slice(0, MOST_RELATED);
  return { ...data, items };
}
