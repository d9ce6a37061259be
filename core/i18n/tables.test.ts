/*
 * Reads the JSON text tables from disk and checks two rules that span files: a key belongs to one
 * English table, and a translation uses the placeholders its English text has. Both tests gather
 * offenders and compare them with an empty list, so a failure names them.
 */
import {globSync, readFileSync} from 'node:fs'
import {dirname} from 'node:path'
import type {TextTable} from './tables'

const read = (file: string): TextTable => JSON.parse(readFileSync(file, 'utf8'))
const filesOf = (pattern: string) => globSync(pattern, {exclude: ['**/node_modules', '.cache', 'dist']})

test('no two tables of the older layer have a text of the same key: one would replace the other', () => {
  const owners = new Map<string, string[]>()
  const files = filesOf('{core,apps,feature}/**/{texts,tables}/en-SG.json')
  // A pattern that matched nothing would let the check below pass on an empty map.
  expect(files).toContain('core/i18n/older/tables/en-SG.json')
  for (const file of files) for (const key of Object.keys(read(file))) owners.set(key, [...(owners.get(key) ?? []), file])
  expect([...owners].filter(([, tables]) => tables.length > 1)).toEqual([])
})

test('a translation asks for no value that the English text is not given', () => {
  const valuesOf = (text: unknown): string[] => JSON.stringify(text).match(/{{[^}]+}}/g) ?? []
  const unknown = filesOf('{core,apps,feature}/**/{texts,tables}/{th,th-TH,en-MY,en-TH}.json').flatMap(file => {
    const english = read(`${dirname(file)}/${file.endsWith('/th.json') ? 'en' : 'en-SG'}.json`)
    return Object.entries(read(file)).filter(([key, text]) => valuesOf(text).some(value => !valuesOf(english[key]).includes(value)))
  })
  expect(unknown).toEqual([])
})
