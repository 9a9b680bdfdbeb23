/*
 * Lays out the details of an item: picture, buttons, texts, list of rows, facts and, for some
 * films, related ones. The parts are built once and then placed in two columns or in one, so both
 * layouts share the same elements and callbacks. Scroll position and the height above the list go
 * to useRowsInView, whose range tells the list which rows to draw. Presses run through the play
 * functions of the details or go back to the caller.
 */
import type { Ref } from 'react';
import { ScrollView, type ScrollViewInstance, useWindowDimensions, View } from 'react-native';
import { APP_CONSTANTS } from '@/base/constants';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import type { ItemModel } from '@/models/items';
import { getAssetImageUrl, getInfoListItems, isVod } from '@/models/rules/assetHelpers';
import { AssetDetail } from '@/shared/details/AssetDetail';
import { InfoList } from '@/shared/details/InfoList';
import { useStore } from '@/state/store';
import { ButtonsContainer } from '../buttons/ButtonsContainer';
import type { Details } from '../item/useDetails';
import { PAGE_WIDTH, detailsStyles as styles } from './detailsStyles';
import { PlayButton } from './PlayButton';
import { RecommendedMoviesCarousel } from './RecommendedMoviesCarousel';
import { SeriesList } from './SeriesList';
import { useRowsInView } from './useRowsInView';

/** In narrower windows the picture stands above the texts, as on phones. */
const MIN_WIDTH_OF_COLUMNS = 600;

interface DetailsContentProps {
  details: Details;
  /** What the page was opened with. */
  handed: ItemModel;
  /** One column, however wide the screen is. */
  isPanel?: boolean;
  /**
   * True forces the update; the list passes that after a change in one of its rows.
   */
  updateItem: (isForced: boolean) => void;
  onGone: () => void;
  /**
   * The caller decides whether the film replaces this item or opens elsewhere.
   */
  onMoviePress: (film: ItemModel) => void;
  scrollRef?: Ref<ScrollViewInstance>;
}

/** An item with its picture, what can be done with it, what it is about and what belongs to it. */
export function DetailsContent({
  details,
  handed,
  isPanel = false,
  updateItem,
  onGone,
  onMoviePress,
  scrollRef,
}: DetailsContentProps) {
  const language = useStore((store) => store.deviceStorageState.language ?? '');
  // `item` is what the details hold now and may carry more or less than `handed`, which serves
  // below as a fallback for the picture.
  const { item, model, now, play } = details;
  const { list } = model;
  // Also sets the inset of the related films: the primary margin plus half of what the window has
  // beyond PAGE_WIDTH, where a narrower window adds 0.
  const { width } = useWindowDimensions();
  // Without a list the count is 0, so the hook can be called on each render, as React requires.
  const { drawn, onScroll, onHeadLayout } = useRowsInView(list?.items.length ?? 0);
  // On a tablet or the web, a window of 600 gets two columns and one of 599 a single column. A
  // panel keeps one column at any width.
  const hasColumns = Device.isTabletOrWeb && !isPanel && width >= MIN_WIDTH_OF_COLUMNS;

  const preview = (
    <PlayButton
      isUserAbleToPlay={details.isUserAbleToPlay}
      isBusy={details.isStarting}
      onPressPlay={details.start}
      previewImage={getAssetImageUrl(item, 'PREVIEW') || getAssetImageUrl(handed, 'PREVIEW')}
      isWide={!hasColumns}
    />
  );
  // The rule below the buttons is wanted only in one column, where the texts follow them; in two
  // columns nothing stands beneath.
  const buttons = (
    <ButtonsContainer
      details={details}
      updateItem={updateItem}
      onGone={onGone}
      hasRule={!hasColumns}
    />
  );
  // An absent or empty list is left out with its heading, while the facts are drawn in either
  // case. The play function goes to the rows unchanged and receives the item of the row.
  const belowHead = (
    <>
      {list && list.items.length > 0 ? (
        <SeriesList
          list={list}
          parentItem={item}
          now={now}
          drawn={drawn}
          onPlayPress={play}
          updateSeriesDetail={() => updateItem(true)}
        />
      ) : null}
      <InfoList items={getInfoListItems(item, language)} isSingleColumn={isPanel} />
    </>
  );
  // In each layout onHeadLayout sits on the view that stands above the list in the same column:
  // the texts alone, or picture, texts and buttons together. Content added above the list belongs
  // inside that view, or the drawn rows no longer match the scroll position.
  return (
    <ScrollView ref={scrollRef} onScroll={onScroll} scrollEventThrottle={32}>
      <View style={styles.page}>
        {hasColumns ? (
          <View style={styles.columns}>
            <View style={styles.previewColumn}>
              {preview}
              {buttons}
            </View>
            <View style={styles.assetColumn}>
              <View onLayout={onHeadLayout}>
                <AssetDetail item={item} />
              </View>
              {belowHead}
            </View>
          </View>
        ) : (
          <>
            <View onLayout={onHeadLayout}>
              {preview}
              <View style={styles.asset}>
                <AssetDetail item={item}>{buttons}</AssetDetail>
              </View>
            </View>
            <View style={styles.belowAsset}>{belowHead}</View>
          </>
        )}
      </View>
      {isVod(item) && details.platform !== APP_CONSTANTS.PLATFORMS.VOYO ? (
        <RecommendedMoviesCarousel
          item={item}
          onMoviePress={onMoviePress}
          // Its tiles begin below the picture and pass to the edges of the window.
          inset={Theme.primaryMargin + Math.max(0, (width - PAGE_WIDTH) / 2)}
          style={styles.related}
        />
      ) : null}
    </ScrollView>
  );
}
