/*
 * Fits a picture's shape into a box without distorting it, apart from rounding to whole numbers.
 */
import type { PlayerThumbnail, PlayerTrack } from '../../core/types';

interface Size {
  width: number;
  height: number;
}

const WIDESCREEN: Size = { width: 16, height: 9 };

/**
 * A side that is missing or 0 gives no size, so the next source of a shape is tried and no
 * division by zero can follow.
 */
const toSize = (width: number | undefined, height: number | undefined): Size | undefined =>
  width && height ? { width, height } : undefined;

/** The largest box of the picture's shape within `box`. */
export function getThumbnailBox(
  box: Size,
  thumbnail: PlayerThumbnail | null,
  video: PlayerTrack | undefined,
): Size {
  const shape =
    toSize(
      thumbnail?.width ?? thumbnail?.imageWidth,
      thumbnail?.height ?? thumbnail?.imageHeight,
    ) ??
    toSize(video?.width, video?.height) ??
    WIDESCREEN;
  // For 720 by 1280 in 224 by 224 the height is capped at 224, and the width follows as 126.
  const height = Math.round(Math.min(box.height, (box.width / shape.width) * shape.height));
  const width = Math.round(Math.min(box.width, (height / shape.height) * shape.width));
  return { width, height };
}
