/*
 * Runs lists of actions through the reducer and compares the resulting state, without rendering a
 * component.
 */
import {
  bingeWatchingOverlayHide,
  bingeWatchingOverlayShow,
  closeModal,
  modalType,
  openModal,
  type PlayerUIAction,
  PlayerUIReducer,
  PlayerUIState,
  relativeSeek,
  relativeSeekCompleted,
  SettingName,
  toggleModal,
} from './overlayState';

/**
 * Each call starts over from `PlayerUIState`, so the runs share nothing.
 */
const run = (...actions: PlayerUIAction[]) => actions.reduce(PlayerUIReducer, PlayerUIState);

test('held seek steps add up until they are applied', () => {
  const steps = [relativeSeek(-10), relativeSeek(-10), relativeSeek(5)];
  // The first step counts from null as from 0: 0 - 10 - 10 + 5 = -15.
  expect(run(...steps).relativeSeekValue).toBe(-15);
  expect(run(...steps, relativeSeekCompleted()).relativeSeekValue).toBeNull();
});

test('modals: any counts as open while one is, and the settings keep the section last asked for', () => {
  const { settings, episodes } = modalType;
  const open = run(toggleModal(settings, SettingName.Quality), openModal(episodes));
  expect(open.SettingModal).toEqual({ isOpen: true, setting: 'Quality' });
  // The settings are closed again here, but the episodes are still open, so the flag has to stay
  // true.
  expect(run(openModal(settings), openModal(episodes), closeModal(settings)).isAnyModalOpen).toBe(
    true,
  );
  expect(run(closeModal(settings)).isAnyModalOpen).toBe(false);
  // The second toggle names no section, and its default of null overwrites Quality.
  expect(run(toggleModal(settings, 'Quality'), toggleModal(settings)).SettingModal).toEqual({
    isOpen: false,
    setting: null,
  });
});

test('an offer that comes again with the same number starts a new countdown', () => {
  const hidden = run(bingeWatchingOverlayShow(5), bingeWatchingOverlayHide(true));
  // The 5 has given way to -1, so showing 5 again is a change of value.
  expect(hidden.bingeWatchingOverlay).toEqual({
    isOpen: false,
    isDismissed: true,
    remainingTime: -1,
  });
});
