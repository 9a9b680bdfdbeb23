/*
 * Runs the back end in a worker thread. Options arrive as `workerData`, the server starts at once,
 * and the first message from the parent, whatever it says, shuts it down.
 */
import { parentPort, workerData } from 'node:worker_threads';
import { Backend, type BackendOptions } from './backend.ts';
import { createHttpServer } from './server/httpServer.ts';

export interface ServeOptions extends BackendOptions {
  port: number;
  host: string;
}

const { port, host, ...options }: ServeOptions = workerData;
const server = createHttpServer(new Backend(options));

server.on('error', (error) => {
  console.error(`The demo back end cannot listen on port ${port}: ${error.message}`);
  // Inside a worker this ends the thread, not the whole process.
  process.exit(1);
});
server.listen(port, host, () => {
  // With port 0 the system picks a free one, so the real number is read back.
  const address = server.address();
  const heldPort = address && typeof address === 'object' ? address.port : port;
  console.log(`Demo back end: http://localhost:${heldPort}`);
});

parentPort?.once('message', () => {
  server.close();
  // Players keep their connections; waiting for them would hold the program up.
  server.closeAllConnections();
});
