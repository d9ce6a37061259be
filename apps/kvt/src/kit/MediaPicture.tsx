import type {ImageStyle, StyleProp, ViewStyle} from 'react-native'
import {BuildProfile} from '@/core/config/BuildProfile'
import {addressOf} from '@/core/listing/media'
import {Image} from '@/core/pictures/Image'

interface MediaPictureProps {
  media: {url: string; urlTemplate?: string | null}
  /** Faces, logos and plans are small. */
  isLarge?: boolean
  /** Faces fill their frame; logos and plans are seen whole. */
  isWhole?: boolean
  style: StyleProp<ViewStyle>
}

/** A picture of the service, no larger than it is shown. */
export const MediaPicture = ({media, isLarge = false, isWhole = false, style}: MediaPictureProps) => (
  <Image
    source={addressOf(media.urlTemplate, isLarge ? 'V800' : 'V150', BuildProfile.Kelmora) ?? media.url}
    buildProfile={BuildProfile.Kelmora}
    contentFit={isWhole ? 'contain' : 'cover'}
    style={style as StyleProp<ImageStyle>}
  />
)
