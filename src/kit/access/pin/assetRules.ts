import type { Asset } from '../../guards/asset';
import type { Profile } from '../../guards/profile';

type Rated = Pick<Asset, 'ageClassification'>;

/** Ratings come as numbers and as texts such as "16" and "18+". */
function readRating({ ageClassification }: Rated): number | undefined {
  const digits = /\d+/.exec(String(ageClassification?.rating ?? ''))?.[0];
  return digits === undefined ? undefined : Number(digits);
}

/** A profile for the youngest sees only what is known to be for everybody. */
export function isAboveAge(
  asset: Rated | null | undefined,
  profile: Pick<Profile, 'age'> | null | undefined,
): boolean {
  const age = profile?.age;
  if (!asset || typeof age !== 'number') return false;
  const rating = readRating(asset);
  return age === 0 ? rating !== 0 : age < (rating ?? 0);
}
