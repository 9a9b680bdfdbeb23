/*
 * Lists the profiles for a signed-in viewer and offers the sign-in to any other. A press goes
 * through `choose`, which asks for the PIN where the profile needs one and only then writes the id
 * to the session. The check mark follows from the session, not from the press, so it stays where
 * it was until the PIN is accepted.
 */
import { useTranslation } from 'react-i18next';
import { usePinProtection } from '@/kit/access/pin/pinProtectionContext';
import { markChosen } from '@/kit/controls/markChosen';
import type { Profile } from '@/kit/guards/profile';
import { Icon, Interactable, Text, View } from '@/kit/primitives';
import { readTheme, useTheme } from '@/kit/theme';
import { ProfileMark } from '../parts/ProfileMark';
import { getPageStyles } from '../parts/pageStyles';
import { findProfile, PROFILES, session, useSession } from '../state/session';
import { SignInLine } from './SignInLine';

/** Who watches. Some profiles open with a PIN only. */
export function Profiles() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const sheet = getPageStyles(theme);
  const { color } = readTheme(theme);
  const { openPinControl } = usePinProtection();
  const current = useSession();
  // Without a stored id, or with one that no profile has, this is the first profile. It is an
  // element of `PROFILES` itself, so the rows can compare by identity.
  const chosen = findProfile(current);
  // Stands after the hooks, whose number and order must not change when the viewer signs in or
  // out.
  if (!current.user) return <SignInLine />;

  async function choose(profile: Profile) {
    // A press on the current profile must not ask for its PIN again.
    if (profile.id === chosen?.id) return;
    try {
      if (profile.isPinProtected) await openPinControl(profile);
    } catch {
      // The viewer has closed the dialog and stays who he is.
      return;
    }
    session.change({ profileId: profile.id });
  }
  return (
    <View>
      {PROFILES.map((profile) => (
        <Interactable
          key={profile.id}
          {...markChosen(profile === chosen)}
          style={sheet.line}
          onPress={() => void choose(profile)}
        >
          <ProfileMark profile={profile} />
          <View style={sheet.lineTexts}>
            <Text style={sheet.name}>{profile.name}</Text>
            <Text style={sheet.note}>
              {profile.isPinProtected ? t('profiles.pinProtection.label') : `${profile.age}`}
            </Text>
          </View>
          {profile === chosen ? (
            <Icon font="materialIcons" name="check" size={24} color={color.primary1} />
          ) : null}
        </Interactable>
      ))}
    </View>
  );
}
