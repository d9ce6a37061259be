const COUNTRY_ENDING = /^\.(?:sg|my|th|id)$/

/** Whether a host is the domain, lies below it, or is its branch in one of our countries. */
export function matchesDomainPattern(hostname: string, domain: string): boolean {
  const host = hostname.trim().toLowerCase()
  const start = domain ? `.${host}`.lastIndexOf(`.${domain}`) : -1
  if (start < 0) return false
  const rest = host.slice(start + domain.length)
  return rest === '' || COUNTRY_ENDING.test(rest)
}
