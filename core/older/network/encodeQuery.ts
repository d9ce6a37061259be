/** Writes a record as the services read it, "a[b]=1&list[0]=x". Absent values are left out, null is an empty text. */
export function encodeQuery(data: object, escape: (text: string) => string = encodeURIComponent): string {
  const pairsOf = (name: string, value: unknown): string[] => {
    if (value === undefined || typeof value === 'function') return []
    if (value instanceof Date) return pairsOf(name, value.toISOString())
    if (typeof value === 'object' && value !== null) {
      return Object.entries(value).flatMap(([key, entry]) => pairsOf(`${name}[${key}]`, entry))
    }
    return [`${escape(name)}=${escape(`${(value as string | null) ?? ''}`)}`]
  }
  return Object.entries(data)
    .flatMap(([name, value]) => pairsOf(name, value))
    .join('&')
}
