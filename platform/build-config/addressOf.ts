import type {BuildConfig} from './buildConfigs.ts'

/**
 * Base address of a service without a slash at its end. The build names it under "auth", "auth.Staging", "auth.my" or "auth.my.Staging",
 * the most exact name first.
 */
export function addressOf({SERVICE_ADDRESSES = '{}'}: BuildConfig, service: string, environment: string, market?: string) {
  const addresses: Record<string, string | undefined> = JSON.parse(SERVICE_ADDRESSES)
  const names = [`${service}.${market}.${environment}`, `${service}.${environment}`, `${service}.${market}`, service]
  return names.map(name => addresses[name]).find(Boolean)
}
