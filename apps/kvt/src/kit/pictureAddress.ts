import {BuildProfile} from '@/core/config/BuildProfile'
import {addressOf} from '@/core/listing/media'

export interface ServicePicture {
  url?: string | null
  urlTemplate?: string | null
}

/** Where to get a picture of the service, small as a face or as wide as the page. */
export const pictureAddress = (picture: ServicePicture | null | undefined, size: 'V150' | 'V800') =>
  addressOf(picture?.urlTemplate, size, BuildProfile.Kelmora) ?? picture?.url ?? undefined
