import { StyleSheet, Text, View } from 'react-native';
import { Theme } from '@/base/theme';
import { t } from '@/base/translations';
import { Checkbox } from '@/ui';
import type { RecordingPlatformFlags } from './recordingPlatforms';

interface RecordPlatformSelectorProps {
  chosen: RecordingPlatformFlags;
  isLandscape: boolean;
  onIptvPress: (isChosen: boolean) => void;
  onGoPress: (isChosen: boolean) => void;
}

/** A press on the label counts as one on its box. */
const LABEL_AREA = { top: 5, bottom: 5, left: 10, right: 200 };

const styles = StyleSheet.create({
  list: { paddingHorizontal: 8, marginBottom: 8 },
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 12 },
  landscapeRow: { minHeight: 40 },
  box: { width: 30, height: 30 },
  label: {
    flexShrink: 1,
    fontFamily: Theme.regularFont,
    fontSize: 20,
    color: Theme.primaryTextColor,
  },
});

/** The places where a recording can lie, each with a box to tick. */
export function RecordPlatformSelector({
  chosen,
  isLandscape,
  onIptvPress,
  onGoPress,
}: RecordPlatformSelectorProps) {
  const rows = [
    { id: 'iptv', label: t('COMMON.REC_PLATFORM_IPTV'), isChosen: chosen.iptv, press: onIptvPress },
    { id: 'go', label: t('COMMON.REC_PLATFORM_OTT'), isChosen: chosen.go, press: onGoPress },
  ];
  return (
    <View style={styles.list}>
      {rows.map(({ id, label, isChosen, press }) => (
        <View key={id} style={[styles.row, isLandscape && styles.landscapeRow]}>
          <Checkbox
            checked={isChosen}
            onPress={press}
            hitSlop={LABEL_AREA}
            style={styles.box}
            testID={`platform_${id}`}
            accessibilityLabel={label}
          />
          <Text style={styles.label}>{label}</Text>
        </View>
      ))}
    </View>
  );
}
