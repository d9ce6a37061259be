/*
 * Draws a floor plan for a listing. planOf turns the listing's figures into rows of rooms with
 * relative widths, and floorplan spreads these over a fixed rectangle, so each plan has the same
 * outline whatever its area. room then draws walls, furniture, label and door, in that order,
 * since later shapes cover earlier ones. The area affects only the measurements written in the
 * rooms, not the drawing.
 */
import type {Listing} from '../data/types.ts'
import type {Drawing} from './Drawing.ts'

const INK = '#2f3437'
const SQFT_PER_SQM = 10.764

/** A room with its share of the row's width. */
type Room = [name: string, share: number]

interface Plan {
  /** The rows from the back to the front. */
  rows: Room[][]
  /** Square metres. */
  area: number
  /**
   * The label of the strip below the plan; without it no strip is drawn.
   */
  outside?: string
}

/** The rooms that the home has. A house has a plan for each floor, a project one for each kind of unit. */
function planOf(home: Listing, number: number): Plan {
  const {market, project} = home
  // number has two meanings: the bedrooms of a unit type where one matches, otherwise the floor of
  // a house. Without a match the listing's own figures are used.
  const unit = home.unitTypes?.find(({bedrooms}) => bedrooms === number)
  const {bedrooms = 0, bathrooms = 1} = unit ?? home
  // Thai areas are already in square metres, others are in square feet: 1076.4 becomes 100.
  // Without any area it is 0, and the rooms read 0.0 x 0.0 m.
  const area = (unit?.minArea ?? home.floorArea ?? 0) / (market === 'th' ? 1 : SQFT_PER_SQM)
  if (project.commercial) {
    const [main, side] =
      project.group === 'I' ? ['Hall', 'Office'] : project.type === 'OFF' ? ['Open office', 'Meeting room'] : ['Shop', 'Store']
    return {
      area,
      rows: [
        [[main, 1]],
        [
          [side, 2],
          ['Pantry', 1],
          ['WC', 0.7],
          ['Entry', 0.8],
        ],
      ],
    }
  }

  const isHouse = home.landArea !== undefined
  const sleeping = Array.from({length: bedrooms}, (_, index): Room => (index === 0 ? ['Master bedroom', 1.3] : [`Bedroom ${index + 1}`, 1]))
  // The baths that are not in the bedroom rows; a house has one on its ground floor.
  const below = isHouse ? 1 : Math.min(1, bathrooms)
  // With three bedrooms and two baths in a flat, one bath is left for here and the row becomes
  // master bedroom, bath, bedroom 2, bedroom 3. A bedroom takes one bath at most, so further ones
  // are not drawn. A negative length gives an empty list.
  const beside = Array.from({length: bathrooms - below}, (): Room => ['Bath', 0.55])
  // Baths lie between the bedrooms, the first one beside the largest.
  const upper = sleeping.flatMap((room, index) => [room, ...beside.slice(index, index + 1)])
  const lower: Room[] = [
    [bedrooms ? 'Living and dining' : 'Living and sleeping', 2.3],
    ['Kitchen', 1],
    ['Bath', 0.6],
    ['Entry', 0.6],
  ]
  // Two rooms share the back where there is only one bedroom.
  if (bedrooms === 1) upper.push(...lower.splice(2, 1))
  // Each floor gets half of the area. Upstairs the rooms are split over two rows, the back one
  // taking the odd room and the stairs: four rooms give two and two. The ground floor is the same
  // for any number of bedrooms.
  if (isHouse) {
    const half = Math.ceil(upper.length / 2)
    const isUpstairs = number > 1
    return isUpstairs
      ? {area: area / 2, rows: [[...upper.slice(0, half), ['Stairs', 0.6]], upper.slice(half)]}
      : {
          area: area / 2,
          rows: [
            [
              ['Dining', 1.2],
              ['Kitchen', 1],
              ['Utility', 0.5],
            ],
            [
              ['Living', 2],
              ['Bath', 0.6],
              ['Entry', 0.7],
            ],
          ],
          outside: 'Terrace',
        }
  }
  const hasBalcony = project.group !== 'H'
  // Without bedrooms there is a single row, which then fills the whole height. An empty row would
  // leave a blank half.
  return {area, rows: upper.length > 0 ? [upper, lower] : [lower], outside: hasBalcony ? 'Balcony' : undefined}
}

/**
 * The first match wins, so the order matters. The last pattern fits any name that isn't empty,
 * which is what the "!" in room relies on.
 */
const fills: [RegExp, string][] = [
  [/bed/i, '#f3eadb'],
  [/Bath|WC/, '#dfeaee'],
  [/Kitchen|Pantry|Utility|Store/, '#efece4'],
  [/./, '#faf4e8'],
]

/**
 * In pixels: the plan ends at x 710 and y 510, which leaves room for the strip at y 517 and the
 * north arrow on the right.
 */
const [LEFT, TOP, WIDTH, HEIGHT] = [90, 70, 620, 440]

