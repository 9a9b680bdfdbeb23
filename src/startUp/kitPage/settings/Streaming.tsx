/*
 * Shows the switch for streaming over Wi-Fi only, with the query cache as its state; until the
 * stored value is read, it shows off.
 */
import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';
import { settingsClient, setWifiOnly } from '../clients/settingsClient';
import { SwitchLine } from './lines';

const KEY = ['wifiOnly'];

export function Streaming() {
  const { t } = useTranslation();
  const queryClient = useQueryClient();
  const { data = false } = useQuery({
    queryKey: KEY,
    queryFn: () => settingsClient.shouldStreamOverWifiOnly(),
  });
  const change = (isOn: boolean) => {
    // The cache comes first, so the switch moves without waiting for the value to be stored.
    queryClient.setQueryData(KEY, isOn);
    void setWifiOnly(isOn);
  };
  return (
    <SwitchLine
      title={t('settings.streaming.wifi.label')}
      note={t('settings.streaming.wifi.labelTopic')}
      isOn={data}
      onChange={change}
    />
  );
}
