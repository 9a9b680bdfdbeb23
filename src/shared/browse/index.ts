export type { ViewAllParams } from '@/models/routes';
export { ContentWrapper, type ContentWrapperProps } from './ContentWrapper';
export { type CarouselData, PAGE_BY, PageItem } from './pageItem';
export { Carousel, type CarouselProps } from './rail/Carousel';
export { RailPlaceholder } from './rail/RailPlaceholder';
export { getRailHeight } from './rail/railSize';
export { ItemContainer, type RailEntry } from './tiles/ItemContainer';
export { Packshot, type PackshotProps } from './tiles/Packshot';
export { TilePicture } from './tiles/TilePicture';
export {
  getTileHeight,
  getTileInputs,
  getTileProgress,
  getTileSubtitle,
  type TileDimensions,
} from './tiles/tileInputs';
