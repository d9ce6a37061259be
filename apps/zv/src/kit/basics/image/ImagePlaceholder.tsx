import type {PlaceholderProps} from '@/core/pictures/CoverablePicture'
import {FadeOut} from '@/core/pictures/FadeOut'
import {Picture} from '@/platform/picture'
import {NoListingImage} from '../../images/images'
import {useTheme} from '../../styles/theme'
import {dynamicStyle} from './dynamicStyle'

/** Stands where a listing has no picture, or none yet. */
export function ImagePlaceholder({
  style,
  withAnimation,
  placeholderImage = NoListingImage,
  placeholderImageStyle,
  hidden,
  onAnimationFinished,
}: PlaceholderProps) {
  const styles = useTheme().getCurrentThemeStyle(dynamicStyle)
  return (
    <FadeOut hidden={hidden} withAnimation={withAnimation} onHidden={onAnimationFinished} style={[styles.placeholderImageContainer, style]}>
      <Picture source={placeholderImage} style={[styles.placeholderImage, placeholderImageStyle]} contentFit="contain" />
    </FadeOut>
  )
}
