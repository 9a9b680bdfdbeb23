import { DEMO_BACK_END } from '@/platform/demoBackEnd';

/** One document of the application that the demo back end holds for this page. */
export async function askDemo(path: string): Promise<unknown> {
  const response = await fetch(`${DEMO_BACK_END}/kit${path}`);
  if (!response.ok) throw new Error(`The demo back end answered ${response.status} to ${path}`);
  return response.json();
}
