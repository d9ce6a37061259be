/*
 * Draws a kitchen and a bathroom as scenes for a drawing. Both toss for the side the light comes
 * from, and the camera and the large pieces take mirrored places from that side. After that a Room
 * is built, its shell painted, the pieces put in and the room finished, in that order. Positions
 * run across, up and away from the viewer; a box is given by its low corner and its size. What
 * boxes can't show, such as a tap or a bowl, is drawn flat, with lengths multiplied by the room's
 * scale at that spot.
 */
import {lit, mix} from './colors.ts'
import type {Flat} from './Drawing.ts'
import {build, chair, pendant, plant, vase} from './furniture.ts'
import type {Scene} from './interiors.ts'
import {Room} from './Room.ts'
import type {Box, Spot} from './Space.ts'

export const kitchen: Scene = (drawing, {palette, hour, outlook}) => {
  const {random} = drawing
  // The eye mirrors with the side too: 2.6 from the left equals 4.4 - 1.8, so a change of width
  // needs new eye values as well.
  const side = random.chance(0.5) ? 'left' : 'right'
  const width = 4.4
  const depth = 4.2
  const fronts = random.pick(['#f3f0ea', palette.soft, mix(palette.accentWall, '#ffffff', 0.15), palette.wood])
  const room = new Room(
    drawing,
    palette,
    {eye: [side === 'left' ? 2.6 : 1.8, 1.55, -0.3], turn: side === 'left' ? -6 : 6, focus: 540},
    {
      width,
      depth,
      light: side,
      hour,
      outlook,
      floor: random.chance(0.5) ? 'tiles' : 'planks',
      curtains: false,
      opening: {from: 1.2, to: 3.4, sill: 1, top: 2.3},
    },
  )
  room.paintShell()
  const back = depth - 0.3
  // The fridge stands against the wall opposite the light. Its boxes reach 0.42 to either side, so
  // a centre 0.45 from the wall leaves 0.03 free.
  const fridge = side === 'left' ? width - 0.45 : 0.45
  // The cupboards take what the fridge leaves. With light from the left they go from 0.05 to 3.5
  // and the fridge begins at 3.53; from the right they go from 0.9 to 4.35. The run is 3.45 long
  // either way.
  const [from, to] = side === 'left' ? [0.05, width - 0.9] : [0.9, width - 0.05]
  const run = to - from
  const middle = (from + to) / 2

  room.put([middle, 0, depth], () => {
    // Splashback
    const tiles: [Spot, Spot, Spot, Spot] = [
      [from, 0.9, depth - 0.01],
      [to, 0.9, depth - 0.01],
      [to, 1.5, depth - 0.01],
      [from, 1.5, depth - 0.01],
    ]
    // Here place takes fractions of the quad, from 0 to 1 along and up, so the joints follow the
    // perspective without being projected one by one.
    room.onto(tiles, place => {
      drawing.polygon(
        room.points(tiles),
        drawing.gradient([
          [0, lit(palette.stone, 0.9)],
          [1, lit(palette.stone, 1.06)],
        ]),
      )
      // Only inner joints are drawn: 5 lines make 6 rows, and 21 lines make 22 columns. The outer
      // edges at 0 and 1 are left out.
      const joints = [
        ...[1, 2, 3, 4, 5].map((row): [Flat, Flat] => [place(0, row / 6), place(1, row / 6)]),
        ...Array.from({length: 21}, (_, column): [Flat, Flat] => [place((column + 1) / 22, 0), place((column + 1) / 22, 1)]),
      ]
      drawing.strokes(joints, '#8d857a', 0.7, 0.35)
    })
    const doors = 6
    const part = run / doors
    // Six doors of 0.575 each give three boxes: a lower front, its handle and a wall cupboard. The
    // 0.01 taken off at both ends leaves a gap of 0.02 between neighbours. The handle starts a
    // fifth in and is three fifths wide, which centres it.
    const cupboards = Array.from({length: doors}, (_, door): Box[] => [
      {at: [from + door * part + 0.01, 0.12, back - 0.3], size: [part - 0.02, 0.74, 0.56], color: lit(fronts, 0.97)},
      {at: [from + door * part + part * 0.2, 0.8, back - 0.32], size: [part * 0.6, 0.012, 0.015], color: palette.metal},
      {
        at: [from + door * part + 0.01, 1.5, back + 0.02],
        size: [part - 0.02, 0.78, 0.27],
        color: door === 2 || door === 3 ? lit(palette.wood, 1) : fronts,
      },
    ]).flat()
    // These boxes already hold room positions, hence the zero origin; the other pieces are built
    // around their own spot. The worktop ends at 0.87 + 0.04 = 0.91, the height at which the tap,
    // the vase and the small box are set, so these must move together.
    build(room, [0, 0, 0], 0, [
      {at: [from, 0, back - 0.24], size: [run, 0.12, 0.5], color: lit(fronts, 0.45)},
      ...cupboards,
      {at: [from - 0.01, 0.87, back - 0.33], size: [run + 0.02, 0.04, 0.62], color: palette.stone},
      // The oven below the hob, the hood above.
      {at: [from + 2 * part + 0.06, 0.2, back - 0.315], size: [part * 1.2, 0.52, 0.02], color: '#1d1f21'},
      {at: [from + 2 * part + 0.06, 0.912, back - 0.24], size: [part * 1.3, 0.01, 0.44], color: '#202224'},
    ])
    const tap: Spot = [from + part * 4.6, 0.91, back + 0.1]
    const [x, y] = room.point(tap)
    const scale = room.scale(tap)
    // Upwards is negative in SVG. At a scale of 100 the line rises 26, arches 16 to the side and
    // drops 6 at the spout.
    drawing.add(
      `<path d="M${x.toFixed(0)} ${y.toFixed(0)}v${(-scale * 0.26).toFixed(1)}q${(scale * 0.08).toFixed(1)} ${(-scale * 0.12).toFixed(1)} ${(scale * 0.16).toFixed(1)} 0v${(scale * 0.06).toFixed(1)}" fill="none" stroke="${mix(palette.metal, '#c9c9c9', 0.5)}" stroke-width="${(scale * 0.028).toFixed(1)}"/>`,
    )
    vase(room, [from + part * 0.6, 0.91, back], 0.7)
    build(room, [from + part * 5.5, 0.91, back], 0, [{at: [-0.1, 0, -0.08], size: [0.2, 0.18, 0.14], color: palette.accent, soft: 0.02}])
  })
  room.put([fridge, 0, back], () => {
    room.shadow([fridge, 0, back - 0.1], 0.9, 0.7, 0.24)
    const steel = mix('#c8cacb', palette.wall, 0.25)
    // The lower door ends at 0.94 and the upper begins at 0.96, which leaves a visible seam. The
    // top, at 2.28, is level with the wall cupboards (1.5 + 0.78). The handles sit on the edge
    // towards the cupboards.
    build(room, [fridge, 0, back], 0, [
      {at: [-0.42, 0.04, -0.36], size: [0.84, 0.9, 0.64], color: lit(steel, 0.98), soft: 0.01},
      {at: [-0.42, 0.96, -0.36], size: [0.84, 1.32, 0.64], color: steel, soft: 0.01},
      {at: [side === 'left' ? -0.36 : 0.33, 1.1, -0.39], size: [0.03, 0.7, 0.03], color: '#8b8e90'},
      {at: [side === 'left' ? -0.36 : 0.33, 0.5, -0.39], size: [0.03, 0.36, 0.03], color: '#8b8e90'},
    ])
  })
  if (random.chance(0.75)) {
    const island: Spot = [width / 2, 0, 2.15]
    room.put(island, () => {
      room.shadow(island, 2.1, 1, 0.3)
      build(room, island, 0, [
        {at: [-0.95, 0.05, -0.32], size: [1.9, 0.83, 0.7], color: mix(fronts, palette.wood, 0.35)},
        {at: [-1.02, 0.88, -0.42], size: [2.04, 0.05, 0.86], color: lit(palette.stone, 1.04), soft: 0.012},
      ])
      const bowl: Spot = [island[0] + 0.45, 0.93, island[2]]
      const [x, y] = room.point(bowl)
      const scale = room.scale(bowl)
      // Fruit comes before the bowl, because later shapes cover earlier ones and the bowl must
      // hide the lower part of each.
      for (const [dx, color] of [
        [-0.06, '#d9822b'],
        [0.05, '#c8442e'],
        [0, '#e0b03a'],
      ] as const)
        drawing.ellipse([x + dx * scale, y - scale * 0.1], scale * 0.05, scale * 0.05, color)
      drawing.add(
        `<path d="M${(x - scale * 0.16).toFixed(1)} ${(y - scale * 0.09).toFixed(1)}h${(scale * 0.32).toFixed(1)}q${(-scale * 0.04).toFixed(1)} ${(scale * 0.11).toFixed(1)} ${(-scale * 0.16).toFixed(1)} ${(scale * 0.11).toFixed(1)}t${(-scale * 0.16).toFixed(1)} ${(-scale * 0.11).toFixed(1)}" fill="${palette.softer}"/>`,
      )
    })
    for (const x of [-0.5, 0.5]) pendant(room, [width / 2 + x, 1.95, 2.15], 0.13)
    for (const x of [-0.55, 0.1]) chair(room, [width / 2 + x, 0.24, 1.55], 2, palette.soft)
  } else plant(room, [side === 'left' ? width - 0.4 : 0.4, 0, 2.4], 1.4)
  room.finish()
}

