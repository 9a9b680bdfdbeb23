import { ACTION } from './action';
import { EventBus } from './eventBus';

afterEach(() => {
  for (const id of ['guide', 'toggler']) EventBus.unsubscribe(id);
});

test('one subscriber hears several events until it leaves', () => {
  const heard: unknown[] = [];
  const hear = (payload: unknown) => heard.push(payload);
  EventBus.subscribe(ACTION.ON_EPG_DATE_SELECT, hear, 'guide');
  EventBus.subscribe(ACTION.ON_EPG_FILTER_TOGGLER_PRESS, hear, 'guide');
  EventBus.dispatch(ACTION.ON_EPG_DATE_SELECT, { toggle: false });
  EventBus.dispatch(ACTION.ON_EPG_FILTER_TOGGLER_PRESS, {});
  EventBus.unsubscribe('guide');
  EventBus.dispatch(ACTION.ON_EPG_DATE_SELECT, {});
  expect(heard).toEqual([{ toggle: false }, {}]);
});

test('a subscriber that comes back does not hear an event twice', () => {
  const handler = jest.fn();
  EventBus.subscribe(ACTION.ON_EPG_DATE_SELECT, jest.fn(), 'guide');
  EventBus.subscribe(ACTION.ON_EPG_DATE_SELECT, handler, 'guide');
  EventBus.dispatch(ACTION.ON_EPG_DATE_SELECT, {});
  expect(handler).toHaveBeenCalledTimes(1);
});

test('a failing or leaving handler keeps the event from nobody', () => {
  const handler = jest.fn();
  EventBus.subscribe(
    ACTION.ON_EPG_DATE_SELECT,
    () => {
      EventBus.unsubscribe('guide');
      throw new Error('broken');
    },
    'guide',
  );
  EventBus.subscribe(ACTION.ON_EPG_DATE_SELECT, handler, 'toggler');
  expect(() => EventBus.dispatch(ACTION.ON_EPG_DATE_SELECT, {})).toThrow('broken');
  expect(handler).toHaveBeenCalledTimes(1);
});
