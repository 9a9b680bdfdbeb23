/*
 * Lets the viewer set the `trial` part of the session: a start near the end, a reason for blocking
 * and, where the cast is scripted, a cast script. Each control shows what the session holds and
 * writes its choice back through `change`, so no state is kept here. The session stores what it is
 * given, and `useSession` then renders the controls anew.
 */
import { BLOCKING_REASON_TYPES } from '@/kit/constants/modelEnums';
import { markChosen } from '@/kit/controls/markChosen';
import { Icon, Interactable, Text, View } from '@/kit/primitives';
import { readTheme, useTheme } from '@/kit/theme';
import { CAST_SCRIPTS, FIRST_CAST_SCRIPT, followCastScript, scriptedCast } from '../clients/cast';
import { getPageStyles } from '../parts/pageStyles';
import { session, type Trial, useSession } from '../state/session';
import { SwitchLine } from './lines';

const NOT_BLOCKED = 'Nothing';
/**
 * The keys serve both as the labels on the page and as the names by which a choice is looked up,
 * so they must stay unique.
 */
const BLOCKS: Record<string, string | undefined> = {
  [NOT_BLOCKED]: undefined,
  Region: BLOCKING_REASON_TYPES.GEO_TYPE,
  Subscription: BLOCKING_REASON_TYPES.SUBSCRIPTION_TYPE,
  Purchase: BLOCKING_REASON_TYPES.REQUIRES_PURCHASE,
  Age: BLOCKING_REASON_TYPES.AGE,
  'Adult content': BLOCKING_REASON_TYPES.ADULT,
  'Time of the licence': BLOCKING_REASON_TYPES.BLOCKED_WINDOW,
  'Sign-in': BLOCKING_REASON_TYPES.AUTHENTICATION,
  'TV provider': BLOCKING_REASON_TYPES.MVPD_TYPE,
  'Refused by the TV provider': BLOCKING_REASON_TYPES.PRIMETIME_AUTHZ_ERR,
};

/**
 * `session.change` replaces `trial` as a whole, so the current one is spread first: `{ isNearEnd:
 * true }` given over `{ castScript: 'a' }` keeps both. A key passed as undefined still overwrites,
 * which is how choosing `NOT_BLOCKED` clears a reason.
 */
const change = (trial: Trial) => session.change({ trial: { ...session.get().trial, ...trial } });

interface ChoiceProps {
  title: string;
  names: string[];
  chosen: string;
  onChoose: (name: string) => void;
}

function Choice({ title, names, chosen, onChoose }: ChoiceProps) {
  const { theme } = useTheme();
  const sheet = getPageStyles(theme);
  const { color } = readTheme(theme);
  return (
    <View accessibilityRole="radiogroup" accessibilityLabel={title}>
      <Text style={[sheet.subheading, { marginTop: 32, marginBottom: 8 }]}>{title}</Text>
      {names.map((name) => (
        <Interactable
          key={name}
          {...markChosen(name === chosen)}
          style={sheet.line}
          onPress={() => onChoose(name)}
        >
          <Text style={[sheet.name, sheet.lineTexts]}>{name}</Text>
          {name === chosen ? (
            <Icon font="materialIcons" name="check" size={24} color={color.primary1} />
          ) : null}
        </Interactable>
      ))}
    </View>
  );
}

/** Makes happen in the player what its builders would have to wait for. */
export function PlayerTrial() {
  const { trial } = useSession();
  // Goes back from the stored reason to its label. Without a reason, undefined matches the entry
  // of `NOT_BLOCKED`; a stored reason that no entry has finds nothing and falls back to the same
  // label below.
  const block = Object.keys(BLOCKS).find((name) => BLOCKS[name] === trial.block);
  return (
    <View>
      <SwitchLine
        title="Near the end"
        note="Films and episodes begin 50 seconds before they end"
        isOn={trial.isNearEnd === true}
        onChange={(isNearEnd) => change({ isNearEnd })}
      />
      <Choice
        title="Blocked after 5 seconds"
        names={Object.keys(BLOCKS)}
        chosen={block ?? NOT_BLOCKED}
        onChoose={(name) => change({ block: BLOCKS[name] })}
      />
      {scriptedCast ? (
        <Choice
          title="Receivers"
          names={Object.keys(CAST_SCRIPTS)}
          chosen={trial.castScript ?? FIRST_CAST_SCRIPT}
          onChoose={(castScript) => {
            // The session takes the new script at once, so `followCastScript`, which gets no
            // argument, runs when the choice is already there.
            change({ castScript });
            followCastScript();
          }}
        />
      ) : null}
    </View>
  );
}
