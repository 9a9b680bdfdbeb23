/*
 * Draws the buttons below an item and carries out what they do. chooseButtons returns an ordered
 * list of names, and drawButton turns each name into an element wired to the page modal, the page
 * stack or the play function of the details. Until the details are complete, the same list yields
 * empty boxes instead, so the column already has about its later height. Store values and the
 * details feed both the choice and the dialogs.
 */
import { StyleSheet, Text, View } from 'react-native';
import { globalStyles, Theme } from '@/base/theme';
import { toLocaleDateString } from '@/base/time/words';
import { t } from '@/base/translations';
import type { AnyProgramModel, VODModel } from '@/models/items';
import { getTranslatedPackageName } from '@/models/rules/recordingHelpers';
import { links } from '@/platform/links';
import { usePageModal, usePushPage } from '@/shared/pages';
import { useAppErrorHandler } from '@/state/contexts/appErrorHandler';
import { hasRelevantPackage, isUserFreemium } from '@/state/manager';
import { useStore } from '@/state/store';
import { Button, Hr } from '@/ui';
import type { Details } from '../item/useDetails';
import { BadgeButton, hasPartnerPackage, usePartnerInformation, VoyoUpsell } from '../partner';
import { chooseButtons, type DetailButton, getAvailableUntil } from './chooseButtons';
import { RecordingButton } from './RecordingButton';
import { PartnerUpgradeButton, SubscriptionUpgradeButton } from './SubscriptionUpgradeButton';
import { SubscriptionUpgradeDialog } from './SubscriptionUpgradeDialog';

interface ButtonsContainerProps {
  /**
   * Item, time and playback come from this one object, so the choice of buttons and their actions
   * rest on the same state.
   */
  details: Details;
  /** Asks for the item anew, and for the list that it was opened from. */
  updateItem: (isForced: boolean) => void;
  /**
   * Handed on to the recording button, which calls it when nothing is left of the item.
   */
  onGone: () => void;
  /** Texts follow below. */
  hasRule?: boolean;
}

const styles = StyleSheet.create({
  column: { marginVertical: 20, gap: 12 },
  toCome: { height: 55, borderRadius: 4, backgroundColor: 'rgba(255, 255, 255, 0.06)' },
  availability: { fontSize: Theme.fontSizes.description },
});

