/*
 * Draws a globe, a pair of armchairs, a quiz wheel, a stadium and a kitchen, each as a string of
 * SVG markup on the canvas it is given. Shapes are laid from back to front, so a table or a bowl
 * hides what was appended before it. The globe, the wheel and the ball take their radius from the
 * shorter side, and several distances have an upper limit that keeps groups together on wide
 * pictures. The dice are asked in code order, so an extra draw changes the rest of that picture.
 */
import { darken, lighten, mix } from '../../art/colour.ts'
import { circle, ellipse, n, path, polygon, rect } from '../../art/svg.ts'
import type { Canvas } from '../canvas.ts'
import { beam } from './parts.ts'

/** News: a globe of lines over panes of light. */
export function newsroom(c: Canvas): string {
  const { w, h, dice, grade } = c
  const x = w * dice.between(0.58, 0.72)
  const y = h * 0.48
  const r = Math.min(w, h) * 0.36
  const ink = mix(grade.middle, grade.light, 0.5)
  let art = rect(0, 0, w, h, c.linear([[0, grade.high], [0.6, mix(grade.high, grade.middle, 0.8)], [1, darken(grade.near, 0.1)]], [0, 0, 0.7, 1]))
  for (let i = 0; i < 9; i++) {
    const px = dice.between(-0.2, 1) * w
    const width = dice.between(40, 260)
    art += polygon([[px, 0], [px + width, 0], [px + width - 330, h], [px - 330, h]], dice.pick([grade.low, grade.light, grade.accent]), `opacity="${dice.between(0.03, 0.13).toFixed(2)}"`)
  }
  art += circle(x, y, r * 2.1, c.radial([[0, grade.low, 0.65], [0.5, grade.middle, 0.3], [1, grade.middle, 0]]))
  art += circle(x, y, r, c.linear([[0, mix(grade.middle, grade.low, 0.55)], [1, darken(grade.high, 0.2)]], [0.1, 0, 0.8, 1]))
  let lines = ''
  // Five parallels, 30 to 150 degrees from the upper pole. At i = 1 the half width is r * sin 30°,
  // half of r, and the line lies 0.87 r above the centre. Sweep flag 0 takes the lower half of a
  // flat ellipse, so the lines sag as on a ball seen from slightly above.
  for (let i = 1; i < 6; i++) lines += `M${n(x - r * Math.sin((i * Math.PI) / 6))} ${n(y - r * Math.cos((i * Math.PI) / 6))}a${n(r * Math.sin((i * Math.PI) / 6))} ${n(r * 0.09)} 0 0 0 ${n(2 * r * Math.sin((i * Math.PI) / 6))} 0`
  // A meridian is an ellipse through both poles, drawn as two half arcs because a single SVG arc
  // cannot return to its own start.
  for (const part of [0.25, 0.6, 0.88]) lines += `M${n(x)} ${n(y - r)}A${n(r * part)} ${n(r)} 0 0 0 ${n(x)} ${n(y + r)}A${n(r * part)} ${n(r)} 0 0 0 ${n(x)} ${n(y - r)}`
  art += `<path d="${lines}" fill="none" stroke="${ink}" stroke-width="2.5" opacity=".6"/>`
  // Land as a raster of dots: two waves make shapes that read as continents.
  const shift = dice.next() * 20
  let dots = ''
  // The grid stops near 65 degrees of latitude and 84 of longitude, short of the rim, where the
  // projection would crowd the dots together.
  for (let a = -66; a <= 66; a += 5) {
    for (let b = -84; b <= 84; b += 5) {
      const [lat, long] = [(a * Math.PI) / 180, (b * Math.PI) / 180]
      // Sums under 0.25 are sea. With shift 0, latitude 0 and longitude 30° give 0 + 0.98 + 0.2 =
      // 1.18, which is land, while longitude 0 gives 0 and stays empty.
      if (Math.sin(lat * 3.1 + shift) + Math.sin(long * 2.6 + lat * 1.7 + shift * 2) + Math.sin(long * 5 - lat * 4) * 0.4 < 0.25) continue
      // Projects the point as seen from far away and straight ahead. The dash of 6 starts 3 to the
      // left to stay centred, and the round caps of the 6 wide stroke make it a pill 12 long.
      dots += `M${n(x + r * Math.cos(lat) * Math.sin(long) - 3)} ${n(y - r * Math.sin(lat))}h6`
    }
  }
  art += `<path d="${dots}" stroke="${lighten(grade.low, 0.45)}" stroke-width="6" stroke-linecap="round" opacity=".9"/>`
  for (let i = 0; i < 3; i++) {
    art += `<ellipse cx="${n(x)}" cy="${n(y)}" rx="${n(r * (1.25 + i * 0.16))}" ry="${n(r * (0.3 + i * 0.05))}" transform="rotate(${-18 + i * 9} ${n(x)} ${n(y)})" fill="none" stroke="${i === 1 ? grade.accent : ink}" stroke-width="${5 - i}" stroke-dasharray="${n(r * (1.6 + i))} ${n(r * 0.5)}" opacity=".8"/>`
  }
  const line = h * 0.84
  art += rect(0, line, w, h - line, darken(grade.near, 0.2), 'opacity=".72"') + rect(0, line, w * 0.32, 8, grade.accent)
  for (let i = 0; i < 7; i++) art += rect(w * 0.04 + i * w * 0.14, line + 48, w * 0.1 * dice.between(0.5, 1), 10, grade.light, 'opacity=".25"')
  return art
}

