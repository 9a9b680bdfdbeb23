/*
 * Draws a full-screen list of options under an optional heading and reports what the viewer
 * presses. It holds no state: the caller marks the selected option and has to take the list away
 * after `onClose` or `onChange`.
 */
import { ScrollView, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Theme } from '@/base/theme';
import { Hr, hoverStyles, Icon, MODAL_THEME_TYPE, PressArea } from '@/ui';

interface FilterOption {
  /**
   * Also the React key of the line, so it must be unique within the list.
   */
  id: number | string;
  label: string;
  isSelected?: boolean;
}

interface FilterModalProps<Option extends FilterOption> {
  /**
   * Without it the close button isn't drawn either, and `onClose` is never called.
   */
  heading?: string;
  items: readonly Option[];
  onClose?: () => void;
  /**
   * Gets the whole option as it was passed in, with any further fields of its type.
   */
  onChange?: (option: Option) => void;
  /**
   * For the content inside the scroll view; it wins over the default padding and alignment.
   */
  style?: StyleProp<ViewStyle>;
  /**
   * Changes the backdrop only; the colours of the text stay the same.
   */
  theme?: (typeof MODAL_THEME_TYPE)[keyof typeof MODAL_THEME_TYPE];
}

/**
 * Shared by the head and the text, so that a single line of heading fills the head exactly.
 */
const LINE_HEIGHT = 50;

const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, backgroundColor: Theme.primaryBackgroundColor },
  light: { backgroundColor: 'rgba(255, 255, 255, 0.95)' },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    paddingHorizontal: Theme.primaryMargin + 10,
    paddingBottom: Theme.primaryPaddingBottom,
  },
  head: { alignSelf: 'stretch', height: LINE_HEIGHT, marginTop: 30, justifyContent: 'center' },
  close: { position: 'absolute', top: 10, right: 8, width: 31, height: 31 },
  line: { alignSelf: 'stretch' },
  text: {
    fontFamily: Theme.regularFont,
    fontSize: Theme.primaryFontSize,
    lineHeight: LINE_HEIGHT,
    color: Theme.lightThemeTextColor,
    textAlign: 'center',
  },
  selected: { color: Theme.primaryLinkColor },
});

/** Covers the screen with lines to choose from. */
export const FilterModal = <Option extends FilterOption>({
  heading,
  items,
  onClose,
  onChange,
  style,
  theme = MODAL_THEME_TYPE.LIGHT,
}: FilterModalProps<Option>) => (
  <View style={styles.screen}>
    <ScrollView
      style={theme === MODAL_THEME_TYPE.LIGHT && styles.light}
      contentContainerStyle={[styles.content, style]}
    >
      {heading ? (
        <>
          <View style={styles.head}>
            <Text accessibilityRole="header" style={styles.text}>
              {heading}
            </Text>
            <Icon name="close_grey" testID="close_button" onPress={onClose} style={styles.close} />
          </View>
          <Hr />
        </>
      ) : null}
      {items.map((item) => (
        <PressArea
          key={item.id}
          aria-selected={item.isSelected}
          onPress={() => onChange?.(item)}
          style={styles.line}
          hoverStyle={hoverStyles.row}
        >
          <Text style={[styles.text, item.isSelected && styles.selected]}>{item.label}</Text>
        </PressArea>
      ))}
    </ScrollView>
  </View>
);
