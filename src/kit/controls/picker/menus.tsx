import type { ReactNode } from 'react';
import { type ColorValue, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { FlatList } from '../../primitives';
import { ZindarsIcon } from '../../primitives/Icon';
import { Modal } from '../../primitives/Modal';
import { SafeAreaView } from '../../primitives/SafeAreaView';
import { View } from '../../primitives/View';
import { getIconPosition } from '../../utilities/menuArrow';
import { DROPDOWN_MENU_TEST_ID } from '../../utilities/pickerTestIds';
import { Backdrop } from '../Backdrop';
import type { MenuDimensions, MenuPosition } from './getPosition';

const ARROW_SIZE = 10;

const styles = StyleSheet.create({
  filling: StyleSheet.absoluteFill,
  dimmed: { backgroundColor: 'rgba(0,0,0,0.95)' },
  safeArea: { flex: 1, justifyContent: 'center', pointerEvents: 'box-none' },
  dialogList: { alignSelf: 'center', width: '90%', maxWidth: 420, maxHeight: '100%' },
  dropdown: { position: 'absolute', maxWidth: '100%', borderRadius: 4 },
  // Drawn once to learn its size, then at its place.
  unplaced: { opacity: 0 },
  list: { flexGrow: 0 },
  rows: { padding: 8, gap: 8 },
  arrow: { position: 'absolute', width: ARROW_SIZE, height: ARROW_SIZE },
});

export const PickerMenuContent = ({
  transformedChildren,
}: {
  transformedChildren: readonly ReactNode[];
}) => (
  <FlatList
    data={transformedChildren}
    keyExtractor={(_row, index) => String(index)}
    renderItem={({ item }) => <>{item}</>}
    style={styles.list}
    contentContainerStyle={styles.rows}
  />
);

interface MenuProps {
  menuContainerStyle?: StyleProp<ViewStyle>;
  /** Without a choice. */
  closeDropDown: () => void;
  children?: ReactNode;
}

/** The menu across the window. */
export const ModalWrapper = ({ menuContainerStyle, closeDropDown, children }: MenuProps) => (
  <Modal
    visible
    transparent
    animationType="slide"
    statusBarTranslucent
    onRequestClose={closeDropDown}
    testID={DROPDOWN_MENU_TEST_ID}
  >
    <View
      style={[styles.filling, styles.dimmed, menuContainerStyle]}
      testID={DROPDOWN_MENU_TEST_ID}
    >
      <Backdrop onPress={closeDropDown} />
      <SafeAreaView style={styles.safeArea}>
        <View style={styles.dialogList}>{children}</View>
      </SafeAreaView>
    </View>
  </Modal>
);

interface DropDownMenuProps extends MenuProps {
  backgroundColor: ColorValue;
  menuPosition: MenuPosition;
  /** At least as wide as the button, and no higher than there is room. */
  minWidth?: number;
  maxHeight?: number;
  withArrow: boolean;
  onLayout: (size: MenuDimensions) => void;
}

/** The menu beside its button. A modal has the window's coordinates, whatever the picker lies in. */
export function DropDownMenuWrapper({
  backgroundColor,
  menuContainerStyle,
  menuPosition: { horizontal, vertical, ...place },
  minWidth,
  maxHeight,
  withArrow,
  onLayout,
  closeDropDown,
  children,
}: DropDownMenuProps) {
  const gap = vertical === 'bottom' ? -ARROW_SIZE : ARROW_SIZE;
  return (
    <Modal
      visible
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={closeDropDown}
    >
      <Backdrop onPress={closeDropDown} />
      <View
        testID={DROPDOWN_MENU_TEST_ID}
        onLayout={({ nativeEvent: { layout } }) =>
          onLayout({ width: layout.width, height: layout.height })
        }
        style={[
          styles.dropdown,
          { backgroundColor, minWidth, maxHeight },
          menuContainerStyle,
          vertical ? place : styles.unplaced,
          withArrow && { marginTop: gap },
        ]}
      >
        {children}
        {withArrow ? (
          <ZindarsIcon
            font="materialCommunityIcons"
            name="triangle"
            size={ARROW_SIZE}
            color={backgroundColor}
            style={[styles.arrow, getIconPosition({ horizontal, vertical }, ARROW_SIZE)]}
          />
        ) : null}
      </View>
    </Modal>
  );
}
