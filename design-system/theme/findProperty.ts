/** What a path such as "fill/active/primary" names in a nested record; nothing when it names nothing. */
export function findProperty(table: object, path: string): unknown {
  let found: unknown = table
  for (const key of path.split('/')) {
    if (typeof found !== 'object' || found === null || !Object.hasOwn(found, key)) return undefined
    found = (found as Record<string, unknown>)[key]
  }
  return found
}
