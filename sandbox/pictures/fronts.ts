/*
 * Paints four street scenes: a house, a tower block, a row of shops and a storage hall. A scene
 * sets up a camera in a Space, then lays down sky and ground, buildings, road and planting, and
 * ends with the vignette. Nothing here sorts by depth: whatever is painted later covers what is
 * already there, so the order of the calls is part of the picture. The buildings face the camera
 * from around z = 0, and the eye stands at a negative z.
 */
import {gabledHouse, glass, modernHouse, tower} from './buildings.ts'
import {lit, mix} from './colors.ts'
import type {Scene} from './interiors.ts'
import {car, ground, lawn, palm, shrub, sky, tree, treeLine} from './nature.ts'
import {paintVignette} from './Room.ts'
import {Space, type Spot, sunlight} from './Space.ts'

// What stands on the street, seen from across it.

const carColors = ['#c9ccce', '#3a4a57', '#a33b32', '#f1f0ec']

/**
 * The pale strip starts where the asphalt ends, on the side away from the camera. With z = -12.6
 * and depth 4 the asphalt ends at -8.6 and the strip at -8.1, just short of the lawn at -8.
 */
function road(space: Space, z: number, depth: number) {
  const {drawing} = space
  const strip = (from: number, to: number): Spot[] => [
    [-60, 0, from],
    [60, 0, from],
    [60, 0, to],
    [-60, 0, to],
  ]
  drawing.polygon(
    space.points(strip(z, z + depth)),
    drawing.gradient([
      [0, '#a9a7a3'],
      [1, '#84827e'],
    ]),
  )
  drawing.polygon(space.points(strip(z + depth, z + depth + 0.5)), '#d9d5cc')
}

export const house: Scene = (drawing, {palette, hour}) => {
  const {random} = drawing
  // Drawn once and reused, because the drive, the building, the car and the shrubs must agree on
  // it.
  const isModern = random.chance(0.55)
  const lens = {eye: [random.between(-4, -2), 1.75, -16] as Spot, turn: random.between(9, 12), focus: 740, horizon: 378}
  const space = new Space(drawing, lens, sunlight, 0.74)
  sky(space, hour)
  treeLine(space, 48)
  ground(space, '#93b06c')
  tree(space, [-9, 0, 14], 9)
  tree(space, [11, 0, 13], 8, '#6f9750')
  road(space, -12.6, 4)
  lawn(space, [
    [-12, 0, -8],
    [-12, 0, 1],
    [12, 0, 1],
    [12, 0, -8],
  ])
  // The modern drive runs on to z = 3, past the house front, because the car is parked at z = 1.2;
  // the other is a path that narrows from 2.2 to 1.8 and stops at z = 0.
  const drive: Spot[] = isModern
    ? [
        [1.2, 0, -12],
        [6.4, 0, -12],
        [6.4, 0, 3],
        [1.2, 0, 3],
      ]
    : [
        [-1.1, 0, -12],
        [1.1, 0, -12],
        [0.9, 0, 0],
        [-0.9, 0, 0],
      ]
  drawing.polygon(
    space.points(drive),
    drawing.gradient([
      [0, '#d8d1c4'],
      [1, '#c3baab'],
    ]),
  )
  // The car follows the house in paint order; the other way round, the house could cover it.
  if (isModern) {
    modernHouse(space, [-6, 0, 0], palette, hour)
    car(space, [3.8, 0, 1.2], random.pick(carColors))
  } else gabledHouse(space, [-5.5, 0, 0], palette, hour)
  // The three shrubs on the right drop out for the modern house, since x = 2.8 to 5.2 lies inside
  // its drive of 1.2 to 6.4.
  for (const x of [-7.4, -6.2, -4.4, ...(isModern ? [] : [2.8, 4, 5.2])]) shrub(space, [x, 0, -0.7], random.between(0.8, 1.2))
  if (random.chance(0.6)) palm(space, [-7.6, 0, -3], 6.4)
  else tree(space, [-7.8, 0, -2.6], 5.4)
  shrub(space, [6.9, 0, -4], 1.1)
  paintVignette(drawing)
}

export const highrise: Scene = (drawing, {palette, hour, floors}) => {
  const {random} = drawing
  // The clamp also bounds the camera distance: 3 floors count as 8 and give 35.6, 60 count as 42
  // and give 127.4.
  const tall = Math.max(8, Math.min(42, floors))
  // Far enough away for the whole height.
  const away = 14 + tall * 2.7
  // Mirrors the whole view: eye, turn, sunlight and neighbour follow this one choice. The
  // neighbour is 24 wide, so the mirror of 22 to 46 starts at -46.
  const left = random.chance(0.5)
  const lens = {eye: [left ? -14 : 14, 2, -away] as Spot, turn: left ? 9 : -9, focus: 560, horizon: 500}
  const space = new Space(drawing, lens, left ? [-0.4, 0.7, -0.7] : [0.4, 0.7, -0.7], 0.78)
  sky(space, hour)
  treeLine(space, 40)
  ground(space, '#8fae6e')
  // Both numbers scale with the camera distance, so the road keeps its place in the view whatever
  // the height. At 10 floors the distance is 41 and the road starts near z = -27.1.
  road(space, -away * 0.66, away * 0.13)
  if (random.chance(0.6)) tower(space, [left ? 22 : -46, 0, 20], [24, 14], Math.round(tall * random.between(0.75, 1.05)), palette, hour)
  tower(space, [-13, 0, 0], [26, 16], tall, palette, hour)
  space.box({at: [-16, 0, -5], size: [32, 4.4, 5], color: mix(palette.wall, '#ffffff', 0.3)})
  glass(
    space,
    [
      [-14.5, 0.6, -5.05],
      [14.5, 0.6, -5.05],
      [14.5, 3.7, -5.05],
      [-14.5, 3.7, -5.05],
    ],
    hour,
    hour === 'evening',
  )
  space.box({at: [-4, 3.6, -9], size: [8, 0.4, 4.4], color: palette.wood})
  // Row 4 lands at x = -0.4 and is skipped, which keeps the canopy between -4 and 4 clear. Of the
  // rest, rows 1 and 7 become palms.
  for (let row = 0; row < 9; row++) {
    const x = -26 + row * 6.4
    if (Math.abs(x) > 4) (row % 3 === 1 ? palm : tree)(space, [x, 0, -9 - (row % 2) * 2], random.between(5, 7.5))
  }
  paintVignette(drawing)
}

