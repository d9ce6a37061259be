/** Lowest value first. Asks for each value once, which counts in a list of thousands. */
export const sortedBy = <Item>(list: Item[], valueOf: (item: Item) => number): Item[] =>
  list
    .map(item => ({item, value: valueOf(item)}))
    .toSorted((a, b) => a.value - b.value)
    .map(({item}) => item)
