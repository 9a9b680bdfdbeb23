/*
 * Draws a filter button and, while open, a panel with the filter pages right under it. Unlike a
 * filter whose visibility the caller holds, this one keeps isOpen itself, and useFilterPage keeps
 * the page beside it. Both outlast the panel, which is mounted only while open.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Theme } from '@/base/theme';
import { t } from '@/base/translations';
import { IconComponent } from '@/kit/runtime/IconComponent';
import { PressArea } from '@/ui';
import { useCloseOnBack } from '../useCloseOnBack';
import { FilterPages } from './FilterPages';
import { type FilterProps, useFilterPage } from './useFilterPage';

interface TabletFilterProps extends FilterProps {
  filterIsUsed: boolean;
}

/**
 * Serves as the button's height and as the panel's top, so the panel begins where the button ends;
 * change both through this value.
 */
const TOGGLER_HEIGHT = 48;

const styles = StyleSheet.create({
  toggler: {
    position: 'absolute',
    top: 0,
    left: 0,
    zIndex: 999,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    width: 144,
    height: TOGGLER_HEIGHT,
  },
  text: { fontFamily: Theme.regularFont, fontSize: 18 },
  panel: {
    position: 'absolute',
    top: TOGGLER_HEIGHT,
    left: 0,
    zIndex: 999,
    width: 312,
    height: 481,
    paddingHorizontal: 16,
    backgroundColor: 'rgba(255, 255, 255, 0.98)',
    borderBottomLeftRadius: 4,
    borderBottomRightRadius: 4,
  },
});

/** The guide's filter on tablets, in the empty corner between the channels and the time axis. */
export function TabletFilter({ filterIsUsed, ...filter }: TabletFilterProps) {
  const [isOpen, setIsOpen] = useState(false);
  // close hides the panel and goes back to the list page. The button flips isOpen alone, so a
  // panel hidden by the button opens again on the page it had.
  const pages = useFilterPage(() => setIsOpen(false));
  useCloseOnBack(isOpen, pages.close);
  // The active colour stays on a closed filter while filterIsUsed is true, so the viewer can tell
  // that the channels are narrowed.
  const color = isOpen || filterIsUsed ? Theme.activeColor : Theme.primaryTextColor;
  return (
    <>
      <PressArea
        aria-expanded={isOpen}
        testID="filter_button"
        onPress={() => setIsOpen(!isOpen)}
        style={styles.toggler}
      >
        <Text style={[styles.text, { color }]}>{t('COMMON.FILTER')} </Text>
        <IconComponent
          iconFont="fontAwesome"
          iconName={isOpen ? 'caret-up' : 'caret-down'}
          iconColor={color}
          size={18}
        />
      </PressArea>
      {isOpen ? (
        <View style={styles.panel}>
          <FilterPages {...filter} pages={pages} />
        </View>
      ) : null}
    </>
  );
}
