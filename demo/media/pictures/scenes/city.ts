/*
 * Paints five scenes as strings of SVG markup, each on a canvas that supplies the size, the dice,
 * the colour grade and the gradient fills. A scene appends its shapes from back to front, because
 * later SVG elements cover earlier ones, so moving a line changes what hides what. Large distances
 * are shares of the width and height, while details such as signs and masts keep fixed units.
 * Random draws are taken in code order, and an added one shifts the values that later shapes
 * receive.
 */
import { darken, lighten, mix } from '../../art/colour.ts'
import { circle, ellipse, hills, n, path, polygon, rect } from '../../art/svg.ts'
import type { Canvas } from '../canvas.ts'
import { layerColour } from '../grades.ts'
import { beam, birds, clouds, pines, person, ridge, sky, stars, sun, windows } from './parts.ts'

/**
 * The houses are collected apart from the rest of the art because the same markup is used twice:
 * upright, and flipped as the reflection in the water.
 */
export function skyline(c: Canvas): string {
  const { w, h, dice, grade } = c
  const shore = h * dice.between(0.72, 0.78)
  const lightX = w * dice.between(0.2, 0.8)
  let art = sky(c, shore) + (grade.isNight ? stars(c, h * 0.5, 90) : clouds(c, h * 0.08, h * 0.3, 4))
  art += sun(c, lightX, h * dice.between(0.24, 0.4), dice.between(40, 80), 5)
  let houses = ''
  for (let layer = 0; layer < 3; layer++) {
    const colour = layerColour(grade, 0.32 + layer * 0.26)
    // The step is the width just drawn plus -6 to 12, so neighbours may overlap a little or leave
    // a slit of sky. A width is at least 52, so the smallest step is 46 and the row reaches the
    // right edge.
    for (let x = -30; x < w; ) {
      const width = dice.between(52, 118) + layer * 14
      // Is 1 in the middle of the picture and about 0.5 at its sides, so the town rises towards
      // the centre. In a wide picture a draw of 200 in the middle gives 200 * 1.5 * 1.15 = 345 in
      // the back row and 200 * 1.5 * 0.67 = 201 in the front one.
      const centre = 1 - Math.abs((x + width / 2) / w - 0.5)
      const height = (dice.between(110, 330) * (0.5 + centre) + (dice.chance(0.14) ? 130 : 0)) * (1.15 - layer * 0.24) * (h > w ? 1.35 : 1)
      const top = shore - height
      houses += rect(x, top, width, height + 2, c.linear([[0, colour], [1, mix(colour, grade.low, 0.34 - layer * 0.09)]]))
      // A slanted roof starts one unit inside the wall so that no seam shows. A mast is tried only
      // where the roof's chance has failed, which gives one to 0.7 * 0.35, about a quarter of the
      // houses.
      if (dice.chance(0.3)) houses += polygon([[x, top + 1], [x + width * dice.between(0.1, 0.9), top - dice.between(20, 50)], [x + width, top + 1]], colour)
      else if (dice.chance(0.35)) houses += rect(x + width / 2 - 2, top - 62, 4, 64, colour)
      if (layer > 0) houses += windows(x + 4, top + 8, width - 8, height - 20, x + 900 * layer, mix(grade.light, grade.accent, layer === 1 ? 0.25 : 0.1), { lit: grade.isNight ? 0.42 : 0.2, pitch: 15 + layer * 2, size: 6 + layer })
      x += width + dice.between(-6, 12)
    }
  }
  const water = c.linear([[0, mix(grade.low, grade.high, 0.45)], [1, darken(grade.near, 0.1)]])
  art += houses + rect(0, shore, w, h - shore, water)
  // The transform maps y to 1.6 * shore - 0.6 * y: the waterline stays where it is, and a roof 200
  // above it lands 120 below. The water is then painted again at 0.4 to sink the reflection into
  // it.
  art += `<g opacity=".3" transform="translate(0 ${n(shore * 1.6)}) scale(1 -.6)">${houses}</g>` + rect(0, shore, w, h - shore, water, 'opacity=".4"')
  for (let i = 0; i < 46; i++) {
    const y = shore + dice.next() ** 1.3 * (h - shore)
    art += rect(dice.next() * w, y, dice.between(30, 150), 2.5, dice.chance(0.3) ? grade.accent : grade.light, `opacity="${dice.between(0.1, 0.45).toFixed(2)}"`)
  }
  return art + rect(0, shore - 2, w, 5, darken(grade.near, 0.2))
}

/**
 * Walls, road and streaks of light spread from one vanishing point at x and eye, so a change to
 * either moves the whole street.
 */