export const shopfront: Scene = (drawing, {palette, hour}) => {
  const {random} = drawing
  const space = new Space(drawing, {eye: [-5, 1.7, -12], turn: 15, focus: 720, horizon: 400}, sunlight, 0.78)
  sky(space, hour)
  ground(space, '#a8a49c')
  // Goes from right to left, so to the right of the camera a nearer shop is painted over the edge
  // of the one beyond it.
  for (let unit = 4; unit >= -2; unit--) {
    const x = unit * 5.2
    const wall =
      unit === 0 ? mix(palette.accentWall, '#ffffff', 0.15) : random.pick(['#e8dcc6', '#cfd8d4', '#e3c9b5', '#d6d3e0', '#f0e6d2'])
    space.box({at: [x, 0, 0], size: [5.1, 7.4, 10], color: wall})
    for (const wx of [0.5, 2, 3.5]) {
      const pane: [Spot, Spot, Spot, Spot] = [
        [x + wx, 4.5, -0.02],
        [x + wx + 1.05, 4.5, -0.02],
        [x + wx + 1.05, 6.5, -0.02],
        [x + wx, 6.5, -0.02],
      ]
      glass(space, pane, hour, hour === 'evening' && random.chance(0.4), '#fbf7ef')
    }
    space.box({at: [x - 0.02, 7.3, -0.25], size: [5.15, 0.3, 0.4], color: '#fbf7ef'})
    glass(
      space,
      [
        [x + 0.4, 0.5, 0.01],
        [x + 3.3, 0.5, 0.01],
        [x + 3.3, 2.9, 0.01],
        [x + 0.4, 2.9, 0.01],
      ],
      hour,
      true,
    )
    space.box({at: [x + 3.7, 0, -0.04], size: [1, 2.6, 0.05], color: palette.wood})
    const awning = unit === 0 ? palette.accent : random.pick(['#7c8f7a', '#b9684b', '#4e6b7a'])
    // Slopes from 3.9 at the wall down to 3.3 at 1.7 units out over the pavement.
    space.face(
      [
        [x + 0.1, 3.3, -1.7],
        [x + 5, 3.3, -1.7],
        [x + 5, 3.9, 0],
        [x + 0.1, 3.9, 0],
      ],
      awning,
    )
  }
  const pavement: Spot[] = [
    [-30, 0, -3.4],
    [40, 0, -3.4],
    [40, 0, 0],
    [-30, 0, 0],
  ]
  drawing.polygon(
    space.points(pavement),
    drawing.gradient([
      [0, '#d9d2c6'],
      [1, '#c7bfb1'],
    ]),
  )
  // The strip beyond the asphalt covers z = -3.8 to -3.3 and so overlaps the pavement edge at
  // -3.4, leaving no gap.
  road(space, -11.8, 8)
  car(space, [9, 0, -5.4], random.pick(carColors))
  tree(space, [11.4, 0, -2.4], 5)
  paintVignette(drawing)
}

export const depot: Scene = (drawing, {palette, hour}) => {
  const space = new Space(drawing, {eye: [-9, 1.8, -20], turn: 16, focus: 700, horizon: 390}, sunlight, 0.78)
  sky(space, hour)
  treeLine(space, 30)
  ground(space, '#aaa79f')
  space.box({at: [-9, 0, 0], size: [26, 9, 20], color: mix('#dfe1e0', palette.wall, 0.3)})
  space.box({at: [-9.1, 7.2, -0.1], size: [26.2, 0.9, 0.1], color: palette.accent})
  for (const x of [-7, -0.6, 5.8, 12.2]) {
    space.box({at: [x, 0, -0.08], size: [4.2, 4.6, 0.08], color: lit('#8f979b', 1)})
    // Eight lines from 0.5 to 4 stay below the door's top at 4.6, and they lie 0.02 in front of
    // its face.
    for (let slat = 1; slat < 9; slat++) {
      drawing.line([space.point([x, slat * 0.5, -0.1]), space.point([x + 4.2, slat * 0.5, -0.1])], '#6e767a', 1)
    }
  }
  road(space, -15, 9)
  car(space, [1.4, 0, -4], '#f1f0ec')
  tree(space, [-13, 0, -2], 7)
  paintVignette(drawing)
}
