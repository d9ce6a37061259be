/** An enumeration whose values are the names of its members. */
export function namesOf<Name extends string>(...names: Name[]): Readonly<{[Member in Name]: Member}> {
  return Object.fromEntries(names.map(name => [name, name])) as {[Member in Name]: Member}
}
