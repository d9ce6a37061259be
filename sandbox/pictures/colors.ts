/**
 * Calculates with colours as six-digit hex strings and holds the palettes that homes are painted
 * in. Both mix and lit take strings apart into red, green and blue, work on the parts and print
 * them back, so results can be fed in again, as in a lit colour that was mixed before.
 */
type Rgb = [number, number, number]

/**
 * Needs the form #rrggbb. A short form such as #fff leaves nothing to read for blue, which becomes
 * NaN and spoils the printed colour.
 */
const parse = (hex: string): Rgb => [1, 3, 5].map(at => parseInt(hex.slice(at, at + 2), 16)) as Rgb

const print = (rgb: number[]) =>
  `#${rgb
    .map(part =>
      Math.max(0, Math.min(255, Math.round(part)))
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`

/** Mixes one colour with another; 0 is the first, 1 the second. */
export function mix(from: string, to: string, share: number): string {
  const [a, b] = [parse(from), parse(to)]
  return print(a.map((part, index) => part + (b[index] - part) * share))
}

/** A colour as bright as the light makes it. Shadows turn a little blue, lit places a little warm. */
export function lit(color: string, light: number): string {
  const [red, green, blue] = parse(color)
  // Light above 1 blends towards a warm white instead of multiplying: 1.03 mixes in 4.8 percent,
  // and from 1.625 on the result is that white itself.
  if (light >= 1) return mix(color, '#fff6e4', Math.min(1, (light - 1) * 1.6))
  // Green and blue lose less than red, which gives the blue tinge: at light 0.5 a grey of 200
  // becomes 100, 103, 107.
  return print([red * light, green * (light + (1 - light) * 0.03), blue * (light + (1 - light) * 0.07)])
}

/** What a home is painted and furnished in. */
export interface Palette {
  wall: string
  accentWall: string
  floor: string
  wood: string
  soft: string
  softer: string
  accent: string
  metal: string
  stone: string
  plant: string
}

export const palettes: Palette[] = [
  {
    wall: '#efe9df',
    accentWall: '#c9bfae',
    floor: '#b98f62',
    wood: '#9a6b42',
    soft: '#8b9a86',
    softer: '#e9e1d2',
    accent: '#c4693d',
    metal: '#3b3a38',
    stone: '#d9d5cd',
    plant: '#5d7d4c',
  },
  {
    wall: '#f2efe9',
    accentWall: '#8fa3a6',
    floor: '#cdb08a',
    wood: '#b98a58',
    soft: '#4f6a78',
    softer: '#dfe3e2',
    accent: '#d9a441',
    metal: '#2f3437',
    stone: '#e6e3de',
    plant: '#4f7a58',
  },
  {
    wall: '#ece4d8',
    accentWall: '#a7724f',
    floor: '#8d6242',
    wood: '#6d4529',
    soft: '#d8c7ac',
    softer: '#f3ead9',
    accent: '#7b3f2c',
    metal: '#4a3c30',
    stone: '#cbbfae',
    plant: '#68814a',
  },
  {
    wall: '#f4f2ee',
    accentWall: '#d8dcd4',
    floor: '#d9c6a6',
    wood: '#c79f6c',
    soft: '#b9bdb6',
    softer: '#f5f1e8',
    accent: '#6f8f80',
    metal: '#6a6d6c',
    stone: '#eceae5',
    plant: '#6c9460',
  },
  {
    wall: '#e8e5e1',
    accentWall: '#4d5a5c',
    floor: '#a98a6b',
    wood: '#7e5b3f',
    soft: '#c9a58b',
    softer: '#ece3da',
    accent: '#2f5d62',
    metal: '#25292b',
    stone: '#c7c6c3',
    plant: '#4d7a5b',
  },
  {
    wall: '#f1ebe3',
    accentWall: '#d6b7a1',
    floor: '#c7a27c',
    wood: '#a8794f',
    soft: '#a9615a',
    softer: '#f2e5dc',
    accent: '#44615b',
    metal: '#5a4c43',
    stone: '#ded4ca',
    plant: '#728b55',
  },
]
