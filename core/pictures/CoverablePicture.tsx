import type {ComponentType} from 'react'
import type {ImageStyle, StyleProp, ViewStyle} from 'react-native'
import {Picture, type PictureProps, type PictureSource} from '@/platform/picture'
import {CoveredPicture} from './CoveredPicture'

export interface PlaceholderProps {
  style?: StyleProp<ViewStyle>
  hidden?: boolean
  /** Fades out when it is to hide. */
  withAnimation?: boolean
  placeholderImage?: PictureSource
  placeholderImageStyle?: StyleProp<ImageStyle>
  onAnimationFinished?: () => void
}

export interface CoverablePictureProps extends PictureProps, Omit<PlaceholderProps, 'style' | 'hidden'> {
  loadPriority?: 'low' | 'normal' | 'high'
  /** Covers the picture until it has loaded, and stays where it can't be loaded. */
  withPlaceholder?: boolean
}

/** A picture that may have a placeholder over it until it is there. */
export function CoverablePicture({
  Placeholder,
  loadPriority,
  priority,
  withPlaceholder,
  withAnimation = true,
  placeholderImage,
  placeholderImageStyle,
  onAnimationFinished,
  ...props
}: CoverablePictureProps & {Placeholder: ComponentType<PlaceholderProps>}) {
  const picture = {...props, priority: loadPriority ?? priority}
  if (!withPlaceholder) return <Picture {...picture} />
  return (
    <CoveredPicture
      {...picture}
      onUncovered={onAnimationFinished}
      cover={({hidden, onHidden}) => (
        <Placeholder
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
