import type {ImageStyle, StyleProp, ViewStyle} from 'react-native'
import {Image} from './Image'
import {pictureAddress, type ServicePicture} from './pictureAddress'

interface MediaPictureProps {
  media: ServicePicture
  /** Faces, logos and plans are small. */
  isLarge?: boolean
  /** Faces fill their frame; logos and plans are seen whole. */
  isWhole?: boolean
  /** Where a whole one stands in line with something else. */
  side?: 'left' | 'right'
  style: StyleProp<ViewStyle>
}

/** A picture of the service, no larger than it is shown. */
export const MediaPicture = ({media, isLarge = false, isWhole = false, side, style}: MediaPictureProps) => (
  <Image
    source={pictureAddress(media, isLarge ? 'V800' : 'V150')}
    contentFit={isWhole ? 'contain' : 'cover'}
    contentPosition={side}
    style={style as StyleProp<ImageStyle>}
  />
)
