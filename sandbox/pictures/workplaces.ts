/*
 * Draws five larger interiors: rows of desks, a table with chairs, a counter with small tables, a
 * line of exercise machines and a hall with shelving. Each scene builds a Room, paints its shell,
 * furnishes it and finishes it, in that order. Layouts are fixed numbers that fit the width and
 * depth given to that Room, so a new size means moving the furniture too. Chance touches the
 * camera's turn, in most scenes the side of the light, and the goods in the hall. Ready pieces
 * come from the furniture helpers; others are built from boxes around a spot.
 */
import {mix} from './colors.ts'
import {build, chair, pendant, picture, plant, rug, screen, table} from './furniture.ts'
import type {Scene} from './interiors.ts'
import {Room} from './Room.ts'
import type {Box, Spot} from './Space.ts'

export const office: Scene = (drawing, {palette, hour, outlook}) => {
  const {random} = drawing
  const room = new Room(
    drawing,
    {...palette, floor: mix(palette.accentWall, '#6f7478', 0.55)},
    {eye: [3.4, 1.6, -0.6], turn: random.between(-7, 7), focus: 500},
    {width: 7, depth: 7.4, height: 3, light: random.pick(['back', 'left', 'right'] as const), hour, outlook, curtains: false},
  )
  room.paintShell()
  // Six tables with two seats each. Tables 2.3 wide around 1.7 and 5.2 leave an aisle from 2.85 to
  // 4.05; its middle, 3.45, is where the lamps and the plant go.
  for (const z of [2.4, 4.3, 6.1]) {
    for (const x of [1.7, 5.2]) {
      table(room, [x, 0, z], 2.3, 0.75, '#ece8e0')
      // Seen from the middle of the table, the screen stands 0.12 behind and the chair 0.65 in
      // front, so both share one seat position.
      for (const seat of [x - 0.55, x + 0.55]) {
        screen(room, [seat, 0.84, z + 0.12], 0, 0.56)
        chair(room, [seat, 0, z - 0.65], 2, mix(palette.soft, '#2d3236', 0.35))
      }
    }
  }
  for (const z of [2.8, 5.2]) pendant(room, [3.45, 2.35, z], 0.22)
  plant(room, [3.45, 0, 6.5], 1.7)
  room.finish()
}

export const meeting: Scene = (drawing, {palette, hour, outlook}) => {
  const {random} = drawing
  const room = new Room(
    drawing,
    palette,
    {eye: [2.4, 1.6, -0.5], turn: random.between(-8, 8), focus: 520},
    {width: 4.8, depth: 5.2, light: random.pick(['left', 'right'] as const), hour, outlook, curtains: false, accentWall: true},
  )
  room.paintShell()
  screen(room, [2.4, 1.15, 5.15], 0, 1.8)
  // The chairs stand 0.95 to either side of the table's middle at 2.4, outside its edges at 1.775
  // and 3.025. Turn 3 goes with the left side and turn 1 with the right.
  for (const z of [2.3, 3, 3.7]) {
    chair(room, [1.45, 0, z], 3, palette.metal)
    chair(room, [3.35, 0, z], 1, palette.metal)
  }
  table(room, [2.4, 0, 3], 1.25, 2.5)
  pendant(room, [2.4, 2.05, 3], 0.24)
  plant(room, [0.5, 0, 4.7], 1.6)
  room.finish()
}

export const shop: Scene = (drawing, {palette, hour, outlook}) => {
  const {random} = drawing
  const room = new Room(
    drawing,
    palette,
    {eye: [2.6, 1.6, -0.5], turn: random.between(-8, 8), focus: 500},
    {
      width: 5.2,
      depth: 7,
      height: 3.2,
      light: random.pick(['left', 'right'] as const),
      hour,
      outlook,
      floor: 'tiles',
      curtains: false,
      accentWall: true,
    },
  )
  room.paintShell()
  // Hung 0.01 in front of the back wall at 7, so that the two don't share a plane.
  picture(room, [1.9, 1.5, 6.99], 1.4, 0.9)
  const counter: Spot = [2.6, 0, 5.6]
  room.put(counter, () => {
    room.shadow(counter, 2.4, 0.8)
    // The top juts out 0.05 on all four sides: it starts 0.05 earlier and is 0.1 longer both ways.
    build(room, counter, 0, [
      {at: [-1.1, 0, -0.3], size: [2.2, 1, 0.6], color: palette.wood},
      {at: [-1.15, 1, -0.35], size: [2.3, 0.05, 0.7], color: palette.stone},
    ])
  })
  for (const z of [2.2, 3.6]) {
    for (const x of [1.1, 4.1]) {
      table(room, [x, 0, z], 0.8, 0.8)
      chair(room, [x - 0.65, 0, z], 3)
      chair(room, [x + 0.65, 0, z], 1)
    }
  }
  for (const x of [1.8, 2.6, 3.4]) pendant(room, [x, 2.2, 5.5], 0.15)
  plant(room, [0.5, 0, 6.4], 1.7)
  room.finish()
}

