import { NavigationContext } from '@react-navigation/native';
import { type ComponentType, use, useEffect, useEffectEvent, useState } from 'react';
import { explainFailure } from '@/models/failures/explainFailure';
import { LoadingPage } from '../form';
import { leavePage } from './leavePage';

type Pages = Record<string, ComponentType<object>>;

/** Pages of one feature, which browsers load as a script of their own. */
class LatePart {
  private pages?: Pages;
  private readonly fetch: () => Promise<Pages>;

  constructor(fetch: () => Promise<Pages>) {
    this.fetch = fetch;
  }

  getPage = (name: string) => this.pages?.[name];

  async load(): Promise<void> {
    this.pages ??= await this.fetch();
  }
}

const parts: LatePart[] = [];

/** Lets presses and pictures through between two scripts. */
const REST = 50;

/** Loads in the background what no press has asked for yet. */
export async function loadLatePages(): Promise<void> {
  for (const part of parts) {
    // Where it can't be had now, the press on one of its pages asks again, and tells why.
    await part.load().catch(() => {});
    await new Promise((resolve) => setTimeout(resolve, REST));
  }
}

/** A spinner that shows for a moment only would be a flash. */
const PATIENCE = 400;

/** Above the sections there is no header that would lead back. */
type Place = 'section' | 'fullScreen';

interface LatePageProps {
  part: LatePart;
  name: string;
  place: Place;
  inputs: object;
}

function LatePage({ part, name, place, inputs }: LatePageProps) {
  const navigation = use(NavigationContext);
  const [Page, setPage] = useState(() => part.getPage(name));
  const [message, setMessage] = useState('');
  const [isBusy, setBusy] = useState(false);
  const [isSlow, setSlow] = useState(false);

  async function load() {
    setBusy(true);
    try {
      await part.load();
      setPage(() => part.getPage(name));
    } catch (error) {
      setMessage(await explainFailure(error));
    }
    setBusy(false);
  }
  const loadFirst = useEffectEvent(load);
  const isLate = !Page;
  useEffect(() => {
    if (!isLate) return;
    void loadFirst();
    const timer = setTimeout(() => setSlow(true), PATIENCE);
    return () => clearTimeout(timer);
  }, [isLate]);

  if (Page) return <Page {...inputs} />;
  const leave = place === 'fullScreen' && navigation ? () => leavePage(navigation) : undefined;
  return (
    <LoadingPage message={message} isBusy={isBusy} load={load} isQuiet={!isSlow} onClose={leave} />
  );
}

/**
 * Keeps the pages of a feature out of the first load: `fetch` imports the one file that exports them,
 * and the returned function names each. A viewer who is faster waits for the pages of this feature
 * only. On phones all of it lies in the app, and is merely run later.
 */
export function latePages<Own extends { [Name in keyof Own]: ComponentType<never> }>(
  fetch: () => Promise<Own>,
) {
  const part = new LatePart(fetch as unknown as () => Promise<Pages>);
  parts.push(part);
  return <Name extends keyof Own & string>(name: Name, place: Place = 'section'): Own[Name] =>
    ((inputs: object) => (
      <LatePage part={part} name={name} place={place} inputs={inputs} />
    )) as unknown as Own[Name];
}
