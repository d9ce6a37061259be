const secretKey = /^(authorization|cookie|password|otp|x-clientsecret|client_?secret|(access|refresh|id|auth)_?token)$/i
const personalKey =
  /^((first|last|full|user)?_?name|(user)?(e?mail|phone|mobile)(address|number|no)?|address|dob|.*birth|.*(income|expenses|salary|loans?)|cash|providentFund)$/i
// Of an address: who asks, with which right, and for which place.
const secretInText = /((?:(?:access|refresh|id)_token|user_?id|umst_?id|input|destination)=|Bearer )[^\s&"']+/gi
const DEPTH = 5

/** A plain copy fit to be kept: without credentials, and telling of a person only which fields were filled. */
export function scrub<T>(value: T): T {
  return copy(value, DEPTH, new Set()) as T
}

export function scrubText(text: string): string {
  return text.replace(secretInText, '$1[removed]')
}

function copy(value: unknown, depth: number, above: ReadonlySet<object>): unknown {
  if (typeof value === 'string') return scrubText(value)
  if (typeof value === 'function') return '[function]'
  if (typeof value !== 'object' || value === null) return value
  if (value instanceof Date) return value.toJSON()
  if (value instanceof Error) return `${value.name}: ${scrubText(value.message)}`
  if (depth === 0 || above.has(value)) return '[…]'
  const path = new Set(above).add(value)
  if (Array.isArray(value)) return value.slice(0, 50).map(entry => copy(entry, depth - 1, path))
  return Object.fromEntries(Object.entries(value).map(([key, entry]) => [key, hidden(key, entry) ?? copy(entry, depth - 1, path)]))
}

function hidden(key: string, value: unknown): string | undefined {
  if (secretKey.test(key)) return '[removed]'
  return value && typeof value !== 'object' && personalKey.test(key) ? '[filled]' : undefined
}
