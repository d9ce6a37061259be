/*
 * Shows a listing's media as a scrolling list of equal tiles under tabs, one for each kind of
 * media. `shown`, an index among all media, ties the two together: scrolling moves it and so the
 * selected tab, while a pressed tab sets it and scrolls the list. Two refs, `goal` and `rest`,
 * keep scrolling that the code started itself from changing the tab. A pressed tile opens the
 * full-screen gallery at its index, and the events take their origin from the last thing that was
 * pressed.
 */
import {useNavigation} from '@react-navigation/native'
import {useRef, useState} from 'react'
import {FlatList, type NativeScrollEvent, type NativeSyntheticEvent, Pressable, StyleSheet, useWindowDimensions, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {sharedId} from '@/core/automation/sharedId'
import {NavBar} from '@/core/navigation/NavBar'
import {SHARED_ROUTES} from '@/core/navigation/routes'
import {usePageTitle} from '@/core/navigation/usePageTitle'
import {usePush} from '@/core/navigation/usePush'
import {Image} from '@/core/pictures/Image'
import type {ListingMedia} from '@/core/storage/in-memory/tables/ListingEntity'
import {embedAddress} from '@/core/text/embedAddress'
import {Icon} from '@/design-system/icon/Icon'
import {PlayGoFill} from '@/design-system/icons/PlayGoFill'
import {Three60VirtualTourFill} from '@/design-system/icons/Three60VirtualTourFill'
import {UnderlinedTabs} from '@/design-system/tabs/UnderlinedTabs'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {WebFrame} from '@/platform/web-frame'
import {listingText} from '../../../texts/listingText'
import {mediaKinds} from '../mediaKinds'
import {sizesOf} from '../sizesOf'
import {type GallerySubject, useGalleryReport} from './useGalleryReport'

/**
 * `offsetOf` and the list's own padding and tile margins both use these three, so row positions
 * stay right only if they change together.
 */
const MARGIN = 16
const GAP = 8
const TOP = 16

/**
 * The keys are media types. `Tile` looks up only these two, and its overlay appears just for them.
 */
const players = {video: PlayGoFill, virtual_tour: Three60VirtualTourFill}

interface MediaListingScreenProps {
  route: {
    params?: GallerySubject & {
      title?: string
      medias?: readonly ListingMedia[]
      listingJson?: string
      /** What was pressed, among all media. */
      activeIndex?: number
      handlers?: {onClose?: (index: number) => void}
    }
  }
}

/** All that there is to see of a home, one below the other, with a tab for each kind. */
export function MediaListingScreen({route: {params = {}}}: MediaListingScreenProps) {
  const styles = useStyles()
  const {title, medias = [], listingJson, activeIndex = 0, listing, analyticsInfo, handlers} = params
  const {width} = useWindowDimensions()
  const {top, bottom} = useSafeAreaInsets()
  const openGallery = usePush(SHARED_ROUTES.MEDIA_GALLERY_SCREEN)
  const report = useGalleryReport('list', params)
  const navigation = useNavigation()
  /** What people did last to see more. */
  const originAction = useRef(params.originAction)
  usePageTitle(title)
  const list = useRef<FlatList<ListingMedia>>(null)
  // An index among all media, not within a kind. The selected tab is the kind of this item.
  const [shown, setShown] = useState(activeIndex)
  /** Where a pressed tab leads, or what the screen was opened for: what passes by on the way changes no tab. */
  const goal = useRef<number | undefined>(activeIndex || undefined)
  /** Where that way has ended. It may be too short to bring the goal to the top. */
  const rest = useRef<number | undefined>(undefined)

  // Tiles are 4:3 across the width less both margins: a window 390 wide gives 358 * 3 / 4 = 268.5.
  const height = ((width - 2 * MARGIN) * 3) / 4
  // Every row has the same height, so positions are computed without measuring. With tiles 268.5
  // high, item 2 starts at 16 + 2 * 276.5 = 569.
  const offsetOf = (index: number) => TOP + index * (height + GAP)
  // Gives -1 for a kind that isn't there, which can't happen for the tabs, as they are made from
  // the same media.
  const firstOf = (kind: string) => medias.findIndex(({mediaType}) => mediaType === kind)
  // A set keeps the order of first appearance: image, video, image gives the tabs image and video.
  const kinds = [...new Set(medias.map(({mediaType}) => mediaType))]
  /** How much of the way down somebody has been, in per cent. */
  const depth = useRef(0)
  // The phone's own way back isn't counted.
  const goBack = () => {
    // Events count from one, so `shown` 0 goes out as position 1.
    report('GalleryScroll', {
      mediaType: medias[shown]?.mediaType,
      position: shown + 1,
      limit: medias.length,
      scrollDepth: depth.current,
      originAction: originAction.current,
    })
    navigation.goBack()
  }

  // Runs while the list scrolls. It first updates the depth, then either waits for `goal` to be
  // reached or lets the scroll position choose the tab.
  function follow({nativeEvent: {contentOffset, contentSize, layoutMeasurement}}: NativeSyntheticEvent<NativeScrollEvent>) {
    const way = contentSize.height - layoutMeasurement.height
    // A list that fits the window has no way to go, so at rest it counts as at its end. That gives
    // a depth of 100 without dividing by zero.
    const isAtEnd = contentOffset.y >= way - 1
    depth.current = Math.max(depth.current, isAtEnd ? 100 : Math.floor((contentOffset.y / way) * 100))
    // The nearest row wins, and at the end it is the last one, which may never reach the top. The
    // lower bound of 0 covers the padding above the first tile and pulling past the top.
    const first = isAtEnd ? medias.length - 1 : Math.max(0, Math.round((contentOffset.y - TOP) / (height + GAP)))
    if (goal.current !== undefined) {
      // Two landings count as arrived: `select` stops `TOP` before the row, the initial index at
      // the row itself. The extra 1 allows for rounding. Reaching the end also finishes the way,
      // else a goal near the bottom would hold the tab for good.
      if (!isAtEnd && Math.abs(contentOffset.y - offsetOf(goal.current)) > TOP + 1) return
      goal.current = undefined
      rest.current = contentOffset.y
    } else if (rest.current === undefined || Math.abs(contentOffset.y - rest.current) > 2) {
      // Moves of up to 2 from where the way ended are taken as settling: after a rest at 553, 554
      // changes nothing and 556 lets the tab follow again.
      rest.current = undefined
      setShown(first)
    }
  }

  function select(kind: string) {
    const index = firstOf(kind)
    // Set before the scroll starts, so that `follow` ignores the rows passing by. A drag by hand
    // clears it.
    goal.current = index
    setShown(index)
    // Stops `TOP` short of the row, which leaves the same room above it as the first tile has.
    list.current?.scrollToOffset({offset: offsetOf(index) - TOP})
    originAction.current = 'Grid Gallery Tab'
    report('GalleryClick', {label: 'Shortcut', mediaType: medias[index]?.mediaType})
  }

  function open(index: number) {
    report('GalleryClick', {mediaType: medias[index].mediaType, position: index + 1, limit: medias.length})
    originAction.current = 'Grid Gallery'
    // The handlers are passed on, so the index that the full-screen viewer ends on goes straight
    // to whoever opened this list.
    openGallery?.({medias, listingJson, galleryIndex: index, listing, analyticsInfo, originAction: originAction.current, handlers})
  }

  return (
    <View style={[styles.screen, {paddingTop: top}]}>
      <NavBar isHeading title={title} onBack={navigation.canGoBack() ? goBack : undefined} />
      <UnderlinedTabs
        testID="gallerySectionTab-list"
        tabs={kinds.map(kind => {
          const text = listingText(mediaKinds[kind], {count: medias.filter(({mediaType}) => mediaType === kind).length})
          return {id: kind, text, ...sharedId(`gallerySectionTab-${text}`)}
        })}
        selected={medias[shown]?.mediaType}
        onChange={select}
      />
      <FlatList
        ref={list}
        testID="galleryList"
        data={medias as ListingMedia[]}
        keyExtractor={({id}, index) => `${index} ${id}`}
        initialScrollIndex={activeIndex > 0 ? activeIndex : undefined}
        getItemLayout={(_, index) => ({length: height + GAP, offset: offsetOf(index), index})}
        contentContainerStyle={{paddingTop: TOP, paddingHorizontal: MARGIN, paddingBottom: bottom + MARGIN - GAP}}
        onScroll={follow}
        onScrollBeginDrag={() => (goal.current = rest.current = undefined)}
        scrollEventThrottle={16}
        renderItem={({item, index}) => <Tile media={item} index={index} height={height} onPress={() => open(index)} />}
      />
    </View>
  )
}

interface TileProps {
  media: ListingMedia
  index: number
  height: number
  onPress: () => void
}

function Tile({media, index, height, onPress}: TileProps) {
  const styles = useStyles()
  const {mediaType, caption, viewType, thumb, url} = media
  // `||` also replaces an empty caption. The third item is then named by its kind and 3.
  const label = caption || `${listingText(`media_${mediaType}`)} ${index + 1}`
  const picture = viewType === 'image' ? sizesOf(media).page : thumb
  // A frame is loaded only where there is no picture to show; a thumbnail spares it.
  const player = picture ? undefined : embedAddress(url)
  const Player = mediaType === 'video' || mediaType === 'virtual_tour' ? players[mediaType] : undefined
  return (
    <Pressable
      role="button"
      aria-label={label}
      testID={`${Player ? 'galleryVideo' : 'galleryImage'}-${index}`}
      onPress={onPress}
      style={styles.tile}
    >
      {player ? (
        <WebFrame isInert source={{uri: player}} title={label} style={[styles.picture, {height}]} />
      ) : (
        <Image source={picture} contentFit="cover" style={[styles.picture, {height}]} />
      )}
      {Player ? (
        <View testID="videoOverlay" style={styles.overlay}>
          <Icon icon={Player} color="icon/static/primary" width={32} height={32} />
        </View>
      ) : null}
    </Pressable>
  )
}

const useStyles = themedStyles(({color}) => ({
  screen: {flex: 1, backgroundColor: color('surface')},
  // A gap of the list itself would also stand beside the room that it keeps for rows to come.
  tile: {marginBottom: GAP},
  picture: {width: '100%', borderRadius: 8},
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
}))
