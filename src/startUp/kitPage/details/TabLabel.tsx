/*
 * Draws the label of one tab, with an underline and another text colour while it is active. Font
 * and colours come from the theme.
 */
import { markChosen } from '@/kit/controls/markChosen';
import type { TabButtonInputs } from '@/kit/controls/tabBar/TabBar';
import { Interactable, Text } from '@/kit/primitives';
import { getFont, useTheme } from '@/kit/theme';
import { createThemedStyles } from '@/kit/theme/createThemedStyles';

/**
 * The border is there in both states and only changes colour, so the text doesn't jump when a tab
 * is chosen.
 */
const getTabStyles = createThemedStyles(({ color }, theme) => ({
  tab: {
    height: 48,
    marginRight: 28,
    justifyContent: 'center',
    borderBottomWidth: 3,
    borderBottomColor: 'transparent',
  },
  chosenTab: { borderBottomColor: color.primary1 },
  text: { ...getFont(theme, 'h4'), color: color.textSecondary },
  chosenText: { color: color.textPrimary },
}));

/**
 * React doesn't hand `key` to a component, hence the `Omit`.
 */
export function TabLabel({ tabName, isActive, onPress }: Omit<TabButtonInputs, 'key'>) {
  const sheet = getTabStyles(useTheme().theme);
  return (
    <Interactable
      {...markChosen(isActive)}
      style={[sheet.tab, isActive && sheet.chosenTab]}
      onPress={onPress}
    >
      <Text style={[sheet.text, isActive && sheet.chosenText]}>{tabName}</Text>
    </Interactable>
  );
}
