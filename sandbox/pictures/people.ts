/*
 * Draws stand-alone pictures for people and companies on an 800 by 600 canvas: portrait makes a
 * face, or a building for the look "desk", and logo a mark with a name. Colours and marks are
 * picked from short lists through drawing.random. A portrait is layered from back to front:
 * backdrop, hair behind the head, shoulders, neck, face, then hair or scarf over it and the
 * features last. The paths share fixed coordinates around x = 400, so moving one part means moving
 * its neighbours.
 */
import type {Agent} from '../data/types.ts'
import {lit, mix} from './colors.ts'
import type {Drawing} from './Drawing.ts'

const skins = ['#f0c8a4', '#e0ac82', '#c98f64', '#a8704a', '#f5d6b8']
const hairs = ['#1f1a18', '#33241d', '#4a3226', '#17191d']
const jackets = ['#27384d', '#3c4a43', '#5b3a3a', '#454852', '#23524f']
const backdrops = ['#cfd9de', '#e3d6c5', '#d5ddd0', '#ddd3d9', '#c9d6d8']

/** A head-and-shoulders picture. The square that round frames cut out is in the middle. */
export function portrait(drawing: Drawing, look: Agent['look']) {
  // The first five picks happen before the branch for "desk", so they are drawn for any look.
  const {random} = drawing
  const skin = random.pick(skins)
  const hair = random.pick(hairs)
  const jacket = random.pick(jackets)
  const shirt = random.pick(['#ffffff', '#eaf0f4', '#f6ead9'])
  const backdrop = random.pick(backdrops)
  drawing.rect(
    0,
    0,
    800,
    600,
    drawing.gradient(
      [
        [0, lit(backdrop, 1.08)],
        [1, lit(backdrop, 0.82)],
      ],
      [0, 0, 1, 1],
    ),
  )
  // The building ends the function here; nothing of the face may be drawn over it.
  if (look === 'desk') {
    // This is not a person but a company: its door.
    drawing.rect(260, 130, 280, 470, lit(jacket, 1.1), 'rx="10"')
    for (let row = 0; row < 5; row++)
      for (let column = 0; column < 3; column++)
        drawing.rect(290 + column * 78, 165 + row * 80, 62, 54, random.chance(0.4) ? '#ffe0a0' : '#a9c3d0', 'rx="3"')
    return
  }
  const path = (d: string, fill: string, more = '') => drawing.add(`<path d="${d}" fill="${fill}"${more && ` ${more}`}/>`)
  const shade = lit(skin, 0.84)
  const face = drawing.gradient(
    [
      [0, lit(skin, 1.04)],
      [1, lit(skin, 0.93)],
    ],
    [0, 0, 1, 1],
  )
  // Picked even when no scarf is worn, so the looks with a face use the same number of draws up to
  // this point.
  const scarf = random.pick(['#7f9a94', '#b98a86', '#8d93b5', '#c9ae84'])
  // This and the next two shapes belong behind the head. Drawn after the face, they would cover
  // it.
  if (look === 'long') path('M288 250C270 90 530 90 512 250C520 340 540 420 524 486H276C260 420 280 340 288 250Z', hair)
  if (look === 'bun') drawing.ellipse([400, 118], 54, 46, hair)
  if (look === 'scarf') path('M276 270C256 86 544 86 524 270C532 360 566 420 560 520H240C234 420 268 360 276 270Z', scarf)
  // Shoulders, neck and collar.
  path(
    'M178 620C184 500 270 470 348 450H452C530 470 616 500 622 620Z',
    drawing.gradient([
      [0, lit(jacket, 1.2)],
      [1, lit(jacket, 0.85)],
    ]),
  )
  path('M342 452L400 560L458 452L436 430H364Z', shirt)
  // The neck starts at y 380, above the chin at 420, so the face drawn later overlaps it without a
  // gap.
  path('M356 380H444V450C430 488 370 488 356 450Z', shade)
  path('M342 450L318 486L392 600H400L400 560Z M458 450L482 486L408 600H400L400 560Z', lit(jacket, 1.32))
  // The ears come before the face, which covers their inner halves. Under a scarf they would stick
  // out.
  if (look !== 'scarf') for (const x of [296, 504]) drawing.ellipse([x, 282], 15, 25, shade)
  path('M300 250C300 150 500 150 500 250C504 340 462 420 400 420C338 420 296 340 300 250Z', face)
  if (look === 'scarf') {
    // The path holds two outlines, the hood and an oval inside it. With evenodd the oval becomes a
    // hole through which the face shows.
    path(
      'M400 130C300 130 286 220 290 290C296 350 320 410 356 440H444C480 410 504 350 510 290C514 220 500 130 400 130ZM400 176C470 176 486 226 486 276C486 350 446 412 400 412C354 412 314 350 314 276C314 226 330 176 400 176Z',
      lit(scarf, 1.08),
      'fill-rule="evenodd"',
    )
    // The lower wrap hides the neck. Its upper edge sags to y 417 in the middle, just over the
    // chin at 420.
    path('M292 372C330 432 470 432 508 372C538 440 524 500 470 524H330C276 500 262 440 292 372Z', scarf)
  } else if (look === 'short')
    path(
      'M292 262C280 130 380 112 440 128C500 132 522 200 508 262C500 236 494 214 478 200C420 212 350 206 322 194C306 212 300 236 292 262Z',
      hair,
    )
  else
    path(
      'M290 280C280 140 360 118 408 124C480 118 522 170 510 280C500 240 480 210 420 186C380 220 320 226 306 240C298 252 294 264 290 280Z',
      hair,
    )
  for (const side of [-1, 1]) {
    const x = 400 + side * 40
    drawing.ellipse([x, 282], 13, 9.5, '#ffffff')
    drawing.ellipse([x, 282], 7.5, 8.5, '#2c1d15')
    // The glint is shifted to the right in both eyes, not mirrored, as a single light would make
    // it.
    drawing.ellipse([x + 2, 279], 2.2, 2.2, '#ffffff')
    // Out along one curve and back along a flatter one: the brow is 3 pixels thick in the middle
    // and pointed at the ends.
    path(`M${x - 20} 262Q${x} ${250} ${x + 20} 262Q${x} 256 ${x - 20} 262Z`, mix(hair, skin, 0.15))
    drawing.ellipse([400 + side * 60, 326], 24, 15, '#e27d62', 'opacity=".16"')
  }
  path('M394 284Q386 326 400 330Q410 331 412 324Q402 326 400 318Z', shade)
  // Two curves enclose the teeth, 13 pixels high in the middle, and the stroke around them forms
  // the lips.
  path(
    'M362 352Q400 390 438 352Q400 364 362 352Z',
    '#ffffff',
    `stroke="${look === 'short' ? mix(skin, '#a2503c', 0.5) : '#b4473f'}" stroke-width="4" stroke-linejoin="round"`,
  )
}

