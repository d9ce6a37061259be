import type {PlacedProject} from '../data/types.ts'
import type {Drawing} from './Drawing.ts'
import {highrise, house} from './fronts.ts'
import {living} from './interiors.ts'
import type {Scene} from './interiors.ts'

const words = {
  en: {launch: 'New launch', ready: 'Ready in'},
  th: {launch: 'โครงการเปิดใหม่', ready: 'แล้วเสร็จปี'},
}

/** The pictures of an advertisement, made to be cut square: a project from outside with its name, and one of its rooms. */
export const posters: Record<string, (project: PlacedProject, language: 'en' | 'th') => Scene> = {
  masthead: (project, language) => (drawing, mood) => {
    const isTower = project.group === 'N'
    ;(isTower ? highrise : house)(drawing, mood)
    const shade = drawing.gradient([
      [0, '#10202b', 0],
      [0.45, '#10202b', 0],
      [1, '#10202b', 0.88],
    ])
    drawing.rect(0, 0, 800, 600, shade)
    const {launch, ready} = words[language]
    write(drawing, 478, 26, launch)
    const name = project.name[language] ?? project.name.en
    // A long one has to fit into the square, too.
    write(drawing, 524, Math.min(44, Math.floor(900 / name.length)), name, 700)
    write(drawing, 562, 24, `${ready} ${project.completed}`)
  },
  showcase: () => living,
}

const write = (drawing: Drawing, y: number, size: number, text: string, weight = 400) =>
  drawing.add(
    `<text x="136" y="${y}" font-family="Arial, Noto Sans Thai" font-weight="${weight}" font-size="${size}" fill="#ffffff">${text.replaceAll('&', '&amp;')}</text>`,
  )
