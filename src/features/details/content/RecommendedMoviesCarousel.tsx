import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { t } from '@/base/translations';
import { ITEM_TYPES, type ItemModel } from '@/models/items';
import { Carousel, RailPlaceholder } from '@/shared/browse';
import { useStore } from '@/state/store';
import { NoDataText } from '@/ui';

interface RecommendedMoviesCarouselProps {
  item: ItemModel;
  onMoviePress: (film: ItemModel) => void;
  /** Room at both sides. */
  inset: number;
  style?: StyleProp<ViewStyle>;
}

/** Films like this one. Asked for once. */
export function RecommendedMoviesCarousel({
  item,
  onMoviePress,
  inset,
  style,
}: RecommendedMoviesCarouselProps) {
  const navigation = useNavigation();
  const appManager = useStore((store) => store.appManager);
  /** Nothing until the answer. */
  const [films, setFilms] = useState<readonly ItemModel[]>();

  const ask = useEffectEvent(() => appManager.getApi().fetchRecommended(item.getId()));
  useEffect(() => {
    let isCurrent = true;
    const keep = (answer: readonly ItemModel[]) => {
      if (isCurrent) setFilms(answer);
    };
    // The film is complete without them.
    ask().then(keep, () => keep([]));
    return () => {
      isCurrent = false;
    };
  }, []);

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
          navigation.navigate('ViewAll', { title, showMetadata, items })
        }
      />
      {films.length === 0 ? <NoDataText /> : null}
    </View>
  );
}
