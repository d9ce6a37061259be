/**
 * A path is read into a list of steps, each of which turns one value into the values that it
 * selects. The steps run one after another over a list that starts with the root alone, and the
 * first value left at the end is the answer. A value that doesn't fit a step selects nothing,
 * while a path that can't be read throws.
 */
type Step = (value: unknown) => unknown[]

const inside: Step = value => (value && typeof value === 'object' ? Object.values(value) : [])
/**
 * A value comes before what lies inside it, which decides what counts as first after "..".
 */
const everywhere: Step = value => [value, ...inside(value).flatMap(everywhere)]
const member = (value: unknown, name: string) => (value && typeof value === 'object' ? (value as Record<string, unknown>)[name] : undefined)

/**
 * The sticky flag makes each match start exactly where the last one ended, so unreadable
 * characters fail instead of being skipped.
 */
const stepPattern =
  /(?<any>\.\.)|(?<all>\.?\*|\[\*\])|\.?(?<name>[\w-]+)|\[(?:(?<index>\d+)|['"](?<quoted>[^'"]*)['"])\]|\[\?\(@\.(?<field>[\w-]+) *===? *['"]?(?<wanted>[^'")]*)['"]?\)\]/y

function stepsOf(path: string): Step[] {
  const steps: Step[] = []
  // A copy for each call keeps `lastIndex` from being shared.
  const pattern = new RegExp(stepPattern)
  pattern.lastIndex = path.startsWith('$') ? 1 : 0
  while (pattern.lastIndex < path.length) {
    const {any, all, name, index, quoted, field, wanted} = pattern.exec(path)?.groups ?? {}
    const key = name ?? index ?? quoted
    if (any) steps.push(everywhere)
    else if (all) steps.push(inside)
    else if (field) steps.push(value => inside(value).filter(entry => String(member(entry, field)) === wanted))
    else if (key !== undefined) steps.push(value => [member(value, key)].filter(found => found !== undefined))
    else throw new Error(`Can't read the path "${path}"`)
  }
  return steps
}

/** The first value that a JSON path selects: names, positions, "*", ".." and "[?(@.code=='N')]". */
export function firstAtPath(path: string, root: unknown): unknown {
  // With `$.a[0]` and {a: [5]} the list goes from [root] to [[5]] to [5]. The name step wraps what
  // it finds, so flatMap leaves a found array whole.
  return stepsOf(path).reduce((values, step) => values.flatMap(step), [root])[0]
}
