/*
 * Draws one slide of the carousel: a picture over the whole window, a dark gradient at its foot,
 * and the title with an optional button above that. Opacity and scale are both derived from the
 * shared scroll offset, so a slide fades and shrinks as it leaves the centre without being
 * rendered again for each scroll event.
 */
import { Animated, StyleSheet, Text, View } from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import type { OnboardingItem } from '@/base/translations';
import { Image } from '@/kit/primitives';
import { LinearGradient } from '@/platform/gradient';
import { useInsets } from '@/platform/safeArea/useInsets';
import { Button } from '@/ui';

const AWAY_SCALE = 0.95;
const AWAY_OPACITY = 0.5;
/**
 * A share of the slide's width on each side of the text: at width 400 a phone gets 32 points, and
 * at 1000 a tablet gets 180.
 */
const SIDE_INSET = Device.isTablet ? 0.18 : 0.08;

interface Props {
  item: OnboardingItem;
  index: number;
  size: { width: number; height: number };
  /** Where the carousel has been scrolled to. */
  offset: Animated.Value;
  onClose(): void;
}

/** One picture with its title; the last one also has the button that ends the introduction. */
export function OnboardingSlide({ item, index, size, offset, onClose }: Props) {
  const { width, height } = size;
  const { bottom } = useInsets();
  // The item decides about the button, not its index. Without one the title sits higher: at height
  // 800 it is 48 points above the inset instead of 24.
  const buttonTitle = item.getButtonTitle();
  // Gives 1 when this slide is centred and away when it is a full page off. For index 1 and width
  // 400, offset 200 lies halfway, so the opacity is 0.75. Clamping keeps slides further off at
  // away instead of letting them go on shrinking.
  const fade = (away: number) =>
    offset.interpolate({
      inputRange: [(index - 1) * width, index * width, (index + 1) * width],
      outputRange: [away, 1, away],
      extrapolate: 'clamp',
    });

  return (
    <Animated.View
      testID={`onboarding_screen_${index}`}
      style={[size, { opacity: fade(AWAY_OPACITY), transform: [{ scale: fade(AWAY_SCALE) }] }]}
    >
      <Image source={item.source} resizeMode="cover" style={[StyleSheet.absoluteFill, size]} />
      {/* Keeps the title readable on any picture of the CMS. */}
      <LinearGradient colors={['transparent', 'rgba(0, 0, 0, 0.75)']} style={styles.shade} />
      <View
        style={[
          styles.text,
          {
            paddingHorizontal: width * SIDE_INSET,
            bottom: bottom + height * (buttonTitle ? 0.03 : 0.06),
          },
        ]}
      >
        <Text style={styles.title}>{item.getTitle().toUpperCase()}</Text>
        {buttonTitle ? (
          <Button title={buttonTitle} onPress={onClose} style={{ button: styles.button }} />
        ) : null}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  shade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: '40%' },
  text: { position: 'absolute', left: 0, right: 0, alignItems: 'center' },
  title: {
    color: Theme.primaryTextColor,
    fontFamily: Theme.boldFont,
    fontSize: Theme.fontSizes.title,
    textAlign: 'center',
  },
  button: {
    alignSelf: Device.isTablet ? 'center' : 'stretch',
    marginTop: Theme.BU,
    ...(Device.isTablet ? { width: 20 * Theme.BU } : null),
  },
});
