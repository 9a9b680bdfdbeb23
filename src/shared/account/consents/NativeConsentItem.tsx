/*
 * Draws one consent: a row that acts as a checkbox, the description below it and, for a web
 * address, a link to the full text. It holds no state. A press is only reported to the caller, and
 * the tick changes once the caller passes a new `approval`.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { links } from '@/platform/links';
import { hoverStyles, Icon, PressArea } from '@/ui';
import { ConsentCheckbox } from './ConsentCheckbox';

interface NativeConsentItemProps {
  /**
   * Drives both the drawn tick and `aria-checked`, so what is seen and what a screen reader says
   * stay the same.
   */
  approval: boolean;
  consentTitle: string;
  consentDescription: string;
  /** Page with the full text. */
  link?: string;
  /**
   * Gets no arguments, so the caller has to know which consent the row stands for and work out its
   * new value.
   */
  onCheckboxClick: () => void;
}

/** The pages behind the links are in Czech, whatever the app's language is. */
const READ_MORE = 'Přečíst více';
/**
 * Decides whether the link is drawn at all. The scheme must stand at the very start, in capitals
 * or not, so a `market:` address gets no link. Without the `g` flag `test` remembers no position,
 * so one pattern can serve all the rows.
 */
const WEB_ADDRESS = /^https?:\/\//i;

const styles = StyleSheet.create({
  item: { paddingVertical: Theme.BU },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
    gap: Theme.BU,
    borderRadius: 4,
  },
  title: {
    flexShrink: 1,
    maxWidth: '90%',
    fontFamily: Theme.regularFont,
    fontSize: 18,
    color: Theme.primaryTextColor,
  },
  description: {
    fontFamily: Theme.thinFont,
    fontSize: 18,
    lineHeight: 25,
    color: Theme.primaryTextColor,
    marginRight: Device.isPhone ? 60 : 120,
  },
  more: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 8,
    paddingVertical: 10,
  },
  moreLabel: { fontFamily: Theme.regularFont, fontSize: 12, color: Theme.primaryLinkColor },
  moreIcon: { width: 7, height: 12 },
});

export const NativeConsentItem = ({
  approval,
  consentTitle,
  consentDescription,
  link = '',
  onCheckboxClick,
}: NativeConsentItemProps) => (
  <View style={styles.item}>
    <PressArea
      accessibilityRole="checkbox"
      aria-checked={approval}
      accessibilityLabel={consentTitle}
      onPress={() => onCheckboxClick()}
      style={styles.line}
      hoverStyle={hoverStyles.row}
    >
      <Text style={styles.title}>{consentTitle}</Text>
      <ConsentCheckbox approval={approval} />
    </PressArea>
    <Text style={styles.description}>{consentDescription}</Text>
    {WEB_ADDRESS.test(link) ? (
      <PressArea
        accessibilityRole="link"
        onPress={() => void links.open(link)}
        hitSlop={10}
        style={styles.more}
      >
        <Text style={styles.moreLabel}>{READ_MORE}</Text>
        <Icon name="blue_chevron_right" style={styles.moreIcon} />
      </PressArea>
    ) : null}
  </View>
);
