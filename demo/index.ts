import { Backend } from './backend.ts'
import { isSize } from './control/index.ts'
import { createHttpServer } from './server/httpServer.ts'

const DEFAULT_PORT = 8787

const { PORT, DEMO_SIZE, DEMO_SEED, DEMO_ZONE } = process.env
const port = readWhole('PORT', PORT, DEFAULT_PORT, 65_535)
const size = DEMO_SIZE || 'default'
if (!isSize(size)) stop('DEMO_SIZE must be tiny, default or large')

const backend = new Backend({
  size,
  seed: readWhole('DEMO_SEED', DEMO_SEED, 1, Number.MAX_SAFE_INTEGER),
  zone: readZone(DEMO_ZONE || 'Europe/Bratislava'),
})
const server = createHttpServer(backend)

server.on('error', (error) => stop(`The demo back end cannot listen on port ${port}: ${error.message}`))
server.listen(port, () => {
  const address = server.address()
  const heldPort = address && typeof address === 'object' ? address.port : port
  console.log(`Demo back end: http://localhost:${heldPort}`)
})

for (const signal of ['SIGTERM', 'SIGINT'] as const) {
  process.once(signal, () => {
    server.close()
    // Players keep their connections; waiting for them would hold the program up.
    server.closeAllConnections()
  })
}

function readWhole(name: string, text: string | undefined, usual: number, most: number): number {
  if (!text) return usual
  const value = Number(text)
  if (!Number.isInteger(value) || value < 0 || value > most) stop(`${name} must be a whole number up to ${most}`)
  return value
}

function readZone(zone: string): string {
  try {
    return new Intl.DateTimeFormat('en', { timeZone: zone }).resolvedOptions().timeZone
  } catch {
    return stop(`DEMO_ZONE must be a time zone such as "Europe/Bratislava", not "${zone}"`)
  }
}

function stop(reason: string): never {
  console.error(reason)
  process.exit(1)
}
