import { Image as CachedImage, type ImageProps as CachedImageProps } from 'expo-image';
import { memo, type ReactNode } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { getMotionTime } from '@/platform/motion';
import { isPlatformAndroid, isPlatformAndroidtv, isPlatformFiretv } from '../runtime/flags';
import { overridable } from '../runtime/overridable';
import { useTheme } from '../theme/ThemeContext';
import { usePictureFailure } from '../utilities/usePictureFailure';
import FallbackImage, { type FallbackPicture } from './FallbackImage';
import { ZindarsIcon } from './Icon';
import { getSource, type ImageSource, isSvgUrl } from './imageUrl';
import { View } from './View';

export interface ImageProps {
  source?: ImageSource;
  /** Drawn inside the picture's box, under the fallback; SVG pictures have none. */
  children?: ReactNode;
  /** Called without arguments after each failure to load. */
  onError?: () => void;
  testID?: string;
  fallbackImage?: FallbackPicture;
  style?: StyleProp<ImageStyle>;
  hasFallbackGradient?: boolean;
  noFallback?: boolean;
  resizeMode?: 'cover' | 'contain' | 'stretch' | 'center' | 'none';
  tintColor?: string;
  /** What the picture shows, for screen readers; without it the picture counts as decoration. */
  accessibilityLabel?: string;
}

const FALLBACK_ICON_SIZE = 48;
const FALLBACK_ICON_COLOR = 'rgba(62, 61, 64, 1)';
const PICTURE_FADE_IN = 150;

const TEST_IDS_ALLOWED = !(isPlatformAndroid || isPlatformAndroidtv || isPlatformFiretv);

const CONTENT_FIT: Record<NonNullable<ImageProps['resizeMode']>, CachedImageProps['contentFit']> = {
  cover: 'cover',
  contain: 'contain',
  stretch: 'fill',
  center: 'scale-down',
  none: 'none',
};

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  fallback: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});

const defaultFallback: FallbackPicture = (theme) => (
  <ZindarsIcon
    size={FALLBACK_ICON_SIZE}
    font="materialIcons"
    name="image"
    color={theme?.color?.primary1 ?? FALLBACK_ICON_COLOR}
  />
);

/** Two records with the same address are the same picture. */
function addressOf(source: ImageSource): unknown {
  return getSource(source) || source || undefined;
}

function ImageWithFallback({
  source,
  children,
  onError,
  testID,
  fallbackImage = defaultFallback,
  style,
  hasFallbackGradient = true,
  noFallback = false,
  resizeMode = 'cover',
  tintColor,
  accessibilityLabel,
}: ImageProps) {
  const { theme } = useTheme();
  const address = addressOf(source);
  const { hasFailed, tries, onError: remember } = usePictureFailure(address);
  const handleError = () => {
    remember();
    onError?.();
  };
  // Drawings are shown whole and as they are: no badges, no tint, and always a fallback.
  const isDrawing = isSvgUrl(source);
  const needsFallback = (address === undefined || hasFailed) && (isDrawing || !noFallback);
  return (
    <View style={[styles.box, style as StyleProp<ViewStyle>]}>
      <CachedImage
        key={tries}
        source={typeof source === 'string' ? { uri: source } : source}
        recyclingKey={typeof address === 'string' ? address : null}
        onError={handleError}
        testID={TEST_IDS_ALLOWED ? testID : undefined}
        style={StyleSheet.absoluteFill}
        contentFit={isDrawing ? 'contain' : CONTENT_FIT[resizeMode]}
        tintColor={isDrawing ? undefined : tintColor}
        transition={getMotionTime(PICTURE_FADE_IN)}
        cachePolicy="memory-disk"
        accessible={accessibilityLabel !== undefined}
        accessibilityLabel={accessibilityLabel}
      />
      {isDrawing ? null : children}
      {needsFallback ? (
        <View style={styles.fallback}>
          {hasFallbackGradient ? (
            <FallbackImage fallbackImage={fallbackImage} />
          ) : (
            fallbackImage(theme)
          )}
        </View>
      ) : null}
    </View>
  );
}

function isSameDrawing(before: ImageProps, after: ImageProps): boolean {
  const { source: sourceBefore, ...restBefore } = before;
  const { source: sourceAfter, ...restAfter } = after;
  const names = new Set([...Object.keys(restBefore), ...Object.keys(restAfter)]) as Set<
    keyof typeof restBefore
  >;
  return (
    addressOf(sourceBefore) === addressOf(sourceAfter) &&
    [...names].every((name) => Object.is(restBefore[name], restAfter[name]))
  );
}

// Parents make new source records as they draw; the picture is asked for again only at another address.
const MemoImage = memo(ImageWithFallback, isSameDrawing);
MemoImage.displayName = 'ImageWithFallback';

export const Image = overridable(MemoImage, 'ImageWithFallback');
