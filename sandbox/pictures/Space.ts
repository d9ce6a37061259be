import {lit} from './colors.ts'
import {type Drawing, type Flat, HEIGHT, WIDTH} from './Drawing.ts'

/** Metres: to the right, up, and away from the viewer. */
export type Spot = [x: number, y: number, z: number]

/** Light from the left, behind the viewer. */
export const sunlight: Spot = [-0.5, 0.8, -0.6]

export interface Lens {
  /** Where the eye is. */
  eye: Spot
  /** Turned to the right, in degrees. */
  turn: number
  /** The larger, the narrower the view. */
  focus: number
  /** Where the horizon is in the picture. */
  horizon?: number
}

const NEAR = 0.25

const minus = (a: Spot, b: Spot): Spot => [a[0] - b[0], a[1] - b[1], a[2] - b[2]]
const dot = (a: Spot, b: Spot) => a[0] * b[0] + a[1] * b[1] + a[2] * b[2]
const cross = (a: Spot, b: Spot): Spot => [a[1] * b[2] - a[2] * b[1], a[2] * b[0] - a[0] * b[2], a[0] * b[1] - a[1] * b[0]]
const unit = (a: Spot): Spot => {
  const length = Math.hypot(...a) || 1
  return [a[0] / length, a[1] / length, a[2] / length]
}

export interface Box {
  /** Left, bottom and front edge. */
  at: Spot
  size: Spot
  color: string
  /** Rounds the edges, in metres. */
  soft?: number
}

/** Solid things in perspective, lit from one side. */
export class Space {
  readonly drawing: Drawing
  readonly lens: Lens
  /** The direction towards the light. */
  readonly light: Spot
  readonly ambient: number
  private readonly sine: number
  private readonly cosine: number

  constructor(drawing: Drawing, lens: Lens, light: Spot, ambient = 0.7) {
    this.drawing = drawing
    this.lens = lens
    this.light = unit(light)
    this.ambient = ambient
    const angle = (lens.turn * Math.PI) / 180
    this.sine = Math.sin(angle)
    this.cosine = Math.cos(angle)
  }

  /** A spot as seen from the eye. */
  private view(spot: Spot): Spot {
    const [x, y, z] = minus(spot, this.lens.eye)
    return [x * this.cosine - z * this.sine, y, x * this.sine + z * this.cosine]
  }

  private flat([x, y, z]: Spot): Flat {
    const {focus, horizon = HEIGHT * 0.48} = this.lens
    return [WIDTH / 2 + (focus * x) / z, horizon - (focus * y) / z]
  }

  /** Where the spot is in the picture; what is behind the eye is cut off. */
  points(spots: Spot[]): Flat[] {
    const seen = spots.map(spot => this.view(spot))
    const kept = seen.flatMap((spot, index) => {
      const before = seen[(index + seen.length - 1) % seen.length]
      const cut = (): Spot => {
        const share = (NEAR - before[2]) / (spot[2] - before[2])
        return [before[0] + (spot[0] - before[0]) * share, before[1] + (spot[1] - before[1]) * share, NEAR]
      }
      if (spot[2] >= NEAR) return before[2] >= NEAR ? [spot] : [cut(), spot]
      return before[2] >= NEAR ? [cut()] : []
    })
    return kept.map(spot => this.flat(spot))
  }

  point(spot: Spot): Flat {
    const [x, y, z] = this.view(spot)
    return this.flat([x, y, Math.max(NEAR, z)])
  }

  /** Pixels that a metre takes at this spot. */
  scale(spot: Spot): number {
    return this.lens.focus / Math.max(NEAR, this.view(spot)[2])
  }

  distance(spot: Spot): number {
    return Math.hypot(...minus(spot, this.lens.eye))
  }

  /** How much light falls on a surface that faces this way. */
  brightness(normal: Spot): number {
    return this.ambient + (1.12 - this.ambient) * Math.max(0, dot(normal, this.light))
  }

  /** A flat surface, seen from either side. */
  face(spots: Spot[], color: string, {soft = 0, flat = false} = {}) {
    let normal = unit(cross(minus(spots[1], spots[0]), minus(spots[2], spots[0])))
    if (dot(normal, minus(spots[0], this.lens.eye)) > 0) normal = [-normal[0], -normal[1], -normal[2]]
    const shade = lit(color, this.brightness(normal))
    const width = soft * 2 * this.scale(spots[0])
    const points = this.points(spots)
    this.drawing.polygon(
      points,
      flat ? shade : this.drawing.surface(shade, points),
      width > 0.8 ? `stroke="${lit(shade, 0.97)}" stroke-width="${width.toFixed(1)}" stroke-linejoin="round"` : '',
    )
  }

  box({at: [x, y, z], size: [width, height, depth], color, soft}: Box) {
    // The rounding stroke grows the shape by itself.
    const inset = soft ?? 0
    const [left, right] = [x + inset, x + width - inset]
    const [low, high] = [y + inset, y + height - inset]
    const [front, back] = [z + inset, z + depth - inset]
    const faces: [Spot, Spot[]][] = [
      [
        [0, 0, 1],
        [
          [left, low, back],
          [right, low, back],
          [right, high, back],
          [left, high, back],
        ],
      ],
      [
        [-1, 0, 0],
        [
          [left, low, front],
          [left, low, back],
          [left, high, back],
          [left, high, front],
        ],
      ],
      [
        [1, 0, 0],
        [
          [right, low, front],
          [right, low, back],
          [right, high, back],
          [right, high, front],
        ],
      ],
      [
        [0, 1, 0],
        [
          [left, high, front],
          [right, high, front],
          [right, high, back],
          [left, high, back],
        ],
      ],
      [
        [0, -1, 0],
        [
          [left, low, front],
          [right, low, front],
          [right, low, back],
          [left, low, back],
        ],
      ],
      [
        [0, 0, -1],
        [
          [left, low, front],
          [right, low, front],
          [right, high, front],
          [left, high, front],
        ],
      ],
    ]
    for (const [normal, spots] of faces) if (dot(normal, minus(spots[0], this.lens.eye)) < 0) this.face(spots, color, {soft})
  }

  /** The soft dark below a thing that stands on the floor. */
  shadow([x, y, z]: Spot, width: number, depth: number, strength = 0.34) {
    const [left] = this.point([x - width * 0.62, y, z])
    const [right] = this.point([x + width * 0.62, y, z])
    const [cx] = this.point([x, y, z])
    const [, near] = this.point([x, y, z - depth * 0.62])
    const [, far] = this.point([x, y, z + depth * 0.62])
    const fill = this.drawing.glow([
      [0, '#1d1510', strength],
      [0.6, '#1d1510', strength * 0.6],
      [1, '#1d1510', 0],
    ])
    this.drawing.ellipse([cx, (near + far) / 2], Math.abs(right - left) / 2, Math.max(3, (near - far) / 2), fill)
  }

  /** A flat picture put up on a surface: corners at the lower left, lower right, upper right and upper left. */
  onto(corners: [Spot, Spot, Spot, Spot], paint: (place: (across: number, up: number) => Flat) => void) {
    const [a, b, c, d] = corners
    const between = (across: number, up: number): Spot =>
      [0, 1, 2].map(axis => {
        const low = a[axis] + (b[axis] - a[axis]) * across
        const high = d[axis] + (c[axis] - d[axis]) * across
        return low + (high - low) * up
      }) as Spot
    this.drawing.within(this.points(corners), () => paint((across, up) => this.point(between(across, up))))
  }
}
