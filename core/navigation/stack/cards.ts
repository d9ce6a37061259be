/**
 * The cards to draw, from the bottom up: those of the stack, and on its old place the one that was in sight and is still moving away.
 * `drawn` are the cards on screen, `stack` the keys that the stack holds now, `seen` the keys it held before.
 */
export function cardsToDraw(drawn: readonly string[], seen: readonly string[], stack: readonly string[]): string[] {
  const inSight = (key: string) => !seen.includes(key) || key === seen.at(-1)
  const cards = [...stack]
  drawn.forEach((key, place) => {
    if (stack.includes(key) || !inSight(key)) return
    const below = drawn.slice(0, place).findLast(other => cards.includes(other))
    cards.splice(below === undefined ? 0 : cards.indexOf(below) + 1, 0, key)
  })
  return cards
}
