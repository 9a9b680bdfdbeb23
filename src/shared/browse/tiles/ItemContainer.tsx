import type { StyleProp, ViewStyle } from 'react-native';
import { useMinute } from '@/base/time/minuteClock';
import type { ItemModel } from '@/models/items';
import {
  getCarouselPackshotDimensionsByModelType,
  type PosterSize,
} from '@/models/rules/assetHelpers';
import { Packshot } from './Packshot';
import { getTileInputs, getTileProgress, getTileSubtitle } from './tileInputs';

/** One place of a rail. */
export interface RailEntry {
  data: ItemModel;
  index: number;
  onItemPress: (item: ItemModel) => void;
}

export interface ItemContainerProps {
  item: RailEntry;
  hideImage?: boolean;
  /** Sized by the narrower side of the window, however it is held. */
  forcePortraitViewDimensions?: boolean;
  /** In place of the size that pictures have in rails. */
  imageDimensions?: PosterSize;
  forceHideGradient?: boolean;
  showMetadata?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The tile of a rail or a grid. What passes on air is brought up to date each minute. */
export function ItemContainer({
  item: { data: item, index, onItemPress },
  forcePortraitViewDimensions = false,
  imageDimensions: givenDimensions,
  ...looks
}: ItemContainerProps) {
  const imageDimensions =
    givenDimensions ??
    getCarouselPackshotDimensionsByModelType(item.modelType, forcePortraitViewDimensions);
  const progress = useMinute(() => getTileProgress(item));
  const subTitle = useMinute(() => getTileSubtitle(item));
  return (
    <Packshot
      {...getTileInputs(item, imageDimensions.width)}
      {...looks}
      testID={`packshot_${index}`}
      imageDimensions={imageDimensions}
      subTitle={subTitle}
      progress={progress}
      onPress={() => onItemPress(item)}
    />
  );
}
