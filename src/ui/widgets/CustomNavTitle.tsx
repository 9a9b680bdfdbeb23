/*
 * Draws a navigation title from one or two texts side by side, centred in a row that carries the
 * header role.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';

/**
 * Only the first text may shrink: a long one is cut to one line while the second keeps its width.
 */
const styles = StyleSheet.create({
  row: {
    flex: 1,
    flexDirection: 'row',
    marginTop: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
  primary: {
    flexShrink: 1,
    fontFamily: Theme.ultraFont,
    color: Theme.primaryTextColor,
    fontSize: 22,
    fontWeight: Device.isIos ? '900' : 'normal',
  },
  secondary: {
    marginLeft: 6,
    fontFamily: Theme.regularFont,
    color: Theme.secondaryTextColor,
    fontSize: 22,
  },
});

interface CustomNavTitleProps {
  primaryText: string;
  /**
   * Null, undefined and an empty text all leave it out.
   */
  secondaryText?: string | null;
}

export function CustomNavTitle({ primaryText, secondaryText = null }: CustomNavTitleProps) {
  return (
    <View style={styles.row} accessibilityRole="header">
      <Text numberOfLines={1} style={styles.primary}>
        {primaryText}
      </Text>
      {secondaryText ? <Text style={styles.secondary}>{secondaryText}</Text> : null}
    </View>
  );
}
