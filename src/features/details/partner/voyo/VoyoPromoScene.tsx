/*
 * Fills the screen with the partner's picture, chosen by device, and lays a single button over its
 * lower end. The scene offers no way to close it and keeps no state: onContinue decides what
 * follows.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { t } from '@/base/translations';
import type { ConsentsDefinition } from '@/models/records/account';
import { getMotionTime } from '@/platform/motion';
import { Button, SafeArea } from '@/ui';

interface VoyoPromoSceneProps {
  /**
   * Without a definition the picture is missing, but the button still works.
   */
  consentsDefinition?: Pick<ConsentsDefinition, 'infoImageUrlLandscape' | 'infoImageUrlPortrait'>;
  onContinue: () => void;
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Theme.primaryBackgroundColor },
  content: { flex: 1, alignItems: 'center', justifyContent: 'flex-end' },
  phoneButton: { width: 358, maxWidth: '92%', height: 56, marginBottom: 7 },
  wideButton: { width: '17.5%', minWidth: 200, marginBottom: '7%' },
});

/**
 * Phones get 358, or 92% of a narrower parent: 331.2 of 360. Elsewhere it is 17.5%, so 336 of
 * 1920, but at least 200, which applies below a width of about 1143.
 */
const buttonStyle = {
  button: [{ alignSelf: 'center' }, Device.isPhone ? styles.phoneButton : styles.wideButton],
} as const;

/** The partner's picture, which leads to its consents. */
export const VoyoPromoScene = ({ consentsDefinition, onContinue }: VoyoPromoSceneProps) => (
  <View role="dialog" aria-modal style={styles.page}>
    <Image
      source={
        Device.isPhone
          ? consentsDefinition?.infoImageUrlPortrait
          : consentsDefinition?.infoImageUrlLandscape
      }
      contentFit="cover"
      transition={getMotionTime(150)}
      style={StyleSheet.absoluteFill}
    />
    <SafeArea style={styles.content}>
      <Button title={t('COMMON.CONTINUE')} onPress={onContinue} style={buttonStyle} />
    </SafeArea>
  </View>
);
