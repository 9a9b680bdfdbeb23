/*
 * Lets the viewer choose whether video may stream over mobile data and, if so, whether to be
 * warned about it. Both values live in the device storage state: the page reads them from the
 * store and dispatches each change, without a state of its own.
 */
import { ScrollView } from 'react-native';
import { t } from '@/base/translations';
import { useStore } from '@/state/store';
import { Background, LabeledSwitch, OptionsSelectBox, sectionListStyles } from '@/ui';

/**
 * Both the id of an option and its translation key, so one string serves for the label and for the
 * comparison in onChange.
 */
const WIFI_ONLY = 'NETWORK.WIFI_ONLY';
const WIFI_CELLULAR = 'NETWORK.WIFI_CELLULAR';

export function NetworkSettings() {
  const dispatch = useStore((store) => store.deviceStorageDispatch);
  // Until something is stored, streaming is limited to Wi-Fi and the warning counts as switched
  // on.
  const { videoStreamingOverCellular = false, showMobileNetworkWarning = true } = useStore(
    (store) => store.deviceStorageState,
  );
  // The warning switch appears only while mobile data is allowed; hiding it does not change its
  // stored value.
  return (
    <Background>
      <ScrollView contentContainerStyle={sectionListStyles.container}>
        <OptionsSelectBox
          heading={t('NETWORK.VIDEO_STREAMING').toUpperCase()}
          items={[WIFI_ONLY, WIFI_CELLULAR].map((id) => ({ id, label: t(id) }))}
          selected={videoStreamingOverCellular ? WIFI_CELLULAR : WIFI_ONLY}
          onChange={(id) =>
            dispatch({ type: 'setVideoStreamingOverCellular', payload: id === WIFI_CELLULAR })
          }
          localeLabels
        />
        {videoStreamingOverCellular ? (
          <LabeledSwitch
            isPlain
            label={t('NETWORK.DATA_WARNING_TXT')}
            value={showMobileNetworkWarning}
            onValueChange={(payload) => dispatch({ type: 'setShowMobileNetworkWarning', payload })}
            testID="mobile_network_warning"
          />
        ) : null}
      </ScrollView>
    </Background>
  );
}
