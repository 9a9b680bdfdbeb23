import { usePictureFailure } from '@/kit/utilities/usePictureFailure';
import { Picture } from '@/ui';

interface TilePictureProps {
  uri: string;
  /** A packaged picture in place of one that is missing or fails to load. */
  placeholder?: number;
}

/** Fills its box, which shows until the picture is there. */
export function TilePicture({ uri, placeholder }: TilePictureProps) {
  const { hasFailed, onError } = usePictureFailure(uri);
  const isMissing = uri === '' || hasFailed;
  if (isMissing && placeholder === undefined) return null;
  return <Picture source={isMissing ? placeholder : uri} fit="cover" fadesIn onError={onError} />;
}
