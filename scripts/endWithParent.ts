import { execFileSync } from 'node:child_process';
import { isMainThread } from 'node:worker_threads';

const LOOK_EVERY = 500;

/** npm stands behind a shell, and either of the two can be ended without the other. */
function findStarters(): number[] {
  const starters = [process.ppid];
  try {
    const options = ['-o', 'ppid=', '-p', String(process.ppid)];
    starters.push(Number(execFileSync('ps', options, { encoding: 'utf8' })));
  } catch {
    // Windows has no such program; there the parent alone counts.
  }
  return starters.filter((id) => id > 1);
}

function isRunning(id: number): boolean {
  try {
    process.kill(id, 0);
    return true;
  } catch (error) {
    return (error as NodeJS.ErrnoException).code === 'EPERM';
  }
}

// Whoever ends `npm start` with a signal ends npm alone: what it has started would go on and hold
// the ports. Programs that were started without npm may outlive their shell.
if (isMainThread && process.env.npm_lifecycle_event) {
  const starters = findStarters();
  const timer = setInterval(() => {
    if (starters.every(isRunning)) return;
    clearInterval(timer);
    process.kill(process.pid, 'SIGTERM');
  }, LOOK_EVERY);
  timer.unref();
}
