/*
 * Picks the TV size on TVs, or the usual value where no TV size is given, and turns React Native's
 * callbacks for image dimensions into a promise.
 */
import { Image } from 'react-native';
import { isFactorTv } from '@/kit/runtime/flags';

export const getSizeForDevice = (value: number, tvValue = value): number =>
  isFactorTv ? tvValue : value;

export const getFontSizeForDevice = getSizeForDevice;

/**
 * Rejects when the size can't be read, so callers have to handle failure.
 */
export function getThumbnailSize(url: string): Promise<{ width: number; height: number }> {
  return new Promise((resolve, reject) => {
    Image.getSize(url, (width, height) => resolve({ width, height }), reject);
  });
}
