import type {ImageStyle, StyleProp, ViewStyle} from 'react-native'
import {FadeOut} from '@/core/pictures/FadeOut'
import {Picture, type PictureSource} from '@/platform/picture'
import {NoListingImage} from '../../images/images'
import {useTheme} from '../../styles/theme'
import {dynamicStyle} from './dynamicStyle'

interface ImagePlaceholderProps {
  style?: StyleProp<ViewStyle>
  withAnimation?: boolean
  placeholderImage?: PictureSource
  placeholderImageStyle?: StyleProp<ImageStyle>
  hidden?: boolean
  onAnimationFinished?: () => void
}

/** Stands where a listing has no picture, or none yet. */
export function ImagePlaceholder({
  style,
  withAnimation,
  placeholderImage = NoListingImage,
  placeholderImageStyle,
  hidden,
  onAnimationFinished,
}: ImagePlaceholderProps) {
  const styles = useTheme().getCurrentThemeStyle(dynamicStyle)
  return (
    <FadeOut hidden={hidden} withAnimation={withAnimation} onHidden={onAnimationFinished} style={[styles.placeholderImageContainer, style]}>
      <Picture source={placeholderImage} style={[styles.placeholderImage, placeholderImageStyle]} contentFit="contain" />
    </FadeOut>
  )
}
