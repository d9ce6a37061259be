/*
 * Shows an agent's cover media one page at a time over the whole window, beginning with the one
 * that was pressed. Gallery lays out a bar for closing and a carousel below it; MediaView then
 * draws each entry as a picture, a player or a note that it is unavailable. The carousel's current
 * index decides which page may hold a live player.
 */
import {useNavigation} from '@react-navigation/native'
import {useAtomValue} from 'jotai'
import {StatusBar, StyleSheet, useWindowDimensions, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {PageHeading} from '@/core/navigation/PageHeading'
import {Image} from '@/core/pictures/Image'
import type {AgentMedia} from '@/core/storage/in-memory/tables/AgentProfileEntity'
import {videoPage} from '@/core/text/videoLinks'
import {RoundButton} from '@/design-system/button/RoundButton'
import {Carousel} from '@/design-system/carousel/Carousel'
import {useCarousel} from '@/design-system/carousel/CarouselContext'
import {DotPagination} from '@/design-system/carousel/DotPagination'
import {CrossedSmallDeleteRemoveOutline} from '@/design-system/icons/CrossedSmallDeleteRemoveOutline'
import {Text} from '@/design-system/text/Text'
import {canEmbed, WebFrame} from '@/platform/web-frame'
import {SubScreen} from '../../screen/SubScreen'
import {agentProfileAtom, buildProfileAtom} from '../../state/profileResults'
import {agentText} from '../../texts/agentText'
import {getMimeType, MimeType} from './getMimeType'
import {AS_PLAYER, playerAddress} from './playerAddress'

/**
 * Used for the style of the bar and for the height of the pages, which have to agree, or the pages
 * would be too tall or too short for the room below the bar.
 */
const BAR_HEIGHT = 72

interface CoverMediaRouteParams {
  agentId?: number | string
  /** The place that was pressed. */
  index?: number
}

/** An agent's pictures and videos over the full screen. */
export function CoverMediaScreen({route: {params = {}}}: {route: {params?: CoverMediaRouteParams}}) {
  // Without an index the gallery begins at the first entry.
  return (
    <SubScreen agentId={params.agentId}>
      <Gallery initialIndex={params.index ?? 0} />
    </SubScreen>
  )
}

/**
 * Separate from the screen, because the profile atom has to be read inside SubScreen.
 */
function Gallery({initialIndex}: {initialIndex: number}) {
  const navigation = useNavigation()
  const {width, height} = useWindowDimensions()
  const {top, bottom} = useSafeAreaInsets()
  // An agent without media leaves the bar alone on the dark screen, so the page can still be
  // closed.
  const medias = useAtomValue(agentProfileAtom)?.backgroundMedia ?? []
  // A single entry can neither be swiped nor gets dots. With several, each page is as high as the
  // window less the upper inset and the bar: 800 - 50 - 72 = 678.
  const hasSeveral = medias.length > 1
  return (
    <View style={[styles.screen, {paddingTop: top}]}>
      <StatusBar barStyle="light-content" />
      <PageHeading>{agentText('cover_title')}</PageHeading>
      <View style={styles.bar}>
        <RoundButton small type="secondary" appearance="light" aria-label={agentText('close')} onPress={() => navigation.goBack()}>
          <CrossedSmallDeleteRemoveOutline />
        </RoundButton>
      </View>
      {medias.length > 0 && (
        <Carousel
          data={medias}
          width={width}
          swipeable={hasSeveral}
          initialScrollIndex={initialIndex}
          tabIndex={0}
          style={styles.pager}
          renderItem={({item, index}) => <MediaView media={item} index={index} width={width} height={height - top - BAR_HEIGHT} />}
        >
          {hasSeveral && <DotPagination style={[styles.dots, {bottom: bottom + 16}]} />}
        </Carousel>
      )}
    </View>
  )
}

/** What plays the video: the page of its site, or one of our own around the file. */
function playerOf({mimeType, mediaUrl = ''}: AgentMedia) {
  // A video file is wrapped in a page of our own and passed as html; any other non-picture is
  // loaded by its address as uri. Undefined from either way means that the address may not be
  // embedded, and the unavailable text is shown.
  if (getMimeType(mimeType) === MimeType.Video) return canEmbed(mediaUrl) ? {html: videoPage(mediaUrl)} : undefined
  // AS_PLAYER asks for a muted start at once, which fits a page that is mounted when it comes into
  // sight.
  const page = playerAddress(mediaUrl, AS_PLAYER)
  return page ? {uri: page} : undefined
}

function MediaView({media, index, width, height}: {media: AgentMedia; index: number; width: number; height: number}) {
  const buildProfile = useAtomValue(buildProfileAtom)
  // Read from the carousel's context, so this component has to be rendered inside a Carousel. It
  // renders again when the current page changes.
  const isInSight = useCarousel().currentIndex === index
  // Pictures stay mounted out of sight, unlike players, and are contained rather than cropped.
  if (getMimeType(media.mimeType) === MimeType.Image) {
    return (
      <View style={[styles.page, {width, height}]}>
        <Image source={media.mediaUrl} buildProfile={buildProfile} contentFit="contain" style={styles.picture} />
      </View>
    )
  }
  // The frame is removed when the page is swiped away, which ends the playback; coming back mounts
  // it anew. Its height keeps 16 to 9: a width of 400 gives 225.
  const player = playerOf(media)
  return (
    <View style={[styles.page, {width, height}]}>
      {player ? (
        // Out of sight it would play on.
        isInSight && <WebFrame source={player} title={agentText('play_video')} style={{width, height: (width * 9) / 16}} />
      ) : (
        <Text typography="body/s" color="text/static/primary">
          {agentText('media_unavailable')}
        </Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: '#000000'},
  bar: {height: BAR_HEIGHT, alignItems: 'flex-start', justifyContent: 'center', paddingHorizontal: 16},
  pager: {flexGrow: 1},
  page: {justifyContent: 'center', alignItems: 'center'},
  picture: {width: '100%', height: '100%'},
  dots: {position: 'absolute', alignSelf: 'center'},
})
