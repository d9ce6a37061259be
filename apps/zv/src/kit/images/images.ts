import type {PictureSource} from '@/platform/picture'

/** Pictures that come with the app, as sources for an image. */
export const NoListingImage: PictureSource = require('./NoListingImage.svg')
export const EmptyState: PictureSource = require('./EmptyState.svg')
export const ErrorState: PictureSource = require('./ErrorState.svg')
export const ServerErrorImage: PictureSource = require('./ServerErrorImage.svg')
export const NoResultImage: PictureSource = require('./NoResultImage.svg')
export const GoogleIcon: PictureSource = require('./GoogleIcon.svg')
