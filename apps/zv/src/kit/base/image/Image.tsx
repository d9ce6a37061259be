import {memo, useMemo} from 'react'
import type {ImageStyle, StyleProp, ViewStyle} from 'react-native'
import {injectViewId} from '@/core/automation/injectViewId'
import {CoveredPicture} from '@/core/pictures/CoveredPicture'
import {Picture, pictures, type PictureProps, type PictureSource} from '@/platform/picture'
import {ImagePlaceholder} from './ImagePlaceholder'
import {pictureHeaders} from './pictureHeaders'

export interface ImageProps extends Omit<PictureProps, 'id'> {
  id?: string
  loadPriority?: 'low' | 'normal' | 'high'
  /** Covers the picture until it has loaded. */
  withPlaceholder?: boolean
  /** Fades the placeholder out. */
  withAnimation?: boolean
  placeholderImage?: PictureSource
  placeholderImageStyle?: StyleProp<ImageStyle>
  onAnimationFinished?: () => void
}

function withHeaders(source: PictureSource): PictureSource {
  if (!pictureHeaders || !source || typeof source === 'number') return source
  if (typeof source === 'string') return {uri: source, headers: pictureHeaders}
  return {...source, headers: {...pictureHeaders, ...source.headers}}
}

function KitImage({
  id,
  source,
  loadPriority,
  priority,
  withPlaceholder,
  withAnimation = true,
  placeholderImage,
  placeholderImageStyle,
  onAnimationFinished,
  ...props
}: ImageProps) {
  // The same record on every render: a new one would load the picture again.
  const picture = {...props, priority: loadPriority ?? priority, source: useMemo(() => withHeaders(source), [source]), ...injectViewId(id)}
  if (!withPlaceholder) return <Picture {...picture} />
  return (
    <CoveredPicture
      {...picture}
      onUncovered={onAnimationFinished}
      cover={({hidden, onHidden}) => (
        <ImagePlaceholder
          style={props.style as StyleProp<ViewStyle>}
          withAnimation={withAnimation}
          placeholderImage={placeholderImage}
          placeholderImageStyle={placeholderImageStyle}
          hidden={hidden}
          onAnimationFinished={onHidden}
        />
      )}
    />
  )
}

/** The picture of every older screen. In rows that are used again a new source starts anew. */
export const Image = Object.assign(memo(KitImage), pictures)
