/*
 * Draws the tabs below the head of a details page: episodes, related titles and crew. Each tab is
 * described by a name, a condition and a component; those whose condition fails are filtered out
 * before the bar is built. The components all take just the asset, which lets one loop draw them.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { useAssetActions } from '@/kit/access/actions/useAssetActions';
import { TabBar, type TabButtonInputs } from '@/kit/controls/tabBar/TabBar';
import type { Asset } from '@/kit/guards/asset';
import { getIsPodcastSeries, isEpisode, isSeries } from '@/kit/guards/assetKinds';
import { Text, View } from '@/kit/primitives';
import { useTheme } from '@/kit/theme';
import { AssetRail } from '../parts/AssetRail';
import { getInset, getPageStyles } from '../parts/pageStyles';
import { useRelated } from '../state/useRelated';
import { Episodes } from './Episodes';
import { TabLabel } from './TabLabel';

const styles = StyleSheet.create({
  tabs: { marginTop: 28 },
  crew: { paddingTop: 12 },
  role: { width: 96 },
});

/**
 * React wants `key` given directly and warns when it comes in a spread, so it is taken out first.
 */
const drawTab = ({ key, ...tab }: TabButtonInputs) => <TabLabel key={key} {...tab} />;

/**
 * Someone without a role is listed under the text for 'other'.
 */
function Crew({ asset: { crew } }: { asset: Asset }) {
  const { t } = useTranslation();
  const sheet = getPageStyles(useTheme().theme);
  return (
    <View style={[sheet.column, styles.crew]}>
      {crew?.map(({ id, label, role }) => (
        <View key={id} style={sheet.line}>
          <Text style={[sheet.note, styles.role]}>
            {t(`asset.castAndCrew.crewType.${role ?? 'other'}`)}
          </Text>
          <Text style={sheet.body}>{label}</Text>
        </View>
      ))}
    </View>
  );
}

/**
 * The hooks sit here and not in `DetailsTabs`, so a title without this tab doesn't ask for related
 * ones. `label: null` must follow the spread to override a label in it; the tab already names the
 * rail.
 */
function Related({ asset }: { asset: Asset }) {
  const actions = useAssetActions();
  const related = useRelated(asset);
  return <AssetRail section={{ ...related, label: null }} actions={actions} />;
}

/** What there is to know beyond the first look. Only tabs with something in them are offered. */
export function DetailsTabs({ asset }: { asset: Asset }) {
  const { t } = useTranslation();
  // An episode counts too, because `Episodes` finds its series through `seriesId`.
  const hasEpisodes = isSeries(asset) || getIsPodcastSeries(asset) || isEpisode(asset);
  // The translated name is also the key of its tab, so no two may read the same in any language.
  // An empty crew or a first genre without an id hides its tab.
  const tabs = [
    { name: t('asset.tab.episodes'), isOffered: hasEpisodes, Content: Episodes },
    { name: t('asset.related'), isOffered: Boolean(asset.genres?.[0]?.id), Content: Related },
    { name: t('asset.castAndCrew.title'), isOffered: Boolean(asset.crew?.length), Content: Crew },
  ].filter(({ isOffered }) => isOffered);
  // Otherwise an empty bar would remain with its margin.
  if (tabs.length === 0) return null;
  return (
    <View style={styles.tabs}>
      <TabBar renderTabButton={drawTab} tabBarStyle={{ paddingHorizontal: getInset() }}>
        {tabs.map(({ name, Content }) => (
          <TabBar.Item key={name} tabName={name}>
            <Content asset={asset} />
          </TabBar.Item>
        ))}
      </TabBar>
    </View>
  );
}
