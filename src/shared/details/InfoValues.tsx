import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import type { InfoListValue } from '@/models/rules/assetHelpers';
import { useWebSearchContext } from '@/state/contexts/webSearch';
import { NavigationService, pushPage } from '@/state/manager';
import { PressArea } from '@/ui';

export interface InfoValue extends InfoListValue {
  /** Follows the text. */
  children?: ReactNode;
}

interface InfoValuesProps {
  values: readonly InfoValue[];
  /** The closer lines of the panel in the player. */
  isPlayerInfo?: boolean;
  /** Opens the page that a value leads to, once what lies over the pages has gone. */
  onNavigate?: (openPage: () => void) => void;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  value: { flexDirection: 'row', maxWidth: '100%' },
  text: {
    flexShrink: 1,
    fontFamily: Theme.regularFont,
    fontSize: Theme.fontSizes.description,
    lineHeight: 28,
    color: Theme.primaryTextColor,
  },
  playerText: { lineHeight: 22 },
  link: { color: Theme.primaryLinkColor },
  hovered: { opacity: 0.8 },
});

const openNow = (openPage: () => void) => openPage();

/** The values of one fact. Those with a link search for themselves. */
export function InfoValues({
  values,
  isPlayerInfo = false,
  onNavigate = openNow,
}: InfoValuesProps) {
  const { setSearchParams } = useWebSearchContext();
  const textStyle = [styles.text, isPlayerInfo && styles.playerText];

  const follow = ({ route, params }: NonNullable<InfoValue['link']>, query: string) => {
    const parameters = { ...params, query, showSearchBox: !Device.isWeb };
    onNavigate(() => {
      NavigationService.getAppNavigationInstance()?.dispatch(pushPage(route, parameters));
      if (Device.isWeb) setSearchParams({ query });
    });
  };

  return (
    <View style={styles.row}>
      {values.map(({ value, link, children }, index) => {
        const text = value.trim();
        return (
          <View key={text} style={styles.value}>
            {link ? (
              <PressArea
                accessibilityRole="link"
                hoverStyle={styles.hovered}
                onPress={() => follow(link, text)}
              >
                <Text style={[textStyle, styles.link]}>{text}</Text>
              </PressArea>
            ) : (
              <Text style={textStyle}>{text}</Text>
            )}
            {children}
            {index < values.length - 1 ? <Text style={textStyle}>{', '}</Text> : null}
          </View>
        );
      })}
    </View>
  );
}
