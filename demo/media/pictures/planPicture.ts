import type { MediaCatalogue } from '../types.ts'
import { type Drawing, drawMessage, drawPoster, drawStill, type Subject } from './artwork.ts'
import { drawBackground, drawIcon } from './backgrounds.ts'
import { drawChannelLogo, drawWordmark } from './logos.ts'
import { NOTICES, SLIDES } from './messages.ts'

const NAME = /^\/([\w-]{1,40})\/([\w-]{1,80})\.(png|svg|webp|jpg)$/
const PACKAGES: Readonly<Record<string, readonly [name: string, note?: string]>> = {
  101: ['Cinema', 'M'],
  102: ['Cinema', 'L'],
  201: ['VOYO'],
  301: ['Canal+'],
}
const PARTNERS: Readonly<Record<string, string>> = { voyo: 'VOYO', canalplus: 'Canal+' }
const LANDSCAPE = { width: 1920, height: 1080 }
const PORTRAIT = { width: 1080, height: 1920 }

export interface PicturePlan {
  /** Addresses with the same key give the same drawing. */
  key: string
  isVector: boolean
  draw: () => Drawing
}

/** What an address shows; nothing for those that are to be missing and those that name nothing. */
export function planPicture(path: string, catalogue: MediaCatalogue): PicturePlan | undefined {
  const [, kind = '', name = '', ending] = NAME.exec(path) ?? []
  if (!kind || kind === 'missing') return undefined
  const found = findDrawing(kind, name, catalogue)
  return found && { key: `${kind}/${name} ${found.about}`, isVector: ending === 'svg', draw: found.draw }
}

interface Found {
  /** What the drawing depends on beside its name: the clock and the seed change it. */
  about: string
  draw: () => Drawing
}

function findDrawing(kind: string, name: string, catalogue: MediaCatalogue): Found | undefined {
  const id = Number.parseInt(name, 10)
  const isPoster = /poster|vert/i.test(name)
  switch (kind) {
    case 'programme':
      return drawTitle(catalogue.programme(id), id, isPoster)
    case 'film':
      return drawTitle(catalogue.film(id), id, isPoster)
    case 'series':
    case 'season':
      return drawTitle(catalogue.series?.(id) ?? { title: '' }, id, isPoster)
    case 'logo': {
      const channel = catalogue.channel(id)
      return channel && { about: channel.name, draw: () => drawChannelLogo(channel.name) }
    }
    default:
      return { about: '', draw: () => drawNamed(kind, name) }
  }
}

function drawTitle(item: { title: string; genre?: string } | undefined, id: number, isPoster: boolean): Found | undefined {
  if (!item || !Number.isSafeInteger(id)) return undefined
  const { title, genre = '' } = item
  const subject: Subject = { title, genre, id: String(id) }
  return { about: `${title} ${genre}`, draw: () => (isPoster ? drawPoster(subject) : drawStill(subject)) }
}

function sizeOf(name: string): { width: number; height: number } {
  const [, width, height] = /(\d{2,4})x(\d{2,4})/.exec(name) ?? []
  if (width && height) return { width: Number(width), height: Number(height) }
  return /portrait|vert|poster/i.test(name) ? PORTRAIT : LANDSCAPE
}

function drawNamed(kind: string, name: string): Drawing {
  const { width, height } = sizeOf(name)
  const isPortrait = height > width
  const words = name.toLowerCase().split('-')
  if (kind === 'package') return drawWordmark(...(PACKAGES[name] ?? (['Cinema'] as const)))
  if (words[0] === 'epg') return drawIcon(name)
  const isLogo = words.includes('logo') || words.includes('badge') || (kind === 'partner' && words.length === 1)
  if (isLogo) return drawWordmark(PARTNERS[words[0] ?? ''] ?? 'tavelo')
  if (words[0] === 'landing') return drawMessage({ title: 'Lighthouse', id: name }, '', width, height, isPortrait)
  if (kind === 'background' || words.includes('background')) return drawBackground(name, width, height)
  const [, slides = '', number] = /^(.+?)-(\d)(?:-|$)/.exec(name) ?? []
  const message = kind === 'notice' ? NOTICES[words[0] ?? ''] : SLIDES[slides]?.[Number(number) - 1]
  if (message) return drawMessage(message, message.text, width, height, kind === 'slide' && isPortrait)
  const subject = { title: `${words.filter((word) => !/portrait|landscape|\d/.test(word)).join(' ')}`, genre: '', id: name }
  return drawMessage(subject, '', width, height, isPortrait)
}
