/*
 * Paints what lies behind a window, and holds the sky colours for each hour. The caller's place
 * function turns shares of the window into picture points, so the same view fits any window shape.
 * paintOutlook works from far to near: sky, clouds, sea or buildings, then the trees of
 * paintTrees. Shapes run a little past 0 and 1 to leave no bare edges, and nothing here clips
 * them, so that is up to the caller.
 */
import type {Random} from '../data/random.ts'
import {mix} from './colors.ts'
import type {Drawing, Flat} from './Drawing.ts'

export type Hour = 'morning' | 'day' | 'evening'

/**
 * far is the haze colour that distant buildings and the island are mixed from.
 */
export const skies: Record<Hour, {top: string; low: string; far: string; sun: string}> = {
  morning: {top: '#8fb9d6', low: '#f6e3cb', far: '#a9bfc9', sun: '#fff1d2'},
  day: {top: '#5f9fd0', low: '#dcebf2', far: '#9db7c4', sun: '#ffffff'},
  evening: {top: '#5a6f9e', low: '#f4b98a', far: '#8a87a1', sun: '#ffd9a0'},
}

export type Outlook = 'city' | 'green' | 'sea'

/** What is seen from a window: from left to right and from bottom to top, both 0 to 1. */
export function paintOutlook(
  drawing: Drawing,
  place: (across: number, up: number) => Flat,
  random: Random,
  hour: Hour,
  outlook: Outlook,
  horizon = 0.36,
) {
  const sky = skies[hour]
  const quad = (x: number, y: number, width: number, height: number): Flat[] => [
    place(x, y),
    place(x + width, y),
    place(x + width, y + height),
    place(x, y + height),
  ]
  drawing.polygon(
    quad(0, 0, 1, 1),
    drawing.gradient([
      [0, sky.top],
      [0.75, sky.low],
    ]),
  )
  for (let cloud = 0; cloud < 3; cloud++) {
    const [x, y] = place(random.next(), random.between(0.62, 0.92))
    // Ellipses need pixels, so the width is measured between two placed points and grows with the
    // window. Math.abs keeps it positive where place runs from right to left.
    const width = Math.abs(place(0.16, 0)[0] - place(0, 0)[0]) * random.between(0.7, 1.5)
    drawing.ellipse([x, y], width, width * 0.14, '#ffffff', 'opacity=".45"')
  }
  if (outlook === 'sea') {
    drawing.polygon(
      quad(0, 0, 1, horizon),
      drawing.gradient([
        [0, mix(sky.low, '#4d93a8', 0.6)],
        [1, '#2f7389'],
      ]),
    )
    const island = random.between(0, 0.6)
    const [coast, end] = [place(island, horizon), place(island + 0.3, horizon)]
    // This is the control point of the curve, so the hill itself rises only about half of 0.055.
    const peak = place(island + 0.12, horizon + 0.055)
    drawing.add(
      `<path d="M${coast.map(Math.round).join(' ')}Q${peak.map(Math.round).join(' ')} ${end.map(Math.round).join(' ')}z" fill="${mix(sky.far, '#4f7f74', 0.5)}"/>`,
    )
    // A ship's top is at horizon - 0.02 + 0.012, just under the skyline, so it lies on the water.
    for (let ship = 0; ship < 2; ship++) drawing.polygon(quad(random.next(), horizon - 0.02, 0.03, 0.012), '#f6f4ee')
    const glitter = place(0.5, horizon * 0.6)
    drawing.ellipse(
      glitter,
      Math.abs(place(0.5, 0)[0] - place(0, 0)[0]) * 0.5,
      Math.abs(place(0, horizon)[1] - place(0, 0)[1]) * 0.42,
      drawing.glow([
        [0, sky.sun, 0.5],
        [1, sky.sun, 0],
      ]),
    )
  }
  // The sea view gets no buildings, and the single row of the green one has no windows, since
  // those start at row 1.
  const rows = outlook === 'city' ? 3 : outlook === 'green' ? 1 : 0
  for (let row = 0; row < rows; row++) {
    const depth = row / 3
    // The share given to mix grows from 0.25 over 0.45 to 0.65, so nearer rows keep less of the
    // haze.
    const color = mix(sky.far, mix('#66757f', '#c9c2b6', random.next()), 0.25 + depth * 0.6)
    const panes: [Flat, Flat][] = []
    const lamps: [Flat, Flat][] = []
    for (let x = -0.04; x < 1;) {
      const width = random.between(0.035, 0.08) * (1 + depth * 0.9)
      const height = horizon * random.between(0.5, 1.35) * (1.1 - depth * 0.35) + (random.chance(0.12) ? 0.14 : 0)
      const tone = mix(color, random.chance(0.5) ? '#ffffff' : '#31424d', random.between(0.04, 0.2))
      drawing.polygon(quad(x, 0, width, height), tone)
      // The side away from the sun.
      drawing.polygon(quad(x + width * 0.7, 0, width * 0.3, height), '#1f2f3a', 'opacity=".14"')
      if (row > 0) {
        // The choice is made at any hour, so the time of day changes the light but not the number
        // of draws.
        const rooms = random.chance(0.5) ? lamps : panes
        // One line per floor, from the top down: a height of 0.4 gives seven, from 0.37 to 0.1.
        for (let y = height - 0.03; y > 0.06; y -= 0.045) rooms.push([place(x + width * 0.12, y), place(x + width * 0.88, y)])
      }
      x += width + random.between(0, 0.02)
    }
    // Buildings of a row never overlap, as the gap between them is at least 0, so their windows
    // can wait until the row is complete. They must come before the next row, which covers them.
    drawing.strokes(panes, '#2f4352', 1.2, 0.36)
    drawing.strokes(lamps, hour === 'evening' ? '#ffd78f' : '#2f4352', 1.2, hour === 'evening' ? 0.7 : 0.36)
  }
  // With the default horizon the trees reach about 0.36 in the green view, 0.16 in the city and
  // 0.09 by the sea.
  paintTrees(drawing, place, random, horizon * {green: 1, city: 0.45, sea: 0.24}[outlook])
}

/** Tree tops along the lower edge. */
export function paintTrees(drawing: Drawing, place: (across: number, up: number) => Flat, random: Random, top: number) {
  // A tenth of the window's width in pixels, measured around its middle, is the unit for the
  // crowns.
  const reach = Math.abs(place(0.55, 0)[0] - place(0.45, 0)[0])
  for (const [row, color] of ['#7f9c78', '#5d8258', '#446a45'].entries()) {
    for (let x = -0.03; x < 1.05; x += random.between(0.05, 0.1)) {
      const [px, py] = place(x, top * (0.85 - row * 0.28) * random.between(0.75, 1.05))
      const size = reach * random.between(0.45, 0.85)
      drawing.ellipse([px, py], size, size * 0.72, mix(color, '#d6d59a', random.between(0, 0.16)))
    }
    // A solid strip fills the space below the crowns. Its upper edge is level, with the height of
    // its left end, and it goes 2 pixels past the bottom.
    const [[left, level], [right]] = [place(-0.05, top * (0.75 - row * 0.28)), place(1.05, 0)]
    const [, bottom] = place(0, 0)
    drawing.polygon(
      [
        [left, level],
        [right, level],
        [right, bottom + 2],
        [left, bottom + 2],
      ],
      color,
    )
  }
}
