/*
 * Draws a title with an optional subtitle beneath it in one container. Each text takes its plain
 * style first and its focused style after it, so while `isFocused` is set the focused value wins
 * wherever both name the same property. What goes out is the component wrapped by `overridable`
 * under the key 'TextContent'.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { overridable } from '../../runtime/overridable';
import { Text } from '../../zindars/Text';
import { View } from '../../zindars/View';

interface TextContentProps {
  title?: string;
  titleNumberOfLines?: number;
  titleContainerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  titleFocusedStyle?: StyleProp<TextStyle>;
  /**
   * Left out or empty, it adds no second Text at all, while a missing title still draws an empty
   * one.
   */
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
  return (
    <View style={titleContainerStyle}>
      <Text style={[titleStyle, isFocused && titleFocusedStyle]} numberOfLines={titleNumberOfLines}>
        {title}
      </Text>
      {subtitle && typeof subtitle === 'string' ? (
        <Text style={[subtitleStyle, isFocused && subtitleFocusedStyle]} numberOfLines={subtitleNumberOfLines}>
          {subtitle}
        </Text>
      ) : null}
    </View>
  );
}

export const TextContent = overridable(TextContentView, 'TextContent');
