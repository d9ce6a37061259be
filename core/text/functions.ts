/** One function out of several, each given the result of the one before. */
export function pipe<Input, Output = Input>(first: (value: Input) => any, ...rest: ((value: any) => any)[]): (value: Input) => Output {
  return rest.reduce((before, next) => value => next(before(value)), first)
}
