import type {Scene} from './interiors.ts'

const INK = '#2f3437'

interface RoomOnPlan {
  name: string
  x: number
  y: number
  width: number
  height: number
  fill: string
}

/** Bedrooms along the top, where people live along the bottom. */
function layout(bedrooms: number): RoomOnPlan[] {
  const [left, top, width, height] = [90, 70, 620, 440]
  const upper = bedrooms === 0 ? 0 : height * 0.46
  const beds = Array.from({length: bedrooms}, (_, index): RoomOnPlan => {
    const shares = bedrooms === 1 ? [0.62] : Array.from({length: bedrooms}, (__, each) => (each === 0 ? 1.3 : 1) / (bedrooms + 0.3))
    const before = shares.slice(0, index).reduce((sum, share) => sum + share, 0)
    return {
      name: index === 0 ? 'Master bedroom' : `Bedroom ${index + 1}`,
      x: left + before * width,
      y: top,
      width: shares[index] * width,
      height: upper,
      fill: '#f3eadb',
    }
  })
  const study: RoomOnPlan[] =
    bedrooms === 1 ? [{name: 'Bath', x: left + width * 0.62, y: top, width: width * 0.38, height: upper, fill: '#dfeaee'}] : []
  const lower = top + upper
  const rest = height - upper
  return [
    ...beds,
    ...study,
    {
      name: bedrooms === 0 ? 'Living and sleeping' : 'Living and dining',
      x: left,
      y: lower,
      width: width * 0.54,
      height: rest,
      fill: '#faf4e8',
    },
    {name: 'Kitchen', x: left + width * 0.54, y: lower, width: width * 0.26, height: rest, fill: '#efece4'},
    {name: bedrooms === 1 ? 'Store' : 'Bath', x: left + width * 0.8, y: lower, width: width * 0.2, height: rest * 0.55, fill: '#dfeaee'},
    {name: 'Entry', x: left + width * 0.8, y: lower + rest * 0.55, width: width * 0.2, height: rest * 0.45, fill: '#f4f1ea'},
  ]
}

export const floorplan: Scene = (drawing, {bedrooms}) => {
  const rooms = layout(Math.max(0, Math.min(5, bedrooms)))
  drawing.rect(0, 0, 800, 600, '#ffffff')
  const label = (x: number, y: number, text: string, size = 15) =>
    drawing.add(
      `<text x="${Math.round(x)}" y="${Math.round(y)}" font-family="Arial,sans-serif" font-size="${size}" text-anchor="middle" fill="${INK}">${text}</text>`,
    )
  const outline = (x: number, y: number, width: number, height: number) =>
    drawing.rect(x, y, width, height, 'none', `stroke="#8d8a83" stroke-width="1.6" rx="4"`)
  for (const {name, x, y, width, height, fill} of rooms) {
    drawing.rect(x, y, width, height, fill, `stroke="${INK}" stroke-width="7"`)
    const [cx, cy] = [x + width / 2, y + height / 2]
    if (/bedroom/i.test(name)) {
      const bed = Math.min(92, width * 0.5)
      outline(cx - bed / 2, y + 14, bed, 92)
      outline(cx - bed / 2 + 6, y + 19, bed / 2 - 10, 20)
      outline(cx + 4, y + 19, bed / 2 - 10, 20)
      outline(x + 9, y + height - 28, width * 0.42, 19)
    }
    if (name === 'Kitchen') {
      outline(x + width - 40, y + 9, 31, height - 18)
      outline(x + width - 35, cy - 18, 21, 30)
    }
    if (name === 'Bath') {
      outline(x + 10, y + 10, 30, 46)
      outline(x + width - 46, y + 10, 36, 24)
    }
    if (name.startsWith('Living')) {
      outline(x + 14, y + height - 62, 128, 46)
      outline(x + 46, y + height - 108, 64, 30)
      outline(x + width - 116, cy - 34, 84, 50)
    }
    const size = width < 130 ? 12 : 15
    const low = /bedroom/i.test(name) ? y + height - 46 : name.startsWith('Living') ? y + 44 : cy + 14
    label(name === 'Kitchen' ? cx - 18 : cx, low, name, size)
    label(name === 'Kitchen' ? cx - 18 : cx, low + 16, `${(width / 95).toFixed(1)} x ${(height / 95).toFixed(1)} m`, size - 3)
    // A door on the side of the hallway.
    const door = /bedroom/i.test(name) ? y + height : y
    const dx = x + width * 0.72
    if (name !== 'Entry' && !name.startsWith('Living')) {
      drawing.line(
        [
          [dx, door],
          [dx + 34, door],
        ],
        fill,
        8,
      )
      drawing.add(
        `<path d="M${Math.round(dx)} ${Math.round(door)}v${door === y ? 34 : -34}a34 34 0 0 ${door === y ? 0 : 1} 34 ${door === y ? -34 : 34}" fill="none" stroke="${INK}" stroke-width="1.4"/>`,
      )
    }
  }
  const [first] = rooms
  for (const x of [first.x + 40, first.x + 240])
    drawing.line(
      [
        [x, 510],
        [x + 110, 510],
      ],
      '#9cc7d8',
      7,
    )
  drawing.rect(90, 517, 335, 44, '#eef2e6', `stroke="${INK}" stroke-width="3"`)
  label(257, 545, 'Balcony', 14)
  drawing.add(`<path d="M742 96l-13 34 13-8 13 8z" fill="${INK}"/>`)
  label(742, 88, 'N', 16)
}
