/*
 * Draws the line above a rail: its title, an optional count in brackets and, when a handler is
 * given, a button that leads to the whole list. It keeps no state, so what it shows follows from
 * its props. The row has the fixed height that `getRailHeight` adds for a header, so a rail and
 * its placeholder agree on where the tiles begin.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { t } from '@/base/translations';
import { hoverStyles, Icon, PressArea } from '@/ui';
import { RAIL_HEADER_HEIGHT } from './railSize';

interface RailHeaderProps {
  title: string;
  /**
   * Left out, no brackets are drawn; 0 is a real count and shows as "(0)".
   */
  count?: number;
  inset: number;
  /**
   * Without it the button is not drawn at all, and `testID` goes unused.
   */
  onViewAllPress?: () => void;
  /** Of the way to the whole list. */
  testID: string;
}

const TITLE_SIZE = Device.isTabletOrWeb ? 21 : 20;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: RAIL_HEADER_HEIGHT },
  title: {
    flex: 1,
    fontFamily: Theme.regularFont,
    fontSize: TITLE_SIZE,
    color: Theme.primaryTextColor,
  },
  count: { fontSize: Device.isTablet ? 21 : 18, color: Theme.secondaryTextColor },
  viewAll: {
    flexDirection: 'row',
    alignItems: 'center',
    height: RAIL_HEADER_HEIGHT,
    paddingLeft: 16,
  },
  viewAllText: { fontFamily: Theme.regularFont, fontSize: 15, color: Theme.secondaryTextColor },
  arrow: { width: 20, height: 20 },
});

/**
 * The count is nested in the title's text, so both share one line and a long title can push the
 * count out of sight. The button's spoken label adds the title, because several rails on a screen
 * would otherwise have buttons that sound the same.
 */
export const RailHeader = ({ title, count, inset, onViewAllPress, testID }: RailHeaderProps) => (
  <View style={[styles.row, { paddingHorizontal: inset }]}>
    <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
      {title}
      {count === undefined ? null : <Text style={styles.count}>{` (${count})`}</Text>}
    </Text>
    {onViewAllPress ? (
      <PressArea
        testID={testID}
        onPress={onViewAllPress}
        accessibilityLabel={`${t('COMMON.VIEW_ALL')}: ${title}`}
        style={styles.viewAll}
        hoverStyle={hoverStyles.text}
      >
        <Text style={styles.viewAllText}>{t('COMMON.VIEW_ALL')}</Text>
        <Icon name="arrow_right" style={styles.arrow} />
      </PressArea>
    ) : null}
  </View>
);
