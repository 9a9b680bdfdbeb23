// Prints what the data layer costs with the large demo data: 250 channels, 14 days each way.
import { monitorEventLoopDelay, performance } from 'node:perf_hooks'
import type { EpgParams } from '../connector/types/television'
import { getDateInterval } from '@/models/rules/epgHelpers/dateInterval'
import { DemoBackEnd, signIn } from '../testing/demoApi'
import { MemoryStorage } from '../testing/memoryStorage'

const DAY = 24 * 60 * 60 * 1000
const CHANNELS = 250
const PAGE = 100
/** Longer than the wait before the cache writes. */
const WRITING = 1500

const print = (name: string, value: string) => console.log(`${name.padEnd(64)}${value}`)
const ms = (value: number) => `${value.toFixed(1)} ms`
const kb = (value: number) => `${Math.round(value / 1000)} KB`
const wait = (time: number) => new Promise((resolve) => setTimeout(resolve, time))

async function measure<T>(run: () => Promise<T> | T): Promise<[result: T, time: number]> {
  const start = performance.now()
  const result = await run()
  return [result, performance.now() - start]
}

function getMedian(times: number[]): number {
  // Sorts the given array in place; of 20 times it takes index 10, the upper of the two middle
  // ones, and an empty list gives 0.
  return times.sort((a, b) => a - b)[Math.floor(times.length / 2)] ?? 0
}

async function measureLongestBlock(run: () => Promise<unknown>): Promise<number> {
  const delays = monitorEventLoopDelay({ resolution: 1 })
  delays.enable()
  await run()
  delays.disable()
  // The histogram counts in nanoseconds, so dividing by a million gives ms.
  return delays.max / 1e6
}

const demo = await DemoBackEnd.start('large')
try {
  const { api } = demo.makeApi({ maxTimeOut: 30_000 })
  await signIn(api, 'collector')
  await api.fetchTolvaConfig()
  const storage = new MemoryStorage()
  await api.setup(storage)
  // The guide cache finds the ids of a page in this list; without it, saving the page would record
  // no channel.
  await api.fetchChannelsBrief({ list: 'all' })
  await wait(WRITING)

  const getPage = (offset: number, day = 0): EpgParams => ({
    list: 'all',
    offset,
    limit: PAGE,
    ...getDateInterval(Date.now() + day * DAY),
  })

  const answer = await api.fetchEpg(getPage(0), false)
  const programs = answer.items.flatMap((item) => item.programs)
  storage.written.length = 0
  const cache = api.cache
  if (!cache) throw new Error('The cache is missing')
  await wait(WRITING)
  // Cleared once more after the wait, so that writes still due from the fetch are not counted with
  // those of the save below.
  storage.written.length = 0
  const block = await measureLongestBlock(async () => {
    // Not awaited here, because the wait that follows is meant to span both the save and the
    // delayed write.
    void cache.epg.save(answer, getPage(0))
    await wait(WRITING)
  })
  print(`Storing a guide page (${answer.items.length} channels, ${programs.length} programmes)`, `longest block ${ms(block)}`)
  print('  records written, batches', `${storage.written.flat().length}, ${storage.written.length}`)

  const times: number[] = []
  // Runs one after another, so that no timing includes the work of another run.
  for (let run = 0; run < 20; run += 1) times.push((await measure(() => api.fetchEpg(getPage(0))))[1])
  print('Models of that page from the cache, median of 20', ms(getMedian(times)))

  // Page 0 was fetched above, so this goes on with offsets 100 and 200, the last with the
  // remaining 50 channels.
  for (let offset = PAGE; offset < CHANNELS; offset += PAGE) await api.fetchEpg(getPage(offset))
  await wait(WRITING)
  print('Store after one day of all channels', kb(storage.size))

  storage.reads = 0
  const [, readTime] = await measure(() => api.setup(storage))
  // Reads api.cache again, because the constant above was taken before the second set-up.
  const known = [0, PAGE, 2 * PAGE].map((offset) => api.cache?.epg.load(getPage(offset)) !== undefined)
  print('Reading it back at start-up', `${ms(readTime)}, ${storage.reads} reads, pages known: ${known.join(' ')}`)

  // Both ends count: 15 days with three pages each make 45 calls.
  for (let day = -7; day <= 7; day += 1) {
    for (let offset = 0; offset < CHANNELS; offset += PAGE) await api.fetchEpg(getPage(offset, day))
  }
  await wait(WRITING)
  const largest = Math.max(...[...storage.texts.values()].map((text) => text.length))
  print('Store after two weeks of all channels', `${kb(storage.size)}, largest record ${kb(largest)}`)
  await api.cache?.close()
} finally {
  // Runs after a failure too, so the demo back end is stopped either way.
  await demo.stop()
}