/** Talk shows: armchairs, a lamp and a window on the evening. */
export function armchairs(c: Canvas): string {
  const { w, h, dice, grade } = c
  const floor = h * 0.76
  const wall = mix(grade.high, grade.near, 0.35)
  let art = rect(0, 0, w, h, c.linear([[0, darken(wall, 0.25)], [1, mix(wall, grade.middle, 0.35)]]))
  const width = Math.min(w * 0.8, 900)
  const x = w / 2
  art += rect(x - width / 2, h * 0.12, width, h * 0.46, c.linear([[0, grade.high], [0.6, grade.middle], [1, grade.low]]))
  for (let px = x - width / 2; px < x + width / 2 - 10; px += 46) {
    const height = dice.between(40, 230)
    art += rect(px, h * 0.58 - height, 44, height, mix(grade.far, grade.near, dice.between(0.3, 0.7)))
  }
  for (let i = 0; i <= 4; i++) art += rect(x - width / 2 + (i * width) / 4 - 5, h * 0.12, 10, h * 0.46, darken(wall, 0.3))
  art += rect(x - width / 2 - 12, h * 0.58, width + 24, 14, darken(wall, 0.35))
  art += rect(0, floor, w, h - floor, c.linear([[0, mix(wall, grade.accent, 0.25)], [1, darken(grade.near, 0.3)]]))
  art += ellipse(x, floor + h * 0.1, w * 0.42, h * 0.075, mix(grade.accent, grade.near, 0.45))
  // Draws a chair around a point at its own feet, so the caller gives only the middle. A flip of
  // -1 mirrors it through the scale, which lets two chairs face each other from one drawing.
  const chair = (cx: number, flip: number, colour: string) =>
    `<g transform="translate(${n(cx)} ${n(floor + h * 0.09)}) scale(${flip * 1.5} 1.5)">${path('M-62 0L-56-26H-46L-50 0ZM50 0L46-26H56L62 0Z', darken(grade.near, 0.3))}${path('M-66-150C-70-176-40-186-6-182 26-180 40-170 36-146L30-60H-56Z', colour)}${path('M-60-74H52C72-74 74-28 54-24H-50C-70-26-74-70-60-74Z', lighten(colour, 0.14))}${path('M-78-92C-78-112-44-112-44-92V-28H-72Z', darken(colour, 0.22))}</g>`
  // The limit keeps the chairs within talking distance: a width of 1000 gives 260, and from about
  // 1270 on it stays at 330.
  const gap = Math.min(w * 0.26, 330)
  art += chair(x - gap, 1, grade.accent) + chair(x + gap, -1, mix(grade.accent, grade.far, 0.65))
  art += ellipse(x, floor + h * 0.03, 82, 17, lighten(grade.low, 0.2)) + rect(x - 5, floor + h * 0.03, 10, 74, grade.near) + path(`M${n(x - 34)} ${n(floor - 14)}h26v26q-13 8-26 0ZM${n(x + 12)} ${n(floor - 10)}h26v26q-13 8-26 0Z`, grade.light)
  for (const side of [-1, 1]) {
    const lampX = x + side * Math.min(w * 0.42, 620)
    art += rect(lampX - 4, floor - 330, 8, 350, darken(grade.near, 0.3)) + circle(lampX, floor - 330, 300, c.radial([[0, grade.light, 0.6], [1, grade.light, 0]])) + polygon([[lampX - 34, floor - 390], [lampX + 34, floor - 390], [lampX + 60, floor - 300], [lampX - 60, floor - 300]], grade.light)
  }
  return art
}

