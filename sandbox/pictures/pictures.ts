import {gzipSync} from 'node:zlib'
import {type Answers, Refusal} from '../http/answers.ts'
import {oneOf} from '../http/checks.ts'
import {draw} from './draw.ts'

/** The size words of picture addresses, in pixels. */
const sizes = {
  V800: [800, 600],
  '800': [800, 600],
  V550: [550, 412],
  '500x500-fit': [500, 500],
  '400x300': [400, 300],
  V150: [150, 112],
  V120: [120, 90],
  V120B: [120, 120],
  '80X60': [80, 60],
  C80X60: [80, 60],
}
const size = oneOf(...(Object.keys(sizes) as (keyof typeof sizes)[]))

const MOST_KEPT = 1500
const kept = new Map<string, Uint8Array<ArrayBuffer>>()

export const pictures: Answers = {
  'GET /pictures/:subject/:size/:name': ({context, world, param}) => {
    const {path} = context.req
    let picture = kept.get(path)
    if (!picture) {
      const [width, height] = sizes[size(param('size'), 'size')]
      const drawing = draw(world, param('subject'), param('name').replace(/\.svg$/, ''))
      if (!drawing) throw new Refusal(404, `Nothing is known that ${path} could show`)
      picture = new Uint8Array(gzipSync(drawing.toString(width, height)))
      if (kept.size >= MOST_KEPT) kept.delete(kept.keys().next().value!)
      kept.set(path, picture)
    }
    return context.body(picture, 200, {
      'content-type': 'image/svg+xml',
      'content-encoding': 'gzip',
      'cache-control': 'public, max-age=86400',
    })
  },
}
