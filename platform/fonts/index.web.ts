import type {FontFile} from './types'

export type * from './types'

const standIns = ['Arial', 'Roboto', 'Liberation Sans'].map(name => `local('${name}')`).join()

const fontFace = ({family, file, characters, standInSize, blank}: FontFile) =>
  (standInSize ? `@font-face{font-family:'${family}';src:${standIns};size-adjust:${standInSize}%}` : '') +
  `@font-face{font-family:'${family}';src:url('${file as string}');font-display:${blank ? 'block' : 'swap'};${characters ? `unicode-range:${characters}` : ''}}`

/** For a font that the next screen opens with: its letters would change under the reader's eyes if only the text itself asked for it. */
export const fetchFont = (family: string, letters: string) => void document.fonts.load(`1em '${family}'`, letters).catch(() => {})

const known: FontFile[] = []

/** The browser fetches a file when text first needs it; nothing waits for that. */
export async function loadFonts(fonts: readonly FontFile[]) {
  known.push(...fonts)
  const style = document.createElement('style')
  style.textContent = fonts.map(fontFace).join('\n')
  document.head.append(style)
}

async function packed(file: string) {
  const letters = await (await fetch(file)).blob()
  return new Promise<string>((resolve, reject) => {
    const reader = new FileReader()
    reader.onload = () => resolve(String(reader.result))
    reader.onerror = () => reject(reader.error)
    reader.readAsDataURL(letters)
  })
}

/** Styles that bring a font along into the document of a frame, which may fetch nothing of ours. */
export async function fontWithin(family: string): Promise<string> {
  const fonts = known.filter(font => font.family === family)
  const faces = fonts.map(async font => fontFace({...font, standInSize: undefined, file: await packed(font.file as string)}))
  return (await Promise.all(faces).catch(() => [])).join('')
}
