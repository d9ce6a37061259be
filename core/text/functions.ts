/** One function out of several, each given the result of the one before. */
export function pipe<Input, Output = Input>(first: (value: Input) => any, ...rest: ((value: any) => any)[]): (value: Input) => Output {
  return rest.reduce((before, next) => value => next(before(value)), first)
}

/** Goes into the default branch of a switch: a case that was forgotten does not compile. */
export function assertAllCasesChecked(value: never): never {
  throw new Error(`Unexpected case value: ${String(value)}`)
}
