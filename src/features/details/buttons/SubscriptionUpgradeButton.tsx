/*
 * Two buttons that offer a film the viewer cannot watch yet, one for packages of the operator and
 * one for a partner. Both only draw and report the press; the caller decides which one appears and
 * what opens. They share a test id and an icon but build their titles differently: from the
 * package name, or from two translation keys.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Device } from '@/base/device';
import { globalStyles, Theme } from '@/base/theme';
import { t } from '@/base/translations';
import type { Entitlements } from '@/models/records/onDemand';
import { Button, Hr } from '@/ui';

interface SubscriptionUpgradeButtonProps {
  /**
   * May be empty: trim then removes the space left behind the title, and the text below the button
   * is left out.
   */
  packageName: string;
  onPress: () => void;
  /** Other buttons follow. */
  showLine: boolean;
}

/** Long titles of partners would be cut on Android. */
const AndroidLongTextButtonFontSize = Theme.fontSizes.button - 7;

const styles = StyleSheet.create({
  box: { gap: 12 },
  information: { fontSize: Theme.fontSizes.description },
  partnerText: {
    fontFamily: Theme.boldFont,
    fontSize: Device.isAndroid ? AndroidLongTextButtonFontSize : Theme.fontSizes.button,
  },
});
/**
 * Made once, so that each render hands Button the same object.
 */
const partnerStyle = { text: styles.partnerText };

/** For a film of a package that the viewer does not have. */
export const SubscriptionUpgradeButton = ({
  packageName,
  onPress,
  showLine,
}: SubscriptionUpgradeButtonProps) => (
  <View style={styles.box}>
    <Button
      testID="upgrade_button"
      iconName="rent"
      title={`${t('VOD.UPGRADE_TO_PACKAGE_BTN')} ${packageName}`.trim()}
      onPress={onPress}
    />
    {packageName ? (
      <Text style={[globalStyles.secondaryDescription, styles.information]}>
        {`${t('VOD.UPGRADE_TO_PACKAGE_INFO_TXT')} ${packageName}`}
      </Text>
    ) : null}
    {showLine ? <Hr /> : null}
  </View>
);

interface PartnerUpgradeButtonProps {
  /**
   * Holds the translation keys of the title, commonTextString before boldTextString, joined by a
   * space.
   */
  entitlements: Entitlements | undefined;
  onPress: () => void;
}

/** The same for a partner's film; the partner names the offer. */
export const PartnerUpgradeButton = ({ entitlements, onPress }: PartnerUpgradeButtonProps) => (
  <Button
    testID="upgrade_button"
    iconName="rent"
    title={[entitlements?.commonTextString, entitlements?.boldTextString]
      .map((key) => t(key ?? ''))
      .join(' ')}
    onPress={onPress}
    style={partnerStyle}
  />
);