/** Quiz: a round stage of light with a large answer wheel. */
export function quiz(c: Canvas): string {
  const { w, h, dice, grade } = c
  const x = w / 2
  const y = h * 0.43
  const r = Math.min(w, h) * 0.31
  const parts = 12
  let art = rect(0, 0, w, h, c.linear([[0, darken(grade.high, 0.25)], [0.65, grade.middle], [1, darken(grade.near, 0.2)]]))
  for (let i = 0; i < 24; i++) {
    const [a, b] = [(i / 24) * Math.PI * 2, ((i + 0.5) / 24) * Math.PI * 2]
    art += polygon([[x, y], [x + Math.cos(a) * 2000, y + Math.sin(a) * 2000], [x + Math.cos(b) * 2000, y + Math.sin(b) * 2000]], grade.low, 'opacity=".1"')
  }
  art += circle(x, y, r * 2, c.radial([[0, grade.light, 0.7], [0.5, grade.low, 0.35], [1, grade.low, 0]]))
  // Four colours divide the 12 parts evenly, so the pattern closes: with 13 parts the last wedge
  // would have the same colour as the first one beside it.
  const colours = [grade.accent, mix(grade.middle, grade.high, 0.6), lighten(grade.accent, 0.45), grade.high]
  const turn = dice.next()
  for (let i = 0; i < parts; i++) {
    // The turn shifts the wheel by a share of one wedge: at 0.5 the first one runs from 15 to 45
    // degrees.
    const [a, b] = [((i + turn) / parts) * Math.PI * 2, ((i + 1 + turn) / parts) * Math.PI * 2]
    // The large-arc flag can be 0 because a wedge spans 30 degrees, well below half a circle.
    // Sweep flag 1 follows the growing angles, which go clockwise as y points down.
    art += path(`M${n(x)} ${n(y)}L${n(x + r * Math.cos(a))} ${n(y + r * Math.sin(a))}A${n(r)} ${n(r)} 0 0 1 ${n(x + r * Math.cos(b))} ${n(y + r * Math.sin(b))}Z`, colours[i % 4] as string, `stroke="${grade.light}" stroke-width="4"`)
  }
  for (let i = 0; i < 36; i++) art += circle(x + Math.cos((i / 36) * 6.283) * r * 1.07, y + Math.sin((i / 36) * 6.283) * r * 1.07, 9, i % 2 ? grade.light : lighten(grade.accent, 0.4))
  art += circle(x, y, r * 0.3, grade.light) + circle(x, y, r * 0.24, darken(grade.high, 0.2))
  // The tip reaches 0.95 r, just inside the wheel, and so has to come after the wedges and bulbs.
  // It stays at the top whatever the turn is.
  art += polygon([[x - 22, y - r * 1.2], [x + 22, y - r * 1.2], [x, y - r * 0.95]], grade.light)
  const floor = h * 0.84
  art += ellipse(x, floor + 60, w * 0.62, 150, darken(grade.high, 0.35)) + ellipse(x, floor + 50, w * 0.6, 140, mix(grade.high, grade.middle, 0.5)) + `<ellipse cx="${x}" cy="${n(floor + 50)}" rx="${n(w * 0.5)}" ry="112" fill="none" stroke="${grade.light}" stroke-width="6" opacity=".7"/>`
  for (const side of [-1, 1]) {
    const px = x + side * Math.min(w * 0.33, 480)
    art += polygon([[px - 70, floor - 96], [px + 70, floor - 96], [px + 50, floor + 66], [px - 50, floor + 66]], darken(grade.near, 0.1)) + rect(px - 80, floor - 110, 160, 18, grade.accent) + circle(px, floor - 24, 24, grade.light)
    art += beam(c, px, -20, side * 12, h * 0.82, 120, grade.light, 0.3)
  }
  return art
}

