import { useDrawerStatus } from '@react-navigation/drawer';
import { DrawerActions } from '@react-navigation/native';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { APP_CONSTANTS } from '@/base/constants';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { t } from '@/base/translations';
import { isWebBased } from '@/kit/runtime/buildValues';
import { backKey } from '@/platform/backKey';
import { useInsets } from '@/platform/safeArea/useInsets';
import { Button, Hr, Icon, Link, MenuButton } from '@/ui';
import type { MenuRow } from './types';
import { type MenuProps, useMenu } from './useMenu';

const TOP = 33;
const SIDE = 14;
/** Where the icons of the rows begin. */
const ROW_START = 13;

const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingHorizontal: SIDE },
  close: { width: 30, height: 30, alignSelf: 'flex-end', marginBottom: 8 },
  login: { alignSelf: 'stretch', marginBottom: 18 },
  text: {
    fontFamily: Theme.regularFont,
    fontSize: 19,
    color: Theme.secondaryTextColor,
    textAlign: 'center',
  },
  divider: { marginTop: 18, marginBottom: 14 },
  user: { alignSelf: 'stretch', paddingHorizontal: ROW_START, paddingBottom: 8, textAlign: 'left' },
  logout: { alignSelf: 'stretch', marginTop: 14 },
});

/** Browsers keep it beside the page, where their keyboard would reach it. It slides out before it goes. */
const CLOSED = isWebBased
  ? ({
      visibility: 'hidden',
      transitionProperty: 'visibility',
      transitionDuration: '300ms',
    } as ViewStyle)
  : undefined;

const logoutLink = {
  alignItems: 'flex-start',
  paddingHorizontal: ROW_START,
  color: Theme.primaryActiveColor,
  fontSize: 22,
} as const;

/** The drawer of phones and tablets. */
export function Menu(props: MenuProps) {
  const { navigation } = props;
  const menu = useMenu(props);
  const insets = useInsets();
  const isOpen = useDrawerStatus() === 'open';

  useEffect(() => {
    if (!isOpen) return;
    const remove = backKey.addHandler(() => {
      navigation.dispatch(DrawerActions.closeDrawer());
      return true;
    });
    // In a browser the drawer hears the key too, and closes before the handler is asked.
    return () => void setTimeout(remove);
  }, [isOpen, navigation]);

  const openPage = (route: Parameters<typeof menu.open>[0]) => {
    navigation.dispatch(DrawerActions.closeDrawer());
    menu.open(route);
  };

  const drawRow = ({ path, title, icon }: MenuRow, testID?: string) => (
    <MenuButton
      key={path}
      testID={testID}
      title={title}
      icon={icon}
      isActive={path === menu.activePath}
      onPress={() => menu.openSection(path)}
    />
  );

  return (
    <ScrollView
      style={isOpen ? undefined : CLOSED}
      contentContainerStyle={[
        styles.content,
        {
          paddingTop: TOP + insets.top,
          paddingBottom: TOP + insets.bottom,
          paddingLeft: SIDE + insets.left,
        },
      ]}
    >
      {Device.isTablet ? (
        <Icon
          name="menu_close"
          testID="menu_close"
          onPress={() => navigation.dispatch(DrawerActions.closeDrawer())}
          style={styles.close}
        />
      ) : null}
      {menu.isSignedIn ? null : (
        <>
          <Button
            title={t('COMMON.LOGIN')}
            testID="menu_login_button"
            onPress={() => openPage('Login')}
            style={{ button: styles.login }}
          />
          {APP_CONSTANTS.HIDE_REGISTRATION_BUTTON ? null : (
            <>
              <Text style={styles.text}>{t('LOGIN.NEW_TO_TAVELO_GO')}</Text>
              <Link
                label={t('COMMON.START_FREE_TRIAL_MOBILES')}
                testID="register_button"
                onPress={() => openPage('InfoScene')}
              />
            </>
          )}
          <Hr style={styles.divider} />
        </>
      )}
      {menu.rows.map((row) => drawRow(row, `menu_item_${row.path}`))}
      <Hr style={styles.divider} />
      {menu.isSignedIn ? (
        <Text numberOfLines={1} style={[styles.text, styles.user]}>
          {menu.userName}
        </Text>
      ) : null}
      {menu.rowsBelow.map((row) => drawRow(row))}
      {menu.isSignedIn ? (
        <View testID="menu_logout_button" style={styles.logout}>
          <Link label={t('COMMON.LOGOUT')} onPress={() => openPage('Logout')} style={logoutLink} />
        </View>
      ) : null}
    </ScrollView>
  );
}
