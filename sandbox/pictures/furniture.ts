/*
 * Draws furniture and wall pieces into a room, taking colors from the room's palette. Most pieces
 * pass room.put their spot and a callback that paints the shadow first and then the body. Bodies
 * are lists of boxes in the piece's own coordinates; build turns them, moves them to the spot and
 * paints them from far to near. Twigs, leaves and lamps are flat shapes instead, drawn in picture
 * coordinates and sized by room.scale at their spot. Rug, picture and vase skip room.put and paint
 * as soon as they are called, so their callers decide what they cover.
 */
import {lit, mix} from './colors.ts'
import type {Room} from './Room.ts'
import type {Box, Spot} from './Space.ts'

/** Quarter turns to the right, seen from above; 0 faces the viewer. */
export type Turn = 0 | 1 | 2 | 3

/** Boxes around the middle of a piece of furniture: x to its right, z to its back. */
function turned({at: [x, y, z], size: [width, height, depth], ...more}: Box, [ox, oy, oz]: Spot, turn: Turn): Box {
  // A turned box must still be given by its lowest corner and positive sizes, hence the subtracted
  // width or depth. For turn 1, a box at x 0.1, z -0.4 with width 0.3 and depth 0.2 lands at x
  // -0.4, z -0.4 with width 0.2 and depth 0.3. Heights are left alone.
  const corners = {
    0: [x, z, width, depth],
    1: [z, -x - width, depth, width],
    2: [-x - width, -z - depth, width, depth],
    3: [-z - depth, x, depth, width],
  }[turn]
  return {...more, at: [ox + corners[0], oy + y, oz + corners[1]], size: [corners[2], height, corners[3]]}
}

/**
 * Paints one group of boxes so that nearer ones cover farther ones. Sorting works within a single
 * call; boxes from separate calls stack in the order of the calls, which several pieces here rely
 * on to lay things on top of each other.
 */
export function build(room: Room, spot: Spot, turn: Turn, boxes: Box[]) {
  const placed = boxes.map(box => turned(box, spot, turn))
  // Distance is taken to the box's middle but at eye height, so being high or low does not count
  // as being far. The middle's height then takes a little off: at equal distance, boxes centred at
  // 0.2 and 1 lose 0.07 and 0.35, and the higher one is painted last. Equal keys keep their order
  // in the list.
  const key = ({at, size}: Box) =>
    room.distance([at[0] + size[0] / 2, room.lens.eye[1], at[2] + size[2] / 2]) - (at[1] + size[1] / 2) * 0.35
  for (const box of placed.toSorted((a, b) => key(b) - key(a))) room.box(box)
}

/**
 * Width follows from the seats: 0.72 for each one plus two arms of 0.18, so three seats make 2.52.
 * At turn 0 the backrest is at positive z and the sitter faces the viewer.
 */
