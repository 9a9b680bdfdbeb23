import { Asset } from 'expo-asset';
import { Image } from 'expo-image';
import { isWebBased } from '@/kit/runtime/buildValues';

interface PictureProps {
  /** An address or a packaged picture. */
  source: unknown;
  size: { width: number; height: number };
  /** Without one the picture counts as decoration. */
  label?: string;
  onError?: () => void;
}

/**
 * A logo or a mark. The grid shows a hundred at a time, and in browsers the usual picture takes three
 * elements for each, which would be a third of all that the grid draws.
 */
export function Picture({ source, size, label = '', onError }: PictureProps) {
  if (isWebBased) {
    const address = typeof source === 'string' ? source : Asset.fromModule(source as number).uri;
    return (
      <img
        alt={label}
        src={address}
        draggable={false}
        onError={onError}
        style={{ ...size, objectFit: 'contain', flexShrink: 0 }}
      />
    );
  }
  return (
    <Image
      source={source as string | number}
      contentFit="contain"
      cachePolicy="memory-disk"
      accessible={label !== ''}
      accessibilityLabel={label}
      onError={onError}
      style={size}
    />
  );
}
