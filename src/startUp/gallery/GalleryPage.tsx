/*
 * Gathers the sample sections of the app's features, shared parts, ui and kit into one searchable
 * list of fold-out panels. The text in the search field filters the list on each drawing, and a
 * panel calls its section's render only while it is open. The value of "gallery" in the launch
 * query is read once, while the module loads, so launchQuery must be loaded before this page is
 * imported; it fills the field at first and decides whether panels begin open.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Theme, ThemeProvider } from '@/base/theme';
import { partnerSections } from '@/features/details/partner/gallerySamples';
import { reminderSections } from '@/features/guide/reminders/gallerySamples';
import { playerSections } from '@/features/player/overlay/gallerySamples';
import { recordingSections } from '@/features/recordings/gallerySamples';
import { sections as foundationSections } from '@/kit/gallery';
import type { GallerySection } from '@/kit/gallerySamples/frames';
import { KitThemeProvider, mockTheme } from '@/kit/theme';
import { launchQuery } from '@/platform/launchQuery';
import { PortalHost } from '@/platform/portal';
import { browseSections } from '@/shared/browse/gallerySamples';
import { detailSections } from '@/shared/details/gallerySamples';
import { liveListSections } from '@/shared/liveLists/gallerySamples';
import { queryClient } from '@/state/queryClient';
import { ALL_EDGES, CancelableTextInput, Picker, PressArea, SafeArea } from '@/ui';
import { sections as componentSections } from '@/ui/gallery';

/**
 * The order here is the order on the page. Titles also serve as React keys, so they have to differ
 * across all these lists.
 */
const SECTIONS: GallerySection[] = [
  ...componentSections,
  ...browseSections,
  ...detailSections,
  ...liveListSections,
  ...partnerSections,
  ...playerSections,
  ...recordingSections,
  ...reminderSections,
  ...foundationSections,
];

const kitTheme = mockTheme();

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Theme.primaryBackgroundColor },
  search: { padding: Theme.BU },
  heading: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: Theme.BU,
    borderBottomWidth: 1,
    borderColor: Theme.secondaryButtonBackgroundColor,
  },
  hovered: { backgroundColor: Theme.secondaryButtonBackgroundColor },
  title: { color: Theme.primaryTextColor, fontFamily: Theme.boldFont, fontSize: 18 },
  samples: { padding: Theme.BU },
});

/** Draws its samples only while it is open. */
function Section({ title, render, isOpenAtFirst }: GallerySection & { isOpenAtFirst: boolean }) {
  // The prop counts only at mounting. A section that the search filters out is unmounted, so when
  // it returns it is as at first, not as it was left.
  const [isOpen, setOpen] = useState(isOpenAtFirst);
  return (
    <View>
      <PressArea
        onPress={() => setOpen(!isOpen)}
        aria-expanded={isOpen}
        style={styles.heading}
        hoverStyle={styles.hovered}
      >
        <Text style={styles.title}>{title}</Text>
      </PressArea>
      {isOpen ? <View style={styles.samples}>{render()}</View> : null}
    </View>
  );
}

/**
 * Title and keywords are searched as one string, without regard to case or outer blanks. "Pin "
 * becomes "pin" and would also find a title such as "Spinner". A blank query finds every section.
 */
const findSections = (query: string) =>
  SECTIONS.filter(({ title, keywords = '' }) =>
    `${title} ${keywords}`.toLowerCase().includes(query.trim().toLowerCase()),
  );

/** What `?gallery=pin` asks for: its sections are open from the start. */
const askedFor = launchQuery.get().get('gallery') ?? '';

/** Every component of the app in its states. */
export default function GalleryPage() {
  // Typing changes only this state. askedFor stays as it was, so after "?gallery=pin" sections
  // found by a later search open at once too.
  const [query, setQuery] = useState(askedFor);
  return (
    <ThemeProvider>
      <QueryClientProvider client={queryClient}>
        <KitThemeProvider theme={kitTheme}>
          <PortalHost>
            <SafeArea edges={ALL_EDGES} style={styles.page}>
              <CancelableTextInput
                containerStyle={styles.search}
                placeholder="Find a component"
                value={query}
                onChangeText={setQuery}
                displayCancelIcon={query !== ''}
                onCancel={() => setQuery('')}
              />
              <ScrollView>
                {findSections(query).map((section) => (
                  <Section key={section.title} {...section} isOpenAtFirst={askedFor !== ''} />
                ))}
              </ScrollView>
              <Picker.DropdownContent />
            </SafeArea>
          </PortalHost>
        </KitThemeProvider>
      </QueryClientProvider>
    </ThemeProvider>
  );
}
