/*
 * Draws a bar that acts as a single checkbox for the whole list. The caller says whether
 * everything is approved and decides what a press does, as nothing is kept here.
 */
import { StyleSheet, Text } from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { t } from '@/base/translations';
import { PressArea } from '@/ui';
import { ConsentCheckbox } from './ConsentCheckbox';

/**
 * Phones get the full width; elsewhere the bar sits at the end of its parent and is at least 320
 * wide.
 */
const styles = StyleSheet.create({
  bar: {
    height: 60,
    minWidth: Device.isPhone ? undefined : 320,
    alignSelf: Device.isPhone ? 'stretch' : 'flex-end',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Theme.BU,
    paddingHorizontal: Theme.BU,
    borderRadius: 4,
    backgroundColor: Theme.primaryActiveColor,
  },
  muted: { backgroundColor: Theme.secondaryButtonBackgroundColor },
  label: {
    flexShrink: 1,
    fontFamily: Theme.regularFont,
    fontSize: 18,
    color: Theme.primaryTextColor,
  },
});

interface SelectAllBarProps {
  /**
   * Ticks the box and mutes the bar: `muted` comes later in the style array, so its background
   * replaces the active one.
   */
  isAllApproved: boolean;
  /**
   * Also called while everything is approved, since the bar is never disabled. Such a press must
   * leave the approvals as they are.
   */
  onPress: () => void;
}

export const SelectAllBar = ({ isAllApproved, onPress }: SelectAllBarProps) => (
  <PressArea
    accessibilityRole="checkbox"
    aria-checked={isAllApproved}
    accessibilityLabel={t('CONSENTS.SETTINGS_CONSENTS_ALL_MOBILES')}
    onPress={onPress}
    style={[styles.bar, isAllApproved && styles.muted]}
    testID="consents_select_all"
  >
    <Text style={styles.label}>{t('CONSENTS.SETTINGS_CONSENTS_ALL_MOBILES')}</Text>
    <ConsentCheckbox approval={isAllApproved} iconColor="white" />
  </PressArea>
);
