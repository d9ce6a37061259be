import type {Environment} from '@/core/config/Environment'
import type {LocaleCode} from '@/core/config/markets'
import {serviceAddress} from '@/core/network/serviceAddress'
import {buildConfig} from '@/platform/build-config'
import {serviceOrigin} from '@/platform/service-origin'

/** Where the pages of our web site lie that the app shows; their names follow after a slash. */
export const pagesAddress = (environment: Environment, locale: LocaleCode) =>
  `${serviceAddress('pages', environment, buildConfig.COUNTRY, `${serviceOrigin}/pages`)}/${locale}`
