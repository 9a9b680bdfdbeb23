import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import {
  type ParamListBase,
  useFocusEffect,
  useIsFocused,
  useRoute,
} from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { APP_CONSTANTS } from '@/base/constants';
import { Device } from '@/base/device';
import { t } from '@/base/translations';
import type { SectionRoutes } from '@/models/routes';
import { useRecordings } from '@/state/contexts';
import { NavigationService } from '@/state/manager';
import { getMaterialTopBarOptions } from '@/ui/topTabs';
import { AllRecordings } from './allRecordings/AllRecordings';

const { MY_RECORDINGS, PLANNED_RECORDINGS, IPTV_RECORDINGS } = APP_CONSTANTS.RECORDINGS_TYPE;

const SETTLING_TIME = 1000;

const Tabs = createMaterialTopTabNavigator<ParamListBase>();

const TABS = [
  { name: 'myRecordings', recordingsType: MY_RECORDINGS, label: 'myRecordingsLabel' },
  {
    name: 'plannedRecordings',
    recordingsType: PLANNED_RECORDINGS,
    label: 'plannedRecordingsLabel',
  },
  { name: 'iptvRecordings', recordingsType: IPTV_RECORDINGS, label: 'iptvRecordingsLabel' },
] as const;

const styles = StyleSheet.create({
  tab: { flex: 1 },
  // Browsers keep the layout of what is hidden so, and show it again at once.
  hidden: { visibility: 'hidden' } as ViewStyle,
});

/**
 * Tabs lie side by side. Those out of sight are nothing for screen readers, nor for the keyboard of
 * the web layout; elsewhere they stay drawn, since a swipe shows two at a time.
 */
function Tab() {
  const isFocused = useIsFocused();
  return (
    <View
      aria-hidden={!isFocused}
      style={[styles.tab, !isFocused && Device.isWeb && styles.hidden]}
    >
      <AllRecordings />
    </View>
  );
}

function RecordingsTabs({ count }: { count: number }) {
  const { tab } = (useRoute().params as SectionRoutes['RecordingsAll']) ?? {};
  const updateRecordings = useRecordings((value) => value.updateRecordings);
  // Programmes begin and end, so what is planned and what is recorded changes by itself.
  useFocusEffect(useCallback(() => void updateRecordings(), [updateRecordings]));

  // A long list takes a moment to build; the other tabs do so before they are asked for.
  const [isSettled, setSettled] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(true), SETTLING_TIME);
    return () => clearTimeout(timer);
  }, []);

  const tabs = TABS.slice(0, count);
  const options = getMaterialTopBarOptions(count);
  return (
    <Tabs.Navigator
      {...options}
      screenOptions={{ ...options.screenOptions, lazy: !isSettled }}
      // Who came to a later tab has not seen the first one.
      backBehavior="history"
      initialRouteName={(tabs.find(({ name }) => name === tab) ?? TABS[0]).name}
    >
      {tabs.map(({ name, recordingsType, label }) => (
        <Tabs.Screen
          key={name}
          name={name}
          component={Tab}
          initialParams={{ recordingsType }}
          // The page that leads here may have put other labels in place.
          options={() => ({
            tabBarLabel:
              NavigationService.globalParams[label] ??
              t(`RECORDINGS.${recordingsType}`).toUpperCase(),
          })}
        />
      ))}
    </Tabs.Navigator>
  );
}

export const TabsNavigator = () => <RecordingsTabs count={2} />;
export const TabsNavigatorWithIPTV = () => <RecordingsTabs count={3} />;
