import {memo, useMemo} from 'react'
import {injectViewId} from '@/core/automation/injectViewId'
import {CoverablePicture, type CoverablePictureProps} from '@/core/pictures/CoverablePicture'
import {pictures, type PictureSource} from '@/platform/picture'
import {ImagePlaceholder} from './ImagePlaceholder'
import {pictureHeaders} from './pictureHeaders'

export interface ImageProps extends Omit<CoverablePictureProps, 'id'> {
  id?: string
}

function withHeaders(source: PictureSource): PictureSource {
  if (!pictureHeaders || !source || typeof source === 'number') return source
  if (typeof source === 'string') return {uri: source, headers: pictureHeaders}
  return {...source, headers: {...pictureHeaders, ...source.headers}}
}

function KitImage({id, source, ...props}: ImageProps) {
  // The same record on every render: a new one would load the picture again.
  const request = useMemo(() => withHeaders(source), [source])
  return <CoverablePicture {...props} {...injectViewId(id)} source={request} Placeholder={ImagePlaceholder} />
}

/** The picture of every older screen. In rows that are used again a new source starts anew. */
export const Image = Object.assign(memo(KitImage), pictures)
