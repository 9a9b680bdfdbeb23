/*
 * Places an open menu over the page and gathers the ways to dismiss it: a press on the surrounding
 * area, the back key, a change of the window's size and the modal's own request lead to the same
 * callback. The picker mounts it only while the menu is open, so its listeners live just as long.
 * The same menu element is then handed to a modal in browsers, to the portal, or to the place
 * where the component stands.
 */
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import {
  Dimensions,
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { Device } from '@/base/device';
import { Icon, Modal } from '@/kit/primitives';
import { getIconPosition } from '@/kit/utilities/menuArrow';
import { DROPDOWN_MENU_TEST_ID } from '@/kit/utilities/pickerTestIds';
import { Portal, PortalHost } from '@/platform/portal';
import { FadeView, LIST_FADE_IN } from '../background/FadeView';
import { useBackKey } from '../inputs/useBackKey';
import { dropdownStyles, ICON_SIZE } from './dropdownStyles';
import type { MenuPosition } from './getPosition';

interface DropDownMenuWrapperProps {
  children: ReactNode;
  menuContainerStyle?: StyleProp<ViewStyle>;
  menuPosition: MenuPosition;
  withArrow: boolean;
  /**
   * Has to unmount this component; nothing in here hides the menu.
   */
  closeDropDown: () => void;
  /** Draws the menu in the layer above all pages. */
  portal?: boolean;
}

/**
 * Host and portal find each other by this name, so both must use the same one.
 */
const HOST = 'picker-dropdown';

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 999, pointerEvents: 'box-none' },
});

/** Where open menus are drawn, above all pages. The signed-in app mounts it once. */
export const DropdownContent = () => <PortalHost name={HOST} />;

/** The menu next to its trigger. A press beside it, or the back key, closes it. */
export function DropDownMenuWrapper({
  children,
  menuContainerStyle,
  menuPosition,
  withArrow,
  closeDropDown,
  portal = false,
}: DropDownMenuWrapperProps) {
  // The two sides only steer the arrow and are no style fields; the rest, such as `left: 50, top:
  // 100`, goes into the menu's style as it is.
  const { horizontal, vertical, ...place } = menuPosition;
  // The style may be a nested list, so it is flattened before its colour is read. Without a
  // background the arrow is transparent too.
  const arrowColor = StyleSheet.flatten(menuContainerStyle)?.backgroundColor ?? 'transparent';

  useBackKey(closeDropDown);

  // The trigger moves when the window turns, and the menu's place was worked out for the old one.
  const handleTurn = useEffectEvent(closeDropDown);
  useEffect(() => {
    const subscription = Dimensions.addEventListener('change', () => handleTurn());
    return () => subscription.remove();
  }, []);

  // The outer area is not accessible as a whole, since it would otherwise merge the entries into
  // one element for screen readers.
  const menu = (
    <FadeView duration={LIST_FADE_IN} style={dropdownStyles.content}>
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={closeDropDown}
        style={dropdownStyles.content}
      >
        <View
          testID={DROPDOWN_MENU_TEST_ID}
          role="menu"
          style={[
            dropdownStyles.modal,
            place,
            withArrow && dropdownStyles.withArrow,
            menuContainerStyle,
          ]}
        >
          <ScrollView keyboardShouldPersistTaps="handled">{children}</ScrollView>
          {withArrow ? (
            <Icon
              font="materialCommunityIcons"
              name="triangle"
              size={ICON_SIZE}
              color={arrowColor}
              style={[dropdownStyles.icon, getIconPosition({ horizontal, vertical }, ICON_SIZE)]}
            />
          ) : null}
        </View>
      </Pressable>
    </FadeView>
  );
  if (Device.isWeb) {
    return (
      <Modal visible transparent onRequestClose={closeDropDown}>
        {menu}
      </Modal>
    );
  }
  // `portal` matters only from here on; browsers have already got their modal.
  if (!portal) return menu;
  return (
    <Portal to={HOST}>
      <View style={styles.layer}>{menu}</View>
    </Portal>
  );
}
