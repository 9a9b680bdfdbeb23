/*
 * Draws one line of the recordings list. A pressable area holds the logo or a lock, whatever the
 * caller puts in as children, and the title with its subtitle; a checkbox follows beside it while
 * the list is being edited. The component keeps no state: selection, expansion and tint come in as
 * props, and presses go out through the two callbacks. The exported sizes are for the code that
 * lays out the rows, since the row itself only fills the space it is given.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { t } from '@/base/translations';
import { Checkbox, hoverStyles, Icon, Picture, PressArea } from '@/ui';

export interface RowFrameProps {
  /**
   * Used only outside editing and only while the row is not locked; a locked row never passes the
   * address to the picture.
   */
  iconUrl?: string;
  title: string;
  subTitle: string;
  onPress: () => void;
  isEditing: boolean;
  /**
   * Has an effect only while isEditing is true, because the checkbox does not exist otherwise.
   */
  isSelected: boolean;
  onCheckbox: (isSelected: boolean) => void;
  /** A lock in the place of the logo. */
  isLocked: boolean;
  isFirst?: boolean;
  /** Notes that it is recorded for the set-top box as well. */
  hasIptvNote?: boolean;
  /**
   * Left undefined for a row that cannot open, so that aria-expanded is not set at all instead of
   * saying "collapsed".
   */
  isExpanded?: boolean;
  /**
   * The values are also keys of the styles below, looked up as styles[tint], so a new value needs
   * a style of the same name.
   */
  tint?: 'closed' | 'open';
  /** Between the logo and the texts. */
  children?: ReactNode;
  testID: string;
  checkboxTestID: string;
}

const { isTabletOrWeb } = Device;

/**
 * Serves as both the picture's box and the size of the slot around it, so the 27 wide lock is
 * centred in the same 60 by 27 and the texts stay aligned between locked and open rows.
 */
const LOGO = { width: 60, height: 27 } as const;
const CHECKBOX_AREA = 8;

/** Of what a series has in front of its title. */
export const ARROW_SIZE = 16;

/**
 * Not applied in this component, whose row has flex 1: the container must set the height. Tablets
 * and web need less because title and subtitle share a line there, while phones stack them.
 */
export const ROW_HEIGHT = isTabletOrWeb ? 56 : 72;
/**
 * Room for the extra line that hasIptvNote adds: 16 more on tablet and web, 20 more on phones.
 */
export const ROW_HEIGHT_WITH_NOTE = isTabletOrWeb ? 72 : 92;

const styles = StyleSheet.create({
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderColor: 'rgba(255, 255, 255, 0.16)',
  },
  first: { borderTopWidth: 1 },
  closed: { backgroundColor: 'rgba(0, 0, 0, 0.35)' },
  open: { backgroundColor: 'rgba(255, 255, 255, 0.06)' },
  press: {
    flex: 1,
    height: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 8,
    outlineOffset: -2,
  },
  icon: { ...LOGO, alignItems: 'center', justifyContent: 'center' },
  lock: { width: 27, height: 27 },
  texts: { flex: 1, justifyContent: 'center', gap: 2 },
  lines: isTabletOrWeb
    ? { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', gap: 24 }
    : { gap: 2 },
  title: {
    flexShrink: 1,
    fontFamily: Theme.regularFont,
    fontSize: isTabletOrWeb ? 20 : 22,
    color: Theme.primaryTextColor,
  },
  subTitle: {
    fontFamily: Theme.regularFont,
    fontSize: isTabletOrWeb ? 17 : 16,
    color: Theme.secondaryTextColor,
  },
  note: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  noteIcon: { width: 14, height: 14 },
  noteText: { fontFamily: Theme.regularFont, fontSize: 14, color: Theme.secondaryTextColor },
  checkbox: { width: 31, height: 31, marginHorizontal: 12 },
});

/** One line of the list: logo, texts and, to choose it, a box. */
export function RowFrame({
  iconUrl,
  title,
  subTitle,
  onPress,
  isEditing,
  isSelected,
  onCheckbox,
  isLocked,
  isFirst = false,
  hasIptvNote = false,
  isExpanded,
  tint,
  children,
  testID,
  checkboxTestID,
}: RowFrameProps) {
  // The checkbox is a sibling of the press area and not its child, so ticking the box calls
  // onCheckbox without also calling onPress.
  return (
    <View style={[styles.row, isFirst && styles.first, tint && styles[tint]]}>
      <PressArea
        testID={testID}
        onPress={onPress}
        aria-expanded={isExpanded}
        style={styles.press}
        hoverStyle={hoverStyles.row}
      >
        {isEditing ? null : (
          <View style={styles.icon}>
            {isLocked ? (
              <Icon name="lock" style={styles.lock} />
            ) : (
              <Picture source={iconUrl} box={LOGO} />
            )}
          </View>
        )}
        {children}
        <View style={styles.texts}>
          <View style={styles.lines}>
            <Text numberOfLines={1} style={styles.title}>
              {title}
            </Text>
            <Text numberOfLines={1} style={styles.subTitle}>
              {subTitle}
            </Text>
          </View>
          {hasIptvNote ? (
            <View style={styles.note}>
              <Icon name="info" style={styles.noteIcon} />
              <Text style={styles.noteText}>{t('RECORDINGS.IPTV_RECORDINGS')}</Text>
            </View>
          ) : null}
        </View>
      </PressArea>
      {isEditing ? (
        <Checkbox
          checked={isSelected}
          onPress={onCheckbox}
          hitSlop={CHECKBOX_AREA}
          style={styles.checkbox}
          testID={checkboxTestID}
          accessibilityLabel={title}
        />
      ) : null}
    </View>
  );
}
