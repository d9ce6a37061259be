/*
 * Paints outdoor scenes: a pool, a garden, a balcony, a bare outlook, a plot of land and a
 * neighbourhood from above. Pool, garden and land build up a Space from the sky and tree line
 * forwards, while the balcony sets its Space in front of a painted outlook. The view from above
 * uses no camera at all and draws flat rectangles in picture coordinates. Later shapes cover
 * earlier ones, so statements cannot be reordered freely, and the vignette closes each scene.
 */
import {tower} from './buildings.ts'
import {lit, mix} from './colors.ts'
import {HEIGHT, WIDTH} from './Drawing.ts'
import type {Scene} from './interiors.ts'
import {ground, lawn, palm, shrub, sky, tree, treeLine} from './nature.ts'
import {paintOutlook} from './outside.ts'
import {paintVignette} from './Room.ts'
import {Space, type Spot, sunlight} from './Space.ts'

// Open air that belongs to a home, and what can be seen from it.

export const pool: Scene = (drawing, {palette, hour}) => {
  const {random} = drawing
  const space = new Space(
    drawing,
    {eye: [random.between(-2, 2), 2.3, -4], turn: random.between(-9, 9), focus: 520, horizon: 250},
    sunlight,
    0.76,
  )
  sky(space, hour)
  treeLine(space, 46)
  ground(space, '#9cb77c')
  tower(space, [-26, 0, 34], [16, 12], 12, palette, hour)
  tower(space, [9, 0, 38], [18, 12], 16, palette, hour)
  for (const x of [-13, -8.5, 5, 11, 15]) palm(space, [x, 0, 20], random.between(6, 8))
  const deck: Spot[] = [
    [-14, 0, -3.6],
    [14, 0, -3.6],
    [14, 0, 18],
    [-14, 0, 18],
  ]
  drawing.polygon(
    space.points(deck),
    drawing.gradient([
      [0, palette.stone],
      [1, lit(palette.stone, 0.88)],
    ]),
  )
  const surface = space.points([
    [-4, 0, -1.5],
    [4.4, 0, -1.5],
    [4.4, 0, 16],
    [-4, 0, 16],
  ])
  const water = drawing.gradient([
    [0, '#9fdbe2'],
    [0.5, '#45b5c8'],
    [1, '#1f8fae'],
  ])
  drawing.polygon(surface, water, `stroke="#f2efe8" stroke-width="7"`)
  // Ripples are confined to the water's outline, since one that starts near the edge would run out
  // over the deck.
  drawing.within(surface, () => {
    for (let ripple = 0; ripple < 26; ripple++) {
      // Squaring the random share crowds the ripples towards the viewer: a draw of 0.5 gives z =
      // 4, so about half of them fall in the nearest quarter of the pool.
      const spot: Spot = [random.between(-4, 4), 0, random.between(0, 1) ** 2 * 16]
      const [x, y] = space.point(spot).map(Math.round)
      const scale = space.scale(spot)
      const [wide, high] = [Math.round(scale * 0.2), Math.round(scale * 0.04)]
      // One crest and then its mirrored trough. At a scale of 100 wide is 20 and high is 4, and
      // the ripple is 80 long.
      drawing.add(
        `<path d="M${x} ${y}q${wide} ${-high} ${wide * 2} 0t${wide * 2} 0" stroke="#eafcff" stroke-width="2" fill="none" opacity=".5"/>`,
      )
    }
  })
  for (const z of [3, 6.2, 9.4]) {
    for (const x of [-6.6, 6.9]) {
      const white = '#fbf8f1'
      space.shadow([x, 0, z], 2.3, 0.9, 0.3)
      space.box({at: [x - 0.95, 0.22, z - 0.35], size: [1.9, 0.14, 0.7], color: white, soft: 0.03})
      // The raised end points away from the water on both sides: the left end for negative x, the
      // right end otherwise.
      space.box({at: [x < 0 ? x - 0.95 : x + 0.55, 0.34, z - 0.35], size: [0.4, 0.42, 0.7], color: white, soft: 0.04})
      if (z === 6.2) parasol(space, [x, 0, z + 0.8], palette.accent)
    }
  }
  shrub(space, [-8.8, 0, 1.5], 1.2)
  shrub(space, [8.6, 0, 1.2], 1.2)
  paintVignette(drawing)
}

