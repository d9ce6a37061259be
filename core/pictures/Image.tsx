import {memo, useMemo} from 'react'
import type {BuildProfile} from '@/core/config/BuildProfile'
import {getUserAgent} from '@/core/network/userAgent'
import {CoverablePicture, type CoverablePictureProps} from '@/core/pictures/CoverablePicture'
import {pictures, type PictureSource} from '@/platform/picture'
import {ImagePlaceholder} from './ImagePlaceholder'

export interface ImageProps extends CoverablePictureProps {
  buildProfile?: BuildProfile
}

/** Picture hosts know the app by its name. */
function requestFor(source: PictureSource, buildProfile?: BuildProfile): PictureSource {
  if (!buildProfile || !source || typeof source === 'number') return source
  return {...(typeof source === 'string' ? {uri: source} : source), headers: getUserAgent(buildProfile)}
}

function RemoteImage({source, buildProfile, ...props}: ImageProps) {
  // The same record on every render: a new one would load the picture again.
  const request = useMemo(() => requestFor(source, buildProfile), [source, buildProfile])
  return <CoverablePicture {...props} source={request} Placeholder={ImagePlaceholder} />
}

/** Every remote picture of the shared features. */
export const Image = Object.assign(memo(RemoteImage), pictures)
