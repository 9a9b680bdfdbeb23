import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Device } from '@/base/device';
import { androidContentOffset, fontStyles, Theme } from '@/base/theme';
import { t } from '@/base/translations';
import type { ParentalLocking } from '@/models/records/account';
import { useAppErrorHandler } from '@/state/contexts/appErrorHandler';
import { hasAgeLimit, saveParentalControls, useStore, useStoreApi } from '@/state/store';
import { Hr, LabeledSwitch, OptionsSelectBox, SectionListItem } from '@/ui';
import { autoLockingItems } from './autoLockingItems';
import { ChangePinModal } from './ChangePinModal';

interface ParentalSettingsProps {
  pinValidateFunction: (pin: string) => Promise<{ errorMessage: string } | null>;
  onForgotPinPressed: () => void;
}

const styles = StyleSheet.create({
  content: {
    ...androidContentOffset,
    paddingTop: Device.isPhone ? 25 : 13,
    paddingHorizontal: Theme.primaryMargin,
  },
  heading: { ...fontStyles.settingsHeading, marginTop: 50, marginBottom: 14, marginHorizontal: 6 },
  // With the padding of its heading as far below the line as the other one.
  section: { marginTop: 36 },
  note: {
    marginTop: 12,
    marginBottom: 24,
    marginHorizontal: 6,
    fontFamily: Theme.regularFont,
    fontSize: 16,
    lineHeight: 22,
    color: Theme.secondaryTextColor,
  },
});

/** What stands behind the PIN. Every change is saved at once. */
export function ParentalSettings({
  pinValidateFunction,
  onForgotPinPressed,
}: ParentalSettingsProps) {
  const store = useStoreApi();
  const config = useStore((values) => values.parentalLockConfig);
  const { allRatings = [], rating: defaultRating } =
    useStore(({ tolvaConfig }) => tolvaConfig) ?? {};
  const interval = useStore(
    ({ deviceStorageState }) => deviceStorageState.autoParentalLockInterval,
  );
  const { setError } = useAppErrorHandler();
  const [isChangingPin, setChangingPin] = useState(false);

  const save = (change: Partial<ParentalLocking>) =>
    saveParentalControls(store, change).catch((error) =>
      setError({ error, screenId: 'parentalSettings' }),
    );
  const isOffered = allRatings.some(({ rating }) => rating === String(config.rating));

  function changeInterval(id: string) {
    const payload = autoLockingItems.find((item) => item.id === id)?.value;
    store.getState().deviceStorageDispatch({ type: 'setAutoParentalLockInterval', payload });
  }
  function resetPin() {
    setChangingPin(false);
    onForgotPinPressed();
  }
  return (
    // It is asked first about presses in the dialog, too, and would take them while the keyboard is open.
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
      <LabeledSwitch
        label={t('SETTINGS.PARENTAL_CONTROL_ENABLE')}
        value={config.enabled}
        onValueChange={(enabled) => save({ enabled })}
        testID="enable_parental_checkbox"
      />
      <Hr />
      <SectionListItem
        title={t('SETTINGS.PARENTAL_CONTROL_CHNG_PIN')}
        onPress={() => setChangingPin(true)}
        testID="change_pin"
      />
      {config.enabled ? (
        <>
          <Text accessibilityRole="header" style={styles.heading}>
            {t('SETTINGS.PARENTAL_CONTROL_ADULT_BLOCKING').toUpperCase()}
          </Text>
          <LabeledSwitch
            label={t('SETTINGS.PARENTAL_CONTROL_ADULT_BLOCK')}
            value={config.lockAdultContent}
            isDisabled={config.lockAdultContent && hasAgeLimit(config.rating)}
            onValueChange={(lockAdultContent) => save({ lockAdultContent })}
            testID="block_adult_content_checkbox"
          />
          <LabeledSwitch
            label={t('SETTINGS.PARENTAL_CONTROL_ADULT_HIDE')}
            value={config.hideAdultChannels}
            onValueChange={(hideAdultChannels) => save({ hideAdultChannels })}
            testID="hide_adult_content_checkbox"
          />
          <Hr />
          <View style={styles.section}>
            <OptionsSelectBox
              heading={t('SETTINGS.PARENTAL_CONTROL_RATING_BLOCK').toUpperCase()}
              items={allRatings.map(({ rating, name }) => ({
                id: rating,
                value: rating,
                label: name,
              }))}
              selected={isOffered ? String(config.rating) : defaultRating}
              onChange={(rating) => save({ rating })}
            />
          </View>
          <LabeledSwitch
            isPlain
            label={t('SETTINGS.PARENTAL_CONTROL_RATING_UNKNOWN')}
            value={config.lockUnratedContent}
            onValueChange={(lockUnratedContent) => save({ lockUnratedContent })}
            testID="hide_unknown_rating_checkbox"
          />
          <Hr />
          <View style={styles.section}>
            <OptionsSelectBox
              heading={t('SETTINGS.PARENTAL_CONTROL_AUTO_LOCK').toUpperCase()}
              items={autoLockingItems.map((item) => ({ ...item, label: t(item.label) }))}
              selected={autoLockingItems.find(({ value }) => value === interval)?.id}
              onChange={changeInterval}
            />
          </View>
          <Text numberOfLines={2} style={styles.note}>
            {t('SETTINGS.PARENTAL_CONTROL_AUTO_INFO')}
          </Text>
        </>
      ) : null}
      {isChangingPin ? (
        <ChangePinModal
          onCancel={() => setChangingPin(false)}
          pinValidateFunction={pinValidateFunction}
          onForgotPinPressed={resetPin}
        />
      ) : null}
    </ScrollView>
  );
}