/**
 * The stand, the crowd and the roof share one bent outline, level between 0.3 and 0.7 of the width
 * and higher at the sides, so a change to one of them has to be made in the others too.
 */
export function stadium(c: Canvas): string {
  const { w, h, dice, grade } = c
  const pitch = h * 0.6
  const x = w * dice.between(0.4, 0.6)
  const grass = mix('#2f9e58', grade.middle, 0.22)
  let art = rect(0, 0, w, h, c.linear([[0, darken(grade.high, 0.2)], [1, grade.middle]]))
  art += polygon([[0, h * 0.17], [w * 0.3, h * 0.3], [w * 0.7, h * 0.3], [w, h * 0.17], [w, pitch + 60], [0, pitch + 60]], mix(grade.high, grade.near, 0.55))
  let dots = ''
  const fans = [grade.accent, grade.light, lighten(grade.accent, 0.4), grade.low]
  // A colour gets its own path because a path has a single stroke: four passes of 560 dots put
  // 2240 spectators into four elements.
  for (const fan of fans) {
    dots = ''
    for (let i = 0; i < 560; i++) {
      const px = dice.next() * w
      // Follows the bend of the stand: nothing is taken off between 0.3 and 0.7 of the width, and
      // at the sides 0.31 - 0.3 * 0.42 leaves 0.184 of the height. The extra 12 keeps the dots
      // below the upper edge.
      const top = h * 0.31 - Math.max(0, Math.abs(px / w - 0.5) - 0.2) * h * 0.42 + 12
      const y = top + dice.next() * (pitch - top - 14)
      dots += `M${n(px)} ${n(y)}h${n(4 + (y / h) * 5)}`
    }
    art += `<path d="${dots}" stroke="${fan}" stroke-width="6" stroke-linecap="round" opacity=".6"/>`
  }
  art += polygon([[0, h * 0.17], [w * 0.3, h * 0.3], [w * 0.7, h * 0.3], [w, h * 0.17], [w, h * 0.1], [w * 0.72, h * 0.25], [w * 0.28, h * 0.25], [0, h * 0.1]], darken(grade.near, 0.2))
  art += rect(0, pitch - 30, w, 34, darken(grade.near, 0.1))
  for (let i = 0; i < 10; i++) art += rect((i * w) / 10 + 6, pitch - 24, w / 10 - 12, 22, i % 3 ? mix(grade.high, grade.middle, 0.5) : grade.accent)
  art += rect(0, pitch, w, h - pitch, grass)
  for (let i = -9; i < 9; i++) {
    // A remainder of -1 counts as true as well, so odd stripes left of x are painted too; a test
    // for 1 would leave that half plain. Stripes widen from 74 at the far side to 250 at the
    // bottom.
    if (i % 2) art += polygon([[x + i * 74, pitch], [x + (i + 1) * 74, pitch], [x + (i + 1) * 250, h], [x + i * 250, h]], lighten(grass, 0.13))
  }
  const chalk = `fill="none" stroke="#f6fff4" stroke-width="6" opacity=".85"`
  art += `<ellipse cx="${n(x)}" cy="${n(h * 0.76)}" rx="${n(w * 0.19)}" ry="${n(h * 0.055)}" ${chalk}/><path d="M0 ${n(h * 0.76)}H${w}M0 ${n(pitch + 14)}H${w}" ${chalk}/>`
  art += rect(0, pitch, w, h - pitch, c.linear([[0, '#000000', 0.05], [1, '#00140a', 0.55]]))
  for (const side of [0.07, 0.93]) {
    const lampX = w * side
    const lampY = h * 0.13
    for (let i = 0; i < 8; i++) art += circle(lampX + ((i % 4) - 1.5) * 27, lampY + (i > 3 ? 24 : 0), 11, '#ffffff')
    art += circle(lampX, lampY + 10, 420, c.radial([[0, '#ffffff', 0.95], [0.12, grade.light, 0.5], [1, grade.light, 0]])) + beam(c, lampX, lampY, side < 0.5 ? -44 : 44, h * 0.95, 240, grade.light, 0.28)
  }
  const [bx, by, r] = [w * dice.between(0.36, 0.64), h * 0.865, Math.min(w, h) * 0.083]
  art += ellipse(bx, by + r * 0.95, r * 1.15, r * 0.2, '#00140a', 'opacity=".5"') + circle(bx, by, r, c.linear([[0, '#ffffff'], [1, '#b9c4cf']], [0.2, 0, 0.8, 1]))
  // Angles start at the top and grow clockwise, hence sine for x and minus cosine for y; with turn
  // 0 a corner points straight up.
  const five = (cx: number, cy: number, size: number, turn: number) => polygon(Array.from({ length: 5 }, (_, i) => [cx + size * Math.sin(turn + (i * Math.PI * 2) / 5), cy - size * Math.cos(turn + (i * Math.PI * 2) / 5)] as [number, number]), '#1d2530')
  art += five(bx, by, r * 0.34, 0.2)
  for (let i = 0; i < 5; i++) {
    // The 0.2 has to match the middle patch, since a seam starts at one of its corners, 0.34 r
    // out. The outer patch is turned by half a circle so that a corner points back along the seam.
    // With a size of 0.17 r at 0.8 r it stays within the ball.
    const turn = 0.2 + (i * Math.PI * 2) / 5
    const [px, py] = [bx + Math.sin(turn) * r * 0.83, by - Math.cos(turn) * r * 0.83]
    art += `<path d="M${n(bx + Math.sin(turn) * r * 0.34)} ${n(by - Math.cos(turn) * r * 0.34)}L${n(px)} ${n(py)}" stroke="#1d2530" stroke-width="3"/>` + five(bx + Math.sin(turn) * r * 0.8, by - Math.cos(turn) * r * 0.8, r * 0.17, turn + Math.PI)
  }
  return art
}

