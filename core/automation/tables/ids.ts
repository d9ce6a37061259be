type Ids<Key extends string> = {readonly [key in Key]: string}

/**
 * A table whose ids are its keys, but for those in `others`. The keys exist as types only: a thousand texts that no user
 * ever sees would be a good part of the first page's code.
 */
export function ids<Key extends string>(others: Partial<Ids<Key>> = {}, idOf = (key: string) => key) {
  const known: Readonly<Record<string, string | undefined>> = others
  return new Proxy(others, {get: (_, key) => (typeof key === 'string' ? (known[key] ?? idOf(key)) : undefined)}) as Ids<Key>
}
