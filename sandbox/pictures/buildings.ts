/*
 * Paints towers and two kinds of house into a given space, seen from the street. Solid parts go
 * through the space's boxes and faces, while panes, roofs and lines are projected first and drawn
 * flat. There is no depth test, so each function paints what lies behind before what lies in
 * front, and moving a call changes what is hidden. The hour sets the sky colours mirrored in the
 * glass and whether windows are lit, some of them by the drawing's random source.
 */
import {lit, mix, type Palette} from './colors.ts'
import type {Flat} from './Drawing.ts'
import type {Hour} from './outside.ts'
import {skies} from './outside.ts'
import type {Space, Spot} from './Space.ts'

type Corners = [Spot, Spot, Spot, Spot]

/** A pane that mirrors the sky; in the evening some are lit. */
export function glass(space: Space, corners: Corners, hour: Hour, isLit = false, frame = '#3b3d3f') {
  const {drawing} = space
  const {top, low} = skies[hour]
  const points = space.points(corners)
  const fill = isLit
    ? drawing.gradient([
        [0, '#ffe2a4'],
        [1, '#f3b768'],
      ])
    : drawing.gradient(
        [
          [0, mix(top, '#22384a', 0.35)],
          [0.55, mix(low, '#4b6577', 0.4)],
          [1, mix(top, '#1b2a35', 0.6)],
        ],
        [0.2, 0, 0.8, 1],
      )
  // The frame is 6 cm wide, measured at the first corner, but at least one pixel: at 10 pixels a
  // metre 0.6 becomes 1, so distant windows keep their outline.
  drawing.polygon(points, fill, `stroke="${frame}" stroke-width="${Math.max(1, space.scale(corners[0]) * 0.06).toFixed(1)}"`)
}

/** The front of a tower, floor by floor: corners from the lower left, counter-clockwise. */
function towerFront(space: Space, [a, b, , d]: Corners, floors: number, palette: Palette, hour: Hour, light: number) {
  const {drawing} = space
  const {random} = drawing
  const [height, base] = [d[1] - a[1], a[1]]
  // Turns shares of the front into a spot: share from a to b, up from foot to top. Height comes
  // from a and d alone, so the front has to be an upright rectangle with a level foot.
  const at = (share: number, up: number): Spot => [a[0] + (b[0] - a[0]) * share, base + up * height, a[2] + (b[2] - a[2]) * share]
  const wall = lit(mix(palette.wall, '#ffffff', 0.3), light)
  const outline = space.points([at(0, 0), at(1, 0), at(1, 1), at(0, 1)])
  drawing.polygon(
    outline,
    drawing.gradient([
      [0, lit(wall, 1.03)],
      [1, lit(wall, 0.86)],
    ]),
  )
  const {top, low} = skies[hour]
  const pane = drawing.gradient(
    [
      [0, lit(mix(top, '#2b4356', 0.4), light)],
      [1, lit(mix(low, '#4f6b7d', 0.5), light)],
    ],
    [0, 0, 1, 1],
  )
  const step = 1 / floors
  // One bay for about 3.4 m, and at least three: a front 20 m wide gets six. Measuring over x and
  // z makes this work for the sides of a tower too.
  const bays = Math.max(3, Math.round(Math.hypot(b[0] - a[0], b[2] - a[2]) / 3.4))
  const panes: Flat[][] = []
  const lamps: Flat[][] = []
  const rails: [Flat, Flat][] = []
  for (let floor = 0; floor < floors; floor++) {
    // Shares of the whole height. With tower's 3.1 m a floor, the glass of the lowest floor
    // reaches from 0.62 to 2.67 m, and its rail lies at 0.31 m.
    const sill = (floor + 0.2) * step
    const head = (floor + 0.86) * step
    panes.push(space.points([at(0.03, sill), at(0.97, sill), at(0.97, head), at(0.03, head)]))
    const rail = (floor + 0.1) * step
    rails.push([space.point(at(0, rail)), space.point(at(1, rail))])
    // The hour is tested in the loop's condition, so outside the evening no bay is visited and no
    // random number is used up.
    for (let bay = 0; hour === 'evening' && bay < bays; bay++) {
      if (!random.chance(0.3)) continue
      const [from, to] = [(bay + 0.12) / bays, (bay + 0.88) / bays]
      lamps.push(space.points([at(from, sill), at(to, sill), at(to, head), at(from, head)]))
    }
  }
  drawing.polygons(panes, pane)
  drawing.polygons(lamps, '#ffd58c', 'opacity=".85"')
  // Every floor's balcony catches light.
  drawing.strokes(rails, lit(wall, 1.05), Math.max(1, space.scale(at(0.5, 0.4)) * 0.34), 1)
  // The uprights go over glass, lamps and rails. Both outer edges are left out, and every third
  // one is broad and in the accent colour: of six bays, only the upright at 3.
  for (let bay = 1; bay < bays; bay++) {
    const share = bay / bays
    drawing.line(
      [space.point(at(share, 0)), space.point(at(share, 1))],
      bay % 3 === 0 ? lit(palette.accentWall, light) : wall,
      Math.max(1, space.scale(at(share, 0.3)) * (bay % 3 === 0 ? 0.6 : 0.22)),
    )
  }
}

