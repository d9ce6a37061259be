import {serviceOrigin} from '@/platform/service-origin'

/** Pages from outside come over https. Our own services may answer without it while the app is developed. */
export const canEmbed = (address: string) => /^https:\/\/./i.test(address) || address.startsWith(`${serviceOrigin}/`)
