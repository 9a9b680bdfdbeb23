import { StackActions, useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { useKitNavigation, usePlatformRoute } from '@/kit/clients/kitNavigation';
import { VEBO_DEFAULT_SCREENS as SCREEN } from '@/kit/constants/screens';
import { markChosen } from '@/kit/controls/markChosen';
import { TopMenu } from '@/kit/controls/topMenu/TopMenu';
import { Image, Interactable, SafeAreaView, Text, View } from '@/kit/primitives';
import { getFont, useTheme } from '@/kit/theme';
import { createThemedStyles } from '@/kit/theme/createThemedStyles';
import { findProfile, useSession } from '../state/session';
import { ProfileMark } from './ProfileMark';
import { getInset, getPageStyles, isNarrow } from './pageStyles';

const getMenuStyles = createThemedStyles(({ color }, theme) => {
  const isTight = isNarrow();
  return {
    bar: {
      flexDirection: 'row',
      alignItems: 'center',
      height: isTight ? 56 : 72,
      paddingHorizontal: getInset(),
      gap: isTight ? 20 : 32,
    },
    // The picture has a rim of its own.
    logo: isTight
      ? { width: 56, height: 40, marginLeft: -6 }
      : { width: 72, height: 40, marginLeft: -8 },
    item: { height: 44, justifyContent: 'center' },
    text: { ...getFont(theme, 'h4'), color: color.menuItemInactive },
    chosen: { color: color.menuItemActive },
    filling: { flex: 1 },
  } as const;
});

const styles = StyleSheet.create({ content: { minHeight: 320 } });

function Menu() {
  const { t } = useTranslation();
  const navigation = useKitNavigation();
  const route = usePlatformRoute();
  const current = useSession();
  const { theme } = useTheme();
  const sheet = getMenuStyles(theme);
  const profile = findProfile(current);
  const { dispatch } = useNavigation();
  const entries = [
    // The first page of all: another one over it would begin anew.
    { screen: SCREEN.HOME, title: t('home.title'), open: () => dispatch(StackActions.popToTop()) },
    {
      screen: SCREEN.TV_GUIDE,
      title: t('epg.title'),
      open: () => navigation.navigate(SCREEN.TV_GUIDE),
    },
  ];
  return (
    <SafeAreaView edges={['top']}>
      <View style={sheet.bar} accessibilityRole="menubar">
        <Image
          source={theme?.logo ?? undefined}
          style={sheet.logo}
          resizeMode="contain"
          noFallback
        />
        {entries.map(({ screen, title, open }) => {
          const isChosen = route?.name === screen;
          return (
            <Interactable key={screen} {...markChosen(isChosen)} style={sheet.item} onPress={open}>
              <Text style={[sheet.text, isChosen && sheet.chosen]}>{title}</Text>
            </Interactable>
          );
        })}
        <View style={sheet.filling} />
        <Interactable
          accessibilityLabel={t('settings.title')}
          onPress={() => navigation.navigate(SCREEN.SETTINGS)}
        >
          <ProfileMark profile={profile} />
        </Interactable>
      </View>
    </SafeAreaView>
  );
}

const drawMenu = () => <Menu />;

/** A page that the menu names, below it. */
export function MenuPage({ children }: { children: ReactNode }) {
  const sheet = getPageStyles(useTheme().theme);
  return (
    <View style={sheet.page}>
      <TopMenu
        isSticky
        renderMenu={drawMenu}
        renderScreen={() => <View style={styles.content}>{children}</View>}
      />
    </View>
  );
}
