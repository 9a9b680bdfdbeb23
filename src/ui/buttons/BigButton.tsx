/*
 * Draws a pressable tile with an icon, a heading of up to two lines and an optional description.
 * It borrows the hover look from the ordinary button's frame, but not its size or layout.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle, type ViewStyle } from 'react-native';
import { Theme } from '@/base/theme';
import { Icon } from '../icon/Icon';
import { PressArea } from '../pressArea/PressArea';
import { buttonFrame } from './Button';
import { FittedText } from './FittedText';

interface BigButtonProps {
  iconName: string;
  heading: string;
  description?: string | null;
  /**
   * Each part is laid over the tile's own. A heading's `fontSize` is the size that the fitting
   * starts from, not the final one.
   */
  style?: {
    button?: StyleProp<ViewStyle>;
    icon?: StyleProp<ViewStyle>;
    heading?: StyleProp<TextStyle>;
    description?: StyleProp<TextStyle>;
  };
  onPress?: () => void;
  testID?: string;
}

/**
 * Letters of the heading's longest word that fit at full size. With 14 letters the scale is 7 /
 * 14, so 21 becomes 10.5; from 16 letters on it stays at 0.45, which gives 9.4.
 */
const FULL_SIZE_LENGTH = 7;

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'space-between',
    borderWidth: 1,
    borderColor: Theme.secondaryButtonBorderColor,
    backgroundColor: Theme.secondaryButtonBackgroundColor,
    borderRadius: 4,
    padding: 20,
    maxWidth: 129,
  },
  icon: { width: 50, height: 50 },
  heading: {
    paddingTop: 20,
    fontFamily: Theme.regularFont,
    color: Theme.primaryTextColor,
    fontSize: 21,
    lineHeight: 24,
    textAlign: 'center',
  },
  description: {
    fontFamily: Theme.regularFont,
    color: Theme.secondaryTextColor,
    fontSize: 19,
    lineHeight: 24,
    textAlign: 'center',
  },
});

/** A tile with an icon above its texts. */
export function BigButton({
  iconName,
  heading,
  description = null,
  style,
  onPress,
  testID,
}: BigButtonProps) {
  // An empty description is left out like null, so no blank line takes up room.
  return (
    <PressArea
      onPress={onPress}
      testID={testID}
      style={[styles.button, style?.button]}
      hoverStyle={buttonFrame.hovered}
    >
      <Icon name={iconName} style={[styles.icon, style?.icon]} />
      <FittedText
        fullSizeLength={FULL_SIZE_LENGTH}
        numberOfLines={2}
        style={[styles.heading, style?.heading]}
      >
        {heading}
      </FittedText>
      {description ? (
        <Text style={[styles.description, style?.description]}>{description}</Text>
      ) : null}
    </PressArea>
  );
}
