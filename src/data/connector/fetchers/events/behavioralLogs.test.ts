/*
 * Drives the batcher with a fake clock and a fake sender that records each batch. The sender's
 * status texts decide whether a batch counts as delivered or goes back to the queue.
 */
import type { BehavioralEvent } from '@/models/records/notices';
import { NO_NETWORK_STATUSTEXT } from '../../request/constants';
import { BLogsFetch, MAX_QUEUED_EVENTS, type SendLogs } from './behavioralLogs';

const event = (time: number): BehavioralEvent => ({ type: 'general', subtype: 'init', time });

/**
 * Each batch takes the next status text; when the list is used up, the answer is OK.
 */
function createLogs(statusTexts: string[] = []) {
  const batches: { clientId: string; events: BehavioralEvent[] }[] = [];
  const send: SendLogs = async (_url, body) => {
    batches.push(JSON.parse(body));
    const statusText = statusTexts.shift() ?? 'OK';
    return {
      ok: true,
      status: 200,
      statusText,
      url: '',
      headers: { get: () => null },
      json: async () => ({}),
      text: async () => '',
    };
  };
  const logs = new BLogsFetch(send);
  logs.setConfig({ clientId: '7', appversion: '1', deviceId: '2', deviceType: 'x', ipaddress: '' });
  return {
    logs,
    batches,
    times: () => batches.map(({ events }) => events.map(({ time }) => time)),
  };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('events go out once, in one batch for each period, and only while logging is on', async () => {
  const { logs, batches, times } = createLogs();
  logs.logEvent(event(1));
  logs.startLogging('https://logs.example', 60);
  // Replaces the timer of 60 seconds. Events 1 and 2 leave after 30 seconds, the tick at 60 finds
  // an empty queue, and event 3 leaves at 90.
  logs.startLogging('https://logs.example', 30);
  logs.logEvent(event(2));
  // The async variant also lets promises settle between ticks; a batch still marked as being sent
  // would make the next tick do nothing.
  await jest.advanceTimersByTimeAsync(60_000);
  logs.logEvent(event(3));
  await jest.advanceTimersByTimeAsync(30_000);
  logs.logEvent(event(4));
  logs.stopLogging();
  await jest.advanceTimersByTimeAsync(120_000);
  expect(times()).toEqual([[1, 2], [3]]);
  expect(batches[0]?.clientId).toBe('7');
});

test('without a network the events wait, the oldest give way', async () => {
  const { logs, times } = createLogs([NO_NETWORK_STATUSTEXT, NO_NETWORK_STATUSTEXT]);
  logs.startLogging('https://logs.example', 1);
  logs.logEvent(event(1));
  await jest.advanceTimersByTimeAsync(1000);
  // Adds 500 events, 2 to 501, to event 1 that was put back. That is one too many, so event 1 is
  // dropped and the second batch begins with 2.
  for (let time = 2; time <= MAX_QUEUED_EVENTS + 1; time += 1) logs.logEvent(event(time));
  await jest.advanceTimersByTimeAsync(1000);
  expect(times()[1]?.[0]).toBe(2);
  await jest.advanceTimersByTimeAsync(1000);
  // The second batch failed as well and came back whole: the third again has 500 events.
  expect(times()[2]).toHaveLength(MAX_QUEUED_EVENTS);
  logs.stopLogging();
});

// A period of 0 must not reach setInterval, which would then fire without a pause.
test.each([
  ['', 30],
  ['https://logs.example', 0],
])('an unusable configuration (%j, %d) sends nothing', async (url, seconds) => {
  const { logs, batches } = createLogs();
  logs.startLogging(url, seconds);
  logs.logEvent(event(1));
  await jest.advanceTimersByTimeAsync(60_000);
  expect(batches).toEqual([]);
});
