/*
 * Explains in a notice how the package can be ordered, with the ways side by side between fixed
 * texts. It orders nothing itself: the button and the notice's own closing both call close, and
 * the caller clears the modal.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Theme } from '@/base/theme';
import { t } from '@/base/translations';
import { NoticeScene } from '@/shared/notice/NoticeScene';
import { Icon, NOTICE_WIDTH } from '@/ui';

/**
 * The icon also serves as the key in the list, so each may occur only once. The texts are keys,
 * translated at render.
 */
const WAYS = [
  { icon: 'ornika', text: 'PARTNER.VOYO.ORNIKA_APP_INFO' },
  { icon: 'phoneNumber', text: 'PARTNER.VOYO.PHONE_NUMBER_INFO' },
  { icon: 'store', text: 'PARTNER.VOYO.ORNIKA_STORE_INFO' },
];

/**
 * The ways share the row equally: 324 less two gaps of 12 leaves 100 for each of the three.
 */
const styles = StyleSheet.create({
  ways: {
    flexDirection: 'row',
    justifyContent: 'center',
    alignSelf: 'center',
    width: '100%',
    maxWidth: NOTICE_WIDTH,
    gap: 12,
    marginVertical: Theme.BU,
  },
  way: { flex: 1, alignItems: 'center', gap: 12 },
  icon: { width: 48, height: 48 },
  text: {
    fontFamily: Theme.regularFont,
    fontSize: 16,
    lineHeight: 21,
    color: Theme.primaryTextColor,
    textAlign: 'center',
  },
});

/** Tells how to order the partner's package. */
export const VoyoUpsell = ({ close }: { close: () => void }) => (
  <NoticeScene
    logo="voyo_logo"
    title={t('PARTNER.VOYO.ORDER.PACKAGE2_TITLE_MOBILES')}
    message={t('PARTNER.VOYO.ORDER.PACKAGE2_DESCRIPTION_MOBILES')}
    close={close}
    buttons={[{ title: t('PARTNER.VOYO.UNDERSTAND_BTN'), onPress: close }]}
  >
    <View style={styles.ways}>
      {WAYS.map(({ icon, text }) => (
        <View key={icon} style={styles.way}>
          <Icon name={icon} style={styles.icon} />
          <Text style={styles.text}>{t(text)}</Text>
        </View>
      ))}
    </View>
  </NoticeScene>
);
