/*
 * Draws a row of tabs from a navigator's state and reports presses through `jumpTo`; it holds no
 * selection of its own, so the active tab moves only when a new `state` comes in. Labels, test IDs
 * and accessibility labels come from functions that are asked per route, by default for the
 * route's name. Two side slots of equal width frame the tabs, and the left one can hold a back
 * button that calls `popApp`.
 */
import type { NavigationState, ParamListBase, Route } from '@react-navigation/native';
import { type StyleProp, Text, type TextStyle, View } from 'react-native';
import { Theme } from '@/base/theme';
import { t } from '@/base/translations';
import { IconComponent } from '@/kit/runtime/IconComponent';
import { popApp } from '../header';
import { PressArea } from '../pressArea/PressArea';
import { buttonHitSlop, tabBarStyles, topTabBarOptionsWeb } from './topTabStyles';

type TabRoute = Route<string>;
type Describe = (tab: { route: TabRoute }) => string | undefined;

interface TabBarButtonProps {
  label: string;
  onPress: () => void;
  onLongPress?: () => void;
  testID?: string;
  accessibilityLabel?: string;
  labelStyle?: StyleProp<TextStyle>;
  stripColor?: string;
  isActive?: boolean;
}

/**
 * What isn't taken out by name here, such as the press handlers, test ID and accessibility label,
 * goes to the press area unchanged. Without `stripColor` the strip keeps its height but has no
 * colour.
 */
export const TabBarButton = ({
  label,
  labelStyle,
  stripColor,
  isActive = false,
  ...press
}: TabBarButtonProps) => (
  <PressArea
    {...press}
    role="tab"
    aria-selected={isActive}
    hitSlop={buttonHitSlop}
    style={tabBarStyles.tab}
  >
    <Text style={labelStyle}>{label}</Text>
    <View style={[tabBarStyles.strip, { backgroundColor: stripColor }]} />
  </PressArea>
);

interface TabBarBottomProps {
  state: NavigationState<ParamListBase>;
  /**
   * Gets the route's `key`, not its `name`.
   */
  jumpTo: (key: string) => void;
  /**
   * Left out, no long-press handler is passed on at all, rather than one that does nothing.
   */
  onTabLongPress?: (tab: { route: TabRoute }) => void;
  getLabelText?: Describe;
  getTestID?: Describe;
  getAccessibilityLabel?: Describe;
  labelStyle?: StyleProp<TextStyle>;
  inactiveLabelStyle?: StyleProp<TextStyle>;
  /**
   * Colours the strip under the label of the active tab, not the area behind it.
   */
  activeBackgroundColor?: string;
  inactiveBackgroundColor?: string;
  showBackButton?: boolean;
}

const nameOf: Describe = ({ route }) => route.name;

/** The tabs inside a section, as the web layout draws them. */
export function TabBarBottom({
  state,
  jumpTo,
  onTabLongPress,
  getLabelText = nameOf,
  getTestID = nameOf,
  getAccessibilityLabel = getLabelText,
  labelStyle = topTabBarOptionsWeb.labelStyle,
  inactiveLabelStyle = topTabBarOptionsWeb.inactiveLabelStyle,
  activeBackgroundColor = topTabBarOptionsWeb.activeBackgroundColor,
  inactiveBackgroundColor = topTabBarOptionsWeb.inactiveBackgroundColor,
  showBackButton = false,
}: TabBarBottomProps) {
  return (
    <View style={tabBarStyles.bar}>
      <View style={tabBarStyles.slot}>
        {showBackButton ? (
          <IconComponent
            iconFont="materialIcons"
            iconName="keyboard-arrow-left"
            iconColor={Theme.primaryTextColor}
            size={30}
            onPress={popApp}
            accessibilityLabel={t('COMMON.BACK')}
          />
        ) : null}
      </View>
      <View role="tablist" style={tabBarStyles.tabs}>
        {state.routes.map((route, index) => {
          const isActive = index === state.index;
          // An undefined label becomes an empty text. The label also stands in for a missing test
          // ID, with underscores for spaces: `My list` gives `My_list`.
          const label = getLabelText({ route }) || '';
          return (
            <TabBarButton
              key={route.key}
              label={label}
              isActive={isActive}
              testID={getTestID({ route }) || label.replaceAll(' ', '_')}
              accessibilityLabel={getAccessibilityLabel({ route })}
              onPress={() => jumpTo(route.key)}
              onLongPress={onTabLongPress && (() => onTabLongPress({ route }))}
              labelStyle={isActive ? labelStyle : inactiveLabelStyle}
              stripColor={isActive ? activeBackgroundColor : inactiveBackgroundColor}
            />
          );
        })}
      </View>
      <View style={tabBarStyles.slot} />
    </View>
  );
}
