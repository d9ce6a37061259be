/**
 * Tells whether a picker is opened for something else than the last time. For the same search with the same place, what was ticked and
 * not applied is still there: a step back loses nothing.
 */
export function recallVisit() {
  let last: unknown[] = []
  return (...visit: unknown[]) => {
    const isNew = visit.some((part, index) => part !== last[index])
    last = visit
    return isNew
  }
}
