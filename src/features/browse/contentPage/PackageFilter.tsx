/*
 * Shows a modal panel that lists the packages by name and marks the selected one. It holds no
 * selection or visibility of its own: both come in as props, and presses go out through callbacks.
 * The names are picked for the language kept in the device storage, and an entry for all packages
 * is put before the sorted list.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { t } from '@/base/translations';
import { Modal } from '@/kit/primitives';
import type { PackageRecord } from '@/models/records/catalogue';
import { getStandardLanguageCode } from '@/models/rules/recordingHelpers';
import { useInsets } from '@/platform/safeArea/useInsets';
import { useStore } from '@/state/store';
import { ActivityIndicator, Icon, PressArea, SafeArea } from '@/ui';

interface PackageFilterProps {
  displayFilters?: boolean;
  options: readonly PackageRecord[];
  /** 0: all packages. */
  selectedOption: number;
  /**
   * Called with 0 for the entry of all packages. The panel doesn't close itself after a choice;
   * the parent has to set displayFilters to false.
   */
  onSelect: (id: number) => void;
  /**
   * Reached from the dimmed area, the close icon and the modal's own close request, such as
   * Android's back button.
   */
  onClose: () => void;
  /**
   * Replaces only the list by a spinner. The head with its close icon stays, so the panel can be
   * left while the packages load.
   */
  loading?: boolean;
}

const LINE_HEIGHT = 55;

/** The usual one is as light as the panel. */
const RING = { outlineColor: Theme.lightThemeTextColor };

/**
 * The negative outlineOffset draws a line's ring inside its box. Lines fill the panel's width, and
 * the larger layout hides overflow, so a ring outside would be cut off at the sides.
 */
const styles = StyleSheet.create({
  dimmer: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  panel: Device.isPhone
    ? { flex: 1, backgroundColor: '#F7F7F7' }
    : {
        alignSelf: 'center',
        width: 480,
        maxWidth: '90%',
        maxHeight: '80%',
        overflow: 'hidden',
        borderRadius: Theme.BU / 2,
        backgroundColor: '#F7F7F7',
      },
  head: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 60,
    borderBottomWidth: 1,
    borderBottomColor: '#A4A4A4',
  },
  title: { fontFamily: Theme.boldFont, fontSize: 22, color: Theme.lightThemeTextColor },
  close: { ...RING, position: 'absolute', top: 13, right: 13, width: 34, height: 34 },
  line: {
    ...RING,
    outlineOffset: -3,
    height: LINE_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: 24,
  },
  hovered: { backgroundColor: 'rgba(164, 164, 164, 0.25)' },
  text: { fontFamily: Theme.regularFont, fontSize: 22, textAlign: 'center', color: '#6C6C6C' },
  selected: { fontFamily: Theme.boldFont, color: Theme.activeColor },
});

/** Settings and records write the same language in different ways and cases. */
const normalize = (language = '') => getStandardLanguageCode(language.toLowerCase());

/**
 * Both codes go through the same normalization before they are compared. Without a match the first
 * name in the list is taken, and a package without names gets an empty text instead of failing.
 */
function getName({ packageTransDtoList: names = [] }: PackageRecord, language?: string): string {
  const own = names.find(({ locale }) => normalize(locale) === normalize(language));
  return (own ?? names[0])?.name ?? '';
}

/** All packages as one entry, then each of them, in the order of their ids. */
export const getPackageEntries = (packages: readonly PackageRecord[], language?: string) => [
  { id: 0, name: t('VOD.FILTER_ALL') },
  ...packages
    .toSorted((one, other) => one.id - other.id)
    .map((option) => ({ id: option.id, name: getName(option, language) })),
];

/** Below the page's header; on phones up to the other edges of the screen. */
function Panel({ children }: { children: ReactNode }) {
  const { top } = useInsets();
  // An empty list asks SafeArea for no edges, as the centred panel doesn't reach the sides of the
  // screen; undefined leaves the choice to SafeArea's default.
  const edges = Device.isPhone ? undefined : [];
  return (
    <SafeArea edges={edges} style={[styles.panel, { marginTop: top + Theme.appHeaderHeight }]}>
      {children}
    </SafeArea>
  );
}

/** Chooses the package whose titles the page shows. */
export function PackageFilter({
  displayFilters = false,
  options,
  selectedOption,
  onSelect,
  onClose,
  loading = false,
}: PackageFilterProps) {
  const language = useStore((store) => store.deviceStorageState.language);
  // Options with the ids 7 and 3 give entries 0, 3 and 7. The sort works on a copy, so the list
  // passed in keeps its order. The ids also serve as React keys, so a package with id 0 would
  // clash with the first entry.
  const entries = getPackageEntries(options, language);
  return (
    <Modal visible={displayFilters} transparent animationType="slide" onRequestClose={onClose}>
      <PressArea tabIndex={-1} aria-hidden onPress={onClose} style={styles.dimmer} />
      <Panel>
        <View style={styles.head}>
          <Text accessibilityRole="header" style={styles.title}>
            {t('COMMON.FILTER')}
          </Text>
          <Icon name="close_grey" onPress={onClose} testID="close_button" style={styles.close} />
        </View>
        {loading ? (
          <ActivityIndicator />
        ) : (
          <ScrollView>
            {entries.map(({ id, name }) => (
              <PressArea
                key={`package-filter-option-${id}`}
                testID={`package-filter-option-${id}`}
                aria-selected={id === selectedOption}
                onPress={() => onSelect(id)}
                style={styles.line}
                hoverStyle={styles.hovered}
              >
                <Text
                  numberOfLines={1}
                  style={[styles.text, id === selectedOption && styles.selected]}
                >
                  {name}
                </Text>
              </PressArea>
            ))}
          </ScrollView>
        )}
      </Panel>
    </Modal>
  );
}
