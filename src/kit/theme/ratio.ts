import { Dimensions, PixelRatio } from 'react-native';
import { isFactorTv } from '../runtime/flags';

/** Television screens are drawn for this width; phones, tablets and browsers take sizes as they are. */
let tvDesignWidth = 1920;

export function setTvDesignWidth(width: number): void {
  tvDesignWidth = width;
}

export function Ratio(designSize: number): number {
  if (!isFactorTv) {
    return designSize;
  }
  return PixelRatio.roundToNearestPixel(
    (designSize * Dimensions.get('window').width) / tvDesignWidth,
  );
}