function parasol(space: Space, spot: Spot, color: string) {
  const {drawing} = space
  const [x, y] = space.point(spot)
  const scale = space.scale(spot)
  drawing.line(
    [
      [x, y],
      [x, y - scale * 2.3],
    ],
    '#d9d2c5',
    scale * 0.06,
  )
  // The control point at 3.1 is not the top of the canopy; the curve peaks halfway between it and
  // the edges at 2, at 2.55. That is above the pole's end at 2.3, which the canopy therefore
  // hides.
  const [left, right, low, high] = [x - scale * 1.3, x + scale * 1.3, y - scale * 2, y - scale * 3.1].map(Math.round)
  drawing.add(
    `<path d="M${left} ${low}Q${Math.round(x)} ${high} ${right} ${low}z" fill="${drawing.gradient([
      [0, lit(color, 1.2)],
      [1, color],
    ])}"/>`,
  )
}

export const garden: Scene = (drawing, {palette, hour}) => {
  const {random} = drawing
  const space = new Space(drawing, {eye: [0, 1.7, -3], turn: random.between(-7, 7), focus: 560, horizon: 270}, sunlight, 0.76)
  sky(space, hour)
  treeLine(space, 52)
  ground(space, '#8fae6a')
  // These stand at z = 15.5, behind the fence at 13.5, and must be painted before it so that just
  // their upper parts show.
  for (const x of [-9, -5.5, 4.5, 8.5]) {
    tree(space, [x, 0, 15.5], random.between(5.5, 7.5), random.pick(['#5c8a4e', '#729a52', '#4f7f55']))
  }
  space.box({at: [-11, 0, 13.5], size: [22, 1.9, 0.12], color: lit(palette.wood, 1.02)})
  // Joints between the boards, from x = -10.27 to 10.17, drawn 0.02 in front of the fence.
  for (let board = 1; board < 30; board++) {
    const x = -11 + board * 0.73
    drawing.line([space.point([x, 0, 13.48]), space.point([x, 1.9, 13.48])], lit(palette.wood, 0.7), 1.1, 'opacity=".6"')
  }
  lawn(space, [
    [-11, 0, 2.6],
    [-11, 0, 13],
    [11, 0, 13],
    [11, 0, 2.6],
  ])
  for (let index = 0; index < 12; index++) shrub(space, [-10 + index * 1.8, 0, 12.6], random.between(0.8, 1.3))
  // Raised by 0.05 and painted after the lawn, whose nearest part, from z = 2.6 to 4, it covers.
  // Things standing on it start from 0.05 too.
  const deck: Spot[] = [
    [-8, 0.05, -2.6],
    [8, 0.05, -2.6],
    [8, 0.05, 4],
    [-8, 0.05, 4],
  ]
  drawing.polygon(
    space.points(deck),
    drawing.gradient([
      [0, lit(palette.floor, 1.04)],
      [1, lit(palette.floor, 0.84)],
    ]),
  )
  for (let board = 1; board < 20; board++) {
    const z = -2 + board * 0.3
    drawing.line([space.point([-8, 0.05, z]), space.point([8, 0.05, z])], lit(palette.floor, 0.66), 1, 'opacity=".5"')
  }
  space.shadow([0.2, 0.05, 2.2], 2.4, 1.4)
  // Goes from back to front: the two chair backs behind the table, then its front legs, then the
  // top. The legs reach 0.73 and the top starts at 0.72, so the joint is closed.
  for (const x of [-0.9, 0.9]) space.box({at: [x - 0.05, 0.05, 2.75], size: [0.5, 0.85, 0.08], color: palette.soft, soft: 0.03})
  for (const x of [-0.9, 1.2]) space.box({at: [x, 0.05, 1.95], size: [0.08, 0.68, 0.08], color: palette.wood})
  space.box({at: [-1, 0.72, 1.8], size: [2.4, 0.06, 0.95], color: palette.wood, soft: 0.015})
  shrub(space, [-3.4, 0.05, 2.6], 1)
  shrub(space, [3.6, 0.05, 2.2], 1.1)
  paintVignette(drawing)
}

