/*
 * Draws a menu of actions over the page, with a caret that points up from its box. A transparent
 * layer behind the box catches presses beside it, and useOpenList supplies what the keyboard and
 * the focus need. Choosing a row closes the menu before its action runs.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { IconComponent } from '@/kit/runtime/IconComponent';
import { FadeView, hoverStyles, Icon, PressArea, useOpenList } from '@/ui';

interface ListedAction {
  /**
   * Serves as the React key too, so two actions of one menu must differ in title.
   */
  title: string;
  iconName: string;
  onPress: () => void;
}

interface ActionListProps {
  data: readonly ListedAction[];
  onClose: () => void;
}

/**
 * Size of the glyph and of its square. With a top of -25, 25 of the 40 stand out above the box and
 * 15 overlap it.
 */
const CARET = 40;

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 10 },
  box: {
    position: 'absolute',
    top: 10,
    right: 8,
    width: Device.isTabletOrWeb ? 300 : undefined,
    borderRadius: 4,
    backgroundColor: '#FFFFFF',
  },
  caret: { position: 'absolute', top: -25, right: 0, width: CARET, height: CARET },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 20,
    minHeight: 52,
    paddingHorizontal: 20,
  },
  title: {
    flexShrink: 1,
    fontFamily: Theme.regularFont,
    fontSize: Theme.primaryFontSize,
    color: Theme.secondaryButtonBorderColor,
  },
});

/** The small menu below the icon at the top right. A press beside it closes it. */
export function ActionList({ data, onClose }: ActionListProps): ReactNode {
  // The row ref goes to the first action only.
  const { row, onKeyUp, returnFocus } = useOpenList(onClose);
  return (
    <View style={styles.layer} onKeyUp={onKeyUp}>
      <Pressable onPress={onClose} tabIndex={-1} style={StyleSheet.absoluteFill} />
      <View role="menu" style={styles.box}>
        <FadeView duration={150}>
          <IconComponent
            iconFont="fontAwesome"
            iconName="caret-up"
            iconColor="#FFFFFF"
            size={CARET}
            style={styles.caret}
          />
          {data.map(({ title, iconName, onPress }, index) => (
            <PressArea
              key={title}
              ref={index === 0 ? row : undefined}
              role="menuitem"
              onPress={() => {
                // A page that another one covers gets back only the focus that it had.
                returnFocus();
                // Closed before the action starts, so that an action which opens another page does
                // not leave the menu open on this one.
                onClose();
                onPress();
              }}
              style={styles.row}
              hoverStyle={hoverStyles.lightRow}
            >
              <Icon name={iconName} tintColor={Theme.secondaryButtonBorderColor} />
              <Text style={styles.title}>{title}</Text>
            </PressArea>
          ))}
        </FadeView>
      </View>
    </View>
  );
}
