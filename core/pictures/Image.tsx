import {memo, useMemo} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'
import type {BuildProfile} from '@/core/config/BuildProfile'
import {getUserAgent} from '@/core/network/userAgent'
import {buildConfig} from '@/platform/build-config'
import {Picture, type PictureAddress, pictures, type PictureProps, type PictureSource} from '@/platform/picture'
import {CoveredPicture} from './CoveredPicture'
import {ImagePlaceholder, type PlaceholderProps} from './ImagePlaceholder'

export interface ImageProps extends PictureProps, Omit<PlaceholderProps, 'style' | 'hidden'> {
  /** That of the running app, unless told otherwise. */
  buildProfile?: BuildProfile
  /** In place of those that follow from the profile. */
  headers?: ReturnType<typeof getUserAgent>
  loadPriority?: 'low' | 'normal' | 'high'
  /** Covers the picture until it has loaded, and stays where it can't be loaded. */
  withPlaceholder?: boolean
}

/** Picture hosts know the app by its name. */
function requestFor(
  source: PictureSource,
  buildProfile?: BuildProfile,
  headers = buildProfile && getUserAgent(buildProfile),
): PictureSource {
  if (!headers || !source || typeof source === 'number') return source
  const request: PictureAddress = typeof source === 'string' ? {uri: source} : source
  return {...request, headers: {...headers, ...request.headers}}
}

function RemoteImage({
  source,
  buildProfile = buildConfig.BUILD_PROFILE,
  headers,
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
  const request = useMemo(() => requestFor(source, buildProfile, headers), [source, buildProfile, headers])
  const picture = {...props, source: request, priority: loadPriority ?? priority}
  if (!withPlaceholder) return <Picture {...picture} />
  return (
    <CoveredPicture
      {...picture}
      onUncovered={onAnimationFinished}
      cover={({hidden, onHidden}) => (
        <ImagePlaceholder
          style={props.style as StyleProp<ViewStyle>}
          hidden={hidden}
          withAnimation={withAnimation}
          placeholderImage={placeholderImage}
          placeholderImageStyle={placeholderImageStyle}
          onAnimationFinished={onHidden}
        />
      )}
    />
  )
}

/** Every picture that comes from a service. In rows that are used again a new source starts anew. */
export const Image = Object.assign(memo(RemoteImage), pictures)
