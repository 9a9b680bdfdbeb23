import { Component, type ReactNode } from 'react';
import { Platform, Pressable, StyleSheet, Text, View } from 'react-native';
import { THEME_COLORS } from '@/base/constants/themeColors';
import { translateOr } from '@/base/translations';

// The app's own components may be what crashed, or not be loaded yet: only the platform's are safe.

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    padding: 24,
    backgroundColor: 'black',
  },
  heading: {
    fontFamily: 'BrevaneNext-Regular',
    fontSize: 25,
    color: THEME_COLORS.primaryTextColor,
    textAlign: 'center',
  },
  button: {
    height: 55,
    minWidth: 225,
    marginTop: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 3,
    borderColor: THEME_COLORS.primaryButtonBorderColor,
    backgroundColor: THEME_COLORS.primaryButtonBackgroundColor,
  },
  pressed: { opacity: 0.7 },
  title: { fontFamily: 'BrevaneNext-Bold', fontSize: 18, color: THEME_COLORS.primaryTextColor },
});

/** Shows a way to start again where the window would stay blank after a crash while drawing. */
export class CrashBoundary extends Component<{ children: ReactNode }, { hasCrashed: boolean }> {
  override state = { hasCrashed: false };

  static getDerivedStateFromError() {
    return { hasCrashed: true };
  }

  private readonly restart = () => {
    if (Platform.OS === 'web') {
      // The page in the address may be the one that crashes.
      location.replace(`/${location.search}`);
      return;
    }
    this.setState({ hasCrashed: false });
  };

  override render() {
    if (!this.state.hasCrashed) return this.props.children;
    return (
      <View style={styles.page}>
        <Text accessibilityRole="header" style={styles.heading}>
          {translateOr('ERROR.UNKNOWN', 'Something went wrong')}
        </Text>
        <Pressable
          accessibilityRole="button"
          testID="restart_button"
          onPress={this.restart}
          style={({ pressed }) => [styles.button, pressed && styles.pressed]}
        >
          <Text style={styles.title}>{translateOr('COMMON.RETRY', 'Try again')}</Text>
        </Pressable>
      </View>
    );
  }
}
