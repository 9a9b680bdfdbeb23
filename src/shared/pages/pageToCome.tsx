import { useNavigation, useRoute } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { fontStyles } from '@/base/theme';
import { t } from '@/base/translations';
import type { MenuPageParams } from '@/models/cms/menuEntry';
import { Background, ModalHeader } from '@/ui';
import { leavePage } from './leavePage';

// Pages that are not built yet. Each says its title and does nothing else; whoever builds one puts
// the real one into the page list of its feature.

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  title: { textAlign: 'center' },
});

const Title = ({ text }: { text: string }) => (
  <View style={styles.page}>
    <Text accessibilityRole="header" style={[fontStyles.title, styles.title]}>
      {text}
    </Text>
  </View>
);

export const sectionPageToCome = (titleKey: string) => () => (
  <Background>
    <Title text={t(titleKey)} />
  </Background>
);

/** Named by the menu. */
export function MenuPageToCome() {
  const { pageOptions } = (useRoute().params ?? {}) as Partial<MenuPageParams>;
  return (
    <Background>
      <Title text={pageOptions?.label?.trim() || pageOptions?.slug || ''} />
    </Background>
  );
}

function ModalPage({ titleKey }: { titleKey: string }) {
  const navigation = useNavigation();
  return (
    <Background>
      <ModalHeader onPress={() => leavePage(navigation)} />
      <Title text={t(titleKey)} />
    </Background>
  );
}

export const modalPageToCome = (titleKey: string) => () => <ModalPage titleKey={titleKey} />;