export function sofa(room: Room, spot: Spot, turn: Turn, seats = 3) {
  const {soft: cloth, accent, softer, metal} = room.palette
  const width = seats * 0.72 + 0.36
  const half = width / 2
  const cushions = Array.from({length: seats}, (_, seat): Box[] => {
    // Starts at the inner side of the left arm. With three seats the cushions begin at -1.08,
    // -0.36 and 0.36, and being 0.71 wide they leave a seam of 0.01, the last one also before the
    // right arm.
    const x = -half + 0.18 + seat * 0.72
    return [
      {at: [x, 0.28, -0.44], size: [0.71, 0.19, 0.66], color: lit(cloth, 1.06), soft: 0.035},
      {at: [x + 0.01, 0.44, 0.12], size: [0.69, 0.42, 0.2], color: lit(cloth, 1.02), soft: 0.05},
    ]
  }).flat()
  room.put(spot, () => {
    // The shadow is given in room directions and is not turned by build, so width and depth have
    // to be swapped here for turns 1 and 3.
    const across = turn % 2 === 0
    room.shadow(spot, across ? width : 1, across ? 1 : width)
    build(room, spot, turn, [
      {at: [-half + 0.1, 0, -0.36], size: [0.05, 0.12, 0.05], color: metal},
      {at: [half - 0.15, 0, -0.36], size: [0.05, 0.12, 0.05], color: metal},
      {at: [-half, 0.1, -0.42], size: [width, 0.2, 0.86], color: lit(cloth, 0.86), soft: 0.02},
      {at: [-half, 0.1, 0.28], size: [width, 0.68, 0.18], color: lit(cloth, 0.92), soft: 0.04},
      {at: [-half, 0.1, -0.44], size: [0.18, 0.52, 0.9], color: lit(cloth, 0.95), soft: 0.04},
      {at: [half - 0.18, 0.1, -0.44], size: [0.18, 0.52, 0.9], color: lit(cloth, 0.95), soft: 0.04},
      ...cushions,
      {at: [-half + 0.2, 0.47, -0.06], size: [0.42, 0.36, 0.15], color: accent, soft: 0.06},
      {at: [half - 0.66, 0.47, -0.04], size: [0.44, 0.34, 0.14], color: softer, soft: 0.06},
    ])
  })
}

export function armchair(room: Room, spot: Spot, turn: Turn) {
  const {softer, wood} = room.palette
  room.put(spot, () => {
    room.shadow(spot, 0.8, 0.8)
    // Leg positions are lower corners, so 0.28 plus the thickness of 0.045 ends at 0.325, which
    // nearly mirrors -0.33.
    build(room, spot, turn, [
      ...[-0.33, 0.28].flatMap((x): Box[] => [-0.33, 0.28].map(z => ({at: [x, 0, z], size: [0.045, 0.3, 0.045], color: wood}))),
      {at: [-0.36, 0.28, -0.36], size: [0.72, 0.16, 0.68], color: softer, soft: 0.05},
      {at: [-0.36, 0.4, 0.22], size: [0.72, 0.46, 0.14], color: lit(softer, 0.96), soft: 0.05},
      {at: [-0.45, 0.26, -0.34], size: [0.1, 0.34, 0.68], color: lit(softer, 0.92), soft: 0.04},
      {at: [0.35, 0.26, -0.34], size: [0.1, 0.34, 0.68], color: lit(softer, 0.92), soft: 0.04},
    ])
  })
}

/**
 * Lies flat at 0.01 whatever height the spot names, and casts no shadow. It has to be painted
 * before the furniture that stands on it.
 */
export function rug(room: Room, [x, , z]: Spot, width: number, depth: number) {
  const {softer, accentWall} = room.palette
  const corners: Spot[] = [
    [x - width / 2, 0.01, z - depth / 2],
    [x + width / 2, 0.01, z - depth / 2],
    [x + width / 2, 0.01, z + depth / 2],
    [x - width / 2, 0.01, z + depth / 2],
  ]
  const {drawing} = room
  drawing.polygon(
    room.points(corners),
    drawing.gradient([
      [0, lit(softer, 0.98)],
      [1, lit(softer, 0.86)],
    ]),
  )
  // Pulls the corners towards the middle by different shares in width and depth. On a rug of 2 by
  // 1.4 that leaves margins of 0.1 and 0.098, so the border looks even.
  const inner = corners.map(([cx, y, cz]): Spot => [x + (cx - x) * 0.9, y, z + (cz - z) * 0.86])
  drawing.polygon(room.points(inner), 'none', `stroke="${mix(accentWall, softer, 0.3)}" stroke-width="2.2"`)
}

