/*
 * Draws open-air scenery: sky, ground and far trees as backdrops, and trees, palms, shrubs, lawns
 * and cars at spots in a Space. The backdrops take their horizon from the lens. The rest turns a
 * spot into a picture point with space.point and takes its size from space.scale, so the same tree
 * gets smaller with distance. Later SVG shapes cover earlier ones, so callers have to draw the
 * backdrops first and near things last.
 */
import {lit, mix} from './colors.ts'
import type {Flat} from './Drawing.ts'
import {HEIGHT, WIDTH} from './Drawing.ts'
import {type Hour, skies} from './outside.ts'
import type {Space, Spot} from './Space.ts'

export function sky(space: Space, hour: Hour) {
  const {drawing, lens} = space
  const {random} = drawing
  const {top, low, sun} = skies[hour]
  // The fallback applies to a missing horizon, not to 0, because of the ??. The same 0.48 stands
  // in ground and treeLine; change the three together, or sky and land no longer meet.
  const horizon = lens.horizon ?? HEIGHT * 0.48
  // The low colour is reached at the horizon. That stop is capped at 1 for a lens whose horizon
  // lies below the picture.
  drawing.rect(
    0,
    0,
    WIDTH,
    HEIGHT,
    drawing.gradient([
      [0, top],
      [Math.min(1, horizon / HEIGHT), low],
    ]),
  )
  drawing.ellipse(
    [random.chance(0.5) ? 110 : 690, horizon * 0.5],
    380,
    300,
    drawing.glow([
      [0, sun, 0.75],
      [1, sun, 0],
    ]),
  )
  // A cloud is three flat ellipses, the outer two shifted by about 0.6 of its size. Size 100 gives
  // a middle one with radii 100 and 20.
  for (let cloud = 0; cloud < 4; cloud++) {
    const [x, y] = [random.between(0, WIDTH), random.between(30, horizon * 0.6)]
    const size = random.between(50, 130)
    for (const [dx, dy, share] of [
      [0, 0, 1],
      [-0.6, 0.1, 0.6],
      [0.62, 0.08, 0.66],
    ]) {
      drawing.ellipse([x + dx * size, y + dy * size], size * share, size * share * 0.2, '#ffffff', 'opacity=".5"')
    }
  }
}

/** Ground to the horizon. */
export function ground(space: Space, color: string) {
  const {drawing, lens} = space
  const horizon = lens.horizon ?? HEIGHT * 0.48
  drawing.rect(
    0,
    horizon,
    WIDTH,
    HEIGHT - horizon,
    drawing.gradient([
      [0, mix(color, '#dfe3d2', 0.35)],
      [0.3, color],
      [1, lit(color, 0.82)],
    ]),
  )
}

/** Trees far off, along the horizon. */
export function treeLine(space: Space, height = 34) {
  const {drawing, lens} = space
  const {random} = drawing
  // The base lies 4 pixels below the horizon, so no sky shows between the trees and the ground.
  const horizon = (lens.horizon ?? HEIGHT * 0.48) + 4
  // The pale row comes first and the darker one in front of it, at 65 percent of the height, so
  // both stay visible.
  for (const [row, color] of ['#93ab95', '#6d8f6a'].entries()) {
    let path = `M-20 ${horizon}`
    for (let x = -20; x < WIDTH + 20;) {
      const width = random.between(28, 60)
      const top = height * random.between(0.6, 1.1) * (1 - row * 0.35)
      // A quadratic curve rises half as high as its control point, hence the factor 2: width 40
      // and top 30 give "q20 -60 40 0", a hump 30 high.
      path += `q${Math.round(width / 2)} ${Math.round(-top * 2)} ${Math.round(width)} 0`
      x += width
    }
    drawing.add(`<path d="${path}z" fill="${color}"/>`)
  }
}

export function tree(space: Space, spot: Spot, height = 5, tone = '#5c8a4e') {
  const {drawing} = space
  const {random} = drawing
  const [x, y] = space.point(spot)
  const size = space.scale(spot) * height
  space.shadow(spot, height * 0.6, height * 0.5, 0.3)
  // The trunk narrows towards the top. For far trees its upper width would round to 0 (size 15
  // gives 0.45), so it is kept at 1 pixel.
  drawing.add(
    `<path d="M${Math.round(x - size * 0.025)} ${Math.round(y)}L${Math.round(x - size * 0.012)} ${Math.round(y - size * 0.6)}h${Math.round(size * 0.03) || 1}L${Math.round(x + size * 0.03)} ${Math.round(y)}z" fill="#6f5440"/>`,
  )
  // Each entry is shift, height, radius and light, the first three as shares of the tree's size.
  // The two lightest come last and so end up on top.
  const crowns: [number, number, number, number][] = [
    [0, 0.62, 0.25, 0.8],
    [-0.17, 0.55, 0.19, 0.86],
    [0.18, 0.57, 0.19, 0.78],
    [-0.08, 0.75, 0.2, 1],
    [0.09, 0.72, 0.19, 0.95],
    [-0.03, 0.86, 0.14, 1.14],
    [-0.14, 0.66, 0.1, 1.16],
  ]
  for (const [dx, up, radius, light] of crowns) {
    const wide = size * radius * random.between(0.9, 1.12)
    drawing.ellipse([x + dx * size, y - up * size], wide, wide * 0.82, lit(tone, light))
  }
}

