import { useTranslation } from 'react-i18next';
import { useKitNavigation } from '@/kit/clients/kitNavigation';
import { VEBO_DEFAULT_SCREENS as SCREEN } from '@/kit/constants/screens';
import { DoubleRow } from '@/kit/controls/doubleRow/DoubleRow';
import type { KeyedItem } from '@/kit/controls/doubleRow/pairs';
import { Interactable, Text, View } from '@/kit/primitives';
import { getFont, useTheme } from '@/kit/theme';
import { createThemedStyles } from '@/kit/theme/createThemedStyles';
import { getInset, getPageStyles } from './pageStyles';

interface Genre extends KeyedItem {
  id: string;
  label: string;
}

const getGenreStyles = createThemedStyles(({ color }, theme) => ({
  section: { marginTop: 25, gap: 14 },
  list: { paddingHorizontal: getInset() },
  genre: {
    height: 48,
    minWidth: 132,
    marginRight: 10,
    marginBottom: 10,
    paddingHorizontal: 20,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.darker3,
  },
  label: { ...getFont(theme, 'h4'), color: color.textPrimary },
}));

export function Genres({ genres }: { genres: readonly Genre[] }) {
  const { t } = useTranslation();
  const navigation = useKitNavigation();
  const { theme } = useTheme();
  const sheet = getGenreStyles(theme);
  const { subheading, inset } = getPageStyles(theme);
  return (
    <View style={sheet.section}>
      <Text style={[subheading, inset]} accessibilityRole="header">
        {t('asset.genres.title', { count: genres.length })}
      </Text>
      <DoubleRow
        data={genres}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={sheet.list}
        renderItem={({ item: { id, label } }) => (
          <Interactable
            style={sheet.genre}
            onPress={() =>
              navigation.navigate(SCREEN.SEE_ALL, { sectionId: `genre-${id}`, title: label })
            }
          >
            <Text style={sheet.label} numberOfLines={1}>
              {label}
            </Text>
          </Interactable>
        )}
      />
    </View>
  );
}
