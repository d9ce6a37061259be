import {memo, useState} from 'react'
import {Pressable, StyleSheet, View, type ImageStyle, type StyleProp} from 'react-native'
import type {BuildProfile} from '@/core/config/BuildProfile'
import type {ListingMedia} from '@/core/storage/app/tables/ListingEntity'
import {useCarousel} from '@/design-system/carousel/CarouselContext'
import {Icon} from '@/design-system/icon/Icon'
import {PlayGoFill} from '@/design-system/icons/PlayGoFill'
import {Three60VirtualTourFill} from '@/design-system/icons/Three60VirtualTourFill'
import {WebFrame} from '@/platform/web-frame'
import {MediaGalleryTestId} from '../../testIds'
import {listingText} from '../../texts/listingText'
import {Image} from '../../ui/Image'
import {ImagePlaceholder} from '../../ui/ImagePlaceholder'
import {embedAddress} from './embedAddress'

export interface GalleryPageProps {
  media: ListingMedia
  index: number
  /** Of all pages. */
  count: number
  width: number
  imageStyle?: StyleProp<ImageStyle>
  isHighLoadPriority?: boolean
  buildProfile?: BuildProfile
  onPress?: (page: {index: number; mediaType: ListingMedia['mediaType']}) => void
}

export const sizeOfPage = (width: number) => ({width, height: Number(((width * 3) / 4).toFixed(3))})

/** Pictures load when they come into sight; who has begun to swipe finds the next one ready. */
export function GalleryPage(props: GalleryPageProps) {
  const {currentIndex, isAutoplayInterrupted: hasSwiped} = useCarousel()
  const isWanted = Math.abs(props.index - currentIndex) <= (hasSwiped || currentIndex > 0 ? 1 : 0)
  const [wasWanted, setWasWanted] = useState(isWanted)
  if (isWanted && !wasWanted) setWasWanted(true)
  return isWanted || wasWanted ? <Content {...props} /> : null
}

const marks = {video: PlayGoFill, virtual_tour: Three60VirtualTourFill, image: undefined, floor_plan: undefined}

// Every swipe asks all pages; their content stays the same.
const Content = memo(({media, index, count, onPress, ...picture}: GalleryPageProps) => {
  const {mediaType, viewType, url} = media
  const size = sizeOfPage(picture.width)
  const label = `${listingText(`media_${mediaType}`)} ${index + 1}/${count}`
  const player = viewType === 'iframe' ? embedAddress(url) : undefined
  if (viewType !== 'image' && !player) {
    return (
      <View style={size}>
        <ImagePlaceholder style={size} />
      </View>
    )
  }

  const mark = marks[mediaType]
  // Swiping goes on over a player; it plays on the full screen.
  const content = player ? (
    <WebFrame isInert source={{uri: player}} title={label} style={size} />
  ) : (
    <>
      <Still key={url} url={url} {...picture} />
      {mark && (
        <View style={styles.overlay}>
          <Icon icon={mark} color="icon/active/tertiary" width={32} height={32} />
        </View>
      )}
    </>
  )
  return onPress ? (
    <Pressable role="button" aria-label={label} style={size} onPress={() => onPress({index, mediaType})}>
      {content}
    </Pressable>
  ) : (
    <View style={size}>{content}</View>
  )
})
Content.displayName = 'GalleryPage.Content'

type StillProps = Pick<GalleryPageProps, 'width' | 'imageStyle' | 'isHighLoadPriority' | 'buildProfile'> & {url: string}

function Still({url, width, imageStyle, isHighLoadPriority, buildProfile}: StillProps) {
  const [hasFailed, setFailed] = useState(false)
  const size = sizeOfPage(width)
  if (hasFailed || !url) return <ImagePlaceholder style={size} />
  return (
    <Image
      testID={MediaGalleryTestId.galleryImage}
      source={url}
      contentFit="cover"
      cachePolicy="memory-disk"
      loadPriority={isHighLoadPriority ? 'high' : 'normal'}
      transition={150}
      buildProfile={buildProfile}
      style={[size, imageStyle]}
      onError={() => setFailed(true)}
    />
  )
}

const styles = StyleSheet.create({
  overlay: {...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.6)'},
})
