import {Image} from 'expo-image'
import type {PictureCache, PictureProps} from './types'

export type * from './types'

export const Picture = ({onLoad, onError, onLoadEnd, ...props}: PictureProps) => (
  <Image {...props} onLoad={onLoad && (() => onLoad())} onError={onError && (() => onError())} onLoadEnd={onLoadEnd} />
)

export const pictures: PictureCache = {
  prefetch: (addresses, options) => Image.prefetch(addresses, typeof options === 'string' ? {cachePolicy: options} : options),
  clearDiskCache: () => Image.clearDiskCache(),
}
