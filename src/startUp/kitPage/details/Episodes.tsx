/*
 * Loads the seasons of a series, lets the viewer pick one and shows its episodes in a rail. The
 * state holds only the name of the chosen season; the season itself is looked up in the loaded
 * data at each drawing, so fresh data shows at once. Until the data is there, the space of the
 * picker is kept and the rail has no items.
 */
import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { useAssetActions } from '@/kit/access/actions/useAssetActions';
import { useContentData } from '@/kit/clients/dataClients';
import { SECTION_ITEMS_ACTION } from '@/kit/constants/modelEnums';
import { QUERY_KEYS } from '@/kit/constants/queryKeys';
import ModalPicker from '@/kit/controls/modalPicker';
import { getSeasonPickerStyles } from '@/kit/controls/modalPicker/seasonPickerStyles';
import type { Asset } from '@/kit/guards/asset';
import { Text, View } from '@/kit/primitives';
import { useTheme } from '@/kit/theme';
import { AssetRail } from '../parts/AssetRail';
import { NotLoaded } from '../parts/NotLoaded';
import { getInset, getPageStyles } from '../parts/pageStyles';

const styles = StyleSheet.create({
  picker: { marginTop: 20, height: 48 },
  nothing: { paddingVertical: 32 },
});

/** The episodes of one season; a press plays them. */
export function Episodes({ asset }: { asset: Asset }) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const sheet = getPageStyles(theme);
  const { pickerContainer, pickerText } = getSeasonPickerStyles(theme);
  const content = useContentData();
  const actions = useAssetActions();
  const [chosen, setChosen] = useState<string>();
  // An episode leads to its series: with the id 'e7' and the `seriesId` 's1' it asks for 's1'. An
  // asset without `seriesId` is taken as the series.
  const id = asset.seriesId ?? asset.id;
  // Episodes of one series share this cache entry, as the key holds the id of the series.
  const { data, isError, refetch } = useQuery({
    queryKey: [QUERY_KEYS.assetSeasons, 'episodes', id],
    queryFn: () => content.fetchEpisodes(id, t),
  });
  // A failed refetch leaves earlier data on the page. This return has to stay below the hooks,
  // which must run in the same order each time.
  if (isError && !data) return <NotLoaded onRetry={() => void refetch()} />;
  // An empty list means that nothing is out yet; undefined means still loading and goes on below.
  if (data?.length === 0) {
    return (
      <Text style={[sheet.note, sheet.inset, styles.nothing]}>{t('asset.upcomingBadge')}</Text>
    );
  }
  // The first season stands in until one is chosen, or if the chosen name is gone. The name is
  // also the rail's key, so another season gets a new rail instead of one already scrolled.
  const season = data?.find(({ name }) => name === chosen) ?? data?.[0];
  return (
    <View>
      <View style={styles.picker}>
        {data && season ? (
          <ModalPicker
            options={data.map(({ name }) => name)}
            selectedValue={season.name}
            onValueChange={(name) => setChosen(String(name))}
            isDropdown={data.length > 1}
            focusEnabled={data.length > 1}
            additionalContainerStyles={[pickerContainer, { marginLeft: getInset() }]}
            additionalTextStyles={pickerText}
          />
        ) : null}
      </View>
      <AssetRail
        key={season?.name}
        actions={actions}
        section={{
          id: 'episodes',
          items: season?.episodes,
          actionForAllItems: SECTION_ITEMS_ACTION.NAVIGATE_TO_PLAYER,
        }}
      />
    </View>
  );
}
