/*
 * Builds a complete HTML page as one string: the lines as SVG paths, a button over them for each
 * station, two zoom buttons, and the font, style and script inline. Positions come from the plan,
 * names and colours from the station lines; the two are joined by poiId and by the code of the
 * line. The script finds its elements by the ids and attributes written here, so both must change
 * together.
 */
import type {LocaleCode} from '@/core/config/markets'
import {futureStations} from '@/core/market-data/futureStations'
import type {Market} from '@/core/market-data/types'
import {DEFAULT_LOCATION} from '@/core/places/map/mapDefaults'
import {type TransitStation, transitLinesOf} from '@zv/listings/stations/mrtLines'
import type {Network} from './loadNetwork'
import {planScript} from './planScript'
import {planStyle} from './planStyle'
import {withoutCode} from './withoutCode'

/**
 * A quote becomes &#34; for example, so a text that holds one stays within its attribute.
 */
const escaped = (text: string) => text.replace(/[&<>"]/g, char => `&#${char.charCodeAt(0)};`)

/** The page that shows a network. */
export function getSVGHtml(
  market: Market,
  {plan, stationLines, font}: Network,
  locale: LocaleCode,
  texts: {zoomIn: string; zoomOut: string},
) {
  const lines = transitLinesOf(stationLines, locale)
  // A station where lines meet is listed under each of them; keyed by poiId it gets one button.
  const stations = [...new Map(lines.flatMap(line => line.stations.map(station => [station.poiId, station]))).values()]
  const colors = new Map(lines.map(({id, color}) => [id, color]))
  const paths = Object.entries(plan.lines).map(([code, path]) => {
    if (!code) return `<path class="walk" d="${path}"/>`
    const look = code.endsWith('*') ? ' class="future"' : ''
    // A code such as 'JE*' has its star removed for the lookup, so it shares the colour of 'JE'
    // and differs by its dashes.
    return `<path${look} stroke="${colors.get(code.replace('*', ''))}" d="${path}"/>`
  })

  const toCome = futureStations[market].futureStations
  // With 'A1/B2' both codes must be to come; if A1 is in use already, the station stays when
  // future ones are hidden.
  const isToCome = ({id}: TransitStation) => id.split('/').every(code => toCome.some(codes => codes.split('/').includes(code)))
  function button(station: TransitStation) {
    const [x, y, side] = plan.stations[station.poiId]
    const look = `s${side}${station.colors.length > 1 ? ' hub' : ''}${isToCome(station) ? ' future' : ''}`
    const name = withoutCode({code: station.id, description: station.name})
    const place = `left:${x}px;top:${y}px`
    // The id keeps all codes, like NS1/EW24/JE5: the script splits it to find a station and sends
    // it whole to the app.
    return `<button role="checkbox" aria-checked="false" tabindex="-1" id="${station.id}" class="${look}" style="${place}"><i aria-hidden="true"></i><span><b>${escaped(name)}</b></span></button>`
  }

  // People begin in the middle of the town.
  const centre = DEFAULT_LOCATION[market]
  const farness = ({location}: TransitStation) => Math.hypot(location.latitude - centre.latitude, location.longitude - centre.longitude)
  // Without a start value, reduce throws on an empty list, so a network needs at least one
  // station.
  const middle = stations.reduce((nearest, station) => (farness(station) < farness(nearest) ? station : nearest))
  const [x, y] = plan.stations[middle.poiId]

  return `<!DOCTYPE html><html><head><meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no"><style>${font}${planStyle}</style></head><body>
<div id="div" tabindex="0"><div id="room"><div id="mrt_map" data-x="${x}" data-y="${y}" style="width:${plan.width}px;height:${plan.height}px">
<svg width="${plan.width}" height="${plan.height}" aria-hidden="true">${paths.join('')}</svg>${stations.map(button).join('')}</div></div></div>
<nav><button data-zoom="1.5" aria-label="${escaped(texts.zoomIn)}">+</button><button data-zoom="0.67" aria-label="${escaped(texts.zoomOut)}">−</button></nav>
<script>${planScript}</script></body></html>`
}
