/*
 * Centres a panel on a dimmed full-page backdrop and marks it as a modal dialog for screen
 * readers, named by its label. The children scroll inside the panel. The corner is drawn after
 * them and outside the scroll view, so it overlaps the panel's edge and stays put while they
 * scroll; the page then gets padding to make room for it.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';

interface DimmedPanelProps {
  label: string;
  /** Stands out over the corner of the panel. */
  corner?: ReactNode;
  children: ReactNode;
}

const PHONE_WIDTH = '91.9%';
const TABLET_WIDTH = '62.5%';
const WEB_WIDTH = '50%';
/**
 * Wins over the share of the width: on the web, half of an 800 point window would be 400, so the
 * panel gets 480. Phones have no minimum.
 */
const MIN_WIDTH = 480;

/** How far the corner stands out. */
export const CORNER_OVERLAP = 80;

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.75)',
  },
  withCorner: { paddingVertical: CORNER_OVERLAP },
  panel: {
    maxHeight: '92%',
    maxWidth: '92%',
    minWidth: Device.isPhone ? undefined : MIN_WIDTH,
    width: Device.isPhone ? PHONE_WIDTH : Device.isWeb ? WEB_WIDTH : TABLET_WIDTH,
    backgroundColor: Device.isPhone ? 'black' : Theme.secondaryBackgroundColor,
    borderRadius: 8,
  },
  beyondCorner: { maxHeight: '100%' },
  scroll: { flexGrow: 0 },
});

/** A panel above the dimmed page. */
export const DimmedPanel = ({ label, corner, children }: DimmedPanelProps) => (
  <View
    role="dialog"
    aria-modal
    aria-label={label}
    style={[styles.page, Boolean(corner) && styles.withCorner]}
  >
    <View style={[styles.panel, Boolean(corner) && styles.beyondCorner]}>
      <ScrollView style={styles.scroll}>{children}</ScrollView>
      {corner}
    </View>
  </View>
);
