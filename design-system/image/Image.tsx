import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {Picture, type PictureProps, type PictureSource} from '@/platform/picture'
import {defaultWord} from '../internal/defaultWords'

export type ImageProps = Omit<PictureProps, 'source' | 'contentFit'> & {
  src?: PictureSource
  /** Shown when `src` can't be loaded. */
  fallback?: PictureSource
  alt?: string
  aspectRatio?: '1:1' | '4:3' | '16:9' | '9:16' | 'auto' | 'unset'
  objectFit?: PictureProps['contentFit']
  shouldHaveBorderRadius?: boolean
}

const ratios = {'1:1': 1, '4:3': 4 / 3, '16:9': 16 / 9, '9:16': 9 / 16, auto: undefined, unset: undefined}

const addressOf = (source: PictureSource) => (typeof source === 'object' ? source?.uri : source)

export function Image({
  src,
  fallback,
  alt,
  aspectRatio = '1:1',
  objectFit = 'fill',
  cachePolicy = 'memory-disk',
  shouldHaveBorderRadius = false,
  style,
  ...props
}: ImageProps) {
  const address = addressOf(src)
  const [load, setLoad] = useState({address, failed: false})
  // A new address is tried even after a fallback.
  if (load.address !== address) setLoad({address, failed: false})

  return (
    <View style={styles.full}>
      <Picture
        source={load.failed && fallback ? fallback : src}
        style={[styles.full, {aspectRatio: ratios[aspectRatio]}, shouldHaveBorderRadius && styles.rounded, style]}
        contentFit={objectFit}
        accessibilityLabel={alt || defaultWord('image')}
        cachePolicy={cachePolicy}
        onError={() => setLoad({address, failed: true})}
        {...props}
      />
    </View>
  )
}

const styles = StyleSheet.create({full: {width: '100%'}, rounded: {borderRadius: 12}})