export const balcony: Scene = (drawing, {palette, hour, outlook}) => {
  const {random} = drawing
  const space = new Space(drawing, {eye: [2.2, 1.65, -2.1], turn: random.between(-6, 6), focus: 560, horizon: 275}, [-0.3, 0.8, -0.2], 0.82)
  // Turns shares of the picture into picture coordinates. Since y grows downwards, up is flipped:
  // 0 gives the bottom edge and 1 the top. The outlook has to come first, because the whole
  // balcony is painted over it.
  paintOutlook(drawing, (across, up) => [across * WIDTH, HEIGHT - up * HEIGHT], random, hour, outlook, 0.54)
  // Floor and ceiling share this outline and differ in height alone, at 0 and 2.7.
  const level = (y: number): Spot[] => [
    [0, y, -1.9],
    [4.4, y, -1.9],
    [4.4, y, 2.4],
    [0, y, 2.4],
  ]
  drawing.polygon(
    space.points(level(0)),
    drawing.gradient([
      [0, lit(palette.floor, 1.06)],
      [1, lit(palette.floor, 0.84)],
    ]),
  )
  for (let board = 1; board < 22; board++) {
    drawing.line([space.point([board * 0.2, 0, -1.7]), space.point([board * 0.2, 0, 2.4])], lit(palette.floor, 0.66), 1, 'opacity=".45"')
  }
  // The floor above frames the view.
  drawing.polygon(
    space.points(level(2.7)),
    drawing.gradient([
      [0, '#f6f2ea'],
      [1, '#e6dfd3'],
    ]),
  )
  // The pane is mostly see-through so that the outlook stays visible. Posts and handrail follow,
  // which keeps them at full strength in front of it.
  drawing.polygon(
    space.points([
      [0, 0.06, 2.35],
      [4.4, 0.06, 2.35],
      [4.4, 1.05, 2.35],
      [0, 1.05, 2.35],
    ]),
    '#e6f3f5',
    'opacity=".34"',
  )
  for (const x of [0, 1.1, 2.2, 3.3, 4.4]) drawing.line([space.point([x, 0, 2.35]), space.point([x, 1.08, 2.35])], palette.metal, 3.4)
  drawing.line([space.point([0, 1.08, 2.35]), space.point([4.4, 1.08, 2.35])], palette.metal, 6)
  // The inner faces lie at x = 0 and 4.4, flush with the floor. Painted after the railing, the
  // walls cover its ends.
  for (const x of [-0.3, 4.4]) space.box({at: [x, 0, -1.9], size: [0.3, 2.7, 4.3], color: mix(palette.wall, '#ffffff', 0.4)})
  // Pairs the middle of a seat with the left edge of its backrest. The first seat spans 0.79 to
  // 1.51 with its back at 0.73, the second 2.79 to 3.51 with its back at 3.45, so they face each
  // other across the small table.
  for (const [x, back] of [
    [1.15, 0.73],
    [3.15, 3.45],
  ]) {
    space.shadow([x, 0, 1.5], 0.95, 0.8)
    space.box({at: [x - 0.36, 0.12, 1.15], size: [0.72, 0.3, 0.7], color: palette.softer, soft: 0.06})
    space.box({at: [back, 0.3, 1.15], size: [0.13, 0.5, 0.7], color: lit(palette.softer, 0.95), soft: 0.05})
  }
  space.shadow([2.15, 0, 1.45], 0.6, 0.5)
  space.box({at: [1.9, 0, 1.25], size: [0.5, 0.42, 0.42], color: palette.wood, soft: 0.03})
  shrub(space, [0.4, 0.1, 2], 0.62)
  shrub(space, [4, 0.1, 2], 0.7)
  paintVignette(drawing)
}

/** What the windows look out on. */
export const view: Scene = (drawing, {hour, outlook}) => {
  const {random} = drawing
  // No Space is needed here, as the outlook fills the whole picture through the same flipped
  // mapping as on the balcony.
  paintOutlook(drawing, (across, up) => [across * WIDTH, HEIGHT - up * HEIGHT], random, hour, outlook, random.between(0.42, 0.55))
  paintVignette(drawing)
}

