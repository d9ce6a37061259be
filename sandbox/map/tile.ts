/*
 * Draws one tile of the map as SVG text. drawTile finds the markets whose reach touches the tile,
 * takes their ground and has the layers drawn with one projection: sea, land, parks, then roads
 * and lines market by market, and names on top. The parts ask isNear what comes close to the tile
 * and leave out the rest. Colours are written as names in braces, and the last step puts in those
 * of the theme.
 */
import type {Market, Point} from '../../core/market-data/types.ts'
import {placesOf} from '../data/places.ts'
import type {Locale} from '../data/texts.ts'
import {groundOf, land, type Land, type Road} from './ground.ts'
import {drawLabels, drawStreetNames} from './names.ts'
import {colors, day, palettes, type Theme} from './palettes.ts'
import {clipped, isNear, lineOf, type Pixel, type Place, type Projection, projectionOf, short, SIZE} from './projection.ts'

function drawLand(project: Projection, lands: Land[]) {
  // Rings are clipped 120 pixels outside the tile, so the shore line along the cut stays out of
  // sight. What is left with fewer than three points has no area.
  const rings = lands
    .filter(({box: [west, south, east, north]}) => isNear([project({lat: north, lon: west}), project({lat: south, lon: east})]))
    .flatMap(({rings: all}) => all.map(ring => clipped(ring.map(([lon, lat]) => project({lat, lon})))))
    .filter(ring => ring.length > 2)
  // All rings share one path, so evenodd leaves a ring within a ring as water.
  return `<path d="${rings.map(ring => `${lineOf(ring)}Z`).join('')}" fill="${colors.land}" fill-rule="evenodd" stroke="${colors.shore}" stroke-width="1"/>`
}

/** Singapore is measured more closely than what lies around it. */
function drawSingapore(project: Projection, z: number) {
  // A hair inside the frame of `sg` in ground.ts, 1.519 for 1.52, so that the straight edges of
  // the measured land are clipped away.
  const [left, top] = project({lat: 1.519, lon: 103.551})
  const [right, bottom] = project({lat: 1.131, lon: 104.149})
  if (
    z < 9 ||
    !isNear(
      [
        [left, top],
        [right, bottom],
      ],
      0,
    )
  )
    return ''
  const box = `x="${short(left)}" y="${short(top)}" width="${short(right - left)}" height="${short(bottom - top)}"`
  // The sea first covers the coarser land of the region within the box, or it would show wherever
  // the finer coast lies further in.
  return `<clipPath id="sg"><rect ${box}/></clipPath><g clip-path="url(#sg)"><rect ${box} fill="${colors.sea}"/>${drawLand(project, land.sg)}</g>`
}

/**
 * In pixels, growing with the zoom up to a limit; nought means not drawn yet. A road at zoom 14
 * gets 1.2 + 2 * 1.5 = 4.2.
 */
const widths = {
  highway: (z: number) => (z < 7 ? 0 : Math.min(11, 1 + (z - 7) * 0.9)),
  road: (z: number) => (z < 12 ? 0 : Math.min(10, 1.2 + (z - 12) * 1.5)),
  street: (z: number) => (z < 14 ? 0 : Math.min(9, 1 + (z - 14) * 2)),
}
const kinds = ['street', 'road', 'highway'] as const

/**
 * The curve touches its first and last point, so roads still meet at their places. The points
 * between only pull it: it passes halfway from one to the next. Streets have three points and stay
 * straight lines.
 */
function curve(pixels: Pixel[]) {
  if (pixels.length < 4) return lineOf(pixels)
  const middles = pixels
    .slice(1, -2)
    .map(([x, y], index) => `Q${short(x)} ${short(y)} ${short((x + pixels[index + 2][0]) / 2)} ${short((y + pixels[index + 2][1]) / 2)}`)
  const [control, end] = pixels.slice(-2)
  return `${lineOf(pixels.slice(0, 1))}${middles.join('')}Q${control.map(short).join(' ')} ${end.map(short).join(' ')}`
}

function drawRoads(project: Projection, z: number, roads: Road[]) {
  const seen = roads
    .filter(({kind}) => widths[kind](z) > 0)
    .map(road => ({...road, pixels: road.points.map(project)}))
    .filter(({pixels}) => isNear(pixels))
  const pathOf = (kind: Road['kind']) =>
    seen
      .filter(road => road.kind === kind)
      .map(({pixels}) => curve(pixels))
      .join('')
  const stroke = (kind: Road['kind'], color: string, extra: number) =>
    `<path d="${pathOf(kind)}" fill="none" stroke="${color}" stroke-width="${short(widths[kind](z) + extra)}" stroke-linecap="round" stroke-linejoin="round"/>`
  // All edges come before all fillings, so that no edge runs across a junction. The extra 1.4
  // shows as 0.7 pixels on each side.
  return [
    ...kinds.map(kind => stroke(kind, kind === 'highway' ? colors.highwayEdge : colors.edge, 1.4)),
    ...kinds.map(kind => stroke(kind, kind === 'highway' ? colors.highway : colors.road, 0)),
  ].join('')
}

