import { type ChildProcess, fork } from 'node:child_process';
import { join } from 'node:path';
import type { PaintJob } from './renderPicture.ts';

/**
 * Drawing leaves the memory of a process in pieces that it never gives back, and a page of posters
 * would hold up every other answer. So pictures are drawn by a process beside the back end, which
 * another one follows after a while.
 */
const PICTURES_EACH = 500;

interface Painter {
  process: ChildProcess;
  taken: number;
  waiting: Map<number, PromiseWithResolvers<Uint8Array>>;
}

let current: Painter | undefined;

export function paint(job: PaintJob): Promise<Uint8Array> {
  current ??= startPainter();
  const painter = current;
  const id = painter.taken++;
  if (painter.taken >= PICTURES_EACH) current = undefined;
  const answer = Promise.withResolvers<Uint8Array>();
  painter.waiting.set(id, answer);
  keepAlive(painter);
  painter.process.send({ id, job });
  return answer.promise;
}

function startPainter(): Painter {
  const child = fork(join(import.meta.dirname, 'painterProcess.ts'), {
    serialization: 'advanced',
    execArgv: [],
    env: { ...process.env, MALLOC_ARENA_MAX: '2' },
  });
  const painter: Painter = { process: child, taken: 0, waiting: new Map() };
  const end = (reason: unknown) => {
    if (current === painter) current = undefined;
    for (const answer of painter.waiting.values())
      answer.reject(new Error(`The painter ended: ${reason}`));
    painter.waiting.clear();
  };
  child.on('error', end);
  child.on('exit', end);
  child.on(
    'message',
    ({ id, picture, error }: { id: number; picture?: Uint8Array; error?: string }) => {
      const answer = painter.waiting.get(id);
      painter.waiting.delete(id);
      if (picture) answer?.resolve(picture);
      else answer?.reject(new Error(error));
      keepAlive(painter);
      if (!painter.waiting.size && painter !== current && child.connected) child.disconnect();
    },
  );
  return painter;
}

/** An idle painter must not keep the back end, or a test, from ending. */
function keepAlive({ process: child, waiting }: Painter) {
  const change = waiting.size ? 'ref' : 'unref';
  child[change]();
  child.channel?.[change]();
}
