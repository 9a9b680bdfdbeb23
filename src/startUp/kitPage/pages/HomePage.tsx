import { useQuery } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';
import { MINUTE } from '@/base/time/units';
import { useContinueWatchingQuery } from '@/kit/access/actions/continueWatching';
import { useAssetActions } from '@/kit/access/actions/useAssetActions';
import type { PageSection } from '@/kit/guards/pageSection';
import { View } from '@/kit/primitives';
import { useTheme } from '@/kit/theme';
import { type HomeDocument, pagesClient } from '../clients/contentClient';
import { type AssetActions, AssetRail } from '../parts/AssetRail';
import { Genres } from '../parts/Genres';
import { Hero } from '../parts/Hero';
import { MenuPage } from '../parts/MenuPage';
import { NotLoaded } from '../parts/NotLoaded';
import { getPageStyles } from '../parts/pageStyles';
import { WaitingRows } from '../parts/WaitingRows';

/** Programmes end and make room for others. */
const RENEWAL = 2 * MINUTE;

function Begun({ actions }: { actions: AssetActions }) {
  const { t } = useTranslation();
  const { data } = useContinueWatchingQuery();
  if (!data?.length) return null;
  // This back end sends whole assets where the kit needs no more than their positions.
  const items = data as unknown as PageSection['items'];
  const label = t('asset.playback.continueButton');
  return <AssetRail section={{ id: 'begun', label, items }} actions={actions} />;
}

function Content({ hero, genres, sections }: HomeDocument) {
  const actions = useAssetActions();
  const [first, ...others] = sections;
  return (
    <>
      <Hero asset={hero} />
      {first ? <AssetRail section={first} actions={actions} /> : null}
      <Begun actions={actions} />
      <Genres genres={genres} />
      {others.map((section) => (
        <AssetRail key={section.id} section={section} actions={actions} />
      ))}
    </>
  );
}

export function HomePage() {
  const sheet = getPageStyles(useTheme().theme);
  const { data, isError, refetch } = useQuery({
    queryKey: ['home'],
    queryFn: pagesClient.fetchHome,
    refetchInterval: RENEWAL,
  });
  if (isError && !data) {
    return (
      <MenuPage>
        <NotLoaded onRetry={() => void refetch()} />
      </MenuPage>
    );
  }
  return (
    <MenuPage>
      {data ? <Content {...data} /> : <WaitingRows hasHero />}
      <View style={sheet.end} />
    </MenuPage>
  );
}
