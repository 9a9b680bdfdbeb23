/*
 * Draws the settings sections as a scrolling menu and reports a pressed option through onSelect.
 * It keeps no selection of its own: the wrapper's owner passes the selected option back in, and
 * that row is highlighted. A section without a heading gets a spacer in its place, so its options
 * still stand apart from those above.
 */
import { ScrollView, Text, View } from 'react-native';
import { t } from '@/base/translations';
import { hoverStyles, type MasterDetailOption, type MasterWrapperProps, PressArea } from '@/ui';
import { settingsMasterDetailStyles as styles } from './settingsMasterDetailStyles';
import { useSettingsSections } from './useSettingsSections';

/** The options of tablets and browsers, which stay beside the page of the chosen one. */
export const SettingsMenu = ({
  onSelect,
  selectedOption,
}: MasterWrapperProps<MasterDetailOption>) => (
  <ScrollView
    keyboardShouldPersistTaps="handled"
    style={styles.menu}
    contentContainerStyle={styles.menuContent}
  >
    {useSettingsSections().map(({ title: heading, data }) => (
      <View key={heading}>
        {heading ? (
          <Text accessibilityRole="header" style={styles.heading}>
            {t(heading).toUpperCase()}
          </Text>
        ) : (
          <View style={styles.spacer} />
        )}
        {data.map((option) => {
          // Titles are compared, as the large page builds new option objects on each render. They
          // must therefore stay unique across all sections.
          const isSelected = option.title === selectedOption?.title;
          return (
            <PressArea
              key={option.title}
              testID={option.title}
              aria-selected={isSelected}
              onPress={() => onSelect(option)}
              style={[styles.option, isSelected && styles.selectedOption]}
              hoverStyle={isSelected ? undefined : hoverStyles.row}
            >
              <Text style={styles.optionText}>{t(option.title)}</Text>
            </PressArea>
          );
        })}
      </View>
    ))}
  </ScrollView>
);
