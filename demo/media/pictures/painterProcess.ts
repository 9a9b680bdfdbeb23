/** Runs in a process of its own; see painter.ts. */
import { type PaintJob, renderPicture } from './renderPicture.ts';

process.on('message', async ({ id, job }: { id: number; job: PaintJob }) => {
  try {
    process.send?.({ id, picture: await renderPicture(job) });
  } catch (error) {
    process.send?.({ id, error: String(error) });
  }
});
process.on('disconnect', () => process.exit());
// Ctrl+C reaches the whole group; the back end says when it is over.
process.on('SIGINT', () => {});
