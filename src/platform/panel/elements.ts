export function line(text: string): HTMLElement {
  const element = document.createElement('p');
  element.textContent = text;
  return element;
}

export function button(text: string, press: () => void, isChosen = false): HTMLButtonElement {
  const element = document.createElement('button');
  element.type = 'button';
  element.textContent = text;
  element.ariaPressed = String(isChosen);
  element.addEventListener('click', press);
  return element;
}

/** Reports when the slider is let go: the panel is drawn anew with each report. */
export function level(value: number, change: (value: number) => unknown): HTMLElement {
  const element = document.createElement('input');
  element.type = 'range';
  element.min = '0';
  element.max = '1';
  element.step = '0.05';
  element.value = String(value);
  element.addEventListener('change', () => change(Number(element.value)));
  return element;
}

export function section(title: string, ...children: HTMLElement[]): HTMLElement {
  const element = document.createElement('section');
  const heading = document.createElement('h2');
  heading.textContent = title;
  element.append(heading, ...(children.length ? children : [line('None')]));
  return element;
}
