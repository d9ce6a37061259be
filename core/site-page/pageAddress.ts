import type {Environment} from '@/core/config/Environment'
import type {LocaleCode} from '@/core/config/markets'
import {serviceAddress} from '@/core/network/serviceAddress'
import {buildConfig} from '@/platform/build-config'
import {addressOf} from '@/platform/build-config/addressOf'
import type {sitePages} from '@/platform/build-config/services'
import {serviceOrigin} from '@/platform/service-origin'

export type SitePageName = (typeof sitePages)[keyof typeof sitePages][number]

/** Where a page of our web site lies that the app shows. Those that the build names no address for lie in one folder for each language. */
export function pageAddress(page: SitePageName, environment: Environment, locale: LocaleCode): string {
  const own = (market: string) => addressOf(buildConfig, `pages/${page}`, environment, market)
  const folder = serviceAddress('pages', environment, buildConfig.COUNTRY, `${serviceOrigin}/pages`)
  return own(locale) ?? own(buildConfig.COUNTRY) ?? `${folder}/${locale}/${page}`
}
