/*
 * Turns the items of a rail into props for its tiles and hands them to the rail's renderer. The
 * hook takes the inputs of the whole rail once and returns `renderItem`, which a list calls with
 * one entry at a time, together with the height of the pictures. Values of the item come before
 * those of the rail, and those before the layout's. Presses are routed here too, so a tile need
 * not know whether it stands for an item or for the whole section.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { useLayout } from '../../clients/layout';
import { isChannel } from '../../guards/assetKinds';
import type { PageSection } from '../../guards/pageSection';
import type { FallbackPicture } from '../../primitives/FallbackImage';
import { isFactorTv } from '../../runtime/flags';
import type { PackshotProps } from '../packshot/packshotProps';
import { getSubtitle, getTimeTextForAsset, hasTimeText } from './itemTexts';
import { getPackshotImage } from './packshotImage';
import type { RailItem } from './railItem';

/** What a tile gets from its rail. The kit's own tile leaves the second half to other renderers. */
export interface RailTileProps extends PackshotProps {
  item: RailItem;
  isFocused?: boolean;
  singleRowType?: string;
  id: string;
  description?: string | null;
  noLeftMargin: boolean;
  sectionId: number;
}

/**
 * The renderer may return nothing, which leaves the place of the tile empty.
 */
export type RenderPackshot = (props: RailTileProps, place: { index: number }) => ReactNode;

export interface SingleRowItemInputs {
  section: PageSection;
  /** The list of the rail. */
  limitedArray: readonly RailItem[];
  renderPackshot: RenderPackshot;
  testId: string;
  /** Id of the channel that plays. */
  active?: string;
  /**
   * Reaches the tiles as `sectionId`, with 0 when it is missing.
   */
  carouselIndex?: number;
  fallbackImage?: FallbackPicture;
  is12HourClock?: boolean;
  isGenre?: boolean;
  isGeoBlocked?: boolean;
  isHighlighted?: boolean;
  isOnPackshotPressDisabled?: boolean;
  onItemPress?: (item: RailItem) => void;
  onSeeAllItemPress?: (section: PageSection) => void;
  getActionIcon?: (
    item: RailItem,
    actionForAllItems: PageSection['actionForAllItems'],
  ) => string | undefined;
  packshotGradient?: ReactNode;
  packshotHeight?: number;
  packshotWidth?: number;
  showMetadata?: boolean;
  showOnlyHours?: boolean;
}

/**
 * One call of the list. `index` must be the position within `limitedArray`, since the type of the
 * tile is looked up there.
 */
export interface RailEntry {
  item: RailItem;
  index: number;
  isFocused?: boolean;
  singleRowType?: string;
}

/**
 * `||` also passes over empty strings. A channel named "Film 0" that shows "News" is titled
 * "News"; an item with an empty title takes its label.
 */
function getTitle(item: RailItem): string | undefined {
  const ofProgramme = isChannel(item) ? item.broadcastMetadata?.label : undefined;
  return ofProgramme || item.title || item.label || undefined;
}

/**
 * A progress that is given wins, unless it is 0. Otherwise 900 seconds watched of 3600 make 0.25,
 * and an item without an offset has 0. The 1 stands in for a missing or zero duration, so that
 * nothing is divided by zero.
 */
const getProgress = ({ progress, continueWatchingOffset, duration }: RailItem): number =>
  progress || (continueWatchingOffset ?? 0) / (duration || 1);

/** Makes the tiles of a rail from its items. */
export function useSingleRowItem(rail: SingleRowItemInputs) {
  const { t } = useTranslation();
  const { section, isHighlighted = false, is12HourClock, showOnlyHours } = rail;
  // The last resort for both sides of a tile, chosen by how the section is displayed.
  const size = useLayout().getPackshotSize(section.display, false, isHighlighted);

  const getActionIcon = ({ item, isFocused }: RailEntry) => {
    // Just the first entry of `blocked` is looked at, and it counts only with a reason.
    const isOutOfReach = rail.isGeoBlocked || Boolean(item.blocked?.[0]?.reason);
    // On televisions the icon belongs to the focused tile alone; elsewhere focus plays no part.
    // The tile that leads to the whole list has none on any platform.
    if (isOutOfReach || item.isSeeAll || (isFactorTv && !isFocused)) return undefined;
    return rail.getActionIcon?.(item, section.actionForAllItems);
  };

  const renderItem = (entry: RailEntry): ReactNode => {
    // Width and height are settled separately below: an item that sets just a width of 300 still
    // gets its height from the rail or the layout. Test ids count from 1, so index 0 ends in
    // "_asset_1" unless the item brings its own.
    const { item, index, isFocused, singleRowType } = entry;
    return rail.renderPackshot(
      {
        item,
        isFocused,
        singleRowType,
        isGenre: rail.isGenre,
        isHighlighted,
        packshotGradient: rail.packshotGradient,
        fallbackImage: rail.fallbackImage,
        isOnPackshotPressDisabled: rail.isOnPackshotPressDisabled,
        showMetadata: rail.showMetadata,
        isSeeAll: item.isSeeAll,
        textPlacement: item.textPlacement ?? undefined,
        channelLogo: item.channelLogo ?? undefined,
        assetLabel: item.assetLabel ?? undefined,
        id: item.id,
        description: item.description,
        isChannel: isChannel(item),
        isLive: Boolean(item.isLive),
        title: getTitle(item),
        subtitle: getSubtitle(item, item.subtitle, t),
        time: hasTimeText(item)
          ? getTimeTextForAsset(item, is12HourClock, showOnlyHours)
          : undefined,
        testID: item.testID || `${rail.testId}_asset_${index + 1}`,
        image: getPackshotImage(item, section),
        packshotWidth: item.packshotWidth ?? rail.packshotWidth ?? size?.packshotWidth,
        packshotHeight: item.packshotHeight ?? rail.packshotHeight ?? size?.packshotHeight,
        progress: getProgress(item),
        active: rail.active === item.channelData?.[0]?.data?.channelId,
        actionIcon: getActionIcon(entry),
        type: rail.limitedArray[index]?.type,
        // The last tile opens the section and the others open their item. Both callbacks are
        // optional, and without them a press does nothing.
        onPress: () =>
          item.isSeeAll ? rail.onSeeAllItemPress?.(section) : rail.onItemPress?.(item),
        noLeftMargin: index === 0,
        sectionId: rail.carouselIndex ?? 0,
      },
      { index },
    );
  };
  // Heights that single items set for themselves are not part of this value, which holds for the
  // rail as a whole.
  return { renderItem, pictureHeight: rail.packshotHeight ?? size?.packshotHeight };
}
