import '@/platform/testing';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ReactNode, useState } from 'react';
import { HOUR } from '@/base/time/units';
import { ConnectorError } from '@/models/failures/connectorError';
import { ProgramModel } from '@/models/items';
import type { RecordingPlatform, RecordingRecord } from '@/models/records/catalogue';
import { makeDetail, makeRecording } from '@/models/testing/records';
import type { AppManager } from '@/state/manager';
import { createAppStore, StoreContext } from '@/state/store';
import { ConfirmationModalContext, useConfirmationModal } from '@/ui';
import { getPageByStatus, RecordPage } from '.';

const soon = Date.now() + HOUR;

function makeItem(
  recordedOn: RecordingPlatform[] = [],
  recording: Partial<RecordingRecord> = {},
  recordableOn: RecordingPlatform[] = ['go', 'iptv'],
) {
  const recordingEnabledUntil = {
    go: recordableOn.includes('go') ? soon : null,
    iptv: recordableOn.includes('iptv') ? soon : null,
  };
  const records = recordedOn.map((platform, index) =>
    makeRecording({ id: index + 1, platform, ...recording }),
  );
  const detail = makeDetail({ recordingEnabledUntil, series: true, seriesId: 9 });
  return new ProgramModel(detail, 'sk', undefined, records);
}

const makeCalls = (usedStorage = 10) => ({
  addProgramRecording: jest.fn(async () => ({})),
  deleteRecording: jest.fn(async () => ({})),
  deleteSeriesRecording: jest.fn(async () => ({})),
  stopSeriesRecording: jest.fn(async () => ({})),
  fetchAllRecordings: jest.fn(async () => ({
    go: { recordingTimeToUsed: usedStorage, recordingTimeTotal: 100 },
  })),
});

let showInModal: (content: ReactNode) => void;

/** While another dialog lies there. */
let whenFree = async () => {};

/** As on the details page, where the dialog itself lies in the app modal. */
function ModalSlot({ children }: { children: ReactNode }) {
  const [content, setContent] = useState(children);
  showInModal = setContent;
  const modal = { ...useConfirmationModal(), whenFree: () => whenFree() };
  return <ConfirmationModalContext value={modal}>{content}</ConfirmationModalContext>;
}

function open(item: ProgramModel, calls = makeCalls(), platforms = ['IPTV', 'GO']) {
  const api = {
    corvaneConnector: { tv: calls, logs: { sendLog: async () => ({}) } },
    fetchAllRecordings: calls.fetchAllRecordings,
  };
  const appManager = { getApi: () => api, api } as unknown as AppManager;
  const store = createAppStore({ appManager, userData: { platforms } });
  const inputs = {
    onClose: jest.fn(),
    onRecordStateChanged: jest.fn(),
    setError: jest.fn(),
    setModalContent: (content: ReactNode) => showInModal(content),
  };
  render(
    <StoreContext value={store}>
      <ModalSlot>
        <RecordPage item={item} page={getPageByStatus(item)} {...inputs} />
      </ModalSlot>
    </StoreContext>,
  );
  return { calls, store, ...inputs };
}

const press = (testID: string) => act(async () => void fireEvent.press(screen.getByTestId(testID)));

test.each([
  [[], {}, 'setRecordings'],
  [['go'], { status: 'planned' }, 'cancelRecordings'],
  [['go'], { status: 'planned', type: 'SIMPLE' }, 'cancelRecordingsSimple'],
  [['go'], { status: 'archived' }, 'deleteRecordings'],
  [['go'], { status: 'done', type: 'SIMPLE' }, 'deleteRecordingSimple'],
] as const)('recorded on %j as %j: the page is %s', (recordedOn, recording, page) => {
  expect(getPageByStatus(makeItem([...recordedOn], recording))).toBe(page);
});

const PLANNED = { status: 'planned' } as const;

test.each([
  ['both', [], {}, [], 'addProgramRecording', { type: 'SIMPLE', storage: 'iptv,go' }],
  ['one', [], {}, ['platform_go'], 'addProgramRecording', { storage: 'iptv' }],
  [
    'none, which means both',
    [],
    {},
    ['platform_go', 'platform_iptv'],
    'addProgramRecording',
    { storage: 'iptv,go' },
  ],
  ['a series', [], {}, ['series_record_checkbox'], 'addProgramRecording', { type: 'SERIES' }],
  [
    'a planned episode on one platform',
    ['go', 'iptv'],
    PLANNED,
    ['platform_iptv'],
    'deleteRecording',
    { recordingIds: '1', storage: 'go' },
  ],
  [
    'a planned series',
    ['go'],
    PLANNED,
    ['cancel_all_episodes_record_checkbox'],
    'stopSeriesRecording',
    { seriesId: 9, storage: 'go' },
  ],
  [
    'a made recording on both',
    ['go', 'iptv'],
    {},
    [],
    'deleteRecording',
    { recordingIds: '1,2', storage: 'iptv,go' },
  ],
  [
    'a made series',
    ['iptv'],
    {},
    ['delete_all_episodes_records_checkbox'],
    'deleteSeriesRecording',
    { seriesId: 9, storage: 'iptv' },
  ],
] as const)('%s', async (_name, recordedOn, recording, presses, call, expected) => {
  const { calls, onClose, onRecordStateChanged } = open(makeItem([...recordedOn], recording));
  for (const testID of presses) await press(testID);
  await press('record_button');
  expect(calls[call]).toHaveBeenCalledWith(expect.objectContaining(expected));
  expect(onRecordStateChanged).toHaveBeenCalledTimes(1);
  // Only the end of a whole planned series leaves nothing to show.
  expect(onClose).toHaveBeenCalledWith(
    call === 'addProgramRecording' ? undefined : call === 'stopSeriesRecording',
  );
});

