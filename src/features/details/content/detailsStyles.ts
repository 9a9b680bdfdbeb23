import { StyleSheet } from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';

/** At most; in browsers as wide as the header above it. */
export const PAGE_WIDTH = Device.isWeb ? 1216 : Number.POSITIVE_INFINITY;

/** The picture and its buttons stand beside the texts where there is room, and above them elsewhere. */
export const detailsStyles = StyleSheet.create({
  page: {
    width: '100%',
    maxWidth: Device.isWeb ? PAGE_WIDTH : undefined,
    alignSelf: 'center',
    paddingBottom: 24,
  },
  columns: {
    flexDirection: 'row',
    paddingTop: Device.isWeb ? 60 : 40,
    paddingHorizontal: Theme.primaryMargin,
  },
  previewColumn: { flex: 4 },
  assetColumn: { flex: 6, paddingLeft: Theme.primaryMargin },
  asset: { paddingHorizontal: Theme.primaryMargin, paddingTop: 20 },
  belowAsset: { paddingHorizontal: Theme.primaryMargin },
  related: { paddingBottom: Theme.primaryPaddingBottom },
});
