import {useState} from 'react'
import {StyleSheet, View, type ImageStyle} from 'react-native'
import type {MediaType} from '@/core/market-data/codes'
import {Image} from '../../kit/base/image/Image'
import {ImagePlaceholder} from '../../kit/base/image/ImagePlaceholder'
import {Touchable} from '../../kit/base/touchable/Touchable'
import {MediaOverlay} from './MediaOverlay'

interface GalleryImageProps {
  source?: string
  mediaClass?: MediaType
  /** Of the mark on videos and tours. */
  id?: string
  /** Without it the card around the picture takes the press. */
  onPress?: () => void
}

/** One still page. It fills its place, and shows the sign for a missing picture where there is none. */
export function GalleryImage({source, mediaClass, id, onPress}: GalleryImageProps) {
  const [missing, setMissing] = useState<string>()
  const picture = (
    <>
      {source && source !== missing ? (
        <Image
          source={source}
          priority="high"
          contentFit="cover"
          cachePolicy="memory-disk"
          transition={150}
          style={styles.fill as ImageStyle}
          onError={() => setMissing(source)}
        />
      ) : (
        <ImagePlaceholder style={styles.fill} />
      )}
      <MediaOverlay mediaClass={mediaClass} id={id} />
    </>
  )
  if (!onPress) return picture
  return (
    <Touchable activeOpacity={1} style={styles.fill} onPress={onPress}>
      <View style={styles.fill}>{picture}</View>
    </Touchable>
  )
}

const styles = StyleSheet.create({fill: {position: 'absolute', inset: 0}})
