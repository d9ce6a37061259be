/*
 * Paints four furnished rooms, each a function of a drawing and a mood. A scene picks its
 * proportions by chance, builds a Room from them, paints the shell, places the furniture and calls
 * finish last. Spots are [across, up, away from the viewer], so a z close to the depth is at the
 * back wall. The choices are drawn from drawing.random in call order, so adding or moving a draw
 * changes the ones after it. Where the window is in a side wall, living, dining and bedroom mirror
 * their layout by it.
 */
import {mix, type Palette} from './colors.ts'
import type {Drawing} from './Drawing.ts'
import {
  armchair,
  bed,
  build,
  cabinet,
  chair,
  floorLamp,
  lowTable,
  nightstand,
  pendant,
  picture,
  plant,
  rug,
  screen,
  shelves,
  sofa,
  table,
  vase,
} from './furniture.ts'
import type {Hour, Outlook} from './outside.ts'
import {Room} from './Room.ts'

export interface Mood {
  palette: Palette
  hour: Hour
  outlook: Outlook
  /** How many floors the building has. */
  floors: number
}

export type Scene = (drawing: Drawing, mood: Mood) => void

export const living: Scene = (drawing, {palette, hour, outlook}) => {
  const {random} = drawing
  const window = random.pick(['back', 'left', 'right'] as const)
  const width = random.between(4.6, 5.6)
  const depth = random.between(4.7, 5.4)
  const turn = window === 'left' ? -10 : window === 'right' ? 10 : random.between(-12, 12)
  const room = new Room(
    drawing,
    palette,
    {eye: [width * random.between(0.42, 0.58), 1.35, 0], turn, focus: 560},
    {width, depth, light: window, hour, outlook, accentWall: random.chance(0.4)},
  )
  room.paintShell()
  const middle = width / 2
  if (window === 'back') {
    // With the window at the back, chance mirrors the seating: 1 puts the sofa at the left wall
    // and the cabinet at the right. At width 5 the sofa's x is then 2.5 - 1.95 = 0.55 and the
    // cabinet's 2.5 + 2.25 = 4.75, so their distance from the wall stays the same at any width.
    const side = random.chance(0.5) ? 1 : -1
    rug(room, [middle, 0, depth * 0.5], 2.8, 2.2)
    // The turn is 3 at the left wall and 1 at the right, as for the cabinets; at the back wall it
    // is 0.
    sofa(room, [middle - side * (width / 2 - 0.55), 0, depth * 0.52], side > 0 ? 3 : 1, 3)
    lowTable(room, [middle, 0, depth * 0.5])
    cabinet(room, [middle + side * (width / 2 - 0.25), 0, depth * 0.5], side > 0 ? 1 : 3, 1.9, 0.45)
    plant(room, [middle + side * (width / 2 - 0.45), 0, depth - 0.5], 1.8)
    armchair(room, [middle + side * 0.3, 0, depth - 1], 0)
  } else {
    // Here side points away from the window: armchair and floor lamp go there, while the plant
    // goes to the window's wall, 0.45 from it.
    const side = window === 'left' ? 1 : -1
    // The back wall is at z = depth. The picture hangs 0.01 in front of it, so the two don't share
    // a plane.
    picture(room, [middle - 0.75, 1.35, depth - 0.01], 0.62, 0.8)
    picture(room, [middle + 0.1, 1.35, depth - 0.01], 0.62, 0.8)
    rug(room, [middle, 0, depth - 1.9], 3, 2)
    sofa(room, [middle, 0, depth - 0.62], 0, random.pick([2, 3]))
    lowTable(room, [middle, 0, depth - 2])
    armchair(room, [middle + side * 1.55, 0, depth - 2], side > 0 ? 3 : 1)
    floorLamp(room, [middle + side * 1.75, 0, depth - 0.5])
    plant(room, [middle - side * (width / 2 - 0.45), 0, depth - 0.5], 1.7)
  }
  pendant(room, [middle, 2.05, depth * 0.55], 0.2)
  room.finish()
}

