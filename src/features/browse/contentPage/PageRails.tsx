import { useIsFocused, useNavigation } from '@react-navigation/native';
import { type ReactNode, useDeferredValue, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { Playlist } from '@/models/cms/playlist';
import { ITEM_TYPES, type ItemModel } from '@/models/items';
import { isContentHidden } from '@/models/rules/parentalControlRules';
import { Carousel, getRailHeight, PAGE_BY, RailPlaceholder } from '@/shared/browse';
import { useStore } from '@/state/store';
import { NoDataText } from '@/ui';
import { type LoadedRow, narrowItems } from './pageRows';
import {
  findFarRails,
  holdBack,
  NOTHING_SETTLED,
  type Phase,
  settleRails,
  type ViewedPart,
} from './railPlaces';

interface PageRailsProps {
  rows: readonly LoadedRow[];
  view: ViewedPart;
  /** 0: all packages. */
  packageId: number;
  /** Something above the rails is still waiting. */
  isHeadWaiting: boolean;
  /** Stands in the place of the rails when there are none. */
  whenEmpty?: ReactNode;
  onItemPress: (item: ItemModel) => void;
}

const MARGIN = 20;
/** So long the rails wait for those above them. */
const PATIENCE = 1000;

const styles = StyleSheet.create({ rail: { marginTop: MARGIN }, gap: { flex: 1 } });

function usePatience(): boolean {
  const [isPatient, setPatient] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setPatient(false), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  return isPatient;
}

interface PageRailProps extends Pick<PageRailsProps, 'packageId' | 'onItemPress'> {
  row: LoadedRow;
  items: readonly ItemModel[];
  phase: Phase;
  /** Set where an empty rail keeps its place. */
  gapHeight?: number;
  isFarAway: boolean;
}

/** On its own, so that a scroll of the page draws again only the rails that it brings and takes. */
function PageRail({
  row: { source, data, expectedType },
  items,
  phase,
  gapHeight,
  packageId,
  isFarAway,
  onItemPress,
}: PageRailProps) {
  const navigation = useNavigation();
  if (phase === 'waiting') {
    return (
      <RailPlaceholder modelType={expectedType} inset={Theme.primaryMargin} style={styles.rail} />
    );
  }
  if (phase === 'empty' || !data) {
    return gapHeight === undefined ? null : (
      <View style={{ height: gapHeight }}>
        <Carousel
          title={Playlist.replaceLabelTags(source.getUpperCaseTitle())}
          items={[]}
          inset={Theme.primaryMargin}
          style={styles.rail}
        />
        <View style={styles.gap}>
          <NoDataText />
        </View>
      </View>
    );
  }
  return (
    <Carousel
      testID={data.testId}
      title={Playlist.replaceLabelTags(data.title)}
      items={items}
      playlistUrl={data.playlistId}
      forceHideGradient={data.dataType === ITEM_TYPES.CONTINUE_WATCHING}
      // What the row holds of the package may lie beyond the items that were loaded.
      displayViewAll={packageId !== 0 && data.items.length >= PAGE_BY}
      inset={Theme.primaryMargin}
      isFarAway={isFarAway}
      onItemPress={onItemPress}
      onViewAllPress={(title, showMetadata, playlistUrl) =>
        navigation.navigate('ViewAll', { title, showMetadata, playlistUrl, packageId })
      }
      style={styles.rail}
    />
  );
}

/** The rails of a page, in the order of the CMS. */
export function PageRails({
  rows,
  view,
  packageId,
  isHeadWaiting,
  whenEmpty,
  onItemPress,
}: PageRailsProps) {
  const parentalLockConfig = useStore((store) => store.parentalLockConfig);
  const isPatient = usePatience();
  const [settled, setSettled] = useState(NOTHING_SETTLED);

  const items = rows.map(({ data }) =>
    narrowItems(data?.items ?? [], packageId).filter(
      (item) => !isContentHidden(item.isAdult(), parentalLockConfig),
    ),
  );
  const known = rows.map(({ isWaiting }, index): Phase => {
    if (items[index]?.length) return 'filled';
    return isWaiting ? 'waiting' : 'empty';
  });
  const [, ...phases] = holdBack([isHeadWaiting ? 'waiting' : 'filled', ...known], isPatient);
  const rails = rows.map(({ source, index, expectedType, data }, at) => ({
    key: `${source.data.id ?? index}`,
    phase: phases[at] ?? 'empty',
    height: MARGIN + getRailHeight(data?.items[0]?.modelType ?? expectedType, Device.isPhone),
  }));
  const next = settleRails(settled, rails, view);
  if (next !== settled) setSettled(next);
  // A covered page lets go of the pictures that the way back doesn't need at once.
  const isShown = useDeferredValue(useIsFocused());
  const farRails = findFarRails(rails, next.gaps, view, isShown ? view.bottom - view.top : 0);

  if (phases.every((phase) => phase === 'empty')) return whenEmpty;
  return rows.map((row, at) => {
    const { key, phase, height } = rails[at] as (typeof rails)[number];
    return (
      <PageRail
        key={key}
        row={row}
        items={items[at] ?? []}
        phase={phase}
        gapHeight={next.gaps.includes(key) ? height : undefined}
        packageId={packageId}
        isFarAway={farRails.has(key)}
        onItemPress={onItemPress}
      />
    );
  });
}
