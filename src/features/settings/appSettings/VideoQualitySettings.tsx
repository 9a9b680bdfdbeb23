/*
 * Shows the data saver switch, whose value lives in two places: the store, which the switch
 * displays, and the device storage. On mount the stored value is copied into the store; on a
 * change the new value goes to both.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { Theme } from '@/base/theme';
import { t } from '@/base/translations';
import { useStore, useStoreApi } from '@/state/store';
import { Background, Hr, LabeledSwitch, sectionListStyles } from '@/ui';

const styles = StyleSheet.create({
  explanation: {
    marginTop: 16,
    marginHorizontal: 6,
    fontFamily: Theme.regularFont,
    fontSize: 16,
    lineHeight: 22,
    color: Theme.secondaryTextColor,
  },
});

/** The player reads the stored record whenever it starts to play. */
export function VideoQualitySettings() {
  const store = useStoreApi();
  const dataSaverValue = useStore((values) => values.dataSaverValue);

  // The read is asynchronous, so the switch first shows the value from the store and may flip once
  // storage has answered.
  useEffect(() => {
    const { appManager, setDataSaverValue, dataSaverValue: shown } = store.getState();
    void appManager.getDataSaverValueFromStorage().then(({ valid, data }) => {
      // If the switch was moved during the read, say from false to true, the older stored value
      // must not overwrite that choice.
      const isChanged = store.getState().dataSaverValue !== shown;
      // An invalid record or one without a boolean also leaves the value alone.
      if (isChanged || !valid || typeof data?.enableSaver !== 'boolean') return;
      setDataSaverValue(data.enableSaver);
    });
  }, [store]);

  // The store comes first so that the switch answers at once, without waiting for the write.
  function change(isOn: boolean) {
    const { appManager, setDataSaverValue } = store.getState();
    setDataSaverValue(isOn);
    void appManager.setDataSaverValueFromStorage(isOn);
  }
  return (
    <Background>
      <ScrollView contentContainerStyle={sectionListStyles.container}>
        <LabeledSwitch
          label={t('SETTINGS.DATA_SAVER.DATA_SAVER_TITLE')}
          value={dataSaverValue}
          onValueChange={change}
          testID="data_saver_switch"
        />
        <Hr />
        <Text style={styles.explanation}>{t('SETTINGS.DATA_SAVER.DATA_SAVER_INFO_TEXT')}</Text>
      </ScrollView>
    </Background>
  );
}
