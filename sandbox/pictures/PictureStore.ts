import {fileURLToPath} from 'node:url'
import {gzipSync} from 'node:zlib'
import {Refusal} from '../http/answers.ts'
import {oneOf} from '../http/checks.ts'
import {keptByContent} from '../state/keptByContent.ts'
import type {World} from '../state/World.ts'
import {draw} from './draw.ts'

/** The size words of picture addresses, in pixels. */
const sizes = {
  V800: [800, 600],
  '800': [800, 600],
  V550: [550, 412],
  '500x500-fit': [500, 500],
  '400x300': [400, 300],
  '1050x350': [1050, 350],
  V150: [150, 112],
  V120: [120, 90],
  V120B: [120, 120],
  '80X60': [80, 60],
  C80X60: [80, 60],
}
const sizeWord = oneOf(...(Object.keys(sizes) as (keyof typeof sizes)[]))

/** Phones have two or three pixels for one, and a picture as wide as their screen needs 1200; one that people enlarge needs more. */
const densityOf = (word: string, width: number) => Math.min(3, (word === '800' ? 2000 : 1200) / width)

const MOST_KEPT = 1500
/** Half of the threads that Node has for such work: the others are for pictures that are waited for. */
const WORKERS = 2

export interface Picture {
  headers: Record<string, string>
  body: Uint8Array<ArrayBuffer>
}

// Words look the same on every machine with the app's own fonts. The program reads this once, when it is loaded.
process.env.FONTCONFIG_FILE ??= fileURLToPath(new URL('fonts.conf', import.meta.url))

// Its program may be missing for a rare processor. Pictures are sent as they are drawn then, which browsers read more slowly.
const converter = import('sharp').then(
  module => module.default,
  () => undefined,
)

/** The pictures that addresses name: bitmaps as photographs would be, or the drawing itself where a name ends in ".svg". */
export class PictureStore {
  private readonly world: World
  private readonly folder: string
  private readonly pixels: number
  private readonly kept = new Map<string, Promise<Picture>>()
  private ahead: string[] = []
  private workers = 0

  /** None has more `pixels` for one of the page's. */
  constructor(world: World, folder: string, pixels = Infinity) {
    this.world = world
    this.folder = folder
    this.pixels = pixels
  }

  /** Finds a picture by "subject/size/name". */
  get(path: string): Promise<Picture> {
    let picture = this.kept.get(path)
    if (!picture) {
      picture = this.make(path)
      if (this.kept.size >= MOST_KEPT) this.kept.delete(this.kept.keys().next().value!)
      this.kept.set(path, picture)
      picture.catch(() => this.kept.delete(path))
    }
    return picture
  }

  /** Draws the pictures of a page of results that somebody is about to see. Those of the page before are being asked for by now. */
  getReady(paths: string[]) {
    this.ahead = paths
    while (this.ahead.length && this.workers < WORKERS) {
      this.workers++
      void this.work()
    }
  }

  private async work() {
    // Whoever asks for a picture that can't be made is told why.
    for (let path = this.ahead.shift(); path; path = this.ahead.shift()) await this.get(path).catch(() => {})
    this.workers--
  }

  private async make(path: string): Promise<Picture> {
    const [subject, word, name] = path.split('/')
    const [width, height] = sizes[sizeWord(word, 'size')]
    const drawing = draw(this.world, subject, name.replace(/\.svg$/, ''))
    if (!drawing) throw new Refusal(404, `Nothing is known that ${path} could show`)
    const svg = drawing.toString(width, height)
    return this.toBitmap(svg, densityOf(word, width), name.endsWith('.svg'))
  }

  /** A drawing with so many pixels for one, or as it is. */
  async toBitmap(svg: string, pixels: number, asDrawn = false): Promise<Picture> {
    const convert = asDrawn ? undefined : await converter
    if (!convert) {
      return {headers: {'content-type': 'image/svg+xml', 'content-encoding': 'gzip'}, body: new Uint8Array(gzipSync(svg))}
    }
    const density = 72 * Math.min(pixels, this.pixels)
    const bitmap = await keptByContent(this.folder, 'webp', `${density} ${svg}`, () =>
      convert(Buffer.from(svg), {density}).webp({quality: 85, effort: 1}).toBuffer(),
    )
    return {headers: {'content-type': 'image/webp'}, body: new Uint8Array(bitmap)}
  }
}
