/*
 * Loads the operator's consents into a local list, lets the viewer change them there and sends the
 * whole list on saving. Until a list has come, a failure fills the page with a retry; after that,
 * failures appear above the save button and the choices stay. When a pop-up led here, leaving
 * unsaved must call its `showAgain`, through the back key or on unmounting. The ref `isSettled`
 * joins these ways out, so that the pop-up is neither called twice nor called after a save.
 */
import { useFocusEffect, useNavigation, useRoute } from '@react-navigation/native';
import {
  type ComponentRef,
  Fragment,
  use,
  useCallback,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
} from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { t } from '@/base/translations';
import type { NativeConsent } from '@/models/records/account';
import { HOME_SECTION, type SectionRoutes } from '@/models/routes';
import { backKey } from '@/platform/backKey';
import { hasLessMotion } from '@/platform/motion';
import { useStore } from '@/state/store';
import { ActivityIndicator, Button, Hr, InfoBox, SharedBackgroundContext } from '@/ui';
import { NotLoaded } from '../../form/NotLoaded';
import { useRequest } from '../../form/useRequest';
import { ConsentsSaved } from './ConsentsSaved';
import { approveAll, renewToken, saveConsents } from './consentRequests';
import { NativeConsentItem } from './NativeConsentItem';
import { SelectAllBar } from './SelectAllBar';

const isPhone = Device.isPhone;

const styles = StyleSheet.create({
  page: { flex: 1 },
  ground: { backgroundColor: Theme.primaryBackgroundColor },
  content: { paddingHorizontal: Theme.primaryMargin, paddingVertical: 24 },
  column: { alignSelf: 'center', width: '95%' },
  narrowColumn: { width: '70%' },
  title: {
    fontFamily: Theme.regularFont,
    fontSize: 26,
    color: Theme.primaryTextColor,
    marginBottom: 12,
  },
  text: {
    fontFamily: Theme.regularFont,
    fontSize: 18,
    lineHeight: 25,
    color: Theme.secondaryTextColor,
    marginBottom: 24,
  },
  centred: { textAlign: 'center' },
  list: { marginTop: 20, marginBottom: 20 },
  message: { marginBottom: 20 },
  save: { height: 60 },
  saveOnTablet: { alignSelf: 'flex-end', width: 320 },
});

const saveStyle = { button: [styles.save, !isPhone && styles.saveOnTablet] };

type Params = SectionRoutes['NativeConsents'];

