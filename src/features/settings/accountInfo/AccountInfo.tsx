/*
 * Shows the account page: rows about the signed-in user from the store and, once loaded, rows
 * about the subscription with a button to manage it. The rows are prepared by the helpers in
 * accountRows, which drop those without a value, so the sections here draw whatever they get.
 * Managing happens in the browser, at an address requested from the API on each press.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Device } from '@/base/device';
import { androidContentOffset, fontStyles, Theme } from '@/base/theme';
import { t } from '@/base/translations';
import { links } from '@/platform/links';
import { isWebLink } from '@/platform/links/allowedSchemes';
import { useLoad, useRequest } from '@/shared/form';
import { useStore } from '@/state/store';
import {
  ActivityIndicator,
  Background,
  FormButtons,
  Hr,
  InfoBox,
  SectionListHeader,
  sectionListStyles,
} from '@/ui';
import { getAccountInfo, getSubscriptionRows, type InfoRow } from './accountRows';

const styles = StyleSheet.create({
  section: { marginBottom: 24 },
  row: { paddingVertical: 12, paddingHorizontal: 6 },
  name: { paddingVertical: 0, paddingHorizontal: 0, maxWidth: '85%' },
  description: {
    marginTop: 4,
    fontFamily: Theme.regularFont,
    fontSize: 16,
    lineHeight: 22,
    color: Theme.secondaryTextColor,
  },
  manage: { alignItems: 'center', marginTop: 16, gap: 12 },
  // The spinner covers the button and nothing above it.
  button: { marginTop: 0 },
  centred: { textAlign: 'center' },
  hint: { maxWidth: Device.isPhone ? '80%' : '40%' },
});

/**
 * Several add-ons share one title, so the key joins title and description to tell their rows
 * apart.
 */
const Section = ({ titleKey, rows }: { titleKey: string; rows: readonly InfoRow[] }) => (
  <View style={styles.section}>
    <SectionListHeader title={t(titleKey).toUpperCase()} />
    {rows.map(({ title, description }) => (
      <View key={`${title} ${description}`}>
        <View style={styles.row}>
          <Text numberOfLines={1} style={[sectionListStyles.itemName, styles.name]}>
            {title}
          </Text>
          <Text selectable style={styles.description}>
            {description}
          </Text>
        </View>
        <Hr />
      </View>
    ))}
  </View>
);

/**
 * Mounted only together with the subscription section. It has its own request state, so a failure
 * to open the address shows below the button and leaves the rest of the page as it is.
 */
function ManageAccount() {
  const appManager = useStore((store) => store.appManager);
  const { message, isBusy, send } = useRequest();

  // Runs inside send, which provides the busy state and turns an error thrown here into the
  // message.
  const open = () =>
    send(async () => {
      // Requested anew with each press and not kept, so no earlier address is ever reused.
      const { url } = (await appManager.getApi().manageSubscription()).otvCode;
      // The check comes first: an address that is not a web link is never handed to the system. A
      // refused address and one that fails to open end in the same general error.
      if (!isWebLink(url) || !(await links.open(url))) throw new Error(t('ERROR.UNKNOWN'));
    });
  return (
    <View style={styles.manage}>
      <Text style={[fontStyles.title, styles.centred]}>
        {t('SUBSCRIPTION..MANAGE_ACCOUNT_TITLE_MOBILES')}
      </Text>
      <View>
        <FormButtons
          style={styles.button}
          buttons={[
            {
              title: t('COMMON.MANAGE_YOUR_ACCOUNT_BTN_MOBILES'),
              // The promise can be dropped, since the outcome reaches the viewer through message
              // and isBusy.
              onPress: () => void open(),
              testID: 'manage_account',
            },
          ]}
        />
        {isBusy ? <ActivityIndicator isOverlay /> : null}
      </View>
      {message ? <InfoBox message={message} /> : null}
      <Text style={[fontStyles.subtitle, styles.centred, styles.hint]}>
        {t('SUBSCRIPTION.MANAGE_ACCOUNT_BROWSER_INFO_TXT_MOBILES')}
      </Text>
    </View>
  );
}

/** Who is signed in, and what they pay for. */
export function AccountInfo() {
  const appManager = useStore((store) => store.appManager);
  // May be missing; the empty object used in its place below yields no rows, which leaves the
  // heading alone.
  const userData = useStore((store) => store.userData);
  // Not every account has one to tell about, so a failure only leaves its part out.
  const { result } = useLoad(() => appManager.getApi().getSubscriptionInfo());
  // Undefined while loading, after a failure and when the answer has none; in each case both the
  // subscription section and the manage button are left out.
  const subscription = result?.subscription;
  return (
    <Background>
      <ScrollView contentContainerStyle={[sectionListStyles.container, androidContentOffset]}>
        <Section titleKey="COMMON.ACCOUNT_INFO_MOBILES" rows={getAccountInfo(userData ?? {})} />
        {subscription ? (
          <>
            <Section
              titleKey="SETTINGS.ACCOUNT_SETTINGS_MY_SUBSCRIPTION"
              rows={getSubscriptionRows(subscription)}
            />
            <ManageAccount />
          </>
        ) : null}
      </ScrollView>
    </Background>
  );
}