function drawParks(project: Projection, market: Market, z: number) {
  if (z < 12) return ''
  return groundOf(market)
    .parks.map(park => {
      const corners = [0, 1, 2, 3, 4, 5, 6].map((corner): Pixel => {
        const angle = park.turn + (corner * Math.PI * 2) / 7
        const reach = park.radius * (0.75 + 0.25 * Math.sin(corner * 2.3 + park.turn))
        return project({lat: park.lat + Math.sin(angle) * reach, lon: park.lon + Math.cos(angle) * reach})
      })
      if (!isNear(corners)) return ''
      const middle = (a: Pixel, b: Pixel) => `${short((a[0] + b[0]) / 2)} ${short((a[1] + b[1]) / 2)}`
      // The corners only pull the curve; it runs through the middles of the sides and ends where
      // it began, between corners 6 and 0.
      const sides = corners.map((corner, index) => `Q${corner.map(short).join(' ')} ${middle(corner, corners[(index + 1) % 7])}`)
      return `<path d="M${middle(corners[6], corners[0])}${sides.join('')}Z" fill="${colors.park}"/>`
    })
    .join('')
}

/** Through all of its points, without corners. */
function flowing(pixels: Pixel[]) {
  const handles = pixels.slice(1).map(([x, y], index) => {
    const from = pixels[index]
    const before = pixels[Math.max(0, index - 1)]
    const after = pixels[Math.min(pixels.length - 1, index + 2)]
    // Both curves that meet in a point take their direction from its two neighbours, so there is
    // no corner. With x at 0, 70, 140 and 210, the curve from 70 to 140 gets its handles at 90 and
    // 120.
    const out = from.map((value, axis) => value + ([x, y][axis] - before[axis]) / 7)
    const back = [x, y].map((value, axis) => value - (after[axis] - from[axis]) / 7)
    return `C${[...out, ...back, x, y].map(short).join(' ')}`
  })
  return lineOf(pixels.slice(0, 1)) + handles.join('')
}

function drawLines(project: Projection, market: Market, z: number) {
  if (z < 10) return ''
  const width = Math.min(5, 1 + (z - 10) * 0.6)
  return placesOf[market].lines
    .map(({stations, color}) => {
      const pixels = stations.map(project)
      // The far ends of a line may stand on its neighbours' tiles.
      if (!isNear(pixels)) return ''
      return `<path d="${flowing(pixels)}" fill="none" stroke="${color}" stroke-opacity="0.75" stroke-width="${short(width)}" stroke-linejoin="round"/>`
    })
    .join('')
}

/**
 * Boxes in degrees, and they overlap: that of `sg` lies within that of `my`, so a tile there shows
 * the ground of both.
 */
export const reaches: Record<Market, [north: number, south: number, west: number, east: number]> = {
  sg: [1.5, 1.1, 103.5, 104.2],
  my: [7.5, 0.8, 99, 120],
  th: [21, 5.5, 97, 106],
}

/** Whose ground a tile shows; at a border several. */
const marketsAt = (project: Projection) =>
  (Object.keys(reaches) as Market[]).filter(market => {
    const [north, south, west, east] = reaches[market]
    return isNear([project({lat: north, lon: west}), project({lat: south, lon: east})])
  })

/**
 * Turns the projection round: at zoom 1, tile 0, 0 has its middle at longitude -90 and latitude
 * 66.5 or so.
 */
const middleOf = ({z, x, y}: Place): Point => ({
  lat: (Math.atan(Math.sinh(Math.PI * (1 - (2 * (y + 0.5)) / 2 ** z))) * 180) / Math.PI,
  lon: ((x + 0.5) / 2 ** z) * 360 - 180,
})

/** A tile of the map as a drawing, for screens with two pixels for one. */
export function drawTile(place: Place, locale: Locale, theme: Theme = 'light'): string {
  const project = projectionOf(place)
  const {z} = place
  const middle = middleOf(place)
  const roadsOf = (market: Market) => {
    const {roads, streetsNear} = groundOf(market)
    // Below zoom 14 streets have no width, so they aren't even made. The reach is a whole tile,
    // about 0.022 degrees at 14, and so covers what stands a little outside.
    return z < 14 ? roads : [...streetsNear(middle, 360 / 2 ** z), ...roads]
  }
  const markets = marketsAt(project)
  const shapes = markets.map(shown => drawRoads(project, z, roadsOf(shown)) + drawLines(project, shown, z))
  // Kept apart from the shapes, or the roads of one market would cover the names of another.
  const names = markets.map(shown => drawLabels(place, shown, locale) + drawStreetNames(project, z, roadsOf(shown), locale))
  return [
    `<svg xmlns="http://www.w3.org/2000/svg" width="${SIZE}" height="${SIZE}" viewBox="0 0 ${SIZE} ${SIZE}">`,
    `<rect width="${SIZE}" height="${SIZE}" fill="${colors.sea}"/>`,
    drawLand(project, land.region),
    drawSingapore(project, z),
    ...markets.map(market => drawParks(project, market, z)),
    ...shapes,
    ...names,
    '</svg>',
  ]
    .join('')
    .replaceAll(/\{(\w+)\}/g, (_, name: keyof typeof day) => palettes[theme][name])
}