export function floorplan(drawing: Drawing, home: Listing, number: number) {
  const {rows, area, outside} = planOf(home, number)
  // Metres per pixel, chosen so that the rectangle has the area of the home: 27.28 square metres
  // give 0.01, a plan of 6.2 x 4.4 m.
  const metres = Math.sqrt(area / (WIDTH * HEIGHT))
  drawing.rect(0, 0, 800, 600, '#ffffff')
  rows.forEach((rooms, row) => {
    const height = HEIGHT / rows.length
    const shares = rooms.reduce((sum, [, share]) => sum + share, 0)
    let x = LEFT
    for (const [name, share] of rooms) {
      // Shares count within their row: a living room of 2.3 in a row of 4.5 gets 620 * 2.3 / 4.5,
      // about 317 pixels.
      const width = (WIDTH * share) / shares
      // A single row counts as the front, not the back, so its doors lead from room to room.
      room(drawing, name, [x, TOP + row * height, width, height], metres, row === 0 && rows.length > 1)
      x += width
    }
  })
  if (outside) {
    drawing.rect(LEFT, 517, 335, 44, '#eef2e6', `stroke="${INK}" stroke-width="3"`)
    label(drawing, 257, 545, outside, 14)
  }
  drawing.add(`<path d="M742 96l-13 34 13-8 13 8z" fill="${INK}"/>`)
  label(drawing, 742, 88, 'N', 16)
}

function label(drawing: Drawing, x: number, y: number, text: string, size: number) {
  const place = `x="${Math.round(x)}" y="${Math.round(y)}" font-family="Arial,sans-serif" font-size="${size}"`
  drawing.add(`<text ${place} text-anchor="middle" fill="${INK}">${text}</text>`)
}

/**
 * The five desks reach 572 pixels from the left wall, so they fit only because open offices, shops
 * and halls have a whole row of 620 to themselves.
 */
function room(drawing: Drawing, name: string, [x, y, width, height]: number[], metres: number, isAtBack: boolean) {
  const fill = fills.find(([kind]) => kind.test(name))![1]
  drawing.rect(x, y, width, height, fill, `stroke="${INK}" stroke-width="7"`)
  const outline = (left: number, top: number, wide: number, high: number) =>
    drawing.rect(left, top, wide, high, 'none', 'stroke="#8d8a83" stroke-width="1.6" rx="4"')
  const middle = x + width / 2
  if (/bedroom/i.test(name)) {
    // The bed shrinks in narrow rooms to 0.6 of the width, and the two pillows with it.
    const bed = Math.min(92, width * 0.6)
    outline(middle - bed / 2, y + 14, bed, 92)
    outline(middle - bed / 2 + 6, y + 19, bed / 2 - 10, 20)
    outline(middle + 4, y + 19, bed / 2 - 10, 20)
  } else if (/Kitchen|Pantry/.test(name)) {
    outline(x + width - 38, y + 9, 29, height - 18)
    outline(x + width - 33, y + height / 2 - 18, 19, 30)
  } else if (/Bath|WC/.test(name)) {
    outline(x + 12, y + 12, 26, 40)
    outline(x + width - 40, y + 12, 28, 20)
  } else if (/Living/.test(name)) {
    outline(x + 14, y + height - 62, 128, 46)
    outline(x + 46, y + height - 108, 64, 30)
  } else if (/Dining|Meeting/.test(name)) outline(middle - 50, y + 26, 100, 44)
  else if (/Open|Shop|Hall/.test(name)) for (let desk = 0; desk < 5; desk++) outline(x + 40 + desk * 112, y + 30, 84, 34)

  // Narrow rooms have short names in small letters.
  const size = width < 80 ? 11 : width < 130 ? 12 : 15
  // Below 110 pixels each word gets its own line. The measurements follow as the last line, which
  // is set 2 smaller.
  const [first, ...rest] = width < 110 && name.includes(' ') ? name.split(' ') : [name]
  const lines = [first, ...rest, `${(width * metres).toFixed(1)} x ${(height * metres).toFixed(1)} m`]
  // Moves the text off the counter along the right wall. For a similar reason living rooms have it
  // higher up, above the sofa.
  const shift = /Kitchen|Pantry/.test(name) ? -16 : 0
  lines.forEach((line, index) => {
    const isSize = index === lines.length - 1
    label(
      drawing,
      middle + shift,
      y + height * (name.startsWith('Living') ? 0.3 : 0.62) + index * (size + 3),
      line,
      isSize ? size - 2 : size,
    )
  })

  // Rooms at the back open to those in front of them, and those to each other; the way in is at the front.
  const isBeside = !isAtBack && name !== 'Entry'
  // The leftmost room has no neighbour on the left to open to. Its x is LEFT itself, never a sum,
  // so the comparison is exact.
  if (isBeside && x === LEFT) return
  const [doorX, doorY] = isBeside ? [x, y + height - 52] : [x + width * 0.5, y + height]
  const opening: [number, number] = isBeside ? [doorX, doorY + 34] : [doorX + 34, doorY]
  // A line in the room's own colour, 8 wide, wipes out the wall of 7 for the 34 pixels of the
  // doorway.
  drawing.line([[doorX, doorY], opening], fill, 8)
  // The leaf points into the room, and its arc ends at the other end of the doorway.
  const swing = isBeside ? 'h34a34 34 0 0 1 -34 34' : 'v-34a34 34 0 0 1 34 34'
  drawing.add(`<path d="M${Math.round(doorX)} ${Math.round(doorY)}${swing}" fill="none" stroke="${INK}" stroke-width="1.4"/>`)
}
