/*
 * Shows a switch for PIN protection and, while it is on, one slider of minutes for each scope.
 * Both read the `pinProtection` feature and hand back just the part that changed;
 * `useFeatureSwitch` merges that part into the session and the cached configuration.
 */
import { useTranslation } from 'react-i18next';
import { View } from '@/kit/primitives';
import { useFeature } from '@/kit/settings/useFeature';
import { useFeatureSwitch } from '../state/useFeatureSwitch';
import { MinutesLine, SwitchLine } from './lines';

const SCOPES = [
  { scope: 'adultControl', title: 'Adult films stay open for' },
  { scope: 'ageControl', title: 'Films above the age stay open for' },
] as const;

/** Whether a PIN is asked for, and how soon again. */
export function Parental() {
  const { t } = useTranslation();
  const feature = useFeature('pinProtection');
  const change = useFeatureSwitch();
  // A feature that is absent or lacks `enabled` counts as off, which hides the sliders too.
  const isOn = feature?.enabled === true;
  return (
    <View>
      <SwitchLine
        title={t('profiles.pinProtection.label')}
        note={t('pin.add.description')}
        isOn={isOn}
        onChange={(enabled) => change({ pinProtection: { enabled } })}
      />
      {isOn
        ? SCOPES.map(({ scope, title }) => (
            <MinutesLine
              key={scope}
              title={title}
              minutes={feature?.scope?.[scope] ?? 1}
              onChange={(minutes) => change({ pinProtection: { scope: { [scope]: minutes } } })}
            />
          ))
        : null}
    </View>
  );
}
