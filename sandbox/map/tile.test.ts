/*
 * Draws single tiles and checks names across edges, an empty sea and the colours of the night, and
 * that the folders of the fonts exist.
 */
import {existsSync, readFileSync} from 'node:fs'
import {join} from 'node:path'
import {drawTile} from './tile'

test('a name that reaches over the edge of a tile stands on its neighbour as well, at the same place', () => {
  // Tampines lies close to the edge between these two.
  const places = [
    {z: 13, x: 6460, y: 4065},
    {z: 13, x: 6461, y: 4065},
  ]
  // A missing name gives NaN, which fails the comparison below.
  const columns = places.map(place => Number(/<text x="(-?[\d.]+)"[^>]*>Tampines</.exec(drawTile(place, 'en'))?.[1]))
  expect(columns[0] - columns[1]).toBeCloseTo(256)
})

test('the sea is empty', () => {
  // Land out of reach still leaves a path with nothing in it, so only one that starts to draw
  // counts.
  expect(drawTile({z: 10, x: 812, y: 500}, 'th')).not.toMatch(/<text|<path d="M/)
})

test('by night the ground has no colour of the day', () => {
  const [day, night] = (['light', 'dark'] as const).map(theme => drawTile({z: 16, x: 51680, y: 32524}, 'en', theme))
  expect(day).toMatch(/#FFFFFF.*#F5F3EE|#F5F3EE.*#FFFFFF/)
  expect(night).not.toMatch(/#FFFFFF|#F5F3EE/)
  expect(day + night).not.toContain('{')
})

test('the letters of every language are there', () => {
  const folder = join(__dirname, '../pictures')
  const fonts = [...readFileSync(join(folder, 'fonts.conf'), 'utf8').matchAll(/<dir prefix="relative">(.+)<\/dir>/g)]
  expect(fonts.map(([, path]) => [path, existsSync(join(folder, path))])).toEqual(fonts.map(([, path]) => [path, true]))
  // Without this, a configuration that names no folder would pass the comparison above.
  expect(fonts.length).toBeGreaterThan(1)
})
