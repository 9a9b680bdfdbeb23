import { useState } from 'react';
import { Picture } from '@/ui';

interface TilePictureProps {
  uri: string;
  /** A packaged picture in place of one that is missing or fails to load. */
  placeholder?: number;
}

/** Fills its box, which shows until the picture is there. */
export function TilePicture({ uri, placeholder }: TilePictureProps) {
  // Kept with the address, so that another picture gets its own try.
  const [failedUri, setFailedUri] = useState('');
  const isMissing = uri === failedUri;
  if (isMissing && placeholder === undefined) return null;
  return (
    <Picture
      source={isMissing ? placeholder : uri}
      fit="cover"
      fadesIn
      onError={() => setFailedUri(uri)}
    />
  );
}