export function street(c: Canvas): string {
  const { w, h, dice, grade } = c
  const eye = h * 0.56
  const x = w * dice.between(0.42, 0.58)
  const dark = darken(grade.near, 0.2)
  let art = rect(0, 0, w, h, c.linear([[0, grade.high], [0.56, mix(grade.low, grade.middle, 0.3)], [1, dark]]))
  art += circle(x, eye - 30, 520, c.radial([[0, grade.light, 0.9], [0.3, grade.low, 0.5], [1, grade.low, 0]]))
  // Goes from the farthest pair of walls to the nearest, so that near ones cover far ones. With a
  // width of 1000 the inner edge moves from 60 to 420 off the vanishing point and the outer one
  // from 150 to 830.
  for (let i = 0; i < 5; i++) {
    const near = i / 4
    const colour = layerColour(grade, 0.42 + near * 0.5)
    for (const side of [-1, 1]) {
      const inner = x + side * (60 + near ** 1.7 * w * 0.36)
      const outer = x + side * (150 + near ** 1.5 * w * 0.68)
      const top = eye - (170 + near ** 1.4 * h * 0.56) * dice.between(0.85, 1.1)
      const floor = eye + 26 + near ** 1.6 * h * 0.26
      const left = Math.min(inner, outer)
      art += polygon([[inner, top + 26 + near * 40], [outer, top], [outer, h], [inner, floor]], colour)
      art += windows(left + 8, top + 60 + near * 30, Math.abs(outer - inner) - 16, floor - top - 130, dice.next() * 9999, mix(grade.light, grade.accent, 0.3), { pitch: 26 + near * 26, size: 9 + near * 13, lit: 0.26 })
      if (i === 2 || i === 3) {
        const signY = eye - dice.between(80, 210)
        const sign = dice.pick([grade.accent, lighten(grade.accent, 0.35), grade.light])
        art += circle(inner - side * 12, signY + 45, 130, c.radial([[0, sign, 0.5], [1, sign, 0]])) + rect(inner - side * 14 - 11, signY, 22, 92, sign)
      }
    }
  }
  const road = c.linear([[0, mix(grade.low, grade.near, 0.4)], [1, dark]])
  // Starts at eye + 26, the floor of the farthest walls, and reaches 62 to either side where those
  // walls stand 60 away, so no slit stays open.
  art += polygon([[x - 62, eye + 26], [x + 62, eye + 26], [x + w * 0.62, h], [x - w * 0.62, h]], road)
  for (let i = 0; i < 60; i++) {
    const depth = dice.next()
    const px = x + (dice.next() - 0.5) * (110 + depth * w * 0.9)
    art += ellipse(px, eye + 34 + depth ** 1.5 * (h - eye), 10 + depth * 50, 1 + depth * 3, dice.chance(0.3) ? grade.accent : grade.light, `opacity="${dice.between(0.08, 0.4).toFixed(2)}"`)
  }
  const feet = h * 0.83
  // A dark trapezoid that widens below the feet serves as the reflection on the road. The bitwise
  // or comes after the multiplication and cuts the product to a whole 0, 1 or 2.
  art += polygon([[x - 20, feet], [x + 20, feet], [x + 74, h], [x - 74, h]], dark, 'opacity=".6"') + person(x, feet, 232, dark, dice.next() * 3 | 0)
  if (dice.chance(0.5)) {
    art += path(`M${n(x - 96)} ${n(feet - 214)}C${n(x - 70)} ${n(feet - 300)} ${n(x + 90)} ${n(feet - 300)} ${n(x + 116)} ${n(feet - 214)}Q${n(x + 80)} ${n(feet - 232)} ${n(x + 46)} ${n(feet - 214)}Q${n(x + 10)} ${n(feet - 232)} ${n(x - 26)} ${n(feet - 214)}Q${n(x - 62)} ${n(feet - 232)} ${n(x - 96)} ${n(feet - 214)}Z`, grade.accent)
    art += rect(x + 8, feet - 276, 4, 150, dark)
  }
  let rain = ''
  for (let i = 0; i < 130; i++) rain += `M${n(dice.next() * w)} ${n(dice.next() * h)}l-7 ${n(dice.between(24, 60))}`
  return `${art}<path d="${rain}" stroke="${grade.light}" stroke-width="1.6" opacity=".22"/>`
}