export function lowTable(room: Room, spot: Spot, width = 1.05, depth = 0.6) {
  const {wood, softer, accent} = room.palette
  room.put(spot, () => {
    room.shadow(spot, width, depth)
    // Signs -1 and 1 give the four corners. Legs are centred 0.08 in from the edges, and the 0.02
    // is half their thickness: at width 1.05 they span 0.425 to 0.465 on either side.
    const legs = [-1, 1].flatMap((x): Box[] =>
      [-1, 1].map(z => ({
        at: [x * (width / 2 - 0.08) - 0.02, 0, z * (depth / 2 - 0.08) - 0.02],
        size: [0.04, 0.36, 0.04],
        color: lit(wood, 0.8),
      })),
    )
    build(room, spot, 0, [...legs, {at: [-width / 2, 0.36, -depth / 2], size: [width, 0.05, depth], color: wood, soft: 0.012}])
    // The top ends at 0.36 + 0.05 = 0.41, where these two flat boxes and the vase rest. They come
    // in later calls, so the table top cannot cover them. That height is absolute and fits a spot
    // whose own height is 0.
    build(room, [spot[0] - width * 0.18, 0.41, spot[2]], 0, [
      {at: [-0.15, 0, -0.1], size: [0.3, 0.03, 0.21], color: softer},
      {at: [-0.12, 0.03, -0.09], size: [0.25, 0.025, 0.18], color: accent},
    ])
    vase(room, [spot[0] + width * 0.24, 0.41, spot[2] + 0.05], 0.6)
  })
}

/** A few twigs in a vessel. */
export function vase(room: Room, spot: Spot, size = 1) {
  // Expects to run inside the callback of the piece it stands on. Picture y grows downwards, so
  // subtracting from it goes up.
  const {drawing, palette} = room
  const [x, y] = room.point(spot)
  const scale = room.scale(spot) * size
  drawing.ellipse(
    [x, y - scale * 0.12],
    scale * 0.075,
    scale * 0.13,
    drawing.gradient(
      [
        [0, lit(palette.stone, 1.05)],
        [1, lit(palette.stone, 0.72)],
      ],
      [0, 0, 1, 0],
    ),
  )
  // Five twigs fan out from just inside the rim. At a scale of 100 the middle tip is 50 above the
  // spot, while the outer ones are 14 to the side and 40 up. The blend goes from 0.3 on the left
  // to 0.7 on the right.
  for (let twig = -2; twig <= 2; twig++) {
    const tip: [number, number] = [x + twig * scale * 0.07, y - scale * (0.5 - Math.abs(twig) * 0.05)]
    drawing.line([[x, y - scale * 0.22], tip], palette.plant, scale * 0.012)
    drawing.ellipse(tip, scale * 0.035, scale * 0.055, mix(palette.plant, '#e8dcae', 0.3 + (twig + 2) * 0.1))
  }
}

/**
 * Height is measured from the floor and includes the pot. It must exceed 0.34, or the leaves get
 * no length or point downwards.
 */
export function plant(room: Room, spot: Spot, height = 1.5) {
  room.put(spot, () => {
    const {drawing, palette} = room
    const {random} = drawing
    room.shadow(spot, 0.6, 0.5)
    build(room, spot, 0, [{at: [-0.17, 0, -0.17], size: [0.34, 0.36, 0.34], color: palette.stone, soft: 0.03}])
    // Leaves start at 0.34, slightly below the pot's rim at 0.36.
    const [x, y] = room.point([spot[0], 0.34, spot[2]])
    const reach = room.scale(spot) * (height - 0.34)
    const leaves = 17
    for (let leaf = 0; leaf < leaves; leaf++) {
      // Radians away from straight up: leaf 0 leans -1.15, leaf 8 stands upright and leaf 16 leans
      // 1.15, give or take 0.12. The fixed steps keep the fan evenly filled, and the random part
      // breaks its regularity.
      const angle = ((leaf / (leaves - 1)) * 2 - 1) * 1.15 + random.between(-0.12, 0.12)
      // Outer leaves are shorter; at an angle of 1.15 the last factor is 0.77.
      const length = reach * random.between(0.62, 1) * (1 - Math.abs(angle) * 0.2)
      const tip = [x + Math.sin(angle) * length * 0.72, y - Math.cos(angle) * length]
      // A leaf is two curves, out to the tip by way of bow and home by way of back. The gap
      // between these two control points is its breadth: for an upright leaf they sit 0.12 of the
      // length to the left and 0.1 to the right.
      const bow = [x + Math.sin(angle) * length * 0.3 - Math.cos(angle) * length * 0.12, y - Math.cos(angle) * length * 0.62]
      const back = [x + Math.sin(angle) * length * 0.42 + Math.cos(angle) * length * 0.1, y - Math.cos(angle) * length * 0.5]
      const color = mix(lit(palette.plant, random.between(0.72, 1.12)), '#d9dd9a', leaf % 3 === 0 ? 0.2 : 0)
      const at = (point: number[]) => point.map(value => value.toFixed(1)).join(' ')
      drawing.add(`<path d="M${at([x, y])}Q${at(bow)} ${at(tip)}Q${at(back)} ${at([x, y])}" fill="${color}"/>`)
    }
  })
}

