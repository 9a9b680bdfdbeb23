import type { Asset } from '@/kit/guards/asset';
import { getDurationString, type Translate } from '@/kit/utilities/timeTexts';

const SEPARATOR = '  ·  ';

/** One line with what helps to choose. */
export function describeAsset(asset: Asset, t: Translate): string {
  const { year, duration, genres, ageClassification } = asset;
  return [
    year,
    duration ? getDurationString(duration, t) : undefined,
    ...(genres ?? []).map(({ label }) => label),
    ageClassification?.rating,
  ]
    .filter(Boolean)
    .join(SEPARATOR);
}
