import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { ActivityIndicator, Icon, Picture, PressArea } from '@/ui';
import { getIconLabel } from '@/ui/icon/iconLabels';

interface PlayButtonProps {
  isUserAbleToPlay: boolean;
  /** A press is being answered. */
  isBusy: boolean;
  onPressPlay: () => void;
  /** Empty where there is no picture: its place stays. */
  previewImage: string;
  /** Touches the edges of its page. */
  isWide: boolean;
}

const styles = StyleSheet.create({
  preview: {
    width: '100%',
    alignSelf: 'center',
    aspectRatio: Theme.sixteenByNineRatio,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: 'rgba(255, 255, 255, 0.06)',
  },
  rounded: { borderRadius: Theme.BU / 4 },
  hovered: { opacity: 0.85 },
  // Seen on light pictures as well.
  shade: { borderRadius: 3 * Theme.BU, backgroundColor: 'rgba(0, 0, 0, 0.45)' },
  icon: { width: 5 * Theme.BU, height: 5 * Theme.BU },
});

const PRESSED_OPACITY = 0.8;

/** The picture of an item, which plays it. */
export function PlayButton({
  isUserAbleToPlay,
  isBusy,
  onPressPlay,
  previewImage,
  isWide,
}: PlayButtonProps) {
  const { width, height } = useWindowDimensions();
  // A phone that lies on its side would show nothing else.
  const widest = Device.isPhone && { width: Math.min(width, height) };
  return (
    <PressArea
      testID="play_button"
      disabled={!isUserAbleToPlay}
      onPress={() => onPressPlay()}
      activeOpacity={PRESSED_OPACITY}
      accessibilityLabel={getIconLabel('play_arrow')}
      style={[styles.preview, widest, !isWide && styles.rounded]}
      hoverStyle={Device.isWeb && isUserAbleToPlay ? styles.hovered : undefined}
    >
      {previewImage ? <Picture source={previewImage} fit="cover" fadesIn /> : null}
      {isUserAbleToPlay ? (
        <View style={styles.shade}>
          {isBusy ? (
            <ActivityIndicator style={styles.icon} />
          ) : (
            <Icon name="play_arrow" style={styles.icon} />
          )}
        </View>
      ) : null}
    </PressArea>
  );
}
