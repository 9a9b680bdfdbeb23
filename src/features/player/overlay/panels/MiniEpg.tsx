/*
 * Lists what the other channels show and switches the player to the programme that is chosen. Each
 * choice goes through choose, which replaces a programme that has ended, ignores the one already
 * playing and then either asks for the PIN or plays at once. Both ways end in play, which hands
 * the programme to the player before it closes the panel. Whether the list is cut to favourites is
 * kept in a context, so that choice isn't lost when the panel closes.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { APP_CONSTANTS } from '@/base/constants';
import { Device, lockToLandscape, lockToPortrait } from '@/base/device';
import { Theme } from '@/base/theme';
import { t } from '@/base/translations';
import { ProgramModel } from '@/models/items';
import { itemHasEnded, playLive } from '@/models/rules/assetHelpers';
import { needsPin } from '@/models/rules/parentalControlRules';
import { NowOnTvList } from '@/shared/liveLists';
import { useEpgListMode, useLiveChannelsService } from '@/state/contexts';
import { logEvent, useStoreApi } from '@/state/store';
import { ActivityIndicator, Hr, LabeledSwitch, useConfirmationModal } from '@/ui';
import { isSameId, isSameItem } from '../../rules/playerHelpers';
import type { PlayerModalProps } from '../types';
import { PanelFrame } from './PanelFrame';

const { FAVORITES, LIVE } = APP_CONSTANTS.EPG_LIST_TYPES;
const { isPhone, isWeb } = Device;

/** Heading and switch can't have half of it each. */
const NARROW_PANEL = 500;

const styles = StyleSheet.create({
  panel: isPhone
    ? {}
    : {
        width: '50%',
        alignSelf: 'flex-end',
        backgroundColor: 'rgba(0, 0, 0, 0.9)',
        borderLeftWidth: 1,
        borderColor: Theme.secondaryButtonBorderColor,
      },
  // The heading lies on the line of the cross.
  content: { flex: 1, paddingTop: isWeb ? 16 : isPhone ? 0 : 10 },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingLeft: Theme.BU,
    // The cross that closes the panel lies at the end of the row.
    paddingRight: 60,
  },
  title: { flex: 1, fontFamily: Theme.boldFont, fontSize: 18, color: Theme.primaryTextColor },
  // The label of the switch needs the room. Where both are long, each breaks between its words.
  narrowTitle: { flexGrow: 0, flexShrink: 1, flexBasis: 'auto' },
  favorites: { flex: 1, minWidth: 178 },
});

/** What is on the other channels. */
export function MiniEpg({ item, onClose, onItemChange, onNavigate }: PlayerModalProps) {
  const store = useStoreApi();
  const { setModalContent, setProtectedContent } = useConfirmationModal();
  const { miniEpgSelectedListMode: mode, setMiniEpgSelectedListMode } = useEpgListMode();
  const refreshChannels = useLiveChannelsService((service) => service.refreshChannels);
  // Any other mode shows the switch as off; turning it off sets LIVE.
  const showsFavorites = mode === FAVORITES;
  const { width } = useWindowDimensions();
  // Only phones give the panel the whole width, elsewhere it has half. A tablet window of 900
  // leaves 450 and is narrow, a phone of 600 is not.
  const isNarrow = (isPhone ? width : width / 2) < NARROW_PANEL;
  const [isLooking, setLooking] = useState(false);

  useEffect(() => logEvent({ type: 'navigation', subtype: 'miniEpg' }), []);

  // Also passed to the PIN dialog as its way on, so it must do all that a switch needs.
  const play = (program: ProgramModel) => {
    onItemChange(playLive(program));
    onClose();
  };
  const askForPin = (program: ProgramModel) => {
    // Phones are turned upright for the PIN dialog; the callback below takes the dialog away and
    // turns them back. Other devices keep their orientation.
    if (isPhone) void lockToPortrait();
    setProtectedContent(
      program,
      play,
      true,
      () => {
        setModalContent(null);
        if (isPhone) void lockToLandscape();
      },
      onNavigate,
      true,
    );
  };
  /** The list is behind the plan, or the clock of the device ahead of it: a fresh list tells. */
  const findOnAir = async (live: ProgramModel) => {
    // Shows the indicator over the list until the fresh rows are there.
    setLooking(true);
    const rows = await refreshChannels();
    setLooking(false);
    const row = rows.find(({ channel }) => isSameId(channel.channelId, live.getChannelId()));
    // Gives undefined when the channel isn't in the fresh list or has nothing on air, and choose
    // then falls back to the next programme.
    return row?.live && new ProgramModel(row.live);
  };
  const choose = async (live: ProgramModel, next: ProgramModel) => {
    // The request is made only for an ended programme. If one ended at 20:00 and is pressed at
    // 20:01, the fresh list is asked first, and next is taken if it has no answer.
    const program = itemHasEnded(live) ? ((await findOnAir(live)) ?? next) : live;
    // Without an id there is nothing to play, and what plays already needs no change. The panel
    // stays open in both cases.
    if (program.getId() === undefined || isSameItem(program, item)) return;
    // Read at this moment and not at render, so a lock changed while the list was being fetched
    // still counts.
    if (needsPin(program, store.getState().parentalLockConfig)) {
      askForPin(program);
      // The dialog calls play itself, so going on here would start the programme without the PIN.
      return;
    }
    // Logged before play, while item is still the programme being left; content1 is the old one,
    // content2 the new.
    logEvent({
      type: 'navigation',
      subtype: 'channelChange',
      content1: item.getId(),
      content2: program.getId(),
    });
    play(program);
  };

  return (
    <PanelFrame onClose={onClose} style={styles.panel} closeTestID="close_detail_button">
      <View style={styles.content}>
        <View style={styles.heading}>
          <Text accessibilityRole="header" style={[styles.title, isNarrow && styles.narrowTitle]}>
            {t('COMMON.NOW_ON_TV').toUpperCase()}
          </Text>
          <View style={styles.favorites}>
            <LabeledSwitch
              isPlain
              label={t('EPG.SHOW_ONLY_FAVORITES')}
              value={showsFavorites}
              onValueChange={(isOn) => setMiniEpgSelectedListMode(isOn ? FAVORITES : LIVE)}
            />
          </View>
        </View>
        {isPhone ? null : <Hr />}
        <NowOnTvList
          genreDataHide={!isWeb}
          highlightedItemId={Number(item.getId())}
          onSelectChannel={choose}
          onSelectProgram={choose}
        />
        {isLooking ? <ActivityIndicator isOverlay /> : null}
      </View>
    </PanelFrame>
  );
}
