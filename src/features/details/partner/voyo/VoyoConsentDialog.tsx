/*
 * Shows the partner's consents as a form in the app's modal and, once they are confirmed, saves
 * them and opens the film. The choices go from ConsentForm to confirm, which sends them, asks for
 * the film's link, closes the dialog and hands over to openVoyoFilm. useRequest supplies the busy
 * state and the message that the form displays, so after a failure the dialog stays open for
 * another try.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { t } from '@/base/translations';
import type { ItemModel } from '@/models/items';
import type { ConsentChoices, ConsentsDefinition } from '@/models/records/account';
import { useRequest } from '@/shared/form';
import { useIsShown } from '@/shared/pages';
import { useStore } from '@/state/store';
import { Hr, Icon, SafeArea } from '@/ui';
import { ConsentForm } from '../consents/ConsentForm';
import { LinkedText } from '../opening/LinkedText';
import { type AppModal, openVoyoFilm } from '../opening/openPartnerPage';
import { getFilmId } from '../partnerItem';

interface VoyoConsentDialogProps {
  definition: ConsentsDefinition;
  /** The film that opens once the consents are given. */
  item: ItemModel;
  /**
   * Called after a successful saving, before the link is known, so it may run even if the film
   * then doesn't open.
   */
  onSaved: () => void;
  /** The modal that shows it. */
  modal: AppModal;
}

/**
 * Read once at load; the styles below and the layout both rely on it.
 */
const isPhone = Device.isPhone;
const MAX_WIDTH = 1244;
/** The form keeps clear of the other edges. */
const TOP = ['top'] as const;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Theme.primaryBackgroundColor },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.85)' },
  window: { flex: 1, alignSelf: 'center', width: '100%', maxWidth: MAX_WIDTH },
  bar: {
    minHeight: 54,
    justifyContent: 'center',
    alignItems: isPhone ? 'center' : 'flex-start',
    paddingHorizontal: Theme.primaryMargin,
  },
  back: { position: 'absolute', left: Theme.primaryMargin, bottom: 17, width: 20, height: 20 },
  partner: { fontFamily: Theme.boldFont, fontSize: 21, color: Theme.primaryTextColor },
  header: { flexDirection: 'row', alignItems: 'center', gap: Theme.BU },
  headerTexts: { flex: 1, gap: 8 },
  logo: { width: 64, height: 64, borderRadius: 8 },
  title: { fontFamily: Theme.regularFont, fontSize: 25, color: Theme.primaryTextColor },
  text: {
    fontFamily: Theme.regularFont,
    fontSize: 17,
    lineHeight: 24,
    color: Theme.primaryTextColor,
  },
  dim: { color: Theme.secondaryTextColor },
  information: { flexDirection: 'row', alignItems: 'center', gap: Theme.BU },
  // In the middle below the boxes of the consents.
  informationIcon: { width: 24, height: 24, marginHorizontal: 5.5 },
  grow: { flex: 1 },
});

/** Asks for the partner's consents, one by one, and then opens the film. */
export function VoyoConsentDialog({ definition, item, onSaved, modal }: VoyoConsentDialogProps) {
  // Empties the whole modal, whatever it holds by then, which is why confirm calls it before the
  // next scene may come up.
  const close = () => modal.setModalContent(null);
  const appManager = useStore((store) => store.appManager);
  const isShown = useIsShown();
  const { message, isBusy, send } = useRequest();

  // Gets a value for each consent, such as must: true and may: false. Whatever is thrown inside
  // ends up in send.
  const confirm = (choices: ConsentChoices) =>
    send(async () => {
      // failure stays undefined when saving works, as onSaved's handler returns nothing, and
      // otherwise holds the error instead of throwing it, so the link is asked for in both cases.
      const { auth, vod } = appManager.getApi().corvaneConnector;
      // The partner decides whether the film opens; it may know the consents already.
      const failure = await auth.saveConsents('VOYO', choices).then(
        () => onSaved(),
        (error: unknown) => error,
      );
      // If both requests fail, the error of the saving is reported: SAVING_FAILED wins over
      // NO_CONSENT. If only the link fails, its own error is. If only the saving failed, the film
      // opens all the same, but onSaved isn't called.
      const link = await vod
        .getSmallscreenDeeplink('VOYO', getFilmId(item))
        .catch((error: unknown) => Promise.reject(failure ?? error));
      // The dialog may have gone during the requests. The consents stay saved, but no film opens
      // over what the viewer does now.
      if (!isShown()) return;
      // Has to come before openVoyoFilm, which gets the same modal and may show the redirect scene
      // in it; closing afterwards would wipe that out.
      close();
      await openVoyoFilm(item, link, modal);
    });

  // Made once and placed in one of two spots: on phones below the whole header, elsewhere beside
  // the logo under the title.
  const description = <Text style={[styles.text, styles.dim]}>{definition.titleDescription}</Text>;
  return (
    <View role="dialog" aria-modal aria-label={definition.title} style={styles.page}>
      <Image
        source={
          isPhone ? definition.backgroundImageUrlPortrait : definition.backgroundImageUrlLandscape
        }
        contentFit="cover"
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.shade} />
      <SafeArea edges={TOP} style={styles.window}>
        <View style={styles.bar}>
          {isPhone ? (
            <Icon name="arrow_left" onPress={close} testID="back_button" style={styles.back} />
          ) : null}
          <Text style={styles.partner}>VOYO</Text>
        </View>
        <ConsentForm
          header={
            <>
              <View style={styles.header}>
                {definition.logoUrl ? (
                  <Image source={definition.logoUrl} contentFit="contain" style={styles.logo} />
                ) : null}
                <View style={styles.headerTexts}>
                  <Text accessibilityRole="header" style={styles.title}>
                    {definition.title}
                  </Text>
                  {isPhone ? null : description}
                </View>
              </View>
              {isPhone ? description : null}
            </>
          }
          consents={definition.consentDefinitions}
          renderText={(text) => <LinkedText text={text} style={styles.text} />}
          confirmLabel={t(definition.continueButtonText)}
          cancelLabel={t(isPhone ? 'PARTNER.VOYO.CLOSE_BTN' : 'COMMON.BTN_CANCEL')}
          onConfirm={(choices) => void confirm(choices)}
          onCancel={close}
          message={message}
          isBusy={isBusy}
        >
          <Hr />
          <View style={styles.information}>
            <Icon name="info_circle" style={styles.informationIcon} />
            <LinkedText text={definition.bottomDescription} style={[styles.text, styles.grow]} />
          </View>
          <Hr />
          <LinkedText
            text={t('PARTNER.VOYO.LAUNCH_APP_MARKETING_OPTOUT_MOBILES')}
            style={[styles.text, styles.dim]}
          />
        </ConsentForm>
      </SafeArea>
    </View>
  );
}