export function road(c: Canvas): string {
  const { w, h, dice, grade } = c
  const eye = h * 0.56
  const x = w * dice.between(0.4, 0.6)
  const land = hills(dice, 900, 0.45)
  let art = sky(c, h) + (grade.isNight ? stars(c, eye) : clouds(c, h * 0.08, h * 0.35, 5)) + sun(c, x, eye - dice.between(20, 90), dice.between(70, 110), 4.5)
  // The factor with 260 falls to 0 at the vanishing point, so the hills dip to eye + 4 there and
  // vanish behind the ground, which starts at eye + 2. Adding 700 per ridge reads another stretch
  // of the same land, or the three outlines would repeat one another.
  for (let i = 0; i < 3; i++) art += ridge(c, (px) => eye + 4 - (70 - i * 24) * Math.min(1, Math.abs(px - x) / 260) * (0.8 + land(px + i * 700) * 0.5), layerColour(grade, 0.25 + i * 0.17), 0.3)
  art += rect(0, eye + 2, w, h, c.linear([[0, layerColour(grade, 0.6)], [1, grade.near]]))
  art += polygon([[x - 7, eye + 2], [x + 7, eye + 2], [x + w * 0.5, h], [x - w * 0.5, h]], c.linear([[0, mix(grade.low, grade.near, 0.55)], [1, darken(grade.near, 0.35)]]))
  for (let i = 0; i < 9; i++) {
    // The power packs the dashes near the horizon: the first covers 0 to 0.001 of the way down,
    // the last 0.75 to 0.87. Half of a step is paint and the other half gap.
    const [from, to] = [(i / 9) ** 2.4, ((i + 0.5) / 9) ** 2.4].map((part) => eye + 4 + part * (h - eye)) as [number, number]
    const wide = (y: number) => 1 + ((y - eye) / (h - eye)) * 13
    art += polygon([[x - wide(from), from], [x + wide(from), from], [x + wide(to), to], [x - wide(to), to]], grade.light, 'opacity=".85"')
  }
  for (let i = 0; i < 7; i++) {
    const part = ((i + 0.6) / 6.5) ** 2.2
    const y = eye + 3 + part * (h - eye) * 0.8
    for (const side of [-1, 1]) {
      const px = x + side * (24 + part * w * 0.6)
      const height = 20 + part * 420
      art += rect(px - 1 - part * 6, y - height, 2 + part * 12, height, grade.near) + rect(px - 12 - part * 60, y - height * 0.9, 24 + part * 120, 2 + part * 8, grade.near)
    }
  }
  const s = 1.6
  const carY = h * 0.86
  const carX = x + w * 0.11
  art += `<g transform="translate(${n(carX)} ${n(carY)}) scale(${s})">${ellipse(0, 4, 84, 9, '#000000', 'opacity=".35"')}${path('M-70-8V-40C-70-50-62-54-52-56L-40-88C-37-95-32-97-24-97H24C32-97 37-95 40-88L52-56C62-54 70-50 70-40V-8Z', grade.accent)}${path('M-42-58L-33-84C-31-88-28-89-24-89H24C28-89 31-88 33-84L42-58Z', darken(grade.near, 0.2))}${rect(-66, -44, 24, 12, lighten(grade.accent, 0.7))}${rect(42, -44, 24, 12, lighten(grade.accent, 0.7))}${rect(-72, -14, 144, 10, darken(grade.near, 0.3))}${rect(-62, -6, 22, 14, '#0b0b10')}${rect(40, -6, 22, 14, '#0b0b10')}${rect(-18, -38, 36, 12, lighten(grade.low, 0.4))}</g>`
  return art + birds(c, w * 0.3, h * 0.24, 5)
}

