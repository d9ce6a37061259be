/*
 * Paints a furnished room in perspective, as layers laid one over the other on a shared drawing.
 * The shell brings ceiling, floor, walls, window and lamps, while furniture is only collected as
 * callbacks until finish paints it from far to near and washes light over the picture. Nothing
 * compares depths between shapes, so the order of calls decides what hides what, and paintShell
 * has to come before finish. The window, the daylight on the floor and the gaps in the skirting
 * follow the one wall named by plan.light.
 */
import {lit, mix, type Palette} from './colors.ts'
import type {Drawing, Flat} from './Drawing.ts'
import {type Hour, type Outlook, paintOutlook} from './outside.ts'
import {type Lens, Space, type Spot} from './Space.ts'

type Side = 'left' | 'right' | 'back'

/**
 * Lengths are in metres: x runs from 0 to width, y from 0 at the floor to height, and z from 0 to
 * depth at the back wall. An opening is measured along x in the back wall and along z in a side
 * wall.
 */
export interface RoomPlan {
  width: number
  depth: number
  height?: number
  /** The wall with the window. */
  light: Side
  floor?: 'planks' | 'tiles'
  /** The window's reach along its wall, and its sill and top. */
  opening?: {from: number; to: number; sill: number; top: number}
  hour: Hour
  outlook: Outlook
  curtains?: boolean
  accentWall?: boolean
}

/** A room with one open side, towards the viewer. */
export class Room extends Space {
  readonly plan: Required<Omit<RoomPlan, 'opening'>> & Pick<RoomPlan, 'opening'>
  readonly palette: Palette
  private readonly things: {spot: Spot; paint: () => void}[] = []

  constructor(drawing: Drawing, palette: Palette, lens: Lens, plan: RoomPlan) {
    // Points towards the light; Space brings it to unit length. For a side window it leans to the
    // viewer's side, so faces turned to the viewer catch some light. For a back window z is
    // positive, which leaves those faces with the ambient share alone.
    const light: Spot = plan.light === 'left' ? [-0.8, 0.75, -0.35] : plan.light === 'right' ? [0.8, 0.75, -0.35] : [0.25, 0.8, 0.35]
    // A lower ambient deepens the shade only: a face at half strength gets 0.66 + 0.46 * 0.5 =
    // 0.89 in the evening instead of 0.92, while one square to the light gets 1.12 at any hour.
    super(drawing, lens, light, plan.hour === 'evening' ? 0.66 : 0.72)
    this.palette = palette
    // The spread comes last so that given values win over the defaults. A key passed as undefined
    // would win too, so leave it out to get the default.
    this.plan = {height: 2.75, floor: 'planks', curtains: true, accentWall: false, ...plan}
  }

  /** Furniture is painted from the far end to the near one. */
  put(spot: Spot, paint: () => void) {
    this.things.push({spot, paint})
  }

  finish() {
    // Distance is taken from the one spot given to put, not from the outline, so that spot decides
    // which of two overlapping things ends up in front. Things equally far away keep the order in
    // which they were put.
    for (const {paint} of this.things.toSorted((a, b) => this.distance(b.spot) - this.distance(a.spot))) paint()
    this.paintAir()
  }

  paintShell() {
    const {width, depth, height, accentWall, light} = this.plan
    const {palette, drawing} = this
    const front = -3
    const white = mix(palette.wall, '#ffffff', 0.8)
    const ceiling = this.points([
      [0, height, front],
      [width, height, front],
      [width, height, depth],
      [0, height, depth],
    ])
    drawing.polygon(
      ceiling,
      drawing.gradient([
        [0, lit(white, 0.93)],
        [1, white],
      ]),
    )
    this.paintFloor()
    for (const [x, side] of [
      [0, 'left'],
      [width, 'right'],
    ] as const) {
      const wall = this.points([
        [x, 0, front],
        [x, 0, depth],
        [x, height, depth],
        [x, height, front],
      ])
      // The wall across the window is the brightest.
      const brightness = light === side ? 0.9 : light === 'back' ? 0.97 : 1.03
      const towards = (side === 'left' ? [0, 0, 1, 0] : [1, 0, 0, 0]) as [number, number, number, number]
      drawing.polygon(
        wall,
        drawing.gradient(
          [
            [0, lit(palette.wall, brightness * 0.95)],
            [1, lit(palette.wall, brightness + 0.03)],
          ],
          towards,
        ),
      )
    }
    const back: Spot[] = [
      [0, 0, depth],
      [width, 0, depth],
      [width, height, depth],
      [0, height, depth],
    ]
    const wall = accentWall ? palette.accentWall : palette.wall
    const glow = light === 'right' ? [1, 0, 0, 0] : [0, 0, 1, 0]
    drawing.polygon(
      this.points(back),
      drawing.gradient(
        [
          [0, lit(wall, 1.04)],
          [1, lit(wall, 0.84)],
        ],
        glow as [number, number, number, number],
      ),
    )
    // Corner shade goes on before the window, so a window in the back wall is not dimmed by it.
    this.paintCorners()
    this.paintWindow()
    this.paintSkirting()
    this.paintCeilingLights()
  }

