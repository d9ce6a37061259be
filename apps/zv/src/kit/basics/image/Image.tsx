import {injectViewId} from '@/core/automation/injectViewId'
import {Image as SharedImage, type ImageProps as SharedImageProps} from '@/core/pictures/Image'
import {buildConfig} from '@/platform/build-config'
import {pictures} from '@/platform/picture'

export interface ImageProps extends Omit<SharedImageProps, 'id' | 'buildProfile'> {
  id?: string
}

/** The shared picture, whose `id` becomes a test id. */
export const Image = Object.assign(
  ({id, ...props}: ImageProps) => <SharedImage {...props} {...injectViewId(id)} buildProfile={buildConfig.BUILD_PROFILE} />,
  pictures,
)
