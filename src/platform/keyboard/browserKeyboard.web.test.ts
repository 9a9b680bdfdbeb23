import { browserKeyboard } from './browserKeyboard';

const calls: string[] = [];
const note = (name: string) => () => void calls.push(name);

function press(key: string, init: KeyboardEventInit = {}) {
  for (const type of ['keydown', 'keyup']) {
    // Viewers let go of Ctrl before the letter.
    const modifiers = type === 'keydown' ? init : {};
    document.dispatchEvent(
      new KeyboardEvent(type, { key, bubbles: true, cancelable: true, ...modifiers }),
    );
  }
}

let endPlayer: () => void;
beforeEach(() => {
  calls.length = 0;
  document.body.innerHTML = '<button id="button">Back</button><input id="field" />';
  endPlayer = browserKeyboard.add(() => ({ i: note('open'), f: note('full'), ' ': note('play') }));
});
afterEach(() => endPlayer());

test('who was added last has a key to itself', () => {
  const endPanel = browserKeyboard.add(() => ({ i: note('close'), Escape: note('leave') }));
  press('i');
  press('F');
  // Means nothing to the control that has opened the panel.
  document.getElementById('button')?.focus();
  press('Escape');
  document.getElementById('button')?.blur();
  endPanel();
  press('i');
  endPlayer();
  press('i');
  expect(calls).toEqual(['close', 'full', 'leave', 'open']);
});

test('keys of the browser, of a dialog and of a focused control are left alone', () => {
  press('f', { ctrlKey: true });
  press('f', { metaKey: true });
  document.getElementById('button')?.focus();
  press(' ');
  document.getElementById('button')?.blur();
  document.body.insertAdjacentHTML('beforeend', '<div id="dialog" aria-modal="true"></div>');
  press(' ');
  expect(calls).toEqual([]);
  document.getElementById('dialog')?.remove();
  press(' ');
  expect(calls).toEqual(['play']);
});

test('a clicked button gives the keys back, a field that is typed into keeps them', () => {
  const click = (id: string, detail: number) => {
    const element = document.getElementById(id);
    element?.focus();
    element?.dispatchEvent(new MouseEvent('click', { bubbles: true, detail }));
    press(' ');
  };
  click('field', 1);
  click('button', 0);
  expect(calls).toEqual([]);
  click('button', 1);
  expect(calls).toEqual(['play']);
});
