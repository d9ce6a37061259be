/** Agents write their Malaysian licences as they like: "REN 20417", "PEA: 2217", "E-123". */
export function extractLicensePrefixAndNumber(license: string): {prefix: string; number: string} {
  const [, known, letters] = /^\s*(?:(REN|PEA|E)|([a-z]+))/i.exec(license) ?? []
  const prefix = known?.toUpperCase().replace(/^E$/, 'REA') ?? letters?.toUpperCase() ?? 'REN'
  return {prefix, number: /\d+/.exec(license)?.[0] ?? ''}
}
