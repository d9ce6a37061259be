import {buildConfig} from '@/platform/build-config'

/** How links begin that open the app. */
export const linkPrefixes = ['duvederez-uzizevev://app', 'vedidazev://app', buildConfig.WEB_URL]

export const isAppLink = (link: string) => linkPrefixes.some(prefix => link.startsWith(`${prefix}/`))
