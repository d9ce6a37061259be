import type {PictureSource} from '@/platform/picture'

export {NoListingImage} from '@/core/pictures/NoListingImage'

/** Pictures that come with the app, as sources for an image. */
export const EmptyState: PictureSource = require('./EmptyState.svg')
export const ErrorState: PictureSource = require('./ErrorState.svg')
export const ServerErrorImage: PictureSource = require('./ServerErrorImage.svg')
export const NoResultImage: PictureSource = require('./NoResultImage.svg')
export const GoogleIcon: PictureSource = require('./GoogleIcon.svg')