  private paintFloor() {
    const {width, depth, floor, light} = this.plan
    const {drawing, palette} = this
    const {random} = drawing
    const color = floor === 'tiles' ? palette.stone : palette.floor
    const front = -2.4
    const whole = this.points([
      [0, 0, front],
      [width, 0, front],
      [width, 0, depth],
      [0, 0, depth],
    ])
    drawing.polygon(
      whole,
      drawing.gradient([
        [0, lit(color, 1.06)],
        [1, lit(color, 0.78)],
      ]),
    )
    const step = floor === 'tiles' ? 0.6 : 0.17
    const joints: [Flat, Flat][] = []
    for (let x = step; x < width; x += step) {
      joints.push([this.point([x, 0, 0.3]), this.point([x, 0, depth])])
      if (floor === 'planks' && random.chance(0.6)) {
        // A plank starts at most 0.8 m before the back wall and is 1.3 m long, so it may run 0.5 m
        // past it. The back wall is painted after the floor and covers that end.
        const start = random.between(0.4, depth - 0.8)
        const plank: Spot[] = [
          [x - step, 0, start],
          [x, 0, start],
          [x, 0, start + 1.3],
          [x - step, 0, start + 1.3],
        ]
        drawing.polygon(this.points(plank), random.chance(0.5) ? '#fff3df' : '#4a2f1a', 'opacity=".1"')
      }
    }
    if (floor === 'tiles') {
      for (let z = 0.6; z < depth; z += step) joints.push([this.point([0, 0, z]), this.point([width, 0, z])])
    }
    drawing.strokes(joints, lit(color, 0.62), 0.9, 0.35)
    // The window lies on the floor once more, as light, pane by pane.
    const panes = 3
    const along = (light === 'back' ? [0, 0, 0, 1] : light === 'left' ? [0, 0, 1, 0] : [1, 0, 0, 0]) as [number, number, number, number]
    const sunlight = drawing.gradient(
      [
        [0, '#fff0c9', 0.7],
        [1, '#fff0c9', 0.16],
      ],
      along,
    )
    for (let pane = 0; pane < panes; pane++) {
      const [from, to] = [(pane + 0.05) / panes, (pane + 0.95) / panes]
      // share runs along the window, reach away from it over the floor. In a room 4 m wide and 5 m
      // deep with the window on the left, edge(0, 1) is [2.2, 0, 0.6]: 1.4 along the wall, less
      // 0.8 for the slant of the light.
      const edge = (share: number, reach: number): Spot => {
        const along = light === 'back' ? width * (0.2 + 0.6 * share) : depth * (0.28 + 0.56 * share)
        if (light === 'back') return [along - reach * 0.5, 0, depth - reach * depth * 0.5]
        return [light === 'left' ? reach * width * 0.55 : width * (1 - reach * 0.55), 0, along - reach * 0.8]
      }
      drawing.polygon(this.points([edge(from, 0.04), edge(to, 0.04), edge(to, 1), edge(from, 1)]), sunlight)
    }
  }

  /** Corners gather shade. */
  private paintCorners() {
    const {width, depth, height} = this.plan
    const {drawing} = this
    const shade = (spots: Spot[], along: [number, number, number, number]) =>
      drawing.polygon(
        this.points(spots),
        drawing.gradient(
          [
            [0, '#2b1d12', 0.2],
            [1, '#2b1d12', 0],
          ],
          along,
        ),
      )
    shade(
      [
        [0, 0, depth],
        [0.7, 0, depth],
        [0.7, height, depth],
        [0, height, depth],
      ],
      [0, 0, 1, 0],
    )
    shade(
      [
        [width, 0, depth],
        [width - 0.7, 0, depth],
        [width - 0.7, height, depth],
        [width, height, depth],
      ],
      [1, 0, 0, 0],
    )
    shade(
      [
        [0, height, depth],
        [width, height, depth],
        [width, height - 0.5, depth],
        [0, height - 0.5, depth],
      ],
      [0, 0, 0, 1],
    )
  }

  /**
   * The window's wall gets no board: it is 0.09 high and painted after the window, whose opening
   * begins at 0.05 by default, so it would cover the foot of the glass.
   */
  private paintSkirting() {
    const {width, depth, light} = this.plan
    const color = mix(this.palette.wall, '#ffffff', 0.5)
    if (light !== 'back') this.box({at: [0, 0, depth - 0.02], size: [width, 0.09, 0.02], color})
    if (light !== 'left') this.box({at: [0, 0, 0], size: [0.02, 0.09, depth], color})
    if (light !== 'right') this.box({at: [width - 0.02, 0, 0], size: [0.02, 0.09, depth], color})
  }

