export type WithoutNulls<Answer> = Answer extends readonly (infer Entry)[]
  ? WithoutNulls<Exclude<Entry, null>>[]
  : Answer extends object
    ? {[Name in keyof Answer]: WithoutNulls<Exclude<Answer[Name], null>>}
    : Answer

/** An answer in which nothing is null. The services write that anywhere for what nobody told; here it is missing, as what wasn't sent is. */
export function withoutNulls<Answer>(answer: Answer): WithoutNulls<Answer>
export function withoutNulls(answer: unknown): unknown {
  if (Array.isArray(answer)) return answer.filter(entry => entry !== null).map(entry => withoutNulls(entry))
  if (typeof answer !== 'object' || answer === null) return answer
  const told = Object.entries(answer).filter(([, value]) => value !== null)
  return Object.fromEntries(told.map(([name, value]) => [name, withoutNulls(value)]))
}
