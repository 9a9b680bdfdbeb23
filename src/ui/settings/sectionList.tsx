/*
 * Builds a settings list out of a heading and rows, both closed by a thin rule at the bottom, so
 * that stacked rows need no dividers of their own. Whether a row gets a press handler decides how
 * it is drawn: with one it is a pressable line with an arrow at the far end, without one only the
 * text remains. Nothing is kept between renders.
 */
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { fontStyles, Theme } from '@/base/theme';
import { Icon } from '../icon/Icon';
import { hoverStyles } from '../pressArea/hoverStyles';
import { PressArea } from '../pressArea/PressArea';
import { Hr } from '../widgets/Hr';

/** Settings screens apply it to rows of their own as well. */
export const sectionListStyles = StyleSheet.create({
  container: { padding: Theme.primaryMargin },
  header: { ...fontStyles.settingsHeading, paddingVertical: 14, paddingHorizontal: 6 },
  innerItemContainer: {
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
  },
  itemName: {
    flexShrink: 1,
    paddingVertical: 14,
    paddingHorizontal: 6,
    fontFamily: Theme.regularFont,
    color: Theme.primaryTextColor,
    fontSize: 20,
  },
  openIcon: { width: Theme.primaryFontSize, height: Theme.primaryFontSize },
});

interface SectionListHeaderProps {
  title: string;
  /**
   * Laid over the shared heading style, so what it sets wins.
   */
  headerStyle?: StyleProp<TextStyle>;
  itemDividerStyle?: StyleProp<ViewStyle>;
}

export const SectionListHeader = ({
  title,
  headerStyle,
  itemDividerStyle,
}: SectionListHeaderProps) => (
  <View>
    <Text accessibilityRole="header" style={[sectionListStyles.header, headerStyle]}>
      {title}
    </Text>
    <Hr style={itemDividerStyle} />
  </View>
);

interface SectionListItemProps {
  title: string;
  /** Without it the row is a plain text. */
  onPress?: () => void;
  /**
   * Goes to the outer view, around the pressable part and the rule.
   */
  testID?: string;
}

/**
 * The handler is called through a wrapper, so the press event never reaches it as an argument.
 */
export const SectionListItem = ({ title, onPress, testID }: SectionListItemProps) => (
  <View testID={testID}>
    {onPress ? (
      <PressArea
        onPress={() => onPress()}
        style={sectionListStyles.innerItemContainer}
        hoverStyle={hoverStyles.row}
      >
        <Text style={sectionListStyles.itemName}>{title}</Text>
        <Icon name="arrow_right" style={sectionListStyles.openIcon} />
      </PressArea>
    ) : (
      <Text style={sectionListStyles.itemName}>{title}</Text>
    )}
    <Hr />
  </View>
);