/**
 * One scale, taken at the foot, serves the whole lamp. The shade goes last so that it hides the
 * top of the pole.
 */
export function floorLamp(room: Room, spot: Spot) {
  room.put(spot, () => {
    const {drawing, palette} = room
    const [x, foot] = room.point(spot)
    const scale = room.scale(spot)
    const top = foot - scale * 1.55
    room.shadow(spot, 0.36, 0.3)
    drawing.ellipse([x, foot], scale * 0.15, scale * 0.035, palette.metal)
    drawing.line(
      [
        [x, foot],
        [x, top],
      ],
      palette.metal,
      scale * 0.025,
    )
    lampshade(room, [x, top], scale * 0.22)
  })
}

/**
 * Position and size are already in picture coordinates, unlike the spots elsewhere, and size is
 * half the width of the lower edge. The glow is painted first and lies behind the shade. Callers
 * run it inside their own room.put callback.
 */
function lampshade({drawing}: Room, [x, y]: [number, number], size: number) {
  drawing.ellipse(
    [x, y],
    size * 4.2,
    size * 3.6,
    drawing.glow([
      [0, '#ffdf9f', 0.5],
      [1, '#ffdf9f', 0],
    ]),
  )
  const edges: [number, number][] = [
    [x - size * 0.7, y - size * 0.7],
    [x + size * 0.7, y - size * 0.7],
    [x + size, y + size * 0.6],
    [x - size, y + size * 0.6],
  ]
  drawing.polygon(
    edges,
    drawing.gradient([
      [0, '#f5dcae'],
      [0.6, '#fff3d2'],
      [1, '#ffe7b0'],
    ]),
  )
}

/**
 * The spot is the middle of the shade's open lower edge, not the ceiling. The cord drops to it
 * from the room's height.
 */
export function pendant(room: Room, [x, y, z]: Spot, size = 0.2) {
  room.put([x, y, z], () => {
    const {drawing, palette, plan} = room
    const [px, py] = room.point([x, y, z])
    const scale = room.scale([x, y, z])
    // Ends at 0.8 of the radius, inside the dome, which is painted later and hides the end. The
    // minimum of 1 keeps the cord visible far away.
    drawing.line([room.point([x, plan.height, z]), [px, py - scale * size * 0.8]], palette.metal, Math.max(1, scale * 0.012))
    drawing.ellipse(
      [px, py + scale * size * 0.5],
      scale * size * 4,
      scale * size * 3,
      drawing.glow([
        [0, '#ffe3a6', 0.55],
        [1, '#ffe3a6', 0],
      ]),
    )
    const radius = scale * size
    // A half circle above the spot, closed by a straight line. The flat ellipse after it covers
    // that line and shows the lit opening from below.
    drawing.add(
      `<path d="M${(px - radius).toFixed(1)} ${py.toFixed(1)}a${radius.toFixed(1)} ${radius.toFixed(1)} 0 0 1 ${(radius * 2).toFixed(1)} 0z" fill="${drawing.gradient(
        [
          [0, lit(palette.metal, 1.25)],
          [1, palette.metal],
        ],
      )}"/>`,
    )
    drawing.ellipse([px, py], radius * 0.97, radius * 0.2, '#fff6da')
  })
}

