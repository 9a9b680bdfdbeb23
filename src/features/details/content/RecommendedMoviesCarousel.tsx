/*
 * Looks up films recommended for an item and shows them as a carousel. A placeholder holds the
 * place until an answer or an error arrives. An error counts as an empty list, so it ends in the
 * text for no data and leaves the rest of the page alone.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { t } from '@/base/translations';
import { ITEM_TYPES, type ItemModel } from '@/models/items';
import { Carousel, RailPlaceholder } from '@/shared/browse';
import { useLookUp } from '@/shared/form';
import { usePushPage } from '@/shared/pages';
import { useStore } from '@/state/store';
import { NoDataText } from '@/ui';

interface RecommendedMoviesCarouselProps {
  item: ItemModel;
  onMoviePress: (film: ItemModel) => void;
  /** Room at both sides. */
  inset: number;
  style?: StyleProp<ViewStyle>;
}

/**
 * One shared array, so that renders after an error pass the same list on.
 */
const NONE: readonly ItemModel[] = [];

/** Films like this one. */
export function RecommendedMoviesCarousel({
  item,
  onMoviePress,
  inset,
  style,
}: RecommendedMoviesCarouselProps) {
  const pushPage = usePushPage();
  const appManager = useStore((store) => store.appManager);
  const id = item.getId();
  // The id is the key of the look-up and also its argument, so the two must change together.
  const { answer, error } = useLookUp([id], () => appManager.getApi().fetchRecommended(id));
  // The film is complete without them.
  const films = error ? NONE : answer;

  // Only a missing answer waits here; an empty array is truthy and passes on to the carousel.
  if (!films) return <RailPlaceholder modelType={ITEM_TYPES.VOD} inset={inset} style={style} />;
  return (
    <View style={style}>
      <Carousel
        testID="relatedMovies"
        title={t('COMMON.RELATED_MOVIES').toUpperCase()}
        items={films}
        isRecommended
        inset={inset}
        onItemPress={onMoviePress}
        onViewAllPress={(title, showMetadata, _, items) =>
          pushPage('ViewAll', { title, showMetadata, items })
        }
      />
      {films.length === 0 ? <NoDataText /> : null}
    </View>
  );
}
