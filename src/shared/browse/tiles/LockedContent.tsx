/*
 * Draws a bordered box with a lock and a short text, placed absolutely at the top left corner of
 * its parent. `Packshot` uses it in two ways: in place of the whole content for adult items, and
 * over the picture for items blocked by their rating.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Theme } from '@/base/theme';
import { t } from '@/base/translations';
import { Icon } from '@/ui';
import type { TileDimensions } from './tileInputs';

interface LockedContentProps {
  /**
   * Must match the picture's size, since an absolute box does not take its size from the picture
   * beneath it.
   */
  dimension: TileDimensions;
  /** Locked as adult content, not by its age rating. */
  adult?: boolean;
  /**
   * Comes last and so wins over the opaque background; `Packshot` passes a translucent one to let
   * a blocked picture shine through.
   */
  style?: StyleProp<ViewStyle>;
}

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    top: 0,
    left: 0,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: 10,
    backgroundColor: '#2E2F31',
    borderWidth: 1,
    borderColor: '#5C5C5D',
    borderRadius: Theme.BU / 4,
  },
  text: {
    fontFamily: Theme.regularFont,
    fontSize: 15,
    color: Theme.primaryTextColor,
    textAlign: 'center',
  },
});

/** Lies over a tile's picture while parental control locks it. */
export const LockedContent = ({ dimension, adult = false, style }: LockedContentProps) => (
  <View style={[styles.box, dimension, style]}>
    <Text numberOfLines={3} style={styles.text}>
      {t(adult ? 'COMMON.LOCKED_ADULT_CONTENT' : 'COMMON.LOCKED_CONTENT')}
    </Text>
    <Icon name="lock" />
  </View>
);
