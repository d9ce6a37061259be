const secretKey = /^(authorization|cookie|password|x-clientsecret|client_?secret|(access|refresh|id|auth)_?token)$/i
const secretInText = /((?:access|refresh|id)_token=|Bearer )[^\s&"']+/gi
const REMOVED = '[removed]'
const DEPTH = 5

/** A plain copy without credentials, small enough to keep: reports outlive the objects they tell about. */
export function scrub<T>(value: T): T {
  return copy(value, DEPTH, new Set()) as T
}

function copy(value: unknown, depth: number, above: Set<object>): unknown {
  if (typeof value === 'string') return value.replace(secretInText, `$1${REMOVED}`)
  if (typeof value === 'function') return '[function]'
  if (typeof value !== 'object' || value === null) return value
  if (value instanceof Date) return value.toJSON()
  if (value instanceof Error) return copy({name: value.name, message: value.message}, depth, above)
  if (depth === 0 || above.has(value)) return '[…]'
  const path = new Set(above).add(value)
  if (Array.isArray(value)) return value.slice(0, 50).map(entry => copy(entry, depth - 1, path))
  return Object.fromEntries(
    Object.entries(value).map(([key, entry]) => [key, secretKey.test(key) ? REMOVED : copy(entry, depth - 1, path)]),
  )
}