/**
 * Hangs flat on a wall that runs along x, with the spot as its lower left corner.
 */
export function picture(room: Room, [x, y, z]: Spot, width: number, height: number) {
  const {drawing, palette} = room
  const {random} = drawing
  const corners: [Spot, Spot, Spot, Spot] = [
    [x, y, z],
    [x + width, y, z],
    [x + width, y + height, z],
    [x, y + height, z],
  ]
  const [a, , , d] = room.points(corners)
  // The shadow's offset is in picture coordinates, so it stays 3 and 4 at whatever distance the
  // wall is.
  drawing.polygon(
    room.points(corners).map(([px, py]): [number, number] => [px + 3, py + 4]),
    '#1d1510',
    'opacity=".2"',
  )
  drawing.polygon(room.points(corners), '#fbf8f1', `stroke="${random.chance(0.5) ? palette.wood : palette.metal}" stroke-width="3"`)
  const inner: [Spot, Spot, Spot, Spot] = [
    [x + width * 0.14, y + height * 0.12, z],
    [x + width * 0.86, y + height * 0.12, z],
    [x + width * 0.86, y + height * 0.88, z],
    [x + width * 0.14, y + height * 0.88, z],
  ]
  // Shapes are placed by shares of the inner sheet, which lets them follow its perspective. The
  // disc is sized by the frame's drawn height and keeps equal radii, so it stays round. Its lower
  // edge lies at about 0.41, and the ridge, painted after it and up to 0.5 high, can cover that
  // part.
  room.onto(inner, place => {
    const tall = Math.abs(a[1] - d[1])
    drawing.polygon(room.points(inner), mix(palette.softer, palette.accentWall, 0.3))
    drawing.ellipse(place(random.between(0.3, 0.7), 0.62), tall * 0.16, tall * 0.16, palette.accent)
    drawing.polygon(
      [place(0, 0), place(1, 0), place(1, random.between(0.2, 0.4)), place(0.5, random.between(0.3, 0.5)), place(0, 0.22)],
      palette.soft,
    )
  })
}

export function cabinet(
  room: Room,
  spot: Spot,
  turn: Turn,
  width: number,
  height: number,
  depth = 0.42,
  doors = 3,
  color = room.palette.wood,
) {
  room.put(spot, () => {
    const across = turn % 2 === 0
    room.shadow(spot, across ? width : depth, across ? depth : width, 0.24)
    // The gap is taken off both sides of a front. At width 1.8 with three doors a part is 0.6 and
    // a front 0.576, and the darker body shows through the 0.024 between neighbours.
    const gap = 0.012
    const part = width / doors
    // The body begins 0.02 behind the front edge, exactly the thickness of the doors, and stands
    // 0.08 off the floor.
    build(room, spot, turn, [
      {at: [-width / 2, 0.08, -depth / 2 + 0.02], size: [width, height - 0.08, depth - 0.02], color: lit(color, 0.72)},
      ...Array.from({length: doors}, (_, door): Box => ({
        at: [-width / 2 + door * part + gap, 0.1, -depth / 2],
        size: [part - gap * 2, height - 0.14, 0.02],
        color,
      })),
      {at: [-width / 2 - 0.01, height - 0.03, -depth / 2 - 0.01], size: [width + 0.02, 0.03, depth + 0.01], color: lit(color, 1.08)},
    ])
  })
}