export const bathroom: Scene = (drawing, {palette, hour, outlook}) => {
  const {random} = drawing
  const side = random.chance(0.5) ? 'left' : 'right'
  const width = 2.9
  const depth = 3.1
  const tile = random.pick([palette.stone, mix(palette.accentWall, '#ffffff', 0.35), '#e9e6e0'])
  // The tile colour replaces the wall colour in a copy, so the caller's palette keeps its own.
  const room = new Room(
    drawing,
    {...palette, wall: tile},
    {eye: [side === 'left' ? 1.55 : 1.35, 1.55, -0.5], turn: side === 'left' ? -7 : 7, focus: 560},
    {width, depth, light: side, hour, outlook, floor: 'tiles', curtains: false, opening: {from: 1.3, to: 2.5, sill: 1.3, top: 2.3}},
  )
  room.paintShell()
  const wall: [Spot, Spot, Spot, Spot] = [
    [0, 0, depth],
    [width, 0, depth],
    [width, 2.75, depth],
    [0, 2.75, depth],
  ]
  room.onto(wall, place => {
    // Eight lines make nine rows and four make five columns, again without the outer edges: tiles
    // of 0.58 by about 0.31.
    for (let row = 1; row < 9; row++) drawing.line([place(0, row / 9), place(1, row / 9)], '#ffffff', 1, 'opacity=".35"')
    for (let column = 1; column < 5; column++) drawing.line([place(column / 5, 0), place(column / 5, 1)], '#ffffff', 1, 'opacity=".35"')
  })
  // Both places mirror within the width of 2.9. The washstand's nearest edge is 0.62 from its
  // centre, at 1.18 for light from the left, just clear of the shower glass at 1.1.
  const vanity = side === 'left' ? 1.8 : 1.1
  const shower = side === 'left' ? 0.55 : width - 0.55
  const white = '#fbfaf7'
  room.put([vanity, 0, depth], () => {
    const glass: [Spot, Spot, Spot, Spot] = [
      [vanity - 0.55, 1.15, depth - 0.02],
      [vanity + 0.55, 1.15, depth - 0.02],
      [vanity + 0.55, 2.1, depth - 0.02],
      [vanity - 0.55, 2.1, depth - 0.02],
    ]
    const frame = room.points(glass)
    drawing.polygon(
      frame,
      drawing.gradient(
        [
          [0, '#e9f1f2'],
          [0.5, '#cfdcdf'],
          [1, '#b9c9cc'],
        ],
        [0, 0, 1, 1],
      ),
      `stroke="${palette.metal}" stroke-width="3"`,
    )
    const [x, y] = room.point([vanity, 2.2, depth])
    // The glow has a fixed size in the picture, not one scaled by depth, and fades to nothing at
    // its rim. It lies over the mirror because it is drawn after it.
    drawing.ellipse(
      [x, y],
      150,
      60,
      drawing.glow([
        [0, '#ffeec2', 0.7],
        [1, '#ffeec2', 0],
      ]),
    )
    build(room, [vanity, 0, depth - 0.28], 0, [
      {at: [-0.6, 0.42, -0.24], size: [1.2, 0.38, 0.5], color: palette.wood, soft: 0.01},
      {at: [-0.58, 0.6, -0.255], size: [1.16, 0.012, 0.015], color: lit(palette.wood, 0.5)},
      {at: [-0.62, 0.8, -0.26], size: [1.24, 0.05, 0.53], color: white, soft: 0.01},
      {at: [-0.26, 0.85, -0.16], size: [0.52, 0.13, 0.36], color: white, soft: 0.05},
      {at: [-0.015, 0.85, 0.18], size: [0.03, 0.3, 0.03], color: palette.metal},
      {at: [-0.015, 1.13, 0.02], size: [0.03, 0.025, 0.18], color: palette.metal},
    ])
    vase(room, [vanity + 0.45, 0.85, depth - 0.25], 0.6)
    build(room, [vanity - 0.45, 0.5, depth - 0.54], 0, [
      {at: [-0.12, -0.12, 0], size: [0.24, 0.3, 0.03], color: palette.accent, soft: 0.01},
    ])
  })
  const seat: Spot = [side === 'left' ? width - 0.42 : 0.42, 0, 2]
  room.put(seat, () => {
    room.shadow(seat, 0.7, 0.5, 0.22)
    // The tall box at the back has to meet the side wall, so the turn changes with the wall: 1 on
    // the right, 3 on the left.
    build(room, seat, side === 'left' ? 1 : 3, [
      {at: [-0.16, 0.05, -0.3], size: [0.32, 0.32, 0.5], color: white, soft: 0.07},
      {at: [-0.19, 0.36, -0.34], size: [0.38, 0.05, 0.5], color: lit(white, 0.97), soft: 0.02},
      {at: [-0.2, 0.36, 0.14], size: [0.4, 0.42, 0.17], color: white, soft: 0.04},
    ])
  })
  room.put([shower, 0, 2.3], () => {
    const edge = side === 'left' ? 1.1 : width - 1.1
    const head: Spot = [shower, 2.1, 2.75]
    const [x, y] = room.point(head)
    const scale = room.scale(head)
    drawing.line(
      [room.point([shower, 1, 3.05]), room.point([shower, 2.16, 3.05]), [x, y - 4]],
      mix(palette.metal, '#bfc3c5', 0.4),
      scale * 0.022,
    )
    drawing.ellipse([x, y], scale * 0.13, scale * 0.035, mix(palette.metal, '#bfc3c5', 0.5))
    const pane: Spot[] = [
      [edge, 0.04, 1.75],
      [edge, 0.04, depth],
      [edge, 2.05, depth],
      [edge, 2.05, 1.75],
    ]
    // The glass comes last in this group: it is translucent, and the pipe and the shower head
    // should show through it.
    drawing.polygon(
      room.points(pane),
      drawing.gradient(
        [
          [0, '#ffffff', 0.36],
          [0.5, '#dcebee', 0.16],
          [1, '#ffffff', 0.3],
        ],
        [0, 0, 1, 1],
      ),
      `stroke="${mix(palette.metal, '#9aa1a4', 0.5)}" stroke-width="2.4"`,
    )
  })
  room.finish()
}
