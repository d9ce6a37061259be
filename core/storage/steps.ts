/**
 * The ways from each shape that a stored value has had to the next one, in their order. New ones come last; one that people's devices
 * may have taken is never changed.
 */
export type Steps<Value> = readonly ((earlier: Value) => Value)[]

/** The value in today's shape, when it has taken so many of the steps already. */
export function lift<Value>(value: Value, taken: number, steps: Steps<Value>): Value {
  return steps.slice(taken).reduce((earlier, step) => step(earlier), value)
}
