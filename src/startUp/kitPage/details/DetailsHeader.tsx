import { StyleSheet } from 'react-native';
import { SafeAreaView, Text, View } from '@/kit/primitives';
import { useTheme } from '@/kit/theme';
import { BACK_BUTTON, BackButton } from '../parts/PageHeader';
import { getInset, getPageStyles } from '../parts/pageStyles';

const ICON_RIM = 8;
export const HEADER_HEIGHT = BACK_BUTTON + 16;

const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none' },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: HEADER_HEIGHT,
    pointerEvents: 'box-none',
  },
  // The arrow can be seen over any picture.
  ground: { borderRadius: BACK_BUTTON / 2, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  title: { flex: 1 },
});

/** The way back over the picture; once the page's own title goes below it, a bar that has the title. */
export function DetailsHeader({ title }: { title?: string | null }) {
  const sheet = getPageStyles(useTheme().theme);
  const { backgroundColor } = sheet.page;
  return (
    <SafeAreaView edges={['top']} style={[styles.header, title ? { backgroundColor } : null]}>
      <View style={[styles.line, { paddingHorizontal: getInset() - ICON_RIM }]}>
        <View style={!title && styles.ground}>
          <BackButton />
        </View>
        {title ? (
          <Text style={[sheet.subheading, styles.title]} numberOfLines={1}>
            {title}
          </Text>
        ) : null}
      </View>
    </SafeAreaView>
  );
}
