/** With `loop`, a copy of the last page stands before the first and a copy of the first after the last. */
export const withCopies = <Item>(data: readonly Item[], loop: boolean): readonly Item[] =>
  loop && data.length ? [data[data.length - 1], ...data, data[0]] : data

export const positionOf = (page: number, loop: boolean) => (loop ? page + 1 : page)

/** The page that a list position shows, copies included. */
export const pageAt = (position: number, count: number, loop: boolean) => (loop && count ? (position - 1 + count) % count : position)
