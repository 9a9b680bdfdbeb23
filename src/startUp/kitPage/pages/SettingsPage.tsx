import { useIsFocused, useNavigation } from '@react-navigation/native';
import { type ComponentType, useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import { Device } from '@/base/device';
import { KitMasterDetail } from '@/kit/controls/masterDetail/KitMasterDetail';
import type { DetailInputs, MasterDetailOption } from '@/kit/controls/masterDetail/types';
import { Icon, Interactable, Text, View } from '@/kit/primitives';
import { readTheme, useTheme } from '@/kit/theme';
import { pageHistory } from '@/platform/pageHistory';
import { useBackKey } from '@/ui';
import { InForce } from '../InForce';
import { PageHeader } from '../parts/PageHeader';
import { getPageStyles } from '../parts/pageStyles';
import { Account } from '../settings/Account';
import { Features } from '../settings/Features';
import { Parental } from '../settings/Parental';
import { PlayerTrial } from '../settings/PlayerTrial';
import { Profiles } from '../settings/Profiles';
import { Streaming } from '../settings/Streaming';
import { Themes } from '../settings/Themes';

// The list of tablets has two columns.
const styles = StyleSheet.create({
  tile: { flex: 1, margin: 6, paddingHorizontal: 16, borderRadius: 8, borderBottomWidth: 0 },
});

type Contents = Record<string, ComponentType>;

interface DetailProps extends DetailInputs<MasterDetailOption> {
  contents: Contents;
}

/** Every way back leads from the detail to the list, and not out of the settings. */
function useWayBack({ isDetailOpened, onBack }: DetailProps) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  useBackKey(() => onBack?.(), isDetailOpened && isFocused);
  const close = useEffectEvent(() => onBack?.());
  useEffect(() => {
    if (!isDetailOpened) return undefined;
    return pageHistory.holdBack(() => close(), { isCovered: () => !navigation.isFocused() });
  }, [navigation, isDetailOpened]);
  useLayoutEffect(() => {
    navigation.setOptions({ gestureEnabled: !isDetailOpened } as object);
  }, [navigation, isDetailOpened]);
}

function Detail(props: DetailProps) {
  const { selectedOption, onBack, contents } = props;
  useWayBack(props);
  const sheet = getPageStyles(useTheme().theme);
  // The option is given up before the panel has left.
  const [title, setTitle] = useState(selectedOption.title);
  if (selectedOption.title && selectedOption.title !== title) setTitle(selectedOption.title);
  const Content = title ? contents[title] : undefined;
  return (
    <View style={sheet.page}>
      <PageHeader title={title ?? ''} onBack={onBack} />
      <ScrollView contentContainerStyle={sheet.column}>
        {Content ? <Content /> : null}
        <View style={sheet.end} />
      </ScrollView>
    </View>
  );
}

function OptionLine({ title, onPress }: { title: string; onPress: () => void }) {
  const { theme } = useTheme();
  const sheet = getPageStyles(theme);
  const { color } = readTheme(theme);
  return (
    <Interactable
      style={[sheet.line, Device.isTablet && [styles.tile, { backgroundColor: color.darker2 }]]}
      onPress={onPress}
    >
      <Text style={[sheet.name, sheet.lineTexts]}>{title}</Text>
      <Icon font="materialIcons" name="chevron-right" size={24} color={color.textSecondary} />
    </Interactable>
  );
}

export function SettingsPage() {
  const { t } = useTranslation();
  const sheet = getPageStyles(useTheme().theme);
  const contents: Contents = Object.fromEntries([
    [t('profiles.whoIsWatching.title'), Profiles],
    [t('account.title'), Account],
    [t('analytics.documentTitle.accountParentalControls'), Parental],
    [t('settings.streaming.title'), Streaming],
    [t('settings.theme.title'), Themes],
    ['Features of the application', Features],
    ['Player on trial', PlayerTrial],
    [t('settings.technicalInfo.title'), InForce],
  ]);
  return (
    <View style={sheet.page}>
      <KitMasterDetail
        options={Object.keys(contents).map((title) => ({ title }))}
        renderMasterWrapper={({ children }) => (
          <>
            <PageHeader title={t('settings.title')} />
            <ScrollView contentContainerStyle={Device.isTablet ? sheet.inset : sheet.column}>
              {children}
            </ScrollView>
          </>
        )}
        renderMasterButton={({ title, onPress }) => <OptionLine title={title} onPress={onPress} />}
        renderDetail={(inputs) => <Detail {...inputs} contents={contents} />}
      />
    </View>
  );
}