export const gym: Scene = (drawing, {palette, hour, outlook}) => {
  const {random} = drawing
  const room = new Room(
    drawing,
    palette,
    {eye: [3, 1.55, -0.4], turn: random.between(-8, 8), focus: 500},
    {width: 6, depth: 5.6, height: 3, light: 'back', hour, outlook, curtains: false},
  )
  room.paintShell()
  for (const x of [1.1, 2.5, 3.9]) {
    const spot: Spot = [x, 0, 4.1]
    room.put(spot, () => {
      room.shadow(spot, 1, 1.9)
      // Pairs look uneven because a box is placed by its low corner: posts 0.05 wide at -0.4 and
      // 0.35 cover -0.4 to -0.35 and 0.35 to 0.4, which is symmetrical.
      build(room, spot, 0, [
        {at: [-0.36, 0.06, -0.8], size: [0.72, 0.12, 1.7], color: '#2c2f31', soft: 0.02},
        {at: [-0.4, 0.16, 0.62], size: [0.05, 1.15, 0.05], color: '#85898c'},
        {at: [0.35, 0.16, 0.62], size: [0.05, 1.15, 0.05], color: '#85898c'},
        {at: [-0.38, 1.2, 0.52], size: [0.76, 0.34, 0.06], color: '#1f2123', soft: 0.02},
        {at: [-0.42, 0.95, 0.06], size: [0.05, 0.04, 0.6], color: '#85898c'},
        {at: [0.37, 0.95, 0.06], size: [0.05, 0.04, 0.6], color: '#85898c'},
      ])
    })
  }
  const rack: Spot = [5.3, 0, 3]
  room.put(rack, () => {
    // Three boards with five pairs each make 30 boxes. The weights start 0.01 above their board:
    // 0.3 + 0.04 thick gives 0.34, and the weight is at 0.35. The heights here and those of the
    // boards below must change together.
    const weights = [0.35, 0.75, 1.15].flatMap((y): Box[] =>
      [-0.8, -0.45, -0.1, 0.25, 0.6].flatMap((x): Box[] => [
        {at: [x, y, -0.12], size: [0.09, 0.13, 0.13], color: '#2a2c2e', soft: 0.02},
        {at: [x + 0.16, y, -0.12], size: [0.09, 0.13, 0.13], color: '#2a2c2e', soft: 0.02},
      ]),
    )
    build(room, rack, 1, [
      ...[0.3, 0.7, 1.1].map((y): Box => ({at: [-0.9, y, -0.2], size: [1.8, 0.04, 0.34], color: '#8d9194'})),
      ...weights,
    ])
  })
  rug(room, [1.6, 0, 1.9], 1.9, 0.75)
  room.finish()
}

/** An empty hall, as warehouses are shown. */
export const hall: Scene = (drawing, {palette, hour, outlook}) => {
  const concrete = mix('#b9b6af', palette.stone, 0.4)
  const room = new Room(
    drawing,
    {...palette, wall: mix('#dcdad5', palette.wall, 0.4), floor: concrete, stone: concrete},
    {eye: [6, 1.7, -1], turn: drawing.random.between(-8, 8), focus: 470},
    {
      width: 12,
      depth: 17,
      height: 6,
      light: drawing.random.pick(['left', 'right'] as const),
      hour,
      outlook,
      floor: 'tiles',
      curtains: false,
      opening: {from: 3, to: 15, sill: 3.6, top: 5},
    },
  )
  room.paintShell()
  for (const z of [4, 8, 12, 16]) {
    // Unlike the boxes given to build, a box drawn directly has room positions. The posts leave
    // 0.15 to either wall: 11.55 + 0.3 = 11.85 of 12.
    for (const x of [0.15, 11.55]) room.put([x, 0, z], () => room.box({at: [x, 0, z], size: [0.3, 6, 0.3], color: '#8f9396'}))
    room.put([6, 5.6, z], () => room.box({at: [0.2, 5.45, z], size: [11.6, 0.4, 0.22], color: '#9da1a3'}))
  }
  for (const z of [7, 9.5, 12]) {
    const spot: Spot = [9.4, 0, z]
    room.put(spot, () => {
      room.shadow(spot, 2.6, 1.3, 0.28)
      const shelf = (y: number): Box => ({at: [-1.2, y, -0.5], size: [2.4, 0.1, 1], color: '#d07b2d'})
      // Goods stand on the boards, whose tops are 0.1 above 0, 1.4 and 2.8. The tallest, 1.05,
      // fits into the 1.3 between two boards. Height and colour are picked anew for each box.
      const goods = [0.1, 1.5, 2.9].flatMap((y): Box[] =>
        [-1.05, -0.25, 0.5].map(x => ({
          at: [x, y, -0.4],
          size: [0.62, drawing.random.between(0.6, 1.05), 0.8],
          color: drawing.random.pick(['#c49a6a', '#b98c5a', '#d3b184']),
        })),
      )
      const posts = [-1.22, 1.14].map((x): Box => ({at: [x, 0, -0.5], size: [0.08, 4.2, 0.08], color: '#2f5f8a'}))
      build(room, spot, 0, [shelf(0), shelf(1.4), shelf(2.8), ...goods, ...posts])
    })
  }
  room.finish()
}