export function screen(room: Room, spot: Spot, turn: Turn, width = 1.3) {
  const {drawing} = room
  // Gives room.put a place 0.05 nearer to the viewer than the screen itself, which is still built
  // at the true spot.
  room.put([spot[0], spot[1], spot[2] - 0.05], () => {
    build(room, spot, turn, [{at: [-width / 2, 0, -0.02], size: [width, width * 0.56, 0.05], color: '#17191b'}])
    // These corners are written in room directions and never pass through build, so they fit turn
    // 0 alone. Other turns get an empty polygon.
    const shine: Spot[] =
      turn === 0
        ? [
            [spot[0] - width * 0.45, spot[1] + 0.04, spot[2] - 0.03],
            [spot[0] - width * 0.1, spot[1] + 0.04, spot[2] - 0.03],
            [spot[0] + width * 0.2, spot[1] + width * 0.52, spot[2] - 0.03],
            [spot[0] - width * 0.2, spot[1] + width * 0.52, spot[2] - 0.03],
          ]
        : []
    drawing.polygon(room.points(shine), '#ffffff', 'opacity=".07"')
  })
}

export function table(room: Room, spot: Spot, width: number, depth: number, color = room.palette.wood) {
  room.put(spot, () => {
    room.shadow(spot, width, depth, 0.3)
    // Legs are 0.72 high and the top starts at 0.71, so the small overlap closes the joint.
    const legs = [-1, 1].flatMap((x): Box[] =>
      [-1, 1].map(z => ({
        at: [x * (width / 2 - 0.09) - 0.03, 0, z * (depth / 2 - 0.09) - 0.03],
        size: [0.06, 0.72, 0.06],
        color: lit(color, 0.78),
      })),
    )
    build(room, spot, 0, [...legs, {at: [-width / 2, 0.71, -depth / 2], size: [width, 0.045, depth], color, soft: 0.01}])
  })
}

/**
 * The back is at positive z, so turn 0 faces the viewer. The footprint is square, and its shadow
 * needs no swap for turned chairs.
 */
export function chair(room: Room, spot: Spot, turn: Turn, color = room.palette.soft) {
  const {wood} = room.palette
  room.put(spot, () => {
    room.shadow(spot, 0.5, 0.5, 0.24)
    const legs = [-0.2, 0.165].flatMap((x): Box[] =>
      [-0.2, 0.165].map(z => ({at: [x, 0, z], size: [0.035, 0.44, 0.035], color: lit(wood, 0.85)})),
    )
    build(room, spot, turn, [
      ...legs,
      {at: [-0.22, 0.43, -0.22], size: [0.44, 0.07, 0.44], color, soft: 0.02},
      {at: [-0.22, 0.5, 0.17], size: [0.44, 0.4, 0.05], color: lit(color, 0.96), soft: 0.02},
    ])
  })
}

/** Stands with its head at the back. */
export function bed(room: Room, spot: Spot, width = 1.7) {
  const {soft: cloth, softer, accent, accentWall, wood} = room.palette
  const white = '#f6f2ea'
  const half = width / 2
  room.put(spot, () => {
    room.shadow(spot, width * 1.08, 2.1, 0.32)
    // From here on the layers go through separate calls, which fixes their order: headboard,
    // frame, mattress, pillows, blanket, and last the folded sheet. Sorted by their middles, such
    // long overlapping boxes could cover each other wrongly.
    build(room, spot, 0, [{at: [-half - 0.12, 0.1, 0.98], size: [width + 0.24, 1.05, 0.1], color: mix(cloth, accentWall, 0.4), soft: 0.04}])
    build(room, spot, 0, [{at: [-half, 0.06, -1], size: [width, 0.24, 2], color: wood, soft: 0.02}])
    build(room, spot, 0, [{at: [-half + 0.02, 0.28, -0.98], size: [width - 0.04, 0.26, 1.96], color: white, soft: 0.05}])
    // Pillows rest at 0.52, sunk 0.02 into the mattress. At width 1.7 their middles are 0.442 from
    // the centre and leave 0.164 between them; below a width of about 1.39 they would overlap.
    for (const x of [-half * 0.52, half * 0.52]) {
      build(room, [spot[0] + x, 0.52, spot[2] + 0.78], 0, [{at: [-0.36, 0, -0.06], size: [0.72, 0.4, 0.2], color: white, soft: 0.08}])
      build(room, [spot[0] + x, 0.52, spot[2] + 0.56], 0, [{at: [-0.3, 0, -0.06], size: [0.6, 0.32, 0.16], color: softer, soft: 0.07}])
    }
    build(room, [spot[0], 0.52, spot[2] + 0.36], 0, [{at: [-0.26, 0, -0.06], size: [0.52, 0.24, 0.14], color: accent, soft: 0.05}])
    build(room, spot, 0, [{at: [-half - 0.03, 0.24, -1.02], size: [width + 0.06, 0.34, 1.18], color: cloth, soft: 0.06}])
    build(room, spot, 0, [{at: [-half - 0.03, 0.5, 0.06], size: [width + 0.06, 0.1, 0.24], color: lit(white, 0.98), soft: 0.04}])
  })
}

