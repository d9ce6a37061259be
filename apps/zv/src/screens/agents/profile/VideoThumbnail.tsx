/*
 * Draws a video as a still that can be pressed; playing it is left to onPress. The layers are
 * painted in the order they are written: picture, dark shade, then title and play sign. A missing
 * picture changes nothing else in the layout.
 */
import {StyleSheet, View, type ImageStyle} from 'react-native'
import {Icon} from '@/design-system/icon/Icon'
import {PlayGoFill} from '@/design-system/icons/PlayGoFill'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {Image} from '@zv/kit/basics/image/Image'

interface VideoThumbnailProps {
  /**
   * Without one the dark ground of the frame stays, so the white title can still be read.
   */
  thumbnail?: string
  /**
   * Also read out as the label of the whole button, whose picture has no words of its own.
   */
  title?: string
  listerImage?: string
  onPress: () => void
}

/** A picture of an agent's video, to be pressed. */
export const VideoThumbnail = ({thumbnail, title = '', listerImage, onPress}: VideoThumbnailProps) => (
  <Surface.Pressable role="button" aria-label={title} borderRadius="medium" style={styles.frame} onPress={onPress}>
    {thumbnail ? <Image source={thumbnail} contentFit="cover" style={StyleSheet.absoluteFill as ImageStyle} /> : null}
    <View style={styles.shade}>
      <View style={styles.head}>
        {listerImage ? <Image source={listerImage} contentFit="cover" style={styles.photo} /> : null}
        <Text typography="label/m" color="text/static/primary" numberOfLines={1} style={styles.title}>
          {title}
        </Text>
      </View>
      <View style={styles.play}>
        <Icon icon={PlayGoFill} color="icon/static/primary" width={20} height={20} />
      </View>
    </View>
  </Surface.Pressable>
)

/**
 * The height follows from the width: 306 across gives 306 / 2.04 = 150. Hidden overflow cuts the
 * picture to the rounded corners. The head is placed absolutely and so takes no room, which keeps
 * the play sign in the true centre. The radius of 16 is half of the photo's 32 and makes it a
 * circle.
 */
const styles = StyleSheet.create({
  frame: {aspectRatio: 2.04, overflow: 'hidden', backgroundColor: '#2C2C2C'},
  shade: {flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.6)'},
  head: {position: 'absolute', top: 12, left: 12, right: 12, flexDirection: 'row', alignItems: 'center', gap: 8},
  photo: {width: 32, height: 32, borderRadius: 16, backgroundColor: '#FFFFFF'},
  title: {flex: 1},
  play: {width: 56, height: 40, alignItems: 'center', justifyContent: 'center', borderRadius: 8, backgroundColor: '#000000'},
})
