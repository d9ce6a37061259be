// Names texts that nobody shows. The code has a text's key whole, or puts it together in a template.
import {globSync, readFileSync} from 'node:fs'
import {root} from './expo.mjs'

/**
 * Takes a key without the namespace before its colon: 'ldp:view_all' gives view_all as the second
 * group. The last branch finds unquoted property names, and only those with an underscore, as
 * view_all: would be.
 */
const KEY = /(['"`])(?:\w+:)?([\w.-]+)\1|(\w+_\w+):/g
/** What a template leaves open. */
const gap = String.raw`\$\{(?:[^{}]|\{[^{}]*\})*\}`
const TEMPLATE = new RegExp(`\`(?:\\w+:)?((?:[\\w.-]|${gap})+)\``, 'g')
/**
 * The code asks for room, while the file has room_one and room_other, so a key also counts as
 * shown without this ending.
 */
const PLURAL = /_(one|other)$/

const keysOf = (texts, above = '') =>
  Object.entries(texts).flatMap(([name, text]) =>
    typeof text === 'object' && !Array.isArray(text) ? keysOf(text, `${above}${name}.`) : [above + name],
  )

export function unusedTexts() {
  const files = globSync('{apps,core,feature,start}/**/*.{ts,tsx,json}', {cwd: root})
  const read = file => readFileSync(root + file, 'utf8')
  const code = files
    .filter(file => /\.tsx?$/.test(file) && !/\.(test|phone|stories)\.|\/testing\//.test(file))
    .map(read)
    .join('\n')
  const whole = new Set([...code.matchAll(KEY)].map(([, , text, name]) => text ?? name))
  // What stands between the gaps becomes a pattern: `page.${kind}_title` fits page.sale_title. A
  // template with no fixed piece longer than one character is dropped, as it would fit nearly
  // every key.
  const pieced = [...code.matchAll(TEMPLATE)]
    .map(([, template]) => template.split(new RegExp(gap)))
    .filter(pieces => pieces.some(piece => piece.length > 1))
    .map(pieces => new RegExp(`^${pieces.map(piece => piece.replaceAll('.', '\\.')).join('[\\w.-]+')}$`))
  const isShown = key => whole.has(key) || pieced.some(pattern => pattern.test(key))
  return files
    .filter(file => /\/(en-SG|en)\.json$/.test(file))
    .flatMap(file =>
      keysOf(JSON.parse(read(file)))
        .filter(key => !isShown(key) && !isShown(key.replace(PLURAL, '')))
        .map(key => `${file} ${key}`),
    )
}
