import {StyleSheet, type ImageStyle, type StyleProp, type ViewStyle} from 'react-native'
import {useVandra} from '@/design-system/theme/useVandra'
import {Picture, type PictureSource} from '@/platform/picture'
import {FadeOut} from './FadeOut'
import {NoListingImage} from './NoListingImage'

export interface PlaceholderProps {
  style?: StyleProp<ViewStyle>
  hidden?: boolean
  /** Fades out when it is to hide. */
  withAnimation?: boolean
  placeholderImage?: PictureSource
  placeholderImageStyle?: StyleProp<ImageStyle>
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
}: PlaceholderProps) {
  const {color} = useVandra()
  return (
    <FadeOut
      hidden={hidden}
      withAnimation={withAnimation}
      onHidden={onAnimationFinished}
      // Those of a picture may have a ground for what it leaves free.
      style={[styles.cover, style, {backgroundColor: color('fill/neutral/tertiary')}]}
    >
      <Picture source={placeholderImage} style={[styles.picture, placeholderImageStyle]} contentFit="contain" />
    </FadeOut>
  )
}

const styles = StyleSheet.create({
  cover: {position: 'absolute', zIndex: 1, alignItems: 'center', justifyContent: 'center'},
  picture: {width: 100, height: 100},
})
