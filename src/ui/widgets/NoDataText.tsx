/*
 * Shows the translated no-data text in place of missing content.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Theme } from '@/base/theme';
import { t } from '@/base/translations';

/**
 * The holder is positioned absolutely and takes up no room in the layout, so the parent needs a
 * size from elsewhere for the text to be centred in.
 */
const styles = StyleSheet.create({
  holder: {
    ...StyleSheet.absoluteFill,
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: Theme.primaryMargin,
  },
  text: {
    fontFamily: Theme.regularFont,
    color: Theme.secondaryTextColor,
    fontSize: Theme.primaryFontSize,
    textAlign: 'center',
  },
});

/** Stands in the middle of its parent where a list would be. */
export const NoDataText = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.holder, style]}>
    <Text style={styles.text}>{t('COMMON.NO_DATA')}</Text>
  </View>
);
