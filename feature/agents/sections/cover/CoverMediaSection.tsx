/*
 * Draws the band of media at the top of the profile, or a drawn placeholder when there is none.
 * CoverMediaSection sets up the carousel and works out which entry each position stands for, Page
 * makes it a button that opens the full screen at that entry, and Preview chooses between a
 * picture, an inert player and the placeholder. Looping, autoplay, swiping and dots all depend on
 * there being more than one entry.
 */
import {useAtomValue} from 'jotai'
import {Pressable, StyleSheet, useWindowDimensions, View} from 'react-native'
import {SHARED_ROUTES} from '@/core/navigation/routes'
import {usePush} from '@/core/navigation/usePush'
import {Image} from '@/core/pictures/Image'
import type {AgentMedia} from '@/core/storage/in-memory/tables/AgentProfileEntity'
import {Carousel} from '@/design-system/carousel/Carousel'
import {DotPagination} from '@/design-system/carousel/DotPagination'
import {useTabStop} from '@/design-system/carousel/useTabStop'
import {Icon} from '@/design-system/icon/Icon'
import {PlayGoFill} from '@/design-system/icons/PlayGoFill'
import {WebFrame} from '@/platform/web-frame'
import {agentIdParamAtom} from '../../state/params'
import {buildProfileAtom} from '../../state/profileResults'
import {agentText} from '../../texts/agentText'
import {DefaultProfile} from './DefaultProfile'
import {getMimeType, MimeType} from './getMimeType'
import {AS_PREVIEW, playerAddress} from './playerAddress'

/**
 * Width to height. A window 376 wide gives a band 266 high, the same shape as the viewBox of
 * DefaultProfile.
 */
const RATIO = 188 / 133

/** The band at the top of the profile: the agent's pictures and videos, which move on by themselves until somebody touches them. */
export function CoverMediaSection({medias}: {medias: readonly AgentMedia[]}) {
  const {width} = useWindowDimensions()
  const agentId = useAtomValue(agentIdParamAtom)
  const push = usePush(SHARED_ROUTES.COVER_MEDIA_SCREEN)
  // Follows the window, so turning the device resizes the band and its pages together.
  const band = {width, height: Math.round(width / RATIO)}
  const hasSeveral = medias.length > 1
  if (!medias.length) return <DefaultProfile style={band} />
  return (
    <View style={band}>
      <Carousel
        data={medias}
        width={width}
        loop={hasSeveral}
        autoplay={hasSeveral}
        swipeable={hasSeveral}
        testID="profile-carousel-container"
        renderItem={({item, index: position}) => {
          // The position counts the copies a looping carousel adds at both ends, so the entry is
          // found by identity instead. With three entries, position 1 is entry 0 and gets page 0;
          // position 0 shows a copy of entry 2, and as 0 is not 2 + 1 it gets page -1. The press
          // passes on the index, so a copy opens the same entry as its original.
          const index = medias.indexOf(item)
          return (
            <Page
              media={item}
              name={agentText('cover_media', {place: index + 1, total: medias.length})}
              // A copy of the first or last page is none of its own.
              page={position === (hasSeveral ? index + 1 : index) ? index : -1}
              size={band}
              onPress={push && (() => push({agentId, index}))}
            />
          )
        }}
      >
        {hasSeveral && <DotPagination isDark style={styles.dots} />}
      </Carousel>
    </View>
  )
}

interface PageProps {
  media: AgentMedia
  name: string
  /**
   * The index of the entry, or -1 for a copy.
   */
  page: number
  size: {width: number; height: number}
  /**
   * Missing when the full screen cannot be pushed; the page is then disabled but still drawn.
   */
  onPress?: () => void
}

function Page({media, name, page, size, onPress}: PageProps) {
  // Spread before the other props, so the role, label and press given below win over anything of
  // the same name in it.
  const stop = useTabStop(page)
  return (
    <Pressable {...stop} role="button" aria-label={name} disabled={!onPress} style={size} onPress={onPress}>
      <Preview media={media} />
    </Pressable>
  )
}

function Preview({media: {mimeType, mediaUrl, thumbnail}}: {media: AgentMedia}) {
  const buildProfile = useAtomValue(buildProfileAtom)
  // 'video/mp4' is a video and 'image/png' an image; anything else, a missing type included,
  // counts as an embed.
  const kind = getMimeType(mimeType)
  // A still picture comes sooner than the page of a player.
  const page = kind === MimeType.Embed && !thumbnail ? playerAddress(mediaUrl, AS_PREVIEW) : undefined
  // Inert, so that touches go to the surrounding button and the carousel and not to the player. It
  // returns before the play mark, which is drawn over still pictures.
  if (page) return <WebFrame isInert source={{uri: page}} title={agentText('play_video')} style={styles.whole} />
  // For a picture the file itself is shown, for everything else its thumbnail. A video without
  // one, or an embed whose address may not load here, falls back to the placeholder, still with
  // the play mark on top.
  const picture = kind === MimeType.Image ? mediaUrl : thumbnail
  return (
    <>
      {picture ? (
        <Image source={picture} buildProfile={buildProfile} contentFit="cover" style={styles.whole} />
      ) : (
        <DefaultProfile style={styles.whole} />
      )}
      {kind !== MimeType.Image && (
        <View style={styles.mark}>
          <View style={styles.play}>
            <Icon icon={PlayGoFill} color="icon/static/primary" width={36} height={36} />
          </View>
        </View>
      )}
    </>
  )
}

/**
 * The grey behind a picture is the same as in DefaultProfile, so the band keeps its colour while a
 * picture loads.
 */
const styles = StyleSheet.create({
  whole: {width: '100%', height: '100%', backgroundColor: '#E8EEF1'},
  // Above the photo that lies over the band.
  dots: {position: 'absolute', bottom: 16, right: 16},
  mark: {...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center'},
  play: {padding: 8, borderRadius: 8, backgroundColor: 'rgba(0, 0, 0, 0.6)'},
})