export function palm(space: Space, spot: Spot, height = 6) {
  const {drawing} = space
  const {random} = drawing
  const [x, y] = space.point(spot)
  const size = space.scale(spot) * height
  const lean = random.between(-0.08, 0.08) * size
  space.shadow(spot, height * 0.35, height * 0.3, 0.24)
  // Trunk and leaves both start from this point, so they stay joined however the palm leans.
  const top: Flat = [x + lean, y - size * 0.78]
  drawing.add(
    `<path d="M${Math.round(x)} ${Math.round(y)}Q${Math.round(x + lean * 0.2)} ${Math.round(y - size * 0.4)} ${Math.round(top[0])} ${Math.round(top[1])}" stroke="#8a7358" stroke-width="${(size * 0.035).toFixed(1)}" fill="none"/>`,
  )
  for (let leaf = 0; leaf < 11; leaf++) {
    // Dividing by 10 with 11 leaves includes both ends of the fan: leaf 0 is at -225 degrees, leaf
    // 5 at -90 and leaf 10 at 45. As y grows downwards, -90 is straight up, and the quarter around
    // the trunk stays free.
    const angle = (leaf / 10) * Math.PI * 1.5 - Math.PI * 1.25
    const length = size * random.between(0.26, 0.36)
    // The tip drops by 0.35 of the length while the bend is lifted, which makes the leaf arch. The
    // upright leaf has its tip 0.25 of the length above the centre and its bend 0.87.
    const tip = [top[0] + Math.cos(angle) * length, top[1] + Math.sin(angle) * length * 0.6 + length * 0.35]
    const bend = [top[0] + Math.cos(angle) * length * 0.6, top[1] + Math.sin(angle) * length * 0.75 - length * 0.12]
    // The way back to the centre runs through a lower bend, which gives the leaf its thickness.
    const under = [bend[0], bend[1] + length * 0.16]
    const at = (point: number[]) => point.map(Math.round).join(' ')
    drawing.add(
      `<path d="M${at(top)}Q${at(bend)} ${at(tip)}Q${at(under)} ${at(top)}" fill="${lit('#55803f', random.between(0.75, 1.15))}"/>`,
    )
  }
}

/**
 * The shape uses no chance, so shrubs differ by spot and size alone. The two dark sides are drawn
 * before the lighter middle.
 */
export function shrub(space: Space, spot: Spot, size = 0.9) {
  const {drawing} = space
  const [x, y] = space.point(spot)
  const scale = space.scale(spot) * size
  for (const [dx, up, radius, light] of [
    [-0.4, 0.24, 0.34, 0.8],
    [0.4, 0.22, 0.34, 0.78],
    [0, 0.34, 0.42, 0.95],
    [-0.12, 0.44, 0.26, 1.12],
  ]) {
    drawing.ellipse([x + dx * scale, y - up * scale], radius * scale, radius * scale * 0.8, lit('#5d8a4a', light))
  }
}

/** Grass has no single green. */
export function lawn(space: Space, corners: Spot[]) {
  const {drawing} = space
  const points = space.points(corners)
  drawing.polygon(
    points,
    drawing.gradient([
      [0, '#9fbd72'],
      [1, '#6f9a4c'],
    ]),
  )
  drawing.within(points, () => {
    for (let stripe = 0; stripe < 6; stripe++) {
      const from = stripe / 6
      const along = (share: number, edge: 0 | 1): Spot => {
        // The corners have to go round the lawn: a to b is one long side and d to c the opposite
        // one, in the same direction. In another order the stripes would cross.
        const [a, b, c, d] = corners
        const [near, far] = edge === 0 ? [a, b] : [d, c]
        // The point is found in space and projected afterwards, so the stripes narrow with
        // distance as the lawn does.
        return [0, 1, 2].map(axis => near[axis] + (far[axis] - near[axis]) * share) as Spot
      }
      // A stripe takes half of its sixth: the first covers shares 0 to 1/12, the second 1/6 to
      // 3/12.
      const strip = [along(from, 0), along(from + 1 / 12, 0), along(from + 1 / 12, 1), along(from, 1)]
      drawing.polygon(space.points(strip), '#ffffff', 'opacity=".07"')
    }
  })
}

/**
 * The spot is the middle of the car on the ground, while a box starts at its lowest corner: x -
 * 0.9 with width 1.8 is centred.
 */
export function car(space: Space, [x, y, z]: Spot, color: string) {
  space.shadow([x, y, z], 2.2, 4.4, 0.42)
  const glass = '#31424c'
  space.box({at: [x - 0.9, y + 0.25, z - 2.1], size: [1.8, 0.62, 4.2], color, soft: 0.1})
  // The glass starts at 0.84, a little under the body's top at 0.25 + 0.62 = 0.87, so no gap shows
  // between them.
  space.box({at: [x - 0.76, y + 0.84, z - 1.1], size: [1.52, 0.52, 2.2], color: glass, soft: 0.1})
  space.box({at: [x - 0.72, y + 1.3, z - 0.8], size: [1.44, 0.08, 1.7], color, soft: 0.04})
  const {drawing} = space
  for (const side of [-0.62, 0.62]) {
    // The lamps are 0.02 nearer than the body's front at z - 2.1.
    const [px, py] = space.point([x + side, y + 0.62, z - 2.12])
    const scale = space.scale([x, y, z - 2.12])
    drawing.ellipse([px, py], scale * 0.2, scale * 0.09, '#fff3cf')
    const [wx, wy] = space.point([x + side * 1.2, y + 0.28, z - 1.9])
    // The centre is 0.28 up and the upright radius is 0.28 too, so the wheel touches the ground.
    // The front pair alone is drawn.
    drawing.ellipse([wx, wy], scale * 0.12, scale * 0.28, '#1c1d1f')
  }
}