/** A mark and a name, as agencies and developers have them. */
export function logo(drawing: Drawing, name: string) {
  const {random} = drawing
  const color = random.pick(['#1f4e6b', '#8a2f3b', '#2f6b4f', '#b0702a', '#4a3f78', '#1d6f78'])
  drawing.rect(0, 0, 800, 600, '#ffffff')
  const marks = [
    `<path d="M400 110L540 225V345H260V225Z" fill="${color}"/><rect x="365" y="245" width="70" height="100" fill="#fff"/>`,
    `<circle cx="400" cy="230" r="118" fill="${color}"/><path d="M335 290V200L400 150L465 200V290" fill="none" stroke="#fff" stroke-width="20"/>`,
    `<path d="M290 345V205H360V345ZM372 345V125H442V345ZM454 345V240H524V345Z" fill="${color}"/>`,
    `<rect x="285" y="115" width="230" height="230" rx="44" fill="${color}"/><path d="M400 160V300M330 230H470" stroke="#fff" stroke-width="24"/>`,
  ]
  drawing.add(random.pick(marks))
  // Above 16 characters the name breaks at its last space: three words become two and one. Without
  // a space it stays on one line and is only set smaller.
  const lines = name.length > 16 ? name.split(/ (?=\S+$)/) : [name]
  // The size is 76 at most and shrinks from 17 characters on: 20 give 1280 / 20 = 64. Lines are 78
  // apart, so two of full size still fit. A bare & would make the SVG invalid, so it is replaced.
  lines.forEach((line, index) =>
    drawing.add(
      `<text x="400" y="${440 + index * 78}" font-family="Arial,sans-serif" font-weight="700" font-size="${Math.min(76, Math.round(1280 / line.length))}" text-anchor="middle" fill="${color}">${line.replaceAll('&', '&amp;')}</text>`,
    ),
  )
}
