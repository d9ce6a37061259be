import {Image} from 'expo-image'
import type {PictureCache, PictureProps} from './types'
import {useNextTry} from './useNextTry'

export type * from './types'

export function Picture({onLoad, onError, onLoadEnd, ...props}: PictureProps) {
  const {tries, fail} = useNextTry(onError)
  return <Image key={tries} {...props} onLoad={onLoad && (() => onLoad())} onError={fail} onLoadEnd={onLoadEnd} />
}

export const pictures: PictureCache = {
  prefetch: (addresses, options) => Image.prefetch(addresses, typeof options === 'string' ? {cachePolicy: options} : options),
  clearDiskCache: () => Image.clearDiskCache(),
}
