import type {CSSProperties} from 'react'
import {StyleSheet, View, type ViewStyle} from 'react-native'
import {addressOf} from './addressOf'
import {known} from './known'
import type {PictureCache, PictureProps} from './types'
import {useNextTry} from './useNextTry'

export type * from './types'

// A browser's own image element: lists draw hundreds of these, and it caches, decodes and sizes pictures by itself.
export function Picture({
  source,
  contentFit = 'cover',
  contentPosition,
  blurRadius,
  priority,
  transition,
  recyclingKey,
  onLoad,
  onError,
  onLoadEnd,
  accessibilityLabel,
  style,
  cachePolicy: _cachePolicy,
  allowDownscaling: _allowDownscaling,
  autoplay: _autoplay,
  responsivePolicy: _responsivePolicy,
  ...props
}: PictureProps) {
  const address = addressOf(source)
  const isKnown = known.has(address)
  const {tries, fail} = useNextTry(onError)
  return (
    <View {...props} style={[styles.frame, style as ViewStyle]}>
      {address ? (
        <img
          // A new element for a new picture: the old one must not stand in for it while it loads.
          key={`${recyclingKey} ${address} ${tries}`}
          ref={transition && !isKnown ? hideUntilLoaded : undefined}
          src={address}
          alt={accessibilityLabel ?? ''}
          // One that people wait for is there in the same frame as its screen, if it can be.
          decoding={priority === 'high' ? 'sync' : 'async'}
          draggable={false}
          fetchPriority={priority === 'low' || priority === 'high' ? priority : undefined}
          loading={priority === 'high' || priority === 'low' || isKnown ? undefined : 'lazy'}
          // Phones measure the whole width of the blur.
          style={{...fits[contentFit], objectPosition: contentPosition, filter: blurRadius ? `blur(${blurRadius / 2}px)` : undefined}}
          onLoad={({currentTarget: {style: shown, naturalWidth: width, naturalHeight: height}}) => {
            known.add(address)
            if (transition) Object.assign(shown, {transition: `opacity ${transition}ms`, opacity: ''})
            onLoad?.({width, height})
            onLoadEnd?.()
          }}
          onError={event => {
            // Nothing rather than the browser's sign for a broken picture.
            event.currentTarget.style.visibility = 'hidden'
            fail()
            onLoadEnd?.()
          }}
        />
      ) : null}
    </View>
  )
}

function hideUntilLoaded(image: HTMLImageElement | null) {
  if (image && !image.complete) image.style.opacity = '0'
}

const fill: CSSProperties = {position: 'absolute', top: 0, left: 0, width: '100%', height: '100%'}
const fits = {
  cover: {...fill, objectFit: 'cover'},
  contain: {...fill, objectFit: 'contain'},
  fill: {...fill, objectFit: 'fill'},
  none: {...fill, objectFit: 'none'},
  'scale-down': {...fill, objectFit: 'scale-down'},
} satisfies Record<string, CSSProperties>

const styles = StyleSheet.create({frame: {overflow: 'hidden'}})

export const pictures: PictureCache = {
  isAtHand: known.has,
  async prefetch(addresses) {
    const loads = [addresses].flat().map(
      address =>
        new Promise<boolean>(resolve => {
          const image = new Image()
          image.onload = () => resolve(true)
          image.onerror = () => resolve(false)
          image.src = address
        }),
    )
    return (await Promise.all(loads)).every(Boolean)
  },
  // The browser keeps its own.
  clearDiskCache: async () => false,
}
