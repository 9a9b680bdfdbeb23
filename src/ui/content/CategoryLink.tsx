/*
 * Draws a full-width row that leads to a category: a dividing line, then the title and an arrow at
 * opposite ends. A long title shrinks and is cut to one line, so the arrow keeps its place and
 * size.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Theme } from '@/base/theme';
import { Icon } from '../icon/Icon';
import { hoverStyles } from '../pressArea/hoverStyles';
import { PressArea } from '../pressArea/PressArea';
import { Hr } from '../widgets/Hr';

interface CategoryLinkProps {
  title: string;
  /**
   * Without it a press does nothing, though the row keeps its link role and hover look.
   */
  onPress?: () => void;
  /**
   * The line on top is drawn in any case, so in a stack of links this belongs to the last: set on
   * all of them, it would put two lines between neighbours.
   */
  hasBottomDivider?: boolean;
  style?: StyleProp<ViewStyle>;
}

const styles = StyleSheet.create({
  link: { width: '100%', height: 60, marginVertical: 1 },
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: Theme.primaryMargin,
  },
  title: {
    flexShrink: 1,
    paddingRight: Theme.BU,
    fontFamily: Theme.regularFont,
    fontSize: 20,
    color: Theme.primaryTextColor,
  },
  arrow: { width: 20, height: 20 },
});

export const CategoryLink = ({
  title,
  onPress,
  hasBottomDivider = false,
  style,
}: CategoryLinkProps) => (
  <PressArea
    accessibilityRole="link"
    onPress={() => onPress?.()}
    style={[styles.link, style]}
    hoverStyle={hoverStyles.row}
  >
    <Hr />
    <View style={styles.row}>
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <Icon name="arrow_right" style={styles.arrow} />
    </View>
    {hasBottomDivider ? <Hr /> : null}
  </PressArea>
);