export const land: Scene = (drawing, {hour}) => {
  const {random} = drawing
  const space = new Space(drawing, {eye: [0, 2.2, -8], turn: random.between(-8, 8), focus: 620, horizon: 290}, sunlight, 0.78)
  sky(space, hour)
  treeLine(space, 60)
  ground(space, '#a3b672')
  for (const x of [-16, -11, 9, 14, 19]) tree(space, [x, 0, 26], random.between(7, 10), random.pick(['#5c8a4e', '#729a52']))
  const lane: Spot[] = [
    [-60, 0, -7],
    [60, 0, -7],
    [60, 0, -3.4],
    [-60, 0, -3.4],
  ]
  drawing.polygon(
    space.points(lane),
    drawing.gradient([
      [0, '#a9a7a3'],
      [1, '#84827e'],
    ]),
  )
  // The order of the corners matters further down, where the ropes pick them by index: front left,
  // front right, back right, back left.
  const plot: Spot[] = [
    [-7, 0, -1],
    [7, 0, -1],
    [7, 0, 18],
    [-7, 0, 18],
  ]
  drawing.polygon(
    space.points(plot),
    drawing.gradient([
      [0, '#cbb98a'],
      [1, '#b79e6b'],
    ]),
  )
  for (let tuft = 0; tuft < 60; tuft++) {
    const spot: Spot = [random.between(-6.8, 6.8), 0, random.between(-0.8, 17)]
    const [x, y] = space.point(spot).map(Math.round)
    const size = space.scale(spot) * random.between(0.12, 0.28)
    const blade = (share: number) => Math.round(size * share)
    // Two blades in one outline. At size 10 it starts 10 left of the spot, rises to 10, dips to 3,
    // rises to 12 and comes down on the right; the closing z draws the base.
    drawing.add(
      `<path d="M${x - blade(1)} ${y}l${blade(0.6)} ${-blade(1)} ${blade(0.3)} ${blade(0.7)} ${blade(0.6)} ${-blade(0.9)} ${blade(0.4)} ${blade(1)}z" fill="${lit('#83a04f', random.between(0.8, 1.15))}"/>`,
    )
  }
  // Runs from the back row at z = 18 to the front pair at -1, so nearer posts are painted over
  // farther ones.
  const posts = [
    ...[-7, -3.5, 0, 3.5, 7].map((x): Spot => [x, 0, 18]),
    ...[12, 6, -1].flatMap((z): Spot[] => [
      [-7, 0, z],
      [7, 0, z],
    ]),
  ]
  for (const [x, y, z] of posts) space.box({at: [x - 0.08, y, z - 0.08], size: [0.16, 1.1, 0.16], color: '#f4efe3'})
  // Ropes run along the left, right and back edges, while the front stays open towards the lane.
  // They hang at 0.95, below the tops of the posts at 1.1.
  for (const side of [
    [plot[0], plot[3]],
    [plot[1], plot[2]],
    [plot[3], plot[2]],
  ]) {
    drawing.line(
      side.map(([x, , z]) => space.point([x, 0.95, z])),
      '#c8452f',
      2.4,
    )
  }
  paintVignette(drawing)
}

/** A plot among its neighbours, from above. */
export const aerial: Scene = (drawing, {palette}) => {
  const {random} = drawing
  drawing.rect(0, 0, WIDTH, HEIGHT, '#8fae6e')
  // Opens a group that has to be closed before the vignette, or that would be tilted as well. SVG
  // applies the list from the right: enlarge, shift, then turn around the point 400, 300. The
  // plain rectangle before it stays untilted and fills whatever the group leaves bare.
  drawing.add('<g transform="rotate(-14 400 300) translate(-90 -110) scale(1.22)">')
  // Rows repeat every 215: lots take 146, the road starts at 150 and ends at 202. Lots repeat
  // every 165 and are 155 wide, which leaves strips of 10 between them.
  for (const row of [0, 1, 2]) {
    drawing.rect(-60, row * 215 + 150, 960, 52, '#a5a39e')
    for (let dash = 0; dash < 22; dash++) drawing.rect(-50 + dash * 44, row * 215 + 174, 22, 3, '#f2eee2')
    for (const lot of [0, 1, 2, 3, 4]) {
      const [x, y] = [lot * 165 - 30, row * 215]
      drawing.rect(x, y, 155, 146, random.pick(['#9dbb74', '#8dae68', '#a7c07e']))
      // The middle lot is the marked plot. It covers the green just drawn and skips the house and
      // bushes.
      if (row === 1 && lot === 2) {
        drawing.rect(x, y, 155, 146, '#c9b68a', 'stroke="#e2462c" stroke-width="6" stroke-dasharray="16 8"')
        continue
      }
      const roof = random.pick(['#b5654a', '#8d8a86', '#c98d62', mix(palette.accentWall, '#8b7362', 0.5)])
      // Even the largest house stays inside its lot: it ends at 30 + 96 = 126 of 155 across and at
      // 24 + 92 = 116 of 146 down.
      const [left, top, width, height] = [x + 30, y + 24, random.between(76, 96), random.between(70, 92)]
      drawing.rect(left + 8, top + 9, width, height, '#20301b', 'opacity=".28"')
      // A lighter and a darker half meet in the middle and read as a ridged roof lit from one
      // side.
      drawing.rect(left, top, width, height / 2, lit(roof, 1.12))
      drawing.rect(left, top + height / 2, width, height / 2, lit(roof, 0.86))
      for (let bush = 0; bush < 3; bush++) {
        const [bx, by] = [x + random.between(10, 145), y + random.between(112, 138)]
        drawing.ellipse([bx + 4, by + 4], 13, 13, '#20301b', 'opacity=".25"')
        drawing.ellipse([bx, by], 13, 13, random.pick(['#5c8a4e', '#6d9a55', '#4f7d4a']))
      }
    }
  }
  drawing.add('</g>')
  paintVignette(drawing)
}
