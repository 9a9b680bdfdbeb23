/*
 * Stacks a button's title over its optional subtitle, each with a line limit of its own, 1 unless
 * given. Styles come from the caller; those for focus are laid over the plain ones while
 * `isFocused` is true.
 */
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { Text } from '../../primitives/Text';
import { View } from '../../primitives/View';
import { overridable } from '../../runtime/overridable';

// A long title is cut at the button's edge, not on both sides.
const styles = StyleSheet.create({ shrinking: { flexShrink: 1 } });

interface TextContentProps {
  title?: string;
  titleNumberOfLines?: number;
  titleContainerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  titleFocusedStyle?: StyleProp<TextStyle>;
  subtitle?: string;
  subtitleNumberOfLines?: number;
  subtitleStyle?: StyleProp<TextStyle>;
  subtitleFocusedStyle?: StyleProp<TextStyle>;
  isFocused?: boolean;
}

function TextContentView({
  title = '',
  titleNumberOfLines = 1,
  titleContainerStyle,
  titleStyle,
  titleFocusedStyle,
  subtitle,
  subtitleNumberOfLines = 1,
  subtitleStyle,
  subtitleFocusedStyle,
  isFocused = false,
}: TextContentProps) {
  // The container's style comes after `shrinking` and can undo it. The title is drawn even when
  // empty, while a subtitle that is empty or no string gets no `Text` and so takes up no line.
  return (
    <View style={[styles.shrinking, titleContainerStyle]}>
      <Text style={[titleStyle, isFocused && titleFocusedStyle]} numberOfLines={titleNumberOfLines}>
        {title}
      </Text>
      {subtitle && typeof subtitle === 'string' ? (
        <Text
          style={[subtitleStyle, isFocused && subtitleFocusedStyle]}
          numberOfLines={subtitleNumberOfLines}
        >
          {subtitle}
        </Text>
      ) : null}
    </View>
  );
}

export const TextContent = overridable(TextContentView, 'TextContent');
