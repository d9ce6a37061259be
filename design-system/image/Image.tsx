import {StyleSheet, View} from 'react-native'
import {Picture, type PictureProps, type PictureSource} from '@/platform/picture'
import {defaultWord} from '../internal/defaultWords'
import {usePictureState} from './usePictureState'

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
  const [hasFailed, setFailed] = usePictureState(src, false)
  return (
    <View style={styles.full}>
      <Picture
        source={hasFailed && fallback ? fallback : src}
        style={[styles.full, {aspectRatio: ratios[aspectRatio]}, shouldHaveBorderRadius && styles.rounded, style]}
        contentFit={objectFit}
        accessibilityLabel={alt || defaultWord('image')}
        cachePolicy={cachePolicy}
        onError={() => setFailed(true)}
        {...props}
      />
    </View>
  )
}

const styles = StyleSheet.create({full: {width: '100%'}, rounded: {borderRadius: 12}})