test('nothing is deleted while no platform is ticked', async () => {
  const { calls } = open(makeItem(['go', 'iptv']));
  await press('platform_go');
  await press('platform_iptv');
  await press('record_button');
  expect(calls.deleteRecording).not.toHaveBeenCalled();
});

test('new user data keep the choice, but for a platform that is lost', async () => {
  const { calls, store } = open(makeItem());
  await press('platform_go');
  act(() => store.getState().setUserData({ platforms: ['GO', 'IPTV'] }));
  expect(screen.getByTestId('platform_go')).not.toBeChecked();
  expect(screen.getByTestId('platform_iptv')).toBeChecked();
  await press('record_button');
  expect(calls.addProgramRecording).toHaveBeenCalledWith(
    expect.objectContaining({ storage: 'iptv' }),
  );
});

test('who has no set-top box is told where the recording will be', () => {
  open(makeItem(), makeCalls(), ['GO']);
  expect(screen.queryByTestId('platform_go')).toBeNull();
  screen.getByText('RECORDINGS.RECORD_TO_INFO COMMON.REC_PLATFORM_OTT');
});

test('a refusal is told in the dialog, which keeps the choices', async () => {
  const calls = makeCalls();
  calls.addProgramRecording.mockRejectedValueOnce(new ConnectorError({ localizedMessage: 'No' }));
  const { onClose, onRecordStateChanged, setError } = open(makeItem(), calls);
  await press('series_record_checkbox');
  await press('record_button');
  screen.getByText('No');
  expect(setError).toHaveBeenCalledWith(expect.objectContaining({ isToldByPage: true }));
  expect(onRecordStateChanged).not.toHaveBeenCalled();
  await press('record_button');
  expect(calls.addProgramRecording).toHaveBeenLastCalledWith(
    expect.objectContaining({ type: 'SERIES' }),
  );
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('one platform records, the other refuses: everything is refreshed, and the refusal shown', async () => {
  const calls = makeCalls();
  const error = new ConnectorError({ localizedMessage: 'Not there', isPartial: true });
  calls.addProgramRecording.mockRejectedValueOnce(error);
  const { onClose, onRecordStateChanged, setError } = open(makeItem(), calls);
  await press('record_button');
  expect(onRecordStateChanged).toHaveBeenCalledTimes(1);
  expect(onClose).toHaveBeenCalledWith(undefined);
  expect(setError).toHaveBeenCalledWith({ error, screenId: 'recordPage' });
});

test('an almost full storage: the warning takes the place of the dialog, and recording goes on', async () => {
  const calls = makeCalls(91);
  const { onClose, onRecordStateChanged } = open(makeItem(), calls);
  await press('series_record_checkbox');
  await press('record_button');
  expect(calls.addProgramRecording).not.toHaveBeenCalled();
  await press('confirm_button');
  expect(calls.fetchAllRecordings).toHaveBeenCalledTimes(1);
  expect(calls.addProgramRecording).toHaveBeenCalledWith(
    expect.objectContaining({ type: 'SERIES', storage: 'iptv,go' }),
  );
  expect(onRecordStateChanged).toHaveBeenCalledTimes(1);
  expect(onClose).toHaveBeenCalledTimes(1);
});

describe('who leaves while the storage is checked', () => {
  async function leave(used: number) {
    const calls = makeCalls(used);
    let answer = () => {};
    const check = new Promise<void>((resolve) => {
      answer = resolve;
    });
    const storage = calls.fetchAllRecordings();
    calls.fetchAllRecordings.mockImplementation(() => check.then(() => storage));
    const page = open(makeItem(), calls);
    await press('record_button');
    act(() => showInModal(null));
    return { ...page, answer: () => act(async () => answer()) };
  }

  test.each([
    [10, 'gets the recording'],
    [91, 'gets it after reading that the storage is almost full'],
  ])('of which %i %% are used: %s', async (used) => {
    const { calls, answer, onRecordStateChanged } = await leave(used);
    await answer();
    if (used > 90) {
      expect(calls.addProgramRecording).not.toHaveBeenCalled();
      await press('confirm_button');
    }
    expect(calls.addProgramRecording).toHaveBeenCalledTimes(1);
    expect(onRecordStateChanged).toHaveBeenCalledTimes(1);
    expect(screen.toJSON()).toBeNull();
  });

  test.each([10, 91])('and signs out leaves nothing to the next viewer: %i %%', async (used) => {
    const { calls, store, answer } = await leave(used);
    const signOut = async () => store.getState().setUserData({ id: 2 });
    whenFree = signOut;
    if (used < 90) await act(signOut);
    await answer();
    expect(calls.addProgramRecording).not.toHaveBeenCalled();
    expect(screen.toJSON()).toBeNull();
  });
});
