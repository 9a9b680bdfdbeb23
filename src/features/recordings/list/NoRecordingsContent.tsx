/*
 * Shows a heading, an explanation and a large button to the TV guide when there are no recordings
 * to list. The caller does the navigating through `onTvGuidePress`, so nothing here depends on a
 * route.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Device } from '@/base/device';
import { globalStyles, Theme } from '@/base/theme';
import { t } from '@/base/translations';
import { BigButton } from '@/ui';

/**
 * Read once when the module loads, and the styles below are built from it, so they don't follow a
 * later change.
 */
const { isTabletOrWeb } = Device;

const styles = StyleSheet.create({
  content: {
    alignSelf: 'center',
    alignItems: 'center',
    width: isTabletOrWeb ? '50%' : '100%',
    paddingTop: isTabletOrWeb ? 100 : 20,
    paddingHorizontal: Theme.primaryMargin,
    paddingBottom: Theme.primaryPaddingBottom,
  },
  button: { marginTop: 40 },
});

/**
 * Kept outside the component, so that `BigButton` gets the same object on each render.
 */
const button = { button: styles.button };

/** In the place of a list without recordings: where to find something to record. */
export const NoRecordingsContent = ({ onTvGuidePress }: { onTvGuidePress: () => void }) => (
  <View style={styles.content}>
    <Text accessibilityRole="header" style={globalStyles.title}>
      {t('COMMON.RECORDINGS_PLAN_TXT')}
    </Text>
    <Text style={globalStyles.secondaryDescription}>{t('COMMON.RECORDINGS_PLAN_DESCRIPTION')}</Text>
    <BigButton
      iconName="tv_guide"
      heading={t('COMMON.VIEW_TV_GUIDE')}
      onPress={onTvGuidePress}
      testID="tv_guide_button"
      style={button}
    />
  </View>
);
