type Ids<K extends string> = {readonly [key in K]: string}

/** A table whose ids are its keys, but for those in `others`. */
export function ids<const K extends string>(keys: readonly K[], others: Partial<Ids<K>> = {}): Ids<K> {
  return {...(Object.fromEntries(keys.map(key => [key, key])) as Ids<string>), ...others} as Ids<K>
}