/** The operator's own consents one by one. Nothing is sent before the viewer saves. */
export function ConsentsDetailed() {
  const appManager = useStore((store) => store.appManager);
  const navigation = useNavigation();
  // Inside a shared background the page leaves its own ground out, which would cover it.
  const hasBackground = use(SharedBackgroundContext);
  // Given by the pop-up that led here; it wants to come back when nothing was saved.
  const showAgain = (useRoute().params as Params)?.setShowConsentsAgain;
  // The working copy: ticks change only this list until it is saved.
  const [consents, setConsents] = useState<NativeConsent[]>([]);
  const [isLoaded, setLoaded] = useState(false);
  // The object itself means "saved"; its warning may be missing. Testing the warning instead would
  // hide a plain success.
  const [saved, setSaved] = useState<{ warning?: string }>();
  const { message, setMessage, isBusy, send } = useRequest();
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  // A ref and not state, because the clean-up on unmounting must see a value set just before the
  // navigation, without another drawing.
  const isSettled = useRef(false);

  const load = () =>
    void send(async () => {
      const { auth } = appManager.getApi().corvaneConnector;
      setConsents((await auth.getNativeConsents()).consents);
      // Reached only when the request succeeded; otherwise the page stays with the retry, which
      // calls `load` again.
      setLoaded(true);
      // Leaves no message of an earlier failed try for the box above the save button.
      setMessage('');
    });
  const loadFirst = useEffectEvent(load);
  useEffect(() => loadFirst(), []);

  // Other sections keep their pages, so only the page in front may use the key.
  useFocusEffect(
    useCallback(() => {
      if (!showAgain) return;
      // What `addHandler` returns serves as the clean-up, which runs when the page loses focus or
      // unmounts.
      return backKey.addHandler(() => {
        // Set before navigating, or unmounting would ask for the pop-up a second time.
        isSettled.current = true;
        showAgain(true);
        navigation.navigate(HOME_SECTION);
        return true;
      });
    }, [navigation, showAgain]),
  );

  // A swipe and the browser's own button leave the page as well, and ask nobody.
  const returnToPopup = useEffectEvent(() => {
    if (!isSettled.current) showAgain?.(true);
  });
  // The empty list keeps this clean-up for unmounting alone; with `showAgain` as a dependency it
  // would also run whenever that function changed.
  useEffect(() => () => returnToPopup(), []);

  // Also true for an empty list, so before the consents arrive "select all" has nothing to change.
  const isAllApproved = consents.every(({ approval }) => approval);

  function toggle(index: number) {
    // Order and length stay the same, so an index keeps pointing to the same consent.
    setConsents(
      consents.map((consent, other) =>
        other === index ? { ...consent, approval: !consent.approval } : consent,
      ),
    );
  }
  function selectAll() {
    if (!isAllApproved) setConsents(approveAll(consents));
    // Scrolls even if everything was approved already, which brings the save button at the end
    // into view.
    scroll.current?.scrollToEnd({ animated: !hasLessMotion() });
  }
  const save = () =>
    send(async () => {
      // If this throws, nothing below runs: the page stays unsettled, and leaving it still brings
      // the pop-up back.
      const { errorMessage } = await saveConsents(appManager, consents);
      // Goes on behind the result. The choice is saved either way, and a lost session is told elsewhere.
      renewToken(appManager).catch(() => {});
      // Must come before the navigation, for the same reason as with the back key, and only after
      // the save has succeeded.
      isSettled.current = true;
      setSaved({ warning: errorMessage });
      if (showAgain) navigation.navigate(HOME_SECTION);
    });
  function closeResult() {
    // A phone goes back to the page before. On a tablet, or with no page to go back to, clearing
    // the result shows the list again with the choices just saved.
    if (isPhone && navigation.canGoBack()) navigation.goBack();
    else setSaved(undefined);
  }

  if (saved) return <ConsentsSaved warning={saved.warning} onClose={closeResult} />;
  // Only a failed load replaces the page. Once a list is there, a failed save must not take the
  // viewer's ticks out of sight.
  if (message && !isLoaded) {
    return <NotLoaded message={message} isBusy={isBusy} onRetry={load} />;
  }
  return (
    <View style={[styles.page, !hasBackground && styles.ground]}>
      <ScrollView ref={scroll} contentContainerStyle={styles.content}>
        <View style={!isPhone && [styles.column, showAgain && styles.narrowColumn]}>
          <Text accessibilityRole="header" style={[styles.title, isPhone && styles.centred]}>
            {t('CONSENTS.SETTINGS_TITLE_MOBILES')}
          </Text>
          <Text style={[styles.text, isPhone && styles.centred]}>
            {t('CONSENTS.SETTINGS_TEXT_MOBILES')}
          </Text>
          <SelectAllBar isAllApproved={isAllApproved} onPress={selectAll} />
          <View style={styles.list}>
            {consents.map((consent, index) => (
              <Fragment key={consent.name}>
                {isPhone && index === 0 ? null : <Hr />}
                <NativeConsentItem
                  approval={consent.approval}
                  consentTitle={t(consent.consentText)}
                  consentDescription={t(consent.consentDescription)}
                  link={consent.consentDescriptionUrl}
                  onCheckboxClick={() => toggle(index)}
                />
              </Fragment>
            ))}
            {isPhone || consents.length === 0 ? null : <Hr />}
          </View>
          {message ? <InfoBox message={message} style={styles.message} /> : null}
          <Button
            title={t('CONSENTS.SETTINGS_SAVE_BTN_MOBILES')}
            onPress={() => void save()}
            // Without the list there is no choice to save.
            isDisabled={consents.length === 0}
            style={saveStyle}
            testID="consents_save_button"
          />
        </View>
      </ScrollView>
      {isBusy ? <ActivityIndicator isOverlay /> : null}
    </View>
  );
}
