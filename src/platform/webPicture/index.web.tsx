import { Asset } from 'expo-asset';
import { type CSSProperties, useState } from 'react';
import { getMotionTime } from '../motion';
import type { WebPictureProps } from './types';

/** Those that a browser may choose from, in points of its screen. */
const WIDTHS = [160, 320, 480, 640, 960, 1280, 1920, 2560, 3840];
const FADE_IN = 150;

const FILLING: CSSProperties = {
  position: 'absolute',
  inset: 0,
  width: '100%',
  height: '100%',
};

const shownBefore = new Set<string>();

/** Without a state, which would draw each of a hundred pictures once more. */
const reveal = (picture: HTMLImageElement) => {
  picture.style.opacity = '1';
};

/** One that the browser still holds is there at once. */
const revealHeld = (picture: HTMLImageElement | null) => {
  if (picture?.complete) reveal(picture);
};

const getAddress = (source: string | number) =>
  typeof source === 'string' ? source : Asset.fromModule(source).uri;

/** Has been shown by now, and comes out of the browser's memory. */
export const wasShown = (source: string | number) => shownBefore.has(getAddress(source));

/** The browser's own picture element, which fills its parent. */
export function WebPicture({
  source,
  getSizedAddress,
  sizes,
  fit,
  isUrgent,
  label,
  testID,
  onLoad,
  ...rest
}: WebPictureProps) {
  // Browsers that know "auto" measure the picture's place before they load it.
  const sizing = getSizedAddress && {
    sizes: isUrgent ? sizes : `auto, ${sizes}`,
    srcSet: WIDTHS.map((width) => `${getSizedAddress(width)} ${width}w`).join(', '),
  };
  // A rail that scrolls back would flicker, and fading takes layers that cost more than a picture.
  const [isKnown] = useState(() => wasShown(source));
  return (
    <img
      {...rest}
      {...{ testid: testID }}
      alt={label}
      // Has to stand before the addresses: React sets them in this order.
      loading={isUrgent ? 'eager' : 'lazy'}
      decoding="async"
      {...sizing}
      src={getAddress(source)}
      ref={isKnown ? undefined : revealHeld}
      onLoad={({ currentTarget }) => {
        if (!isKnown) reveal(currentTarget);
        shownBefore.add(getAddress(source));
        onLoad();
      }}
      style={{
        ...FILLING,
        objectFit: fit,
        ...(isKnown
          ? undefined
          : { opacity: 0, transition: `opacity ${getMotionTime(FADE_IN)}ms ease-out` }),
      }}
    />
  );
}
