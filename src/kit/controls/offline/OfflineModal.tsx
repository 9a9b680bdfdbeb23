/*
 * Covers the window with a notice that there is no connection, and on Android paints the system
 * bars to go with it. The modal is open as long as the component is mounted, so whoever draws it
 * decides when it comes and goes, as `NetInfoProvider` does.
 */
import { useEffect } from 'react';
import { ScrollView, type TextStyle, type ViewStyle } from 'react-native';
import { Device } from '@/base/device';
import { systemBars } from '@/platform/systemBars';
import { Modal } from '../../primitives/Modal';
import { Text } from '../../primitives/Text';
import { View } from '../../primitives/View';
import { isPlatformAndroid } from '../../runtime/flags';
import { kitText } from '../../texts/kitText';
import { createThemedStyles, type StyleFunction } from '../../theme/createThemedStyles';
import { getFont } from '../../theme/getFont';
import { useTheme } from '../../theme/ThemeContext';

interface OfflineSheet {
  root?: ViewStyle;
  section?: ViewStyle;
  title?: TextStyle;
  text?: TextStyle;
}

export interface OfflineModalProps {
  styles?: StyleFunction<OfflineSheet>;
}

const BACKGROUND = '#444444';
const TEXT_COLOR = '#000000';
/**
 * Keeps the lines of the body text short on wide screens; elsewhere the width has no limit.
 */
const TABLET_TEXT_WIDTH = 500;

// This notice has a pair of colours of its own for themes that lack them.
export const getOfflineStyles = createThemedStyles<OfflineSheet>((_reading, theme) => {
  // Each colour falls back on its own, so a theme may supply just one of the two.
  const backgroundColor = theme.color?.background1 ?? BACKGROUND;
  const color = theme.color?.textPrimary ?? TEXT_COLOR;
  // `section` grows to the full height at least, which centres a short text, while a longer one
  // makes the content higher and can be scrolled.
  return {
    root: { height: '100%', backgroundColor },
    section: {
      flexGrow: 1,
      alignItems: 'center',
      justifyContent: 'center',
      minHeight: '100%',
      backgroundColor,
    },
    title: {
      ...getFont(theme, 'h1'),
      marginBottom: 20,
      paddingHorizontal: '10%',
      textAlign: 'center',
      color,
      width: '100%',
    },
    text: {
      opacity: 0.6,
      paddingHorizontal: 32,
      textAlign: 'center',
      lineHeight: 24,
      fontSize: 16,
      color,
      maxWidth: Device.isTablet ? TABLET_TEXT_WIDTH : undefined,
    },
  };
});

export function OfflineModal({ styles = getOfflineStyles }: OfflineModalProps) {
  const sheet = styles(useTheme().theme);
  // The empty dependency list paints the bars once per mounting, and thus once each time the
  // notice appears.
  useEffect(() => {
    if (isPlatformAndroid) {
      systemBars.paint('#000000', 'light');
    }
  }, []);
  return (
    <View style={sheet.root}>
      <Modal visible>
        <ScrollView contentContainerStyle={sheet.section}>
          <Text style={sheet.title} accessibilityRole="header">
            {kitText('error.D00.title')}
          </Text>
          <Text style={sheet.text}>{kitText('error.D00.body')}</Text>
        </ScrollView>
      </Modal>
    </View>
  );
}