export function castle(c: Canvas): string {
  const { w, h, dice, grade } = c
  const x = w * dice.between(0.38, 0.62)
  const land = hills(dice, 1000, 0.45)
  const top = h * 0.52
  // A bell-shaped hill with its crest at x: no drop there, and 330 * (1 - 1/e), about 209, at 330
  // to either side, before the small bumps are taken off.
  const hill = (px: number) => top + 330 * (1 - Math.exp(-(((px - x) / 330) ** 2))) - land(px) * 14
  const wall = layerColour(grade, 0.78)
  let art = sky(c, h) + (grade.isNight ? stars(c, h * 0.6) : '') + clouds(c, h * 0.08, h * 0.4, 6)
  art += sun(c, x + dice.between(-190, 190), top - dice.between(70, 210), dice.between(80, 130), 4)
  for (let i = 0; i < 3; i++) art += ridge(c, (px) => h * (0.62 + i * 0.07) - land(px + i * 500) * (70 - i * 14), layerColour(grade, 0.22 + i * 0.14), 0.5)
  const tower = (tx: number, width: number, height: number, roof: boolean) => {
    const y = top + 30 - height
    // Four teeth and three gaps of equal width make seven parts. For a width of 54 a tooth takes
    // 62 / 7 = 8.9 and the next one starts 17.7 further on.
    const battlements = [0, 1, 2, 3].map((i) => rect(tx - width / 2 - 4 + (i * (width + 8)) / 3.5, y - 14, (width + 8) / 7, 15, wall)).join('')
    const cap = roof ? polygon([[tx - width / 2 - 9, y + 2], [tx, y - width * 1.7], [tx + width / 2 + 9, y + 2]], grade.accent) + path(`M${n(tx)} ${n(y - width * 1.7 - 26)}l26 8-26 8Z`, grade.accent) : battlements
    // The body ends at top + 90, lower than the hillside where the towers stand, so the hill
    // painted later hides its foot.
    return rect(tx - width / 2, y, width, height + 60, wall) + rect(tx, y, width / 2, height + 60, darken(wall, 0.25), 'opacity=".6"') + cap + rect(tx - 4, y + 26, 8, 20, grade.light) + (height > 170 ? rect(tx - 4, y + 82, 8, 20, grade.light) : '')
  }
  // The order sets the depth: the wall covers the lower part of three towers, and the one at x +
  // 36 stands in front of it.
  art += tower(x - 128, 54, 130, false) + tower(x + 132, 58, 150, true) + tower(x - 56, 48, 215, true) + rect(x - 130, top - 54, 262, 130, mix(wall, grade.far, 0.12)) + tower(x + 36, 66, 262, true) + windows(x - 110, top - 40, 220, 70, 9, grade.light, { pitch: 36, size: 9, lit: 0.6 })
  art += ridge(c, hill, layerColour(grade, 0.86), 0.25)
  art += pines(c, (px) => hill(px) + 40, 44, 190, darken(grade.near, 0.1), 0.34)
  return art + ridge(c, (px) => h * 0.91 - land(px + 90) * 24, darken(grade.near, 0.25), 0) + birds(c, x - 200, top - 170, 8)
}

export function stage(c: Canvas): string {
  const { w, h, dice, grade } = c
  const floor = h * 0.7
  const dark = darken(grade.near, 0.3)
  let art = rect(0, 0, w, h, c.linear([[0, dark], [0.6, mix(grade.high, grade.middle, 0.6)], [1, dark]]))
  art += circle(w / 2, floor - 60, 640, c.radial([[0, grade.low, 0.9], [0.5, grade.middle, 0.4], [1, grade.middle, 0]]))
  for (let i = 0; i < 11; i++) {
    const x = (w * (i + 0.5)) / 11
    const colour = dice.pick([grade.light, grade.accent, grade.low])
    art += beam(c, x, 40, (0.5 - i / 10) * -58 + dice.between(-14, 14), h * 0.86, 74, colour, 0.5) + circle(x, 40, 15, grade.light)
  }
  art += rect(0, 16, w, 14, dark) + rect(0, floor, w, h - floor, c.linear([[0, mix(grade.low, grade.near, 0.5)], [1, dark]]))
  const singerX = w / 2 + dice.between(-40, 40)
  art += ellipse(singerX, floor + 26, 190, 26, grade.light, 'opacity=".5"') + person(singerX, floor + 30, 250, dark, 2)
  art += rect(singerX + 34, floor - 170, 4, 198, dark) + path(`M${n(singerX + 36)} ${n(floor - 168)}l-24-26`, 'none', `stroke="${dark}" stroke-width="8" stroke-linecap="round"`)
  for (const side of [-1, 1]) art += person(singerX + side * 280, floor + 14, 210, mix(dark, grade.middle, 0.2), side + 1) + rect(singerX + side * 420 - 60, floor - 150, 120, 160, dark) + circle(singerX + side * 420, floor - 70, 42, mix(dark, grade.middle, 0.3))
  let crowd = ''
  for (let i = 0; i < 54; i++) {
    const x = (i / 53) * w * 1.04 - 20 + dice.between(-14, 14)
    const y = h * 0.94 + dice.between(-34, 18)
    // Bodies start 90 below the picture so that no lower edge shows. The outlines run clockwise,
    // like the arms in the next step: under SVG's default fill rule overlaps within one path then
    // stay filled, while an opposite turn could cut holes.
    crowd += `M${n(x - 46)} ${h + 90}Q${n(x - 44)} ${n(y + 30)} ${n(x)} ${n(y + 26)}Q${n(x + 44)} ${n(y + 30)} ${n(x + 46)} ${h + 90}ZM${n(x - 21)} ${n(y)}a21 25 0 1 1 42 0a21 25 0 1 1 -42 0Z`
    if (dice.chance(0.4)) crowd += `M${n(x + 26)} ${n(y + 50)}L${n(x + 40)} ${n(y - 70)}h13L${n(x + 50)} ${n(y + 50)}ZM${n(x + 34)} ${n(y - 80)}a12 14 0 1 1 24 0a12 14 0 1 1 -24 0Z`
  }
  return art + path(crowd, dark)
}
