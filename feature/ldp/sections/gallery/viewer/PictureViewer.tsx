/*
 * Shows media full screen in a carousel, with a bar, a caption and arrows laid over it. The
 * carousel owns the current index, and the overlays and each page read it through `useCarousel`,
 * so they must be rendered inside it. A tap on a picture hides bar and foot, and zooming stops the
 * swipe. Each page picks a player, a placeholder or a picture loaded in steps, and drops its
 * player once out of sight. Leaving goes through `onClose`, while `onClosed` reports the last
 * index.
 */
import {useFocusEffect} from '@react-navigation/native'
import {type ReactNode, useCallback, useReducer, useState} from 'react'
import {StatusBar, StyleSheet, useWindowDimensions, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {useKeys} from '@/core/keyboard/useKeys'
import {PageHeading} from '@/core/navigation/PageHeading'
import {ImagePlaceholder} from '@/core/pictures/ImagePlaceholder'
import type {ListingMedia} from '@/core/storage/in-memory/tables/ListingEntity'
import {RoundButton} from '@/design-system/button/RoundButton'
import {Carousel} from '@/design-system/carousel/Carousel'
import {useCarousel} from '@/design-system/carousel/CarouselContext'
import {CrossedSmallDeleteRemoveOutline} from '@/design-system/icons/CrossedSmallDeleteRemoveOutline'
import {TransitionView} from '@/design-system/internal/Transition'
import {Spinner} from '@/design-system/spinner/Spinner'
import {Text} from '@/design-system/text/Text'
import {allowRotation} from '@/platform/orientation'
import {WebFrame} from '@/platform/web-frame'
import {Zoom} from '@/platform/zoom'
import {listingText} from '../../../texts/listingText'
import {ImageInSteps} from '../../../ui/ImageInSteps'
import {useBeforeClose} from '../../../ui/useBeforeClose'
import {Arrows} from '../Arrows'
import {sizesOf} from '../sizesOf'
import {useTurn} from '../useTurn'
import type {Player} from './playersOf'
import {type GalleryReport, useSeenMedia} from './useSeenMedia'

interface PictureViewerProps {
  medias: readonly ListingMedia[]
  initialIndex?: number
  /**
   * Looked up by the id of a medium. A page without an entry shows its picture or a placeholder.
   */
  players: ReadonlyMap<unknown, Player>
  onClose: () => void
  /** Called with the picture that was in sight last, however the viewer was left. */
  onClosed?: (index: number) => void
  /** Stands at the lower edge as long as the bar is shown. */
  foot?: ReactNode
  /**
   * Without it nothing is counted, as `Seen` isn't rendered at all.
   */
  report?: GalleryReport
}

/** A listing's pictures over the full screen. A tap leaves nothing but the picture. */
export function PictureViewer({medias, initialIndex = 0, players, foot, report, ...closing}: PictureViewerProps) {
  const {width} = useWindowDimensions()
  // Set by the page's `Zoom`. While it is true the carousel can't be swiped.
  const [isZoomed, setZoomed] = useState(false)
  // Hides `Bar` and `Foot` without unmounting them, so the keys and the report on closing, which
  // live in `Bar`, go on working.
  const [isBare, toggleBare] = useReducer((bare: boolean) => !bare, false)
  // A link may open another page over them.
  useFocusEffect(
    useCallback(() => {
      // Rotation is allowed only while this screen has the focus; the cleanup runs on losing it
      // and on unmounting. The callback must keep its identity, or the effect would run again with
      // each render.
      allowRotation(true)
      return () => allowRotation(false)
    }, []),
  )
  return (
    <View style={styles.screen}>
      <StatusBar barStyle="light-content" />
      <PageHeading>{listingText('ldp_section_tab_gallery')}</PageHeading>
      <Carousel
        data={medias}
        width={width}
        swipeable={!isZoomed}
        initialScrollIndex={initialIndex}
        tabIndex={0}
        style={styles.pager}
        renderItem={({item, index}) => (
          <ViewerPage
            media={item}
            index={index}
            isOpenedFor={index === initialIndex}
            player={players.get(item.id)}
            onZoom={setZoomed}
            onTap={toggleBare}
          />
        )}
      >
        <Bar {...closing} isHidden={isBare} />
        <Foot medias={medias} isHidden={isBare}>
          {foot}
        </Foot>
        {report && <Seen medias={medias} report={report} />}
        <Arrows />
      </Carousel>
    </View>
  )
}

/**
 * A component only to call the hook below the carousel: `PictureViewer` renders the carousel and
 * so can't read its index itself. It also lets the hook be left out when there is no report.
 */
function Seen(props: Parameters<typeof useSeenMedia>[0]) {
  useSeenMedia(props)
  return null
}

interface OverlayProps {
  isHidden: boolean
}

const fading = {opacity: 200}
/** The least height of a player for its width. Films that are higher get more. */
const LEAST_SHAPE = 3 / 4

/** What is in sight, above what else stands there. */
function Foot({medias, isHidden, children}: OverlayProps & Pick<PictureViewerProps, 'medias'> & {children: ReactNode}) {
  const {bottom} = useSafeAreaInsets()
  // Undefined for an empty list, which then simply shows no caption.
  const caption = medias[useCarousel().currentIndex]?.caption
  return (
    <TransitionView transition={fading} hidden={isHidden} style={[styles.foot, {bottom: bottom + 16}, isHidden && styles.unseen]}>
      {caption ? (
        <View style={styles.caption}>
          <Text typography="body/s" color="text/static/primary" numberOfLines={2} testID="imageCaptionText" style={styles.captionText}>
            {caption}
          </Text>
        </View>
      ) : null}
      {children}
    </TransitionView>
  )
}

function Bar({onClose, onClosed, isHidden}: OverlayProps & Pick<PictureViewerProps, 'onClose' | 'onClosed'>) {
  const {top, right} = useSafeAreaInsets()
  const {currentIndex, totalCount, goToNext, goToPrev} = useCarousel()
  // The callback is made anew with each render, so it holds the index in sight at that time.
  useBeforeClose(() => onClosed?.(currentIndex))
  // Escape leaves by the same `onClose` as the button.
  useKeys({Escape: onClose, ArrowRight: goToNext, ArrowLeft: goToPrev})
  return (
    <TransitionView
      transition={fading}
      hidden={isHidden}
      style={[styles.bar, {height: top + 64, paddingTop: top}, isHidden && styles.unseen]}
    >
      <Text typography="label/s" color="text/static/primary" aria-live="polite" testID="galleryIndexText">
        {`${currentIndex + 1}/${totalCount}`}
      </Text>
      <RoundButton
        small
        type="secondary"
        appearance="light"
        aria-label={listingText('gallery_close')}
        style={[styles.close, {right: right + 12}]}
        onPress={onClose}
      >
        <CrossedSmallDeleteRemoveOutline />
      </RoundButton>
    </TransitionView>
  )
}

interface ViewerPageProps {
  media: ListingMedia
  index: number
  /** Whoever opened it wants to hear it, too. */
  isOpenedFor: boolean
  player?: Player
  onZoom: (isZoomed: boolean) => void
  onTap: () => void
}

function ViewerPage({media, index, isOpenedFor, player, onZoom, onTap}: ViewerPageProps) {
  const {width, height} = useWindowDimensions()
  const isInSight = useCarousel().currentIndex === index
  // Only the page that the viewer was opened for starts with sound. Once lost it isn't given back,
  // so returning to the film shows the silent version where there is one.
  const [hasSound, setSound] = useState(isOpenedFor)
  // Setting state while rendering makes React render again at once, before the children see the
  // old value. The check on `hasSound` keeps this from looping.
  if (hasSound && !isInSight) setSound(false)
  const [isLoaded, setLoaded] = useState(false)
  // The frame is removed out of sight and loads afresh on return, so the spinner has to come back
  // too.
  if (isLoaded && !isInSight) setLoaded(false)
  const priority = useTurn(index)
  // Isn't reset: after an error the page keeps the placeholder for as long as it is mounted.
  const [hasFailed, setFailed] = useState(false)
  // Set by the first picture that loads and kept when larger ones follow, so the shape doesn't
  // jump between steps. Until then 4:3 is assumed.
  const [aspectRatio, setAspectRatio] = useState<number>()
  // Height divided by width, the inverse of the usual ratio. An upright film in a window of 360 by
  // 800 gets 360 * 16 / 9 = 640, below the cap of 800 * 0.82 = 656; other films start at 270.
  const [filmShape, setFilmShape] = useState(player?.isUpright ? 16 / 9 : LEAST_SHAPE)
  // The order matters. A player comes first, whatever the view type; then the placeholder for what
  // can't be drawn; and only pictures wait for their turn.
  const content = () => {
    if (player) {
      const isTour = media.mediaType === 'virtual_tour'
      // Room above and below it stays free to swipe on. Out of sight it would play on.
      const size = {width, height: isTour ? height * 0.72 : Math.min(width * filmShape, height * 0.82)}
      // Players without a silent version use the same source either way.
      const source = (!hasSound && player.silent) || player.source
      // The message is text holding height over width. '1.5' is taken as it is, while '0.56' and
      // anything that isn't a number end at 0.75.
      const measure = (shape: string) => setFilmShape(Math.max(Number(shape) || 0, LEAST_SHAPE))
      return (
        isInSight && (
          <>
            {!isLoaded && <Spinner color="light" style={styles.waiting} />}
            <WebFrame
              source={source}
              title={listingText(`media_${media.mediaType}`)}
              onLoad={() => setLoaded(true)}
              // Only the pages of our own around a file tell.
              onMessage={'html' in source ? measure : undefined}
              testID={'html' in source ? `galleryVideo-${index}-playing` : undefined}
              style={size}
            />
          </>
        )
      )
    }
    if (media.viewType !== 'image' || hasFailed) return <ImagePlaceholder style={{width, height: width * 0.75}} />
    // Nothing is loaded for pages that were never within one swipe. Opened at 3, pages 2 and 4
    // load, and 5 stays empty until 4 is in sight.
    if (!priority) return null
    // The neighbours get the small and page sizes only; the full one is added once the page is in
    // sight.
    const {small, page, full} = sizesOf(media)
    return (
      <Zoom width={width} height={height} aspectRatio={aspectRatio ?? 4 / 3} isInSight={isInSight} onZoom={onZoom} onTap={onTap}>
        <ImageInSteps
          sources={[small, page, isInSight ? full : undefined]}
          accessibilityLabel={media.caption}
          contentFit="contain"
          priority={priority}
          transition={150}
          onLoad={size => setAspectRatio(first => first ?? size.width / size.height)}
          onError={() => setFailed(true)}
        />
      </Zoom>
    )
  }
  return (
    <View testID={`${player ? 'galleryVideo' : 'galleryImage'}-${index}`} style={[styles.page, {height}]}>
      {content()}
    </View>
  )
}

/**
 * `box-none` lets touches beside the button and the foot's content reach the picture. `unseen`
 * takes no touches at all, so the tap that brings the bar back isn't caught by the hidden one.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: '#000000'},
  pager: {flexGrow: 1},
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
    // Its white can be read over an enlarged picture, too.
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  close: {position: 'absolute', bottom: 12},
  foot: {position: 'absolute', left: 0, right: 0, gap: 8, pointerEvents: 'box-none'},
  caption: {
    alignSelf: 'center',
    marginHorizontal: 16,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 4,
    // On a phone that lies it stands over the picture, too.
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
    pointerEvents: 'none',
  },
  captionText: {textAlign: 'center'},
  unseen: {opacity: 0, pointerEvents: 'none'},
  page: {alignItems: 'center', justifyContent: 'center'},
  waiting: {position: 'absolute'},
})