export function tower(space: Space, [x, y, z]: Spot, [width, depth]: [number, number], floors: number, palette: Palette, hour: Hour) {
  const height = floors * 3.1
  const [eyeX] = space.lens.eye
  const top = y + height
  // Starts 1 m below the roof and is 4 m high, so 3 m stand out on top. It is painted first
  // because the front then covers its foot.
  space.box({at: [x + width * 0.34, top - 1, z + 0.4], size: [width * 0.32, 4, 3], color: lit(palette.accentWall, 0.9)})
  // A side shows only when the eye is beyond it, so at most one of the two is painted; from
  // straight ahead neither is. Corners run from near to far here and from far to near on the left,
  // which keeps a at the left as seen.
  if (eyeX > x + width)
    towerFront(
      space,
      [
        [x + width, y, z],
        [x + width, y, z + depth],
        [x + width, top, z + depth],
        [x + width, top, z],
      ],
      floors,
      palette,
      hour,
      0.8,
    )
  if (eyeX < x)
    towerFront(
      space,
      [
        [x, y, z + depth],
        [x, y, z],
        [x, top, z],
        [x, top, z + depth],
      ],
      floors,
      palette,
      hour,
      0.8,
    )
  towerFront(
    space,
    [
      [x, y, z],
      [x + width, y, z],
      [x + width, top, z],
      [x, top, z],
    ],
    floors,
    palette,
    hour,
    1,
  )
}

/** A window in a wall that faces the viewer. */
const frontPane = (x: number, y: number, z: number, width: number, height: number): Corners => [
  [x, y, z],
  [x + width, y, z],
  [x + width, y + height, z],
  [x, y + height, z],
]

export function modernHouse(space: Space, [x, y, z]: Spot, palette: Palette, hour: Hour) {
  const {drawing} = space
  const {random} = drawing
  const white = mix(palette.wall, '#ffffff', 0.5)
  const isLit = hour === 'evening'
  // Ground floor, with the carport beside it.
  space.shadow([x + 6, y, z + 3], 15, 9, 0.4)
  space.box({at: [x, y, z], size: [7.6, 3, 8], color: lit(palette.stone, 0.94)})
  glass(space, frontPane(x + 0.5, y + 0.3, z - 0.01, 3.4, 2.35), hour, isLit)
  drawing.line([space.point([x + 2.2, y + 0.3, z - 0.02]), space.point([x + 2.2, y + 2.65, z - 0.02])], palette.metal, 2)
  space.box({at: [x + 4.7, y, z - 0.06], size: [1.15, 2.4, 0.06], color: palette.wood})
  space.box({at: [x + 5.7, y + 1.05, z - 0.12], size: [0.04, 0.5, 0.05], color: palette.metal})
  space.box({at: [x + 6.2, y, z - 0.1], size: [1.4, 3, 0.1], color: palette.accentWall})
  space.face(
    [
      [x + 7.6, y, z + 5],
      [x + 12.2, y, z + 5],
      [x + 12.2, y + 3, z + 5],
      [x + 7.6, y + 3, z + 5],
    ],
    lit(palette.wall, 0.62),
  )
  space.box({at: [x + 11.9, y, z - 0.4], size: [0.3, 2.9, 0.3], color: white})
  // The upper floor reaches out over both.
  space.box({at: [x + 1.8, y + 3.2, z - 1.1], size: [10.4, 3, 8.4], color: white})
  // The underside of the upper floor, 1 cm below its box and painted after it, so the wood
  // replaces the white there.
  space.face(
    [
      [x + 1.8, y + 3.19, z - 1.1],
      [x + 12.2, y + 3.19, z - 1.1],
      [x + 12.2, y + 3.19, z + 5],
      [x + 1.8, y + 3.19, z + 5],
    ],
    lit(palette.wood, 0.9),
  )
  // Outside the evening the && stops before random is asked. In the evening this pane may still
  // stay dark, and the narrow one beside it is never lit.
  glass(space, frontPane(x + 2.5, y + 3.7, z - 1.12, 3.1, 2), hour, isLit && random.chance(0.7))
  glass(space, frontPane(x + 6.5, y + 3.7, z - 1.12, 1.1, 2), hour)
  space.box({at: [x + 8.2, y + 3.45, z - 1.18], size: [3.5, 2.5, 0.07], color: palette.wood})
  // Eleven lines, from 0.29 to 3.19 m across a panel 3.5 m wide; a twelfth would fall on its edge.
  for (let slat = 1; slat < 12; slat++) {
    drawing.line(
      [space.point([x + 8.2 + slat * 0.29, y + 3.45, z - 1.2]), space.point([x + 8.2 + slat * 0.29, y + 5.95, z - 1.2])],
      lit(palette.wood, 0.7),
      1.4,
    )
  }
  // Only the front of the flat roof shows from the street.
  space.box({at: [x + 1.5, y + 6.2, z - 1.5], size: [11, 0.3, 0.4], color: lit(palette.metal, 1.3)})
}

