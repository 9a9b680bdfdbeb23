/*
 * Lays the details of the playing item over the picture, on a phone across its whole width and
 * elsewhere as a strip at the right edge. Links in the list don't navigate by themselves: they
 * hand their page opener to leavePlayerFor.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { Device } from '@/base/device';
import { fontStyles, Theme } from '@/base/theme';
import { getInfoListItems } from '@/models/rules/assetHelpers';
import { AssetDetail } from '@/shared/details/AssetDetail';
import { InfoList } from '@/shared/details/InfoList';
import { leavePlayerFor } from '@/shared/player';
import { useStore, useStoreApi } from '@/state/store';
import { useKeys } from '@/ui';
import type { PlayerModalProps } from '../types';
import { PanelFrame } from './PanelFrame';

const { isPhone } = Device;

/**
 * The empty phone styles leave PanelFrame's own ground and size in force.
 */
const styles = StyleSheet.create({
  panel: isPhone
    ? {}
    : {
        width: '35%',
        alignSelf: 'flex-end',
        backgroundColor: 'rgba(0, 0, 0, 0.9)',
        borderLeftWidth: 1,
        borderColor: Theme.secondaryButtonBorderColor,
      },
  close: isPhone ? { top: 20, right: '5%' } : {},
  content: {
    paddingVertical: isPhone ? 20 : 56,
    paddingHorizontal: isPhone ? '20%' : '10%',
  },
  subtitle: { ...fontStyles.subtitle, fontSize: 18 },
});

/** What plays, told over the picture. A name in it leads to what else that person made. */
export function DetailModal({ item, onClose }: PlayerModalProps) {
  // The stored language comes first; the item's locale steps in only while none is stored.
  const language = useStore(({ deviceStorageState }) => deviceStorageState.language ?? item.locale);
  // The store itself, not a value from it, so changes in it don't draw this panel again.
  const store = useStoreApi();
  // The i key closes the panel too.
  useKeys({ i: onClose });
  return (
    <PanelFrame onClose={onClose} style={styles.panel} closeStyle={styles.close}>
      <ScrollView contentContainerStyle={styles.content}>
        <AssetDetail item={item} isPlayerInfo={isPhone} subtitleStyle={styles.subtitle} />
        <InfoList
          items={getInfoListItems(item, language)}
          isPlayerInfo={isPhone}
          isSingleColumn={!isPhone}
          onNavigate={(openPage) => void leavePlayerFor(store, openPage)}
        />
      </ScrollView>
    </PanelFrame>
  );
}
