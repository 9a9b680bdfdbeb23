/*
 * Shows a dialog over a section page and offers two ways on: approve every consent in one go, or
 * open the list and choose one by one. Approving runs through `send`, whose message and busy flag
 * drive the info box and the overlay. Both ways end in `setModalContent(null)`, one after its
 * requests have succeeded and the other after a short delay. The consents arrive as a prop, so
 * nothing is loaded here.
 */
import { Image } from 'expo-image';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { t } from '@/base/translations';
import type { NativeConsentsResponse } from '@/models/records/account';
import { useStore } from '@/state/store';
import { ActivityIndicator, Button, Hr, InfoBox } from '@/ui';
import { renderHTMLText } from '@/ui/htmlText';
import { useRequest } from '../../form/useRequest';
import { approveAll, renewToken, saveConsents } from './consentRequests';

interface ConsentsIntroPageProps {
  /** Of the section page that the pop-up lies over. */
  navigation: { navigate(name: string, params?: object): void };
  /** Of the app's modal slot; null closes the pop-up. */
  setModalContent: (content: null) => void;
  /**
   * Until this is given there is no picture, and the OK button stays disabled.
   */
  consentsResponse?: NativeConsentsResponse;
  /**
   * Not called here. It travels to the list page as a route parameter, and the list calls it with
   * true when the user turns back without saving.
   */
  setShowConsentsAgain?: (isShown: boolean) => void;
}

/** The list needs a moment to stand behind the pop-up before that goes. */
const CLOSE_DELAY = 10;
const LINK_STYLE = { a: { color: 'white', textDecorationLine: 'none' } } as const;

const isPhone = Device.isPhone;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Theme.primaryBackgroundColor },
  content: { flexGrow: 1, justifyContent: 'center', alignItems: 'center' },
  box: {
    margin: 20,
    padding: 20,
    gap: 20,
    borderRadius: 4,
    backgroundColor: 'rgba(0, 0, 0, 0.85)',
  },
  wideBox: { width: Device.isWeb ? '50%' : '60%' },
  title: {
    fontFamily: Theme.regularFont,
    fontSize: 30,
    color: Theme.primaryTextColor,
    textAlign: 'center',
  },
  buttons: { gap: 12, alignSelf: 'stretch' },
  // Below each other where a narrow window has no room for two.
  buttonRow: { flexDirection: 'row', flexWrap: 'wrap', alignSelf: 'center', width: '80%' },
  outlined: { backgroundColor: 'transparent', borderColor: 'white' },
  inRow: { flex: 1 },
});

/**
 * In a row, `flex: 1` makes the two buttons share the width. On phones they stand in a column that
 * stretches them already, so no style is added.
 */
const buttonStyle = { button: isPhone ? undefined : styles.inRow };
const outlinedStyle = { button: [styles.outlined, buttonStyle.button] };

/** Asks a newly signed-in user for the operator's own consents: all at once, or one by one. */
export function ConsentsIntroPage({
  navigation,
  setModalContent,
  consentsResponse,
  setShowConsentsAgain,
}: ConsentsIntroPageProps) {
  const appManager = useStore((store) => store.appManager);
  const { message, isBusy, send } = useRequest();
  // Phones get the upright picture and other devices the wide one. Either may be absent, and then
  // the plain background colour stays.
  const picture = isPhone
    ? consentsResponse?.backgroundImageUrlPortrait
    : consentsResponse?.backgroundImageUrlLandscape;

  // Sends nothing: the choice is left to the list page. Navigation has to come first, or the
  // section page would show between the pop-up and the list.
  function customize() {
    navigation.navigate('NativeConsents', { setShowConsentsAgain });
    setTimeout(() => setModalContent(null), CLOSE_DELAY);
  }
  // The order matters: save, renew the token, then close. A rejection in either request skips the
  // rest, so the pop-up stays open, and another press starts again from saving.
  const acceptAll = () =>
    send(async () => {
      // `approveAll` works on copies: with a approved and b refused, both go out as true while
      // `consentsResponse` keeps its own values.
      await saveConsents(appManager, approveAll(consentsResponse?.consents ?? []));
      await renewToken(appManager);
      setModalContent(null);
    });
  return (
    <View style={styles.page} role="dialog" aria-modal>
      {picture && !Device.isWeb ? (
        <Image source={picture} contentFit="cover" style={StyleSheet.absoluteFill} />
      ) : null}
      <ScrollView contentContainerStyle={styles.content}>
        <View style={[styles.box, !isPhone && styles.wideBox]}>
          <Text accessibilityRole="header" style={styles.title}>
            {t('CONSENTS.MAIN_POPUP_TITLE_MOBILES')}
          </Text>
          <Hr />
          {message ? <InfoBox message={message} /> : null}
          {renderHTMLText(
            { html: `<div>${t('CONSENTS.MAIN_POPUP_DESCRIPTION_MOBILES')}</div>` },
            {},
            LINK_STYLE,
          )}
          <View style={[styles.buttons, !isPhone && styles.buttonRow]}>
            <Button
              isSecondary
              title={t('CONSENTS.MAIN_POPUP_BTN_SETTINGS_MOBILES')}
              onPress={customize}
              style={outlinedStyle}
              testID="consents_settings_button"
            />
            <Button
              title={t('CONSENTS.MAIN_POPUP_BTN_OK_MOBILES')}
              onPress={() => void acceptAll()}
              isDisabled={!consentsResponse}
              style={buttonStyle}
              testID="consents_ok_button"
            />
          </View>
        </View>
      </ScrollView>
      {isBusy ? <ActivityIndicator isOverlay /> : null}
    </View>
  );
}
