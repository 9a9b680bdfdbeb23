/*
 * Draws a page title with the header role, cut to one line; browsers get a different holder and
 * wider letter spacing.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Device } from '@/base/device';
import { fontStyles, Theme } from '@/base/theme';

const styles = StyleSheet.create({
  holder: { height: 50, justifyContent: 'center' },
  browserHolder: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: 50,
  },
  title: { color: Theme.primaryTextColor },
  browserTitle: { letterSpacing: 0.75 },
});

/** One-line title of a page, in the navigator's header. */
export function TextHeader({ title, testID }: { title: string; testID?: string }) {
  // In a browser the holder grows to fill the header and centres the title both ways; elsewhere it
  // centres only vertically and leaves the horizontal place to what surrounds it.
  return (
    <View testID={testID} style={Device.isWeb ? styles.browserHolder : styles.holder}>
      <Text
        accessibilityRole="header"
        numberOfLines={1}
        style={[fontStyles.navigationHeader, styles.title, Device.isWeb && styles.browserTitle]}
      >
        {title}
      </Text>
    </View>
  );
}
