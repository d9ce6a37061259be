import {injectViewId} from '@/core/automation/injectViewId'
import {Image as SharedImage, type ImageProps as SharedImageProps} from '@/core/pictures/Image'
import {pictures} from '@/platform/picture'
import {pictureHeaders} from './pictureHeaders'

export interface ImageProps extends Omit<SharedImageProps, 'id' | 'buildProfile' | 'headers'> {
  id?: string
}

/** The shared picture, whose `id` becomes a test id. */
export const Image = Object.assign(
  ({id, ...props}: ImageProps) => <SharedImage {...props} {...injectViewId(id)} headers={pictureHeaders} />,
  pictures,
)
