import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import type { ParamListBase } from '@react-navigation/native';
import { APP_CONSTANTS } from '@/base/constants';
import { t } from '@/base/translations';
import { sectionPageToCome } from '@/shared/pages';
import { NavigationService } from '@/state/manager';
import { getMaterialTopBarOptions } from '@/ui/topTabs';

const { MY_RECORDINGS, PLANNED_RECORDINGS, IPTV_RECORDINGS } = APP_CONSTANTS.RECORDINGS_TYPE;

const AllRecordings = sectionPageToCome('RECORDINGS.RECORDINGS_TITLE');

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

function RecordingsTabs({ count }: { count: number }) {
  return (
    <Tabs.Navigator {...getMaterialTopBarOptions(count)}>
      {TABS.slice(0, count).map(({ name, recordingsType, label }) => (
        <Tabs.Screen
          key={name}
          name={name}
          component={AllRecordings}
          initialParams={{ recordingsType }}
          // The page that leads here may have put other labels in place.
          options={() => ({
            tabBarLabel: NavigationService.globalParams[label] ?? t(`RECORDINGS.${recordingsType}`),
          })}
        />
      ))}
    </Tabs.Navigator>
  );
}

export const TabsNavigator = () => <RecordingsTabs count={2} />;
export const TabsNavigatorWithIPTV = () => <RecordingsTabs count={3} />;
