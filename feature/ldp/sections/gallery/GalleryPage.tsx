/*
 * Draws one page of the gallery as an inert web player, a still picture with or without a mark, or
 * a placeholder. GalleryPage first asks whether the page has its turn and with what priority, then
 * hands over to the memoised Content, which picks the form by view type. Still loads the picture
 * and falls back on the placeholder when that fails. The end of loading goes back to the parent
 * through onLoadEnd, and the parent answers with isNextWanted.
 */
import {type ComponentProps, memo, useState} from 'react'
import {Pressable, StyleSheet, View, type ImageStyle, type StyleProp} from 'react-native'
import type {BuildProfile} from '@/core/config/BuildProfile'
import {ImagePlaceholder} from '@/core/pictures/ImagePlaceholder'
import type {ListingMedia} from '@/core/storage/in-memory/tables/ListingEntity'
import {embedAddress} from '@/core/text/embedAddress'
import {useTabStop} from '@/design-system/carousel/useTabStop'
import {Icon} from '@/design-system/icon/Icon'
import {PlayGoFill} from '@/design-system/icons/PlayGoFill'
import {Three60VirtualTourFill} from '@/design-system/icons/Three60VirtualTourFill'
import {WebFrame} from '@/platform/web-frame'
import {MediaGalleryTestId} from '../../testIds'
import {listingText} from '../../texts/listingText'
import {ImageInSteps} from '../../ui/ImageInSteps'
import {sizesOf} from './sizesOf'
import {useTurn} from './useTurn'

export interface GalleryPageProps {
  media: ListingMedia
  index: number
  /** How many pages there are. */
  count: number
  width: number
  height: number
  imageStyle?: StyleProp<ImageStyle>
  buildProfile?: BuildProfile
  /** The picture in sight has come: the one that a swipe would bring may follow. */
  isNextWanted: boolean
  onLoadEnd: () => void
  onPress?: (page: {index: number; mediaType: ListingMedia['mediaType']}) => void
}

/** Draws a page when it comes into sight, or is about to. */
export function GalleryPage({isNextWanted, ...props}: GalleryPageProps) {
  // isNextWanted ends here and isn't passed on, so a change of it redraws the content only if the
  // priority changes too.
  const priority = useTurn(props.index, isNextWanted)
  const stop = useTabStop(props.index)
  return priority ? <Content {...props} {...stop} priority={priority} /> : null
}

/**
 * Laid over stills only. A video or tour that is shown by its player gets no mark.
 */
const marks = {video: PlayGoFill, virtual_tour: Three60VirtualTourFill, image: undefined, floor_plan: undefined}

type ContentProps = Omit<GalleryPageProps, 'isNextWanted'> &
  Pick<ComponentProps<typeof Pressable>, 'ref' | 'tabIndex'> & {priority: 'high' | 'low'}

// Every swipe asks all pages; their content stays the same.
const Content = memo(({media, index, count, onPress, ref, tabIndex, ...picture}: ContentProps) => {
  const {mediaType, viewType, url} = media
  const size = {width: picture.width, height: picture.height}
  // Also the accessible name of the page's button, for example "Photo 5/5" for index 4 of 5.
  const label = `${listingText(`media_${mediaType}`)} ${index + 1}/${count}`
  // Undefined when the embed text holds no address that may be loaded. The page then ends up as a
  // placeholder that can't be pressed, even if onPress is given.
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
      <Still key={url} media={media} {...picture} />
      {mark && (
        <View style={styles.overlay}>
          <Icon icon={mark} color="icon/static/primary" width={32} height={32} />
        </View>
      )}
    </>
  )
  // Without onPress the page is a plain view, and the ref and tab index from the carousel go
  // unused.
  return onPress ? (
    <Pressable ref={ref} tabIndex={tabIndex} role="button" aria-label={label} style={size} onPress={() => onPress({index, mediaType})}>
      {content}
    </Pressable>
  ) : (
    <View style={size}>{content}</View>
  )
})
Content.displayName = 'GalleryPage.Content'

type StillProps = Pick<ContentProps, 'media' | 'width' | 'height' | 'imageStyle' | 'buildProfile' | 'priority' | 'onLoadEnd'>

/**
 * The parent keys this by url, so a new address starts with hasFailed cleared instead of
 * inheriting the failure of the picture before.
 */
function Still({media, width, height, imageStyle, buildProfile, priority, onLoadEnd}: StillProps) {
  const [hasFailed, setFailed] = useState(false)
  const {small, page} = sizesOf(media)
  if (hasFailed || !page) return <ImagePlaceholder style={{width, height}} />
  // The fit depends on the shape of the frame: 400 by 300 is filled (300 is not below 200), while
  // 1200 by 400 shows the whole picture (400 is below 600).
  return (
    <ImageInSteps
      testID={MediaGalleryTestId.galleryImage}
      sources={[small, page]}
      // Across a wide window it would be cut down to a strip.
      contentFit={height < width / 2 ? 'contain' : 'cover'}
      cachePolicy="memory-disk"
      priority={priority}
      transition={150}
      buildProfile={buildProfile}
      style={imageStyle}
      onLoadEnd={onLoadEnd}
      onError={() => setFailed(true)}
    />
  )
}

const styles = StyleSheet.create({
  overlay: {...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.6)'},
})
