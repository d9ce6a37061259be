/** A row of a rule table: what must hold, and what then applies. A list allows any of its values; `{}` always holds. */
export type Rule<Facts extends object, Result> = readonly [
  when: {readonly [Fact in keyof Facts]?: Facts[Fact] | readonly Facts[Fact][]},
  result: Result,
]

/** The result of the first row that holds. A flag that is absent counts as false. */
export function firstMatch<Facts extends object, Result>(rules: readonly Rule<Facts, Result>[], facts: Facts): Result | undefined {
  const holds = (wanted: unknown, fact: unknown) => (wanted === false ? !fact : wanted === fact)
  return rules.find(([when]) =>
    Object.entries(when).every(([name, wanted]) => {
      const fact = facts[name as keyof Facts]
      return Array.isArray(wanted) ? wanted.some(one => holds(one, fact)) : holds(wanted, fact)
    }),
  )?.[1]
}