export function kitchen(c: Canvas): string {
  const { w, h, dice, grade } = c
  const table = h * 0.7
  const wall = mix(lighten(grade.low, 0.25), grade.far, 0.2)
  const wood = mix('#8a5a38', grade.near, 0.25)
  let art = rect(0, 0, w, h, c.linear([[0, mix(wall, grade.near, 0.28)], [1, wall]]))
  const tile = 74
  // Odd rows move half a tile to the left, as in a brick wall. Adding 37 again and again leaves
  // tiny errors in y, so the row number is rounded before its remainder is taken. Tiles that run
  // below the table's edge are covered when the table is painted.
  for (let x = 0; x < w; x += tile) for (let y = h * 0.36; y < table; y += tile / 2) art += rect(x + (Math.round((y - h * 0.36) / (tile / 2)) % 2) * -37, y, tile - 4, tile / 2 - 4, lighten(wall, dice.between(0.1, 0.34)))
  const shelf = h * 0.33
  art += rect(0, shelf, w, 16, wood)
  const pots = [grade.accent, grade.far, lighten(grade.accent, 0.5), mix(grade.middle, grade.near, 0.4), '#f4ead6']
  // The smallest step, 84, exceeds the 78 that the widest jar or bowl takes, so those never touch
  // one another.
  for (let x = 40; x < w - 80; x += dice.between(84, 128)) {
    const colour = dice.pick(pots)
    const kind = dice.next()
    if (kind < 0.35) art += rect(x, shelf - 78, 50, 78, colour) + rect(x - 4, shelf - 90, 58, 16, wood)
    else if (kind < 0.7) art += path(`M${n(x - 8)} ${n(shelf - 46)}H${n(x + 70)}C${n(x + 66)} ${n(shelf - 8)} ${n(x + 50)} ${n(shelf)} ${n(x + 31)} ${n(shelf)}S${n(x - 4)} ${n(shelf - 8)} ${n(x - 8)} ${n(shelf - 46)}Z`, colour)
    else {
      art += path(`M${n(x + 4)} ${n(shelf - 44)}H${n(x + 54)}L${n(x + 46)} ${n(shelf)}H${n(x + 12)}Z`, mix(grade.accent, wood, 0.4))
      // Seven leaves fan out with their tips from 48 left to 48 right of their root; the fourth
      // stands upright.
      for (let i = 0; i < 7; i++) art += `<path d="M${n(x + 29)} ${n(shelf - 42)}q${n((i - 3) * 6)} -40 ${n((i - 3) * 16)} -62q${n(8 - i)} 34 ${n((3 - i) * 12)} 62Z" fill="${mix('#3f8f5a', grade.near, 0.15 + i * 0.05)}"/>`
    }
  }
  for (let i = 0; i < 3; i++) {
    const x = (w * (i + 0.5)) / 3 + dice.between(-30, 30)
    const y = h * 0.15
    art += rect(x - 2, 0, 4, y, darken(wood, 0.5)) + circle(x, y + 44, 270, c.radial([[0, '#fff1c4', 0.75], [1, '#fff1c4', 0]])) + path(`M${n(x - 66)} ${n(y + 46)}C${n(x - 60)} ${n(y + 2)} ${n(x - 26)} ${n(y - 8)} ${n(x)} ${n(y - 8)}S${n(x + 60)} ${n(y + 2)} ${n(x + 66)} ${n(y + 46)}Z`, mix(grade.accent, grade.near, 0.25)) + ellipse(x, y + 46, 56, 10, '#fff6da')
  }
  art += rect(0, table, w, h - table, c.linear([[0, lighten(wood, 0.16)], [1, darken(wood, 0.35)]])) + rect(0, table, w, 10, lighten(wood, 0.38))
  const bowl = w * dice.between(0.4, 0.6)
  const foods = ['#d8412f', '#e98a2b', '#f2c14e', '#7fb069', '#8e3b62', '#c8d96f']
  for (let i = 0; i < 13; i++) {
    const [x, r] = [bowl + (i - 6) * 32, dice.between(36, 54)]
    // Heaps the fruit as an arch: 66 extra in the middle and 66 * (1 - 36/49) = 17.5 at both ends.
    const y = table - 62 - (1 - ((i - 6) / 7) ** 2) * 66
    const food = dice.pick(foods)
    art += circle(x, y, r, c.radial([[0, lighten(food, 0.3)], [1, food]])) + path(`M${n(x)} ${n(y - r)}q14 -24 30 -22q-8 20 -26 24Z`, '#4c8c4a')
  }
  // Painted after the fruit, so it hides their lower parts. Its half width of 256 has room for the
  // outermost pieces, which reach at most 192 + 54 = 246.
  art += path(`M${n(bowl - 256)} ${n(table - 56)}H${n(bowl + 256)}C${n(bowl + 240)} ${n(table + 74)} ${n(bowl + 120)} ${n(table + 112)} ${n(bowl)} ${n(table + 112)}S${n(bowl - 240)} ${n(table + 74)} ${n(bowl - 256)} ${n(table - 56)}Z`, c.linear([[0, lighten(grade.low, 0.6)], [1, mix(grade.low, grade.far, 0.7)]], [0, 0, 1, 0.6])) + rect(bowl - 262, table - 64, 524, 16, '#fffaf0')
  const board = bowl + (dice.chance(0.5) ? 1 : -1) * Math.min(w * 0.34, 480)
  art += rect(board - 130, table + 92, 260, 26, lighten(wood, 0.32), 'rx="12"')
  for (let i = 0; i < 5; i++) art += ellipse(board - 80 + i * 36, table + 88, 21, 11, foods[i % 3] as string) + ellipse(board - 80 + i * 36, table + 85, 16, 7, lighten(foods[i % 3] as string, 0.45))
  return art
}