  private paintCeilingLights() {
    const {width, depth, height} = this.plan
    for (const z of [1.6, depth - 0.9]) {
      for (const x of [width * 0.22, width * 0.78]) {
        const [px, py] = this.point([x, height, z])
        const size = this.scale([x, height, z]) * 0.07
        const glow = this.drawing.glow([
          [0, '#fff7e0', 0.9],
          [0.35, '#ffedc4', 0.4],
          [1, '#ffedc4', 0],
        ])
        this.drawing.ellipse([px, py], size * 4, size * 1.8, glow)
        this.drawing.ellipse([px, py], size, size * 0.36, '#fffdf3')
      }
    }
  }

  private windowCorners(from: number, to: number, sill: number, top: number): [Spot, Spot, Spot, Spot] {
    const {width, depth, light} = this.plan
    const at = (along: number, up: number): Spot =>
      light === 'back' ? [along, up, depth] : light === 'left' ? [0, up, along] : [width, up, along]
    return [at(from, sill), at(to, sill), at(to, top), at(from, top)]
  }

  private paintWindow() {
    const {width, depth, light, hour, outlook, curtains} = this.plan
    const {drawing, palette} = this
    const along = light === 'back' ? width : depth
    const {from, to, sill, top} = this.plan.opening ?? {from: along * 0.16, to: along * 0.84, sill: 0.05, top: 2.4}
    const corners = this.windowCorners(from, to, sill, top)
    const frame = palette.metal
    const inner = this.points(corners)
    this.onto(corners, place => {
      paintOutlook(drawing, place, drawing.random, hour, outlook)
      // Daylight outshines what is outside.
      drawing.polygon(inner, '#fffaf0', `opacity="${light === 'back' ? 0.08 : 0.28}"`)
    })
    // Counts the panes, at least two. The loop draws one line more, since both ends get one: an
    // opening 3.4 m wide has four panes and five lines.
    const bars = Math.max(2, Math.round((to - from) / 0.95))
    for (let bar = 0; bar <= bars; bar++) {
      const x = from + ((to - from) * bar) / bars
      // With both ends at x the four corners collapse into one upright, with a as its foot and d
      // as its top.
      const [a, , , d] = this.windowCorners(x, x, sill, top)
      drawing.line([this.point(a), this.point(d)], frame, Math.max(1.4, this.scale(a) * 0.045))
    }
    const [a, b, c, d] = corners
    for (const [start, end] of [
      [a, b],
      [d, c],
    ])
      drawing.line(this.points([start, end, end]).slice(0, 2), frame, Math.max(1.4, this.scale(end) * 0.05))
    if (!curtains) return
    const cloth = mix(palette.softer, '#ffffff', 0.35)
    // Each curtain starts 0.22 m outside the opening and takes six folds of 0.1 m inwards, so it
    // hides the outer 0.38 m of the window. The -1 mirrors the second one.
    for (const [start, direction] of [
      [from - 0.22, 1],
      [to + 0.22, -1],
    ]) {
      for (let fold = 0; fold < 6; fold++) {
        const left = start + fold * 0.1 * direction
        const strip = this.windowCorners(left, left + 0.1 * direction, 0.02, 2.6)
        const folds = drawing.gradient(
          [
            [0, lit(cloth, 0.86)],
            [0.5, lit(cloth, 1.05)],
            [1, lit(cloth, 0.84)],
          ],
          [0, 0, 1, 0],
        )
        drawing.polygon(this.points(strip), folds, 'opacity=".93"')
      }
    }
  }

  /** Light in the air, and the darker edges of a photograph. */
  private paintAir() {
    const {drawing} = this
    const {light, hour} = this.plan
    const warmth = hour === 'evening' ? '#ffb066' : '#fff0cf'
    const along = light === 'right' ? [1, 0, 0.2, 0.8] : light === 'left' ? [0, 0, 0.8, 0.8] : [0.5, 0, 0.5, 1]
    drawing.rect(
      0,
      0,
      800,
      600,
      drawing.gradient(
        [
          [0, warmth, 0.26],
          [0.6, warmth, 0],
        ],
        along as [number, number, number, number],
      ),
    )
    paintVignette(drawing)
  }
}

/**
 * Leaves the middle clear and darkens only from 0.66 of the glow outwards. It has to be painted
 * last to lie over everything else.
 */
export function paintVignette(drawing: Drawing) {
  drawing.rect(
    0,
    0,
    800,
    600,
    drawing.glow([
      [0.66, '#3a2010', 0],
      [1, '#3a2010', 0.16],
    ]),
  )
}
