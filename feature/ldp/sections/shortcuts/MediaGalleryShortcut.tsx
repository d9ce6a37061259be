/*
 * Draws a horizontal strip of tiles that lead from a listing to its media and its map. The tiles
 * come ready grouped from mediaGalleryShortcutUiAtom, while the media list of mediaGalleryUiAtom
 * gives the place at which the gallery opens. A press first reports an analytics event, then
 * either sets tapOnMapActionAtom or calls openKind of the media screens. Without media screens the
 * strip is cut down to the map tile, so that no tile is drawn whose press would open nothing.
 */
import {useAtomValue, useSetAtom} from 'jotai'
import {Pressable, ScrollView, StyleSheet, View} from 'react-native'
import {useScreenEventTracker} from '@/core/analytics/useScreenEventTracker'
import {Image} from '@/core/pictures/Image'
import {Icon} from '@/design-system/icon/Icon'
import {PlayGoFill} from '@/design-system/icons/PlayGoFill'
import {Three60VirtualTourFill} from '@/design-system/icons/Three60VirtualTourFill'
import {Text} from '@/design-system/text/Text'
import {ThemeVariant} from '@/design-system/theme/themes'
import {useVandra} from '@/design-system/theme/useVandra'
import type {PictureSource} from '@/platform/picture'
import {useTextScale} from '@/platform/text-scale'
import {useCommonTracker} from '../../state/useCommonTracker'
import {tapOnMapActionAtom} from '../../state/wantedSectionAtom'
import {LdpScreenTestId} from '../../testIds'
import {listingText, type ListingTextKey} from '../../texts/listingText'
import {mediaGalleryUiAtom} from '../gallery/mediaGalleryUiAtom'
import {mediaKinds} from '../gallery/mediaKinds'
import {useMediaScreens} from '../gallery/useMediaScreens'
import {mediaGalleryShortcutUiAtom, type Shortcut} from './mediaGalleryShortcutUiAtom'

const mapByDay: PictureSource = require('./map.svg')
const mapByNight: PictureSource = require('./mapByNight.svg')

/**
 * The Record type makes the compiler demand a text for each media type, so a new type without one
 * does not build. The map is added by hand on top of the media kinds.
 */
const labels: Record<Shortcut['mediaType'], ListingTextKey> = {
  ...mediaKinds,
  map_view: 'gallery_shortcut_tile_map_view',
}

/**
 * The keys have to match the two types that the overlay's condition tests, since
 * players[mediaType] is read after that test alone.
 */
const players = {video: PlayGoFill, virtual_tour: Three60VirtualTourFill}

/** The ways to everything there is to see of the home. */
export function MediaGalleryShortcut() {
  const {color, spacing, variant} = useVandra()
  const mapPicture = variant === ThemeVariant.Dark ? mapByNight : mapByDay
  const {galleryShortcutData} = useAtomValue(mediaGalleryShortcutUiAtom)
  const {medias, buildProfile} = useAtomValue(mediaGalleryUiAtom)
  const tapOnMap = useSetAtom(tapOnMapActionAtom)
  const tracker = useCommonTracker()
  const track = useScreenEventTracker()
  const screens = useMediaScreens()
  // Words that are twice as large have as much room.
  const width = 80 * Math.max(1, useTextScale())

  // The event goes out before the screen changes. Its limit is the length of the whole media list,
  // not the count on the pressed tile: with five images and one video, the video tile reports 6.
  const open = (mediaType: Shortcut['mediaType']) => {
    track('Gallery_Engagement', {
      ...tracker,
      action: 'GalleryView',
      subPageType: 'Main Gallery',
      eventData: {source: 'Shortcut', limit: medias.length, mediaType},
    })
    // openKind gets the place of the first media of that type in the mixed list: for image, image,
    // video the video tile passes 2. findIndex gives -1 if the list holds none of that type.
    if (mediaType === 'map_view') tapOnMap(true)
    else screens?.openKind({index: medias.findIndex(media => media.mediaType === mediaType), mediaType})
  }
  return (
    <ScrollView
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={{padding: spacing('x4'), gap: spacing('x2')}}
    >
      {galleryShortcutData
        .filter(({mediaType}) => screens || mediaType === 'map_view')
        .map(({mediaType, count, imgSource}) => {
          const testID = `${LdpScreenTestId.mediaShortcut}-${mediaType}`
          // The media type can serve as key because the shortcuts are built from a Set, one per
          // type. At a text scale of 1.5 the tile is 120 wide around a centred picture of 80; at
          // 0.8 it stays 80 wide.
          return (
            <Pressable key={mediaType} role="button" testID={testID} style={[styles.tile, {width}]} onPress={() => open(mediaType)}>
              <Image
                source={mediaType === 'map_view' ? mapPicture : imgSource}
                buildProfile={buildProfile}
                contentFit="cover"
                style={[styles.picture, {backgroundColor: color('fill/neutral/primary')}]}
              />
              {(mediaType === 'video' || mediaType === 'virtual_tour') && (
                <View testID={`${testID}-overlay`} style={[styles.picture, styles.overlay]}>
                  <Icon icon={players[mediaType]} color="icon/static/primary" />
                </View>
              )}
              <Text typography="caption/xs" style={styles.label}>
                {listingText(labels[mediaType], {count})}
              </Text>
            </Pressable>
          )
        })}
    </ScrollView>
  )
}

/**
 * The overlay has the picture's size and is taken out of the flow, so it covers the picture
 * without pushing the label down. The label's minimum height of 32 is two lines of 16, which keeps
 * tiles with one and two lines equally tall.
 */
const styles = StyleSheet.create({
  tile: {alignItems: 'center'},
  // Four of them fill a narrow phone.
  picture: {width: 80, height: 80, borderRadius: 8},
  overlay: {position: 'absolute', alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.6)'},
  label: {minHeight: 32, marginTop: 4, lineHeight: 16, textAlign: 'center'},
})
