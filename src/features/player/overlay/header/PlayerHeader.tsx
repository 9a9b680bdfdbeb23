/*
 * Draws the top strip of the player and handles the system's back key while it is mounted. The
 * props that the strip doesn't use itself go on to useHeaderIcons, which returns the icons to show
 * at the right. useSideInsets supplies the space to keep free at the edges and says whether the
 * strip is narrow, which shrinks the title and the gaps.
 */
import { Image } from 'expo-image';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { backKey } from '@/platform/backKey';
import { LinearGradient } from '@/platform/gradient';
import { Icon } from '@/ui';
import type { PlayerHeaderProps } from '../types';
import { useSideInsets } from '../useSideInsets';
import { type HeaderIcon, useHeaderIcons } from './useHeaderIcons';

/**
 * An upper limit for the row on anything but a phone; a lower Theme.playerHeaderHeight still wins.
 */
const TABLET_HEIGHT = 50;
/**
 * Both ends are black and only the opacity changes, so the fade brings no tint of its own.
 */
const SHADE = ['rgba(0, 0, 0, 0.85)', 'rgba(0, 0, 0, 0)'] as const;

const styles = StyleSheet.create({
  // Texts stay readable over bright pictures; the shade ends below them, without an edge.
  shade: { ...StyleSheet.absoluteFill, bottom: -Theme.playerHeaderHeight },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: Device.isPhone
      ? Theme.playerHeaderHeight
      : Math.min(TABLET_HEIGHT, Theme.playerHeaderHeight),
  },
  icon: { width: 29, height: 29 },
  divider: {
    width: 2,
    height: 2 * Theme.BU,
    marginHorizontal: 12,
    backgroundColor: 'rgba(255, 255, 255, 0.3)',
  },
  // As wide as most logos, which would be too small to read in a square.
  logo: { width: 48, height: 30, marginRight: 12 },
  title: {
    flex: 1,
    fontFamily: Theme.regularFont,
    fontSize: Device.isPhone ? 28 : 21,
    color: Theme.primaryTextColor,
  },
  narrowTitle: { fontSize: 21 },
  icons: { flexDirection: 'row', marginLeft: Theme.BU, gap: Device.isPhone ? 24 : 35 },
  narrowIcons: { gap: 14 },
});

/**
 * The handler gets no press event. If it is undefined, the icon still shows and a press does
 * nothing.
 */
const IconButton = ({ name, testID, onPress }: HeaderIcon) => (
  <Icon name={name} testID={testID} onPress={() => onPress?.()} style={styles.icon} />
);

/** The strip at the top: the way back, what plays, and what else there is to see about it. */
export function PlayerHeader({
  title,
  channelLogoUrl,
  onBack,
  onSystemBack = onBack,
  style,
  ...rest
}: PlayerHeaderProps) {
  // The title, the logo and both back handlers are already taken out, so a handler for a new icon
  // reaches the hook without a change here.
  const icons = useHeaderIcons(rest);
  const { isNarrow, sides, top } = useSideInsets();

  // Calls the onSystemBack of the latest render, so the key handler can be added once and never
  // goes stale. Without an onSystemBack of its own, the key does what the arrow does.
  const goBack = useEffectEvent(() => onSystemBack());
  // What addHandler returns becomes the cleanup of the effect, so the handler lasts as long as the
  // header.
  useEffect(
    () =>
      backKey.addHandler(() => {
        goBack();
        return true;
      }),
    [],
  );

  return (
    <View style={[style, { paddingTop: top }]}>
      <LinearGradient colors={SHADE} style={[styles.shade, { pointerEvents: 'none' }]} />
      <View style={[styles.row, sides]}>
        <IconButton name="arrow_left" testID="back_button" onPress={onBack} />
        <View style={styles.divider} />
        {channelLogoUrl ? (
          <Image source={channelLogoUrl} contentFit="contain" style={styles.logo} />
        ) : null}
        <Text
          testID="playback_title"
          accessibilityRole="header"
          numberOfLines={1}
          style={[styles.title, isNarrow && styles.narrowTitle]}
        >
          {title}
        </Text>
        <View style={[styles.icons, isNarrow && styles.narrowIcons]}>
          {icons.map((icon) => (
            <IconButton key={icon.testID} {...icon} />
          ))}
        </View>
      </View>
    </View>
  );
}