export function gabledHouse(space: Space, [x, y, z]: Spot, palette: Palette, hour: Hour, width = 11) {
  const {drawing} = space
  const wall = mix(palette.wall, palette.softer, 0.5)
  const roof = mix(palette.accent, '#7a5546', 0.5)
  const isLit = hour === 'evening'
  const top = y + 5.6
  const middle = x + width / 2
  space.shadow([middle, y, z + 3], width + 2, 9, 0.4)
  space.box({at: [x, y, z], size: [width, 5.6, 8.5], color: wall})
  // Runs lower left, lower right, upper right, upper left. The eaves stand 0.6 m out at the sides
  // and 0.8 m at the front, and the ridge lies 4 m back. Only this front slope is painted.
  const slope: Spot[] = [
    [x - 0.6, top - 0.2, z - 0.8],
    [x + width + 0.6, top - 0.2, z - 0.8],
    [x + width - 0.4, top + 3.7, z + 4],
    [x + 0.4, top + 3.7, z + 4],
  ]
  drawing.polygon(
    space.points(slope),
    drawing.gradient([
      [0, lit(roof, 1.12)],
      [1, lit(roof, 0.88)],
    ]),
  )
  for (let row = 1; row < 9; row++) {
    const up = row / 9
    // Slides a spot up the slope's edge. Row 3 is a third of the way, so its line lies 1.3 m above
    // the eaves.
    const tile = (from: Spot, to: Spot): Spot => [0, 1, 2].map(axis => from[axis] + (to[axis] - from[axis]) * up) as Spot
    drawing.line([space.point(tile(slope[0], slope[3])), space.point(tile(slope[1], slope[2]))], lit(roof, 0.7), 1.2, 'opacity=".6"')
  }
  drawing.line([space.point(slope[0]), space.point(slope[1])], '#fbf7ef', 5)
  for (const [px, py, w, h, light] of [
    [x + 0.8, y + 0.8, 2.6, 1.7, isLit],
    [x + width - 3.4, y + 0.8, 2.6, 1.7, false],
    [x + 0.8, y + 3.5, 2, 1.4, false],
    [middle - 1, y + 3.5, 2, 1.4, isLit],
    [x + width - 2.8, y + 3.5, 2, 1.4, isLit],
  ] as [number, number, number, number, boolean][]) {
    glass(space, frontPane(px, py, z - 0.02, w, h), hour, light, '#fbf7ef')
    drawing.line([space.point([px + w / 2, py, z - 0.03]), space.point([px + w / 2, py + h, z - 0.03])], '#fbf7ef', 2)
  }
  // The porch.
  space.box({at: [middle - 0.6, y, z - 0.05], size: [1.2, 2.3, 0.05], color: palette.accentWall})
  // The numbers are left edges: with posts 0.18 wide, -1.6 and 1.42 put both at equal distances
  // from the middle.
  for (const post of [middle - 1.6, middle + 1.42]) space.box({at: [post, y, z - 1.8], size: [0.18, 2.5, 0.18], color: '#fbf7ef'})
  const porch: Spot[] = [
    [middle - 2, y + 2.5, z - 2.1],
    [middle + 2, y + 2.5, z - 2.1],
    [middle + 1.7, y + 3.3, z],
    [middle - 1.7, y + 3.3, z],
  ]
  drawing.polygon(space.points(porch), lit(roof, 1.02), 'stroke="#fbf7ef" stroke-width="2"')
}
