/*
 * Collects a picture as pieces of SVG and joins them at the end. Painting methods append to one
 * list, so later shapes cover earlier ones. Gradients and clips go into a separate map and return
 * a reference to use as a fill or clip. Coordinates are on a canvas of 800 by 600, whatever size
 * is asked for in toString.
 */
import type {Random} from '../data/random.ts'
import {lit} from './colors.ts'

export const WIDTH = 800
export const HEIGHT = 600

export type Flat = [x: number, y: number]

const short = (value: number) => String(Math.round(value * 10) / 10)

/** Whole pixels are fine enough for corners, and halve the file. */
export const pointsOf = (points: Flat[]) => points.map(([x, y]) => `${Math.round(x)} ${Math.round(y)}`).join(' ')

/**
 * The shoelace formula. The remainder joins the last corner to the first, and the absolute value
 * makes the corners' direction irrelevant.
 */
const areaOf = (points: Flat[]) =>
  Math.abs(
    points.reduce((sum, [x, y], index) => sum + x * points[(index + 1) % points.length][1] - points[(index + 1) % points.length][0] * y, 0),
  ) / 2

/** Smaller surfaces don't show their shading. */
const SHADED_AREA = 1800

/** A picture in the making: shapes in the order they are painted, and the gradients they use. */
export class Drawing {
  /**
   * Not used in here; it is for the code that paints.
   */
  readonly random: Random
  private readonly shapes: string[] = []
  private readonly definitions = new Map<string, string>()

  constructor(random: Random) {
    this.random = random
  }

  add(...shapes: string[]) {
    this.shapes.push(...shapes)
  }

  /**
   * Equal definitions are stored once, so the key has to cover everything that content and
   * attributes depend on. The id is read back from the stored markup as its first quoted value, so
   * it must stay the first attribute.
   */
  private define(kind: string, key: string, content: string, attributes = ''): string {
    const whole = `${kind} ${key}`
    let id = this.definitions.get(whole)?.split('"')[1]
    if (!id) {
      id = `d${this.definitions.size}`
      this.definitions.set(whole, `<${kind} id="${id}"${attributes}>${content}</${kind}>`)
    }
    return `url(#${id})`
  }

  /** Colours from top to bottom, or along a line within the shape's box. */
  gradient(stops: [at: number, color: string, opacity?: number][], [x1, y1, x2, y2] = [0, 0, 0, 1]): string {
    return this.define(
      'linearGradient',
      JSON.stringify([stops, x1, y1, x2, y2]),
      stopsOf(stops),
      ` x1="${short(x1)}" y1="${short(y1)}" x2="${short(x2)}" y2="${short(y2)}"`,
    )
  }

  glow(stops: [at: number, color: string, opacity?: number][]): string {
    return this.define('radialGradient', JSON.stringify(stops), stopsOf(stops))
  }

  clip(points: Flat[]): string {
    return this.define('clipPath', pointsOf(points), `<polygon points="${pointsOf(points)}"/>`)
  }

  /** A surface is never one flat colour: it darkens a little downwards. */
  surface(color: string, points: Flat[]): string {
    // A surface of 60 by 30 has exactly 1800 and is still shaded.
    if (areaOf(points) < SHADED_AREA) return color
    return this.gradient([
      [0, lit(color, 1.03)],
      [1, lit(color, 0.9)],
    ])
  }

  polygon(points: Flat[], fill: string, more = '') {
    if (points.length > 2) this.add(`<polygon points="${pointsOf(points)}" fill="${fill}"${more && ` ${more}`}/>`)
  }

  line(points: Flat[], stroke: string, width: number, more = '') {
    this.add(`<polyline points="${pointsOf(points)}" fill="none" stroke="${stroke}" stroke-width="${short(width)}"${more && ` ${more}`}/>`)
  }

  /** Many polygons of one kind, as one shape. */
  polygons(list: Flat[][], fill: string, more = '') {
    const path = list.filter(points => points.length > 2).map(points => `M${pointsOf(points)}z`)
    // Within one path, overlapping polygons of opposite direction leave a hole by default.
    if (path.length > 0) this.add(`<path d="${path.join('')}" fill="${fill}"${more && ` ${more}`}/>`)
  }

  /** Many straight strokes of one kind, as one shape. */
  strokes(segments: [Flat, Flat][], stroke: string, width: number, opacity: number) {
    if (segments.length === 0) return
    // Start and length are rounded separately, so an end can be a pixel off: from 0.4 to 2.8 gives
    // 0 and 2, not 3.
    const path = segments.map(
      ([[x1, y1], [x2, y2]]) => `M${Math.round(x1)} ${Math.round(y1)}l${Math.round(x2 - x1)} ${Math.round(y2 - y1)}`,
    )
    this.add(`<path d="${path.join('')}" stroke="${stroke}" stroke-width="${short(width)}" opacity="${opacity}"/>`)
  }

  ellipse([x, y]: Flat, rx: number, ry: number, fill: string, more = '') {
    this.add(`<ellipse cx="${short(x)}" cy="${short(y)}" rx="${short(rx)}" ry="${short(ry)}" fill="${fill}"${more && ` ${more}`}/>`)
  }

  rect(x: number, y: number, width: number, height: number, fill: string, more = '') {
    this.add(
      `<rect x="${short(x)}" y="${short(y)}" width="${short(width)}" height="${short(height)}" fill="${fill}"${more && ` ${more}`}/>`,
    )
  }

  /** Everything painted meanwhile shows only within the polygon. */
  within(points: Flat[], paint: () => void) {
    // Opened before and closed after whatever paint adds to this same drawing, so paint has to
    // finish its work before it returns.
    this.add(`<g clip-path="${this.clip(points)}">`)
    paint()
    this.add('</g>')
  }

  /**
   * Changes nothing, so one drawing can be written in several sizes. Slice fills the size and
   * crops the rest: for 500 by 500 the scale is 500 / 600, and about 83 pixels are lost at either
   * side.
   */
  toString(width: number, height: number): string {
    const definitions = [...this.definitions.values()].join('')
    return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${WIDTH} ${HEIGHT}" preserveAspectRatio="xMidYMid slice"><defs>${definitions}</defs>${this.shapes.join('')}</svg>`
  }
}

/**
 * An opacity of 0 is written out; only a missing one is left to the default, which is opaque.
 */
const stopsOf = (stops: [number, string, number?][]) =>
  stops
    .map(
      ([at, color, opacity]) =>
        `<stop offset="${Math.round(at * 100) / 100}" stop-color="${color}"${opacity === undefined ? '' : ` stop-opacity="${opacity}"`}/>`,
    )
    .join('')
