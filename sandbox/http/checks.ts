/** What the caller sent is wrong. Answered with 400 and the reason, so that a wrong client is found where it is wrong. */
export class BadRequest extends Error {}

export type Check<Value> = (value: unknown, name: string) => Value

export type Checked<Checks> = {[Name in keyof Checks]: Checks[Name] extends Check<infer Value> ? Value : never}

const shown = (value: unknown) => JSON.stringify(value) ?? String(value)

function refuse(name: string, value: unknown, expected: string): never {
  throw new BadRequest(`"${name}" is ${shown(value)}; expected ${expected}`)
}

export const text: Check<string> = (value, name) => (typeof value === 'string' ? value : refuse(name, value, 'a text'))

/** Who has nothing to say leaves it out. */
export const someText: Check<string> = (value, name) => text(value, name) || refuse(name, value, 'a text that says something')

/** A number, or a text that is one: queries carry nothing else. */
export const number: Check<number> = (value, name) => {
  const read = typeof value === 'string' && value.trim() !== '' ? Number(value) : value
  return typeof read === 'number' && Number.isFinite(read) ? read : refuse(name, value, 'a number')
}

/** A number in a record. There a text is none. */
export const plainNumber: Check<number> = (value, name) =>
  typeof value === 'number' ? value : refuse(name, value, 'a number, not as a text')

export const wholeNumber: Check<number> = (value, name) => {
  const read = number(value, name)
  return Number.isInteger(read) ? read : refuse(name, value, 'a whole number')
}

export const flag: Check<boolean> = (value, name) => {
  if (value === true || value === 'true' || value === 1 || value === '1') return true
  if (value === false || value === 'false' || value === 0 || value === '0') return false
  return refuse(name, value, 'true or false')
}

/** Yes or no in a record, where nothing else stands for them. */
export const plainFlag: Check<boolean> = (value, name) =>
  typeof value === 'boolean' ? value : refuse(name, value, 'true or false, not as a text')

export const oneOf =
  <Value extends string>(...values: Value[]): Check<Value> =>
  (value, name) =>
    values.includes(value as Value) ? (value as Value) : refuse(name, value, `one of ${values.join(', ')}`)

/** Lists come as lists, as records with indexed keys, or joined with ",". */
export const list =
  <Value>(entry: Check<Value>): Check<Value[]> =>
  (value, name) => {
    const entries = Array.isArray(value) ? value : typeof value === 'string' ? value.split(',').filter(part => part !== '') : [value]
    return entries.map((each, index) => entry(typeof each === 'string' ? each.trim() : each, `${name}[${index}]`))
  }

/** A list in a record, as such. */
export const plainList =
  <Value>(entry: Check<Value>): Check<Value[]> =>
  (value, name) =>
    Array.isArray(value) ? value.map((each, index) => entry(each, `${name}[${index}]`)) : refuse(name, value, 'a list')

export const anything: Check<unknown> = value => value

export const optional =
  <Value>(check: Check<Value>): Check<Value | undefined> =>
  (value, name) =>
    value === undefined || value === null ? undefined : check(value, name)

type WordsOf<Names extends string> = Names extends `${infer First} ${infer Others}` ? First | WordsOf<Others> : Names

/** Members that may be there, all of one kind. Their names stand with blanks between them. */
export const members = <Names extends string, Value>(names: Names, check: Check<Value>) =>
  Object.fromEntries(names.split(' ').map(name => [name, optional(check)])) as Record<WordsOf<Names>, Check<Value | undefined>>

/** A record with these members and no others. */
export const record =
  <Checks extends Record<string, Check<any>>>(checks: Checks): Check<Checked<Checks>> =>
  (value, name) => {
    if (typeof value !== 'object' || value === null || Array.isArray(value)) refuse(name, value, 'a record')
    const inside = (member: string) => (name ? `${name}.${member}` : member)
    const unknown = Object.keys(value).find(member => !Object.hasOwn(checks, member))
    if (unknown !== undefined) throw new BadRequest(`"${inside(unknown)}" is not known here; known are ${Object.keys(checks).join(', ')}`)
    const members = Object.entries(checks).map(([member, check]) => [
      member,
      check((value as Record<string, unknown>)[member], inside(member)),
    ])
    return Object.fromEntries(members)
  }

/** A record whose other members don't matter here. */
export const recordWith =
  <Checks extends Record<string, Check<any>>>(checks: Checks): Check<Checked<Checks> & Record<string, unknown>> =>
  (value, name) => {
    if (typeof value !== 'object' || value === null || Array.isArray(value)) refuse(name, value, 'a record')
    const known = Object.fromEntries(Object.entries(value).filter(([member]) => Object.hasOwn(checks, member)))
    return {...value, ...record(checks)(known, name)}
  }
