/*
 * Shows a picture in a box that keeps a background while loading and puts a fallback in place of a
 * picture that is missing or has failed. `readSource` turns the source into an address, a size
 * hint and a function for sized addresses, and the browser picks among the sizes. The state
 * remembers which picture failed or loaded, so a new source makes the old outcome irrelevant
 * without any reset. Children are drawn over the picture and under the fallback.
 */
import { memo, type ReactNode, useState } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { WebPicture, wasShown } from '@/platform/webPicture';
import FallbackImage, { type FallbackPicture } from '../../primitives/FallbackImage';
import { ZindarsIcon } from '../../primitives/Icon';
import { getSource, type ImageSource, parseImgUrl } from '../../primitives/imageUrl';
import { View } from '../../primitives/View';
import { overridable } from '../../runtime/overridable';
import { readTheme } from '../../theme/readTheme';
import { useTheme } from '../../theme/ThemeContext';
import { getSizesHint } from './getSizesHint';

export interface WebImageProps {
  source?: ImageSource;
  style?: StyleProp<ImageStyle | ViewStyle>;
  alt?: string;
  resizeMode?: 'cover' | 'contain' | 'stretch' | 'center' | 'none';
  /** Loads at once, not only near the view. */
  priority?: boolean;
  /**
   * Just "none" is carried over to the box; other values have no effect here.
   */
  pointerEvents?: ViewStyle['pointerEvents'];
  children?: ReactNode;
  fallbackImage?: FallbackPicture;
  hasFallbackGradient?: boolean;
  hasGradientAlready?: boolean;
  /**
   * A failed or absent picture then leaves the box without a replacement.
   */
  noFallback?: boolean;
  /** Both are called with the click. */
  onPress?: (event: unknown) => void;
  onClick?: (event: unknown) => void;
  onMouseEnter?: (event: unknown) => void;
  draggable?: boolean;
  testID?: string;
}

const FALLBACK_ICON_SIZE = 48;
const DEFAULT_QUALITY = '75';

/**
 * Translates the names of React Native into values of the CSS property `object-fit`.
 */
const FIT = {
  cover: 'cover',
  contain: 'contain',
  stretch: 'fill',
  center: 'scale-down',
  none: 'none',
} as const;

const styles = StyleSheet.create({
  box: { overflow: 'hidden', zIndex: 0, width: '100%', height: '100%', position: 'relative' },
  fallback: StyleSheet.absoluteFill,
});

/**
 * Used when the caller passes no fallback. It is a function of the theme, so the colour follows
 * the theme at the time of drawing.
 */
const defaultFallback: FallbackPicture = (theme) => (
  <ZindarsIcon
    size={FALLBACK_ICON_SIZE}
    font="materialIcons"
    name="image"
    color={readTheme(theme).color.primary1}
  />
);

/** A picture that lies in its own address has one size. */
const isEmbedded = (address: string) => /^(data|blob):/.test(address);

/**
 * Settles three cases. A number is a bundled picture and goes through as it is; an empty or
 * embedded address offers no other sizes; any other address is taken apart so that its size can be
 * replaced.
 */
function readSource(source: ImageSource) {
  if (typeof source === 'number') return { picture: source, sizes: '' };
  const address = getSource(source);
  // An empty address becomes undefined, which the component treats as a missing picture.
  if (!address || isEmbedded(address)) return { picture: address || undefined, sizes: '' };
  const { src, width, height, quality } = parseImgUrl(address);
  return {
    picture: address,
    sizes: getSizesHint(width ?? height),
    // "a.jpg?w=300&q=80&x=1" asked for at 160 gives "a.jpg?x=1&w=160&q=80": the old width and
    // quality are taken out first and the other parameters stay. Without a quality of its own the
    // address gets 75.
    getSizedAddress: (wanted: number) => `${src}&w=${wanted}&q=${quality || DEFAULT_QUALITY}`,
  };
}

/** The picture of browsers, which choose its size themselves. */
function ImageWithFallbackView({
  source,
  style,
  alt = '',
  resizeMode = 'cover',
  priority = false,
  pointerEvents,
  children,
  fallbackImage = defaultFallback,
  hasFallbackGradient = true,
  hasGradientAlready = true,
  noFallback = false,
  onPress,
  onClick,
  onMouseEnter,
  draggable,
  testID,
}: WebImageProps) {
  const { theme } = useTheme();
  const { picture, ...sizing } = readSource(source);
  // Kept with their pictures, so that a reused tile starts afresh with its next one.
  const [failed, setFailed] = useState<unknown>();
  // A picture that was shown before counts as loaded from the first draw, so the waiting
  // background does not flash when a tile is mounted again.
  const [loaded, setLoaded] = useState<unknown>(() =>
    picture !== undefined && wasShown(picture) ? picture : undefined,
  );
  // Compared with the current picture and not kept as a flag: after "a.jpg" has failed, "b.jpg"
  // gets its own attempt at once.
  const isMissing = picture === undefined || failed === picture;
  const needsFallback = isMissing && !noFallback;
  // Children already fill the box, so no background is shown behind them. A failed picture with
  // `noFallback` keeps the background, since it never became the loaded one.
  const isLoading = loaded !== picture && !children && !needsFallback;
  return (
    <View
      style={[
        styles.box,
        pointerEvents === 'none' && { pointerEvents },
        style as StyleProp<ViewStyle>,
        isLoading && { backgroundColor: readTheme(theme).color.darker1 },
      ]}
    >
      {isMissing ? null : (
        <WebPicture
          // A picture of another address must not show the one before while it loads.
          key={picture}
          source={picture}
          {...sizing}
          fit={FIT[resizeMode]}
          isUrgent={priority}
          label={alt}
          draggable={draggable}
          testID={testID}
          onLoad={() => setLoaded(picture)}
          onError={() => setFailed(picture)}
          onClick={(event) => {
            // `onPress` runs before `onClick`, and both get the same event.
            onPress?.(event);
            onClick?.(event);
          }}
          onMouseEnter={onMouseEnter}
        />
      )}
      {children}
      {needsFallback ? (
        <View style={styles.fallback}>
          {hasFallbackGradient ? (
            <FallbackImage fallbackImage={fallbackImage} hasGradientAlready={hasGradientAlready} />
          ) : (
            fallbackImage(theme)
          )}
        </View>
      ) : null}
    </View>
  );
}

/**
 * `memo` skips a redraw while the props are equal, so inline functions or styles from the caller
 * undo its effect.
 */
export const ImageWithFallback = overridable(memo(ImageWithFallbackView), 'ImageWithFallback');
ImageWithFallback.displayName = 'ImageWithFallback';
