/** Makes at most `count` columns, all of one length but the last; none is empty. */
export function splitIntoColumns<Item>(items: readonly Item[], count: number): Item[][] {
  const length = Math.ceil(items.length / count)
  const columns = length ? Math.ceil(items.length / length) : 0
  return Array.from({length: columns}, (_, column) => items.slice(column * length, (column + 1) * length))
}
