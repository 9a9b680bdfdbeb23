import { type ComponentRef, useRef } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { APP_CONSTANTS } from '@/base/constants';
import { Theme } from '@/base/theme';
import { t } from '@/base/translations';
import { Button, hoverStyles, Icon, Link, PressArea, useMouseDrag } from '@/ui';
import { iconSearch } from '@/ui/header';
import type { MenuRow } from './types';
import { type MenuProps, useMenu } from './useMenu';

const HEIGHT = 64;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: HEIGHT,
    paddingHorizontal: Theme.primaryMargin,
    backgroundColor: Theme.appHeaderBackgroundColor,
    borderBottomWidth: 1,
    borderBottomColor: 'rgba(255,255,255,0.16)',
    zIndex: 3,
  },
  logo: { width: 36, height: 36, marginRight: 20 },
  tabs: { flexGrow: 1, height: HEIGHT },
  tab: { height: HEIGHT, paddingHorizontal: 16, justifyContent: 'center' },
  tabText: { fontFamily: Theme.boldFont, fontSize: 16, color: Theme.secondaryTextColor },
  activeText: { color: Theme.primaryTextColor },
  strip: {
    position: 'absolute',
    left: 16,
    right: 16,
    bottom: 0,
    height: 3,
    backgroundColor: Theme.primaryTextColor,
  },
  side: { flexDirection: 'row', alignItems: 'center', gap: 20, marginLeft: 16 },
  // A narrow window takes its room from the name before it cuts off tabs.
  sideWithName: { flexShrink: 100, minWidth: 230 },
  user: {
    flexShrink: 1,
    maxWidth: 220,
    fontFamily: Theme.regularFont,
    fontSize: 15,
    color: Theme.secondaryTextColor,
  },
  link: { alignSelf: 'center' },
  login: { minWidth: 120, height: 40, marginTop: 0, marginBottom: 0 },
  loginText: { fontSize: 16 },
});

const linkText = { alignSelf: 'center', fontSize: 16 } as const;
const logoutText = { ...linkText, color: Theme.primaryActiveColor };

/** Where the window is too narrow for all sections, the open one stands where it can be seen. */
const showOpenSection = (strip: unknown) =>
  (strip as HTMLElement | null)?.scrollIntoView?.({ block: 'nearest', inline: 'center' });

/** The bar above the web layout: the same menu as the drawer, in one line. */
export function TopMenu(props: MenuProps) {
  const menu = useMenu(props);
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  useMouseDrag(scroller);

  const drawTab = ({ path, title }: MenuRow) => {
    const isActive = path === menu.activePath;
    return (
      <PressArea
        key={path}
        role="tab"
        aria-selected={isActive}
        testID={`menu_item_${path}`}
        onPress={() => menu.openSection(path)}
        style={styles.tab}
        hoverStyle={hoverStyles.row}
      >
        <Text numberOfLines={1} style={[styles.tabText, isActive && styles.activeText]}>
          {title}
        </Text>
        {isActive ? <View ref={showOpenSection} style={styles.strip} /> : null}
      </PressArea>
    );
  };

  return (
    <View role="navigation" style={styles.bar}>
      <Icon name="nav_logo" style={styles.logo} />
      <ScrollView
        ref={scroller}
        horizontal
        role="tablist"
        showsHorizontalScrollIndicator={false}
        style={styles.tabs}
      >
        {[...menu.rows, ...menu.rowsBelow].map(drawTab)}
      </ScrollView>
      <View style={[styles.side, menu.isSignedIn && styles.sideWithName]}>
        {iconSearch}
        {menu.isSignedIn ? (
          <>
            <Text numberOfLines={1} style={styles.user}>
              {menu.userName}
            </Text>
            <View testID="menu_logout_button">
              <Link
                label={t('COMMON.LOGOUT')}
                onPress={() => menu.open('Logout')}
                style={logoutText}
              />
            </View>
          </>
        ) : (
          <>
            {APP_CONSTANTS.HIDE_REGISTRATION_BUTTON ? null : (
              <Link
                label={t('COMMON.START_FREE_TRIAL_MOBILES')}
                testID="register_button"
                onPress={() => menu.open('InfoScene')}
                style={linkText}
              />
            )}
            <Button
              title={t('COMMON.LOGIN')}
              testID="menu_login_button"
              onPress={() => menu.open('Login')}
              style={{ button: styles.login, text: styles.loginText }}
            />
          </>
        )}
      </View>
    </View>
  );
}
