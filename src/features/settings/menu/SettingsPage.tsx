/*
 * Lists the sections that the viewer may see, and opens the route of a pressed option with its
 * params. A section that the filter has left empty loses its heading too, as the account section
 * does without a login.
 */
import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { t } from '@/base/translations';
import { Background, SectionListHeader, SectionListItem, sectionListStyles } from '@/ui';
import { useSettingsSections } from './useSettingsSections';

/**
 * Comes after the shared container style in the array, so these paddings replace those it may set.
 */
const styles = StyleSheet.create({ list: { paddingTop: 0, paddingBottom: 50 } });

/** Phones: a list that opens the pages one by one. */
export function SettingsPage() {
  const navigation = useNavigation();
  return (
    <Background>
      <ScrollView contentContainerStyle={[sectionListStyles.container, styles.list]}>
        {useSettingsSections().map(({ title: heading, data }) => (
          <View key={heading}>
            {data.length > 0 ? <SectionListHeader title={t(heading).toUpperCase()} /> : null}
            {data.map(({ title, navigationOptions: { route, params } }) => (
              <SectionListItem
                key={title}
                title={t(title)}
                testID={title}
                // Their one parameter belongs to this one page.
                onPress={() => navigation.navigate(route as 'PasswordManagement', params)}
              />
            ))}
          </View>
        ))}
      </ScrollView>
    </Background>
  );
}
