// Writes the icon components and the icon font: node scripts/icons.mjs
//
// Each set has an icons.json from icon name to source. A source is an SVG of filled shapes, looked up in the folders
// of own drawings and then in Phosphor, whose "-fill" and "-bold" files are its filled and strong pictures.
import {execFileSync} from 'node:child_process'
import {existsSync, readFileSync, readdirSync, rmSync, writeFileSync} from 'node:fs'
import {dirname, join} from 'node:path'
import {Readable} from 'node:stream'
import {text} from 'node:stream/consumers'
import {fileURLToPath} from 'node:url'
import sharp from 'sharp'
import svg2ttf from 'svg2ttf'
import {SVGIcons2SVGFontStream} from 'svgicons2svgfont'
import svgpath from 'svgpath'

const root = join(dirname(fileURLToPath(import.meta.url)), '..')
const phosphor = join(root, 'node_modules/@phosphor-icons/core/assets')
const designSystem = join(root, 'design-system/icons')
const kit = join(root, 'apps/zv/src/kit/icons')
const header = '// Written by scripts/icons.mjs from icons.json.\n'

const readJson = file => JSON.parse(readFileSync(file, 'utf8'))

const readSource = name => {
  const weight = /-(fill|bold)$/.exec(name)?.[1] ?? 'regular'
  const places = [join(kit, 'sources'), join(designSystem, 'svg'), join(phosphor, weight)]
  const file = places.map(place => join(place, `${name}.svg`)).find(existsSync)
  if (!file) throw new Error(`No drawing "${name}"`)
  return readFileSync(file, 'utf8')
}

/** The shapes of a drawing as one path, fitted to a box. */
const pathOf = (source, width = 24, height = 24) => {
  const svg = readSource(source)
  const [x, y, w, h] = /viewBox="([^"]+)"/.exec(svg)[1].split(' ').map(Number)
  const shapes = [...svg.matchAll(/<path (?![^>]*opacity)[^>]*?\bd="([^"]+)"/g)].map(match => match[1]).join('')
  const scale = Math.min(width / w, height / h)
  const path = svgpath(shapes).translate(-x, -y).scale(scale).rel().round(2).toString()
  return path.replace(/(?<!\d)0\./g, '.').replace(/z m/g, 'zm')
}

const writeComponents = (folder, components) => {
  for (const file of readdirSync(folder)) {
    if (file.endsWith('.ts') && readFileSync(join(folder, file), 'utf8').startsWith(header)) rmSync(join(folder, file))
  }
  for (const [name, code] of Object.entries(components)) writeFileSync(join(folder, `${name}.ts`), `${header}${code}\n`)
}

const component = (name, maker, ...values) =>
  `import {${maker}} from './${maker}'\n\nexport const ${name} = ${maker}(${values.map(value => JSON.stringify(value)).join(', ')})`

const writeDesignSystemIcons = () => {
  const firstOf = {}
  const components = {}
  for (const [name, source] of Object.entries(readJson(join(designSystem, 'icons.json')))) {
    if (typeof source === 'object') {
      const layers = Object.entries(source).map(([drawing, colour]) => [colour, pathOf(drawing)])
      components[name] = component(name, 'createColourIcon', layers)
    } else if (firstOf[source]) {
      components[name] = `export {${firstOf[source]} as ${name}} from './${firstOf[source]}'`
    } else {
      firstOf[source] = name
      components[name] = component(name, 'createIcon', pathOf(source))
    }
  }
  writeComponents(designSystem, components)
}

const writeKitIcons = () => {
  const folder = join(kit, 'svg')
  const components = {}
  for (const [name, {source, token, ...look}] of Object.entries(readJson(join(folder, 'icons.json')))) {
    const path = pathOf(source, look.width, look.height)
    components[name] = token ? component(name, 'createThemedIcon', path, token) : component(name, 'createSvgIcon', path, look)
  }
  writeComponents(folder, components)
}

/** The glyphs stand in the font in the order of their names. */
const FIRST_GLYPH = 0xe000

const writeFont = async () => {
  const folder = join(kit, 'font')
  const sources = readJson(join(folder, 'icons.json'))
  const font = new SVGIcons2SVGFontStream({fontName: 'IconConsumer', fontHeight: 1024, normalize: true, round: 10, log: () => {}})
  const svgFont = text(font)
  for (const [place, [name, source]] of Object.entries(sources).entries()) {
    const glyph = Readable.from([readSource(source)])
    glyph.metadata = {name, unicode: [String.fromCodePoint(FIRST_GLYPH + place)]}
    font.write(glyph)
  }
  font.end()
  // A fixed time stamp keeps the file the same from run to run.
  writeFileSync(join(folder, 'generated/IconConsumer.ttf'), svg2ttf(await svgFont, {ts: 0, version: '1.0'}).buffer)
}

/** What an app looks like from outside: its mark in white on its colour for the home screen, and in colour while it starts. */
const writeAppPictures = async folder => {
  const mark = readFileSync(join(folder, 'mark.svg'), 'utf8')
  const colour = /fill="(#\w+)"/.exec(mark)[1]
  const white = mark.replace(colour, '#fff')
  const pictures = {icon: [white, 620, colour], foreground: [white, 470], launch: [mark, 840]}
  for (const [name, [drawing, height, background]] of Object.entries(pictures)) {
    const input = await sharp(Buffer.from(drawing), {density: 2400}).resize({height}).toBuffer()
    const ground = {width: 1024, height: 1024, channels: 4, background: background ?? {r: 0, g: 0, b: 0, alpha: 0}}
    const picture = sharp({create: ground}).composite([{input}])
    await (background ? picture.removeAlpha() : picture).png({palette: true}).toFile(join(folder, `${name}.png`))
  }
}

writeDesignSystemIcons()
writeKitIcons()
await writeFont()
for (const app of ['zv', 'kvt']) await writeAppPictures(join(root, 'apps', app, 'brand'))
execFileSync(join(root, 'node_modules/.bin/oxfmt'), [designSystem, join(kit, 'svg')])
