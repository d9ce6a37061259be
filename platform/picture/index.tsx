import {Image} from 'expo-image'
import {addressOf} from './addressOf'
import {known} from './known'
import type {PictureCache, PictureProps} from './types'
import {useNextTry} from './useNextTry'

export type * from './types'

export function Picture({transition, onLoad, onError, onLoadEnd, 'aria-label': label, ...props}: PictureProps) {
  const address = addressOf(props.source)
  const {tries, fail} = useNextTry(onError)
  return (
    <Image
      key={tries}
      // The package doesn't know the shorter name.
      accessible={Boolean(label)}
      accessibilityLabel={label}
      {...props}
      transition={known.has(address) ? undefined : transition}
      onLoad={({source}) => {
        if (address) known.add(address)
        onLoad?.(source)
      }}
      onError={fail}
      onLoadEnd={onLoadEnd}
    />
  )
}

export const pictures: PictureCache = {
  isAtHand: known.has,
  prefetch: (addresses, options) => Image.prefetch(addresses, typeof options === 'string' ? {cachePolicy: options} : options),
  clearDiskCache: () => Image.clearDiskCache(),
}
