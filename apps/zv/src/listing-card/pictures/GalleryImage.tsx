import {StyleSheet, View, type ImageStyle} from 'react-native'
import type {MediaType} from '@/core/market-data/codes'
import {ImagePlaceholder} from '@/core/pictures/ImagePlaceholder'
import {usePagePicture} from '@/core/pictures/usePagePicture'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {Image} from '@zv/kit/basics/image/Image'
import {Touchable} from '@zv/kit/basics/touchable/Touchable'
import {MediaOverlay} from './MediaOverlay'

export interface PictureTestIds {
  image?: string
  imageButton?: string
  /** The id of the mark on videos and tours. */
  videoOverlay?: string
}

export interface GalleryImageProps {
  source?: string
  mediaClass?: MediaType
  ids?: PictureTestIds
  /** The picture is not in sight yet, but may be soon. */
  isNext?: boolean
  /** Called once there is something to see in its place. */
  onArrive?: (source: string) => void
  /** Without it the card around the picture takes the press. */
  onPress?: () => void
}

/** One still page. It fills its place, and shows the sign for a missing picture where there is none. */
export function GalleryImage({source, mediaClass, ids, isNext, onArrive, onPress}: GalleryImageProps) {
  const styles = useStyles()
  const still = usePagePicture(source, isNext)
  const picture = (
    <>
      {still ? (
        <Image {...still} id={ids?.image} style={styles.picture as ImageStyle} onLoadEnd={onArrive && (() => onArrive(still.source))} />
      ) : (
        <ImagePlaceholder style={styles.fill} />
      )}
      <MediaOverlay mediaClass={mediaClass} id={ids?.videoOverlay} />
    </>
  )
  if (!onPress) return picture
  return (
    <Touchable id={ids?.imageButton} activeOpacity={1} style={styles.fill} onPress={onPress}>
      <View style={styles.fill}>{picture}</View>
    </Touchable>
  )
}

const useStyles = themedStyles(({color}) => ({
  fill: StyleSheet.absoluteFill,
  // Seen until the picture is there.
  picture: {...StyleSheet.absoluteFill, backgroundColor: color('fill/neutral/primary')},
}))
