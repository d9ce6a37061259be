import {memo, useMemo} from 'react'
import type {ImageStyle, StyleProp, ViewStyle} from 'react-native'
import type {BuildProfile} from '@/core/config/BuildProfile'
import {getUserAgent} from '@/core/network/userAgent'
import {CoveredPicture} from '@/core/pictures/CoveredPicture'
import {Picture, pictures, type PictureProps, type PictureSource} from '@/platform/picture'
import {ImagePlaceholder} from './ImagePlaceholder'

export interface ImageProps extends PictureProps {
  buildProfile?: BuildProfile
  loadPriority?: 'low' | 'normal' | 'high'
  /** Covers the picture until it has loaded, and stays where it can't be loaded. */
  withPlaceholder?: boolean
  /** Fades the placeholder out. */
  withAnimation?: boolean
  placeholderImage?: PictureSource
  placeholderImageStyle?: StyleProp<ImageStyle>
  onAnimationFinished?: () => void
}

/** Picture hosts know the app by its name. */
function requestFor(source: PictureSource, buildProfile?: BuildProfile): PictureSource {
  if (!buildProfile || !source || typeof source === 'number') return source
  return {...(typeof source === 'string' ? {uri: source} : source), headers: getUserAgent(buildProfile)}
}

function LdpImage({
  source,
  buildProfile,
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
  const request = useMemo(() => requestFor(source, buildProfile), [source, buildProfile])
  const picture = {...props, source: request, priority: loadPriority ?? priority}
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

/** Every remote picture of the listing page. */
export const Image = Object.assign(memo(LdpImage), pictures)