export const dining: Scene = (drawing, {palette, hour, outlook}) => {
  const {random} = drawing
  const side = random.chance(0.5) ? 'left' : 'right'
  // The eye stands off centre, away from the window (2.9 of 4.8 when that is on the left), and 0.2
  // before the front edge at z 0.
  const room = new Room(
    drawing,
    palette,
    {eye: [side === 'left' ? 2.9 : 1.9, 1.5, -0.2], turn: side === 'left' ? -9 : 9, focus: 500},
    {width: 4.8, depth: 4.8, light: side, hour, outlook, accentWall: random.chance(0.5)},
  )
  room.paintShell()
  picture(room, [1.5, 1.25, 4.79], 1.8, 0.95)
  rug(room, [2.4, 0, 2.9], 3, 2.2)
  // The rows stand 0.65 behind and before the table's centre at z 2.9; move all three together.
  for (const x of [1.75, 2.4, 3.05]) {
    chair(room, [x, 0, 3.55], 0)
    chair(room, [x, 0, 2.25], 2)
  }
  table(room, [2.4, 0, 2.9], 2.1, 0.95)
  // The things on the table share one put, whose spot at z 2.6 lies between the table's 2.9 and
  // the near chairs' 2.25. Keep it between them when moving either.
  room.put([2.4, 0, 2.6], () => {
    vase(room, [2.4, 0.76, 2.9], 0.9)
    // Plates lie before the two outer chairs of the near row. Ellipses are in pixels, so the sizes
    // in room units are multiplied by the scale at the plate.
    for (const x of [1.75, 3.05]) {
      const [px, py] = room.point([x, 0.76, 2.66])
      const scale = room.scale([x, 0.76, 2.66])
      drawing.ellipse([px, py], scale * 0.14, scale * 0.05, '#f7f3ea')
      drawing.ellipse([px, py - 1], scale * 0.09, scale * 0.03, mix('#f7f3ea', palette.accentWall, 0.3))
    }
  })
  for (const x of [1.85, 2.4, 2.95]) pendant(room, [x, 1.85, 2.9], 0.13)
  cabinet(room, [side === 'left' ? 4.55 : 0.25, 0, 3], side === 'left' ? 1 : 3, 1.8, 0.85)
  plant(room, [side === 'left' ? 4.3 : 0.5, 0, 4.35], 1.6)
  room.finish()
}

export const bedroom: Scene = (drawing, {palette, hour, outlook}) => {
  const {random} = drawing
  const side = random.chance(0.5) ? 'left' : 'right'
  const width = random.between(3.9, 4.6)
  // The axis of the bed lies 0.2 off the middle, away from the window. Rug, pictures, nightstands
  // and pendant are placed from it as well.
  const middle = width / 2 + (side === 'left' ? 0.2 : -0.2)
  const room = new Room(
    drawing,
    palette,
    {eye: [width * (side === 'left' ? 0.62 : 0.38), 1.5, -0.2], turn: side === 'left' ? -9 : 9, focus: 530},
    {width, depth: 4.4, light: side, hour, outlook, accentWall: true},
  )
  room.paintShell()
  rug(room, [middle, 0, 2.3], 2.7, 1.9)
  const above = random.chance(0.5)
  // One wide picture or two narrow ones, centred on the bed either way: the pair spans -0.72 to
  // -0.16 and 0.16 to 0.72 around the axis.
  if (above) picture(room, [middle - 0.7, 1.5, 4.39], 1.4, 0.62)
  else for (const x of [middle - 0.72, middle + 0.16]) picture(room, [x, 1.45, 4.39], 0.56, 0.7)
  bed(room, [middle, 0, 3.2], random.between(1.6, 1.85))
  nightstand(room, [middle - 1.3, 0, 4.05])
  nightstand(room, [middle + 1.3, 0, 4.05])
  plant(room, [side === 'left' ? width - 0.4 : 0.4, 0, 2.6], 1.4)
  pendant(room, [middle, 2.2, 2.9], 0.17)
  room.finish()
}

export const study: Scene = (drawing, {palette, hour, outlook}) => {
  const {random} = drawing
  const room = new Room(
    drawing,
    palette,
    {eye: [1.9, 1.45, -0.1], turn: random.between(-8, 8), focus: 520},
    {width: 3.8, depth: 3.6, light: random.pick(['left', 'right'] as const), hour, outlook, accentWall: true},
  )
  room.paintShell()
  rug(room, [1.9, 0, 2.1], 2.2, 1.5)
  table(room, [1.6, 0, 3.15], 1.6, 0.66)
  screen(room, [1.6, 0.82, 3.3], 0, 0.75)
  // As in dining, the spot at z 2.8 lies between the table's 3.15 and the chair's 2.45.
  room.put([1.6, 0, 2.8], () => {
    build(room, [1.55, 0.755, 3], 0, [{at: [-0.22, 0, -0.07], size: [0.44, 0.015, 0.14], color: '#e9e6df'}])
    vase(room, [2.2, 0.755, 3.2], 0.6)
  })
  chair(room, [1.6, 0, 2.45], 2)
  shelves(room, [3.1, 0, 3.4], 1, 2)
  picture(room, [1.2, 1.55, 3.59], 0.85, 0.6)
  plant(room, [0.45, 0, 3.2], 1.3)
  room.finish()
}
