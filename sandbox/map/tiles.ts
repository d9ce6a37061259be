/*
 * Answers requests for map tiles: checks the place, language and theme in the address, then has
 * the tile drawn as SVG and turned into a picture with two pixels for one.
 */
import type {Answers, Call} from '../http/answers.ts'
import {Refusal} from '../http/answers.ts'
import {oneOf} from '../http/checks.ts'
import {drawTile} from './tile.ts'

const language = oneOf('en', 'th')
const theme = oneOf('light', 'dark')

function placeOf(call: Call) {
  const [z, x, y] = ['z', 'x', 'y'].map(name => Number.parseInt(call.param(name)))
  const isInWorld = (value: number) => value >= 0 && value < 2 ** z
  // Negated so that NaN fails too. At z 1, x 1 passes and x 2 is refused.
  if (!(z >= 0 && z <= 20) || !isInWorld(x) || !isInWorld(y)) throw new Refusal(404, 'The map has no such tile')
  return {z, x, y}
}

/** What maps stand on, drawn from the sandbox's own places. */
export const tiles: Answers = {
  'GET /tiles/:theme/:language/:z/:x/:y': async call => {
    const svg = drawTile(placeOf(call), language(call.param('language'), 'language'), theme(call.param('theme'), 'theme'))
    const {headers, body} = await call.world.pictures.toBitmap(svg, 2)
    return call.context.body(body, 200, {...headers, 'cache-control': 'public, max-age=86400'})
  },
}