/** What the viewer can do with the item, in one column. */
export function ButtonsContainer({
  details,
  updateItem,
  onGone,
  hasRule = false,
}: ButtonsContainerProps) {
  const pushPage = usePushPage();
  const userData = useStore((store) => store.userData);
  // An empty string stands in for a language that is not set, because the helpers for names and
  // dates below are given a string.
  const language = useStore((store) => store.deviceStorageState.language ?? '');
  const orderingServiceUrl = useStore((store) => store.tolvaConfig?.orderingServiceUrl);
  // The packages of the user record are the operator's own.
  const isSubscribed = useStore((store) => hasPartnerPackage(details.item, store.mySubscriptions));
  const { setModalContent } = usePageModal();
  const { setError } = useAppErrorHandler();
  // The callback asks for a forced update of the item; isBusy goes to the badge button.
  const { openPartnerInformation, isBusy } = usePartnerInformation(
    () => void details.updateItem(true),
  );

  const { item, model, now, isComplete, isUpsellSceneExternal, entitlements, playouts } = details;
  const packageName = getTranslatedPackageName(item as VODModel, language);
  const closeModal = () => setModalContent(null);

  // Ends quietly if the link opened. Otherwise the viewer gets a general error for the detail
  // screen, since a falsy result carries no reason of its own.
  const order = async (url: string) => {
    if (await links.open(url)) return;
    setError({ error: new Error(t('ERROR.UNKNOWN')), screenId: 'detail' });
  };
  // The dialog gets its props at the moment of the press, so later changes of the store do not
  // reach them while it is open. Its order button calls `order` with the trimmed address.
  const showUpgrade = () =>
    setModalContent(
      <SubscriptionUpgradeDialog
        packageName={packageName}
        isFreemium={isUserFreemium(userData)}
        orderingServiceUrl={orderingServiceUrl}
        close={closeModal}
        handleDeepLink={order}
      />,
    );
  // Runs only for the showtimes button, which chooseButtons lists only for items that pass
  // isLiveTv; the cast below relies on that. The name in the data wins, and the title stands in
  // when that name is empty.
  const showShowtimes = () => {
    const program = item as AnyProgramModel;
    pushPage('Showtimes', {
      seriesName: program.data.name || program.getTitle(),
      channelId: program.getChannelId(),
      endTime: Date.now(),
      programId: program.getId(),
    });
  };

  // Either source is enough for hasPackage: a partner subscription that fits the item or a package
  // in the user record. The upgrade button appears only when both say no.
  const buttons = chooseButtons({
    item,
    now,
    hasPackage: isSubscribed || hasRelevantPackage(item as VODModel, userData),
    userData,
    hasTrailer: model.hasTrailer,
    isUpsellSceneExternal,
    isComplete,
  });
  // The button name doubles as React key. A new member of DetailButton needs a case here, or it
  // would draw nothing once the details are complete.
  const drawButton = (button: DetailButton) => {
    switch (button) {
      case 'upgrade':
        // The line needs a real neighbour: with upgrade and trailer it is drawn, with upgrade
        // alone or upgrade and partnerBadge it is not. Upgrade comes first in the list of
        // chooseButtons, so the others stand below the line.
        return (
          <SubscriptionUpgradeButton
            key={button}
            packageName={packageName}
            onPress={showUpgrade}
            showLine={buttons.some((other) => other !== button && other !== 'partnerBadge')}
          />
        );
      case 'partnerUpsell':
        return (
          <PartnerUpgradeButton
            key={button}
            entitlements={entitlements}
            onPress={() => setModalContent(<VoyoUpsell close={closeModal} />)}
          />
        );
      case 'record':
        // Recording needs both callbacks: updateItem after a change of state, onGone once nothing
        // is left to show.
        return (
          <RecordingButton
            key={button}
            item={item as AnyProgramModel}
            updateItem={updateItem}
            onGone={onGone}
          />
        );
      case 'restart':
        // Same play function as for the trailer; only the request differs, here asking to begin at
        // the start.
        return (
          <Button
            key={button}
            isSecondary
            testID="restart_button"
            iconName="rotate_left"
            title={t('COMMON.RESTART')}
            onPress={() => details.play({ shouldRewindToStart: true })}
          />
        );
      case 'showtimes':
        return (
          <Button
            key={button}
            isSecondary
            testID="showtimes_button"
            iconName="rotate_right"
            title={t('COMMON.SHOWTIMES')}
            onPress={showShowtimes}
          />
        );
      case 'trailer':
        return (
          <Button
            key={button}
            isSecondary
            testID="trailer_button"
            iconName="play_arrow_border"
            title={t('COMMON.TRAILER')}
            onPress={() => details.play({ isTrailer: true })}
          />
        );
      case 'partnerBadge':
        return (
          <BadgeButton
            key={button}
            playouts={playouts}
            platform={details.platform ?? ''}
            isBusy={isBusy}
            onPress={() => openPartnerInformation({ item, playouts })}
          />
        );
      case 'availability':
        // chooseButtons lists this entry only if getAvailableUntil gives a date, so the 0 merely
        // satisfies the type.
        return (
          <Text key={button} style={[globalStyles.secondaryDescription, styles.availability]}>
            {`${t('RECORDINGS.DETAIL_AVAILABLE')} ${toLocaleDateString(getAvailableUntil(item) ?? 0, language)}`}
          </Text>
        );
    }
  };

  // Leaving here drops the margins of the column and the rule as well, so an item without buttons
  // leaves no gap.
  if (buttons.length === 0) return null;
  return (
    <>
      <View style={styles.column}>
        {isComplete
          ? buttons.map(drawButton)
          : buttons.map((button) => <View key={button} style={styles.toCome} />)}
      </View>
      {hasRule ? <Hr /> : null}
    </>
  );
}