export function nightstand(room: Room, spot: Spot) {
  const {wood} = room.palette
  room.put(spot, () => {
    room.shadow(spot, 0.5, 0.42, 0.22)
    build(room, spot, 0, [
      {at: [-0.24, 0.1, -0.2], size: [0.48, 0.4, 0.4], color: wood, soft: 0.012},
      {at: [-0.22, 0.28, -0.215], size: [0.44, 0.012, 0.012], color: lit(wood, 0.55)},
    ])
    // The body's top is at 0.1 + 0.4 = 0.5. The spot's own height is replaced, not added, so the
    // lamp fits a stand on the floor.
    const foot: Spot = [spot[0], 0.5, spot[2]]
    const [x, y] = room.point(foot)
    const scale = room.scale(foot)
    room.drawing.line(
      [
        [x, y],
        [x, y - scale * 0.22],
      ],
      room.palette.metal,
      scale * 0.03,
    )
    lampshade(room, [x, y - scale * 0.32], scale * 0.14)
  })
}

export function shelves(room: Room, spot: Spot, width = 0.9, height = 1.9) {
  const {wood, accent, soft: cloth, softer, accentWall, stone} = room.palette
  const {random} = room.drawing
  room.put(spot, () => {
    room.shadow(spot, width, 0.35, 0.24)
    const rows = 5
    // Distance between boards: a height of 1.9 gives 0.38. Rows count from the floor up.
    const gap = height / rows
    build(room, spot, 0, [{at: [-width / 2, 0, 0.14], size: [width, height, 0.02], color: lit(wood, 0.7)}])
    for (let row = 0; row < rows; row++) {
      build(room, spot, 0, [{at: [-width / 2, row * gap, -0.16], size: [width, 0.03, 0.32], color: wood}])
      let x = -width / 2 + 0.05
      // Fills a row from the left with upright boxes of random thickness. At width 0.9 the last
      // may start just before 0.33 and so ends before 0.39, clear of the side panel at 0.435. Row
      // 2 stops once x passes 0, which leaves the right half to the vase. The loop ends because x
      // grows by at least 0.034 a turn.
      while (x < width / 2 - 0.12 && !(row === 2 && x > 0)) {
        const thick = random.between(0.03, 0.06)
        const color = random.pick([accent, cloth, softer, accentWall, stone, '#f4efe4'])
        build(room, spot, 0, [{at: [x, row * gap + 0.03, -0.1], size: [thick, gap * random.between(0.5, 0.75), 0.2], color}])
        x += thick + 0.004
        // Now and then leaves a hole in the row.
        if (random.chance(0.12)) x += 0.12
      }
    }
    vase(room, [spot[0] + width * 0.25, gap * 2 + 0.03, spot[2] - 0.05], 0.45)
    // The sides come last and cover the ends of the boards.
    build(
      room,
      spot,
      0,
      [-1, 1].map((side): Box => ({at: [(side * width) / 2 - 0.015, 0, -0.16], size: [0.03, height, 0.32], color: lit(wood, 0.92)})),
    )
  })
}
