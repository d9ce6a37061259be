import type {PictureSource} from '@/platform/picture'

export const NoListingImage: PictureSource = require('./no-listing-image.svg')
