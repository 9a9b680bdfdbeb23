import { Asset } from 'expo-asset';
import { Image } from 'expo-image';
import type { CSSProperties } from 'react';
import { isWebBased } from '@/kit/runtime/buildValues';
import { usePictureFailure } from '@/kit/utilities/usePictureFailure';
import { getMotionTime } from '@/platform/motion';

type Length = number | `${number}%`;

/** Fields that styles of the platform and of browsers have in common. */
interface PictureBox {
  width: Length;
  height: Length;
  position?: 'absolute';
  top?: Length;
  bottom?: Length;
  left?: Length;
}

interface PictureProps {
  /** An address or a packaged picture. */
  source: unknown;
  /** Without one the picture fills its parent. */
  box?: PictureBox;
  fit?: 'contain' | 'cover' | 'fill';
  /** Appears softly once it is loaded. */
  fadesIn?: boolean;
  /** Without one the picture counts as decoration. */
  label?: string;
  onError?: () => void;
}

const FADE_IN = 150;
const FILLING: PictureBox = {
  position: 'absolute',
  top: 0,
  left: 0,
  width: '100%',
  height: '100%',
};
const getUnseen = (): CSSProperties => ({
  opacity: 0,
  transition: `opacity ${getMotionTime(FADE_IN)}ms ease-out`,
});

/** Without a state, which would draw each of a hundred pictures twice. */
const reveal = (picture: HTMLImageElement) => {
  picture.style.opacity = '1';
  picture.style.visibility = '';
};

/** Browsers draw a torn page in place of a missing picture. */
const hide = (picture: HTMLImageElement) => {
  picture.style.visibility = 'hidden';
};

/** One that the browser still holds is there at once. */
const revealHeld = (picture: HTMLImageElement | null) => {
  if (picture?.complete) reveal(picture);
};

/**
 * A picture for lists. Guide and rails show a hundred at a time, and in browsers the usual one takes
 * three elements for each, which would be a third of all that they draw.
 */
export function Picture({
  source,
  box = FILLING,
  fit = 'contain',
  fadesIn = false,
  label = '',
  onError,
}: PictureProps) {
  const failure = usePictureFailure(source);
  const fail = () => {
    failure.onError();
    onError?.();
  };
  if (isWebBased) {
    const address = typeof source === 'string' ? source : Asset.fromModule(source as number).uri;
    return (
      <img
        key={failure.tries}
        alt={label}
        src={address}
        draggable={false}
        decoding="async"
        ref={fadesIn ? revealHeld : undefined}
        onLoad={({ currentTarget }) => reveal(currentTarget)}
        onError={({ currentTarget }) => {
          hide(currentTarget);
          fail();
        }}
        style={{ ...(fadesIn && getUnseen()), ...box, objectFit: fit, flexShrink: 0 }}
      />
    );
  }
  return (
    <Image
      key={failure.tries}
      source={source as string | number}
      contentFit={fit}
      cachePolicy="memory-disk"
      recyclingKey={typeof source === 'string' ? source : null}
      transition={fadesIn ? getMotionTime(FADE_IN) : null}
      accessible={label !== ''}
      accessibilityLabel={label}
      onError={fail}
      style={box}
    />
  );
}
