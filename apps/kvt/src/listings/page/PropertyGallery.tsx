/*
 * Opens all media of a listing in a full-screen viewer, with a strip of buttons to jump between
 * kinds. The viewer's code loads first, and the screen is built around it. The media are put into
 * one flat order, and the groups, the first page and the index reported on closing all count in
 * that order.
 */
import {useEffect, useRef, type ComponentRef} from 'react'
import {ScrollView, StyleSheet} from 'react-native'
import {useCarousel} from '@/design-system/carousel/CarouselContext'
import {PlatformPressable} from '@/design-system/internal/PlatformPressable'
import {Text} from '@/design-system/text/Text'
import {loadPictureViewer} from '@/feature/ldp'
import {logScreen} from '@kvt/analytics/logEvent'
import type {Source} from '@kvt/analytics/vocabulary'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import type {Listing} from '../Listing'
import {listingParameters} from '../listingParameters'
import {groupsOf, type MediaGroup, mediasOf, type Seen} from './mediaGroups'
import {textOfGroup} from './mediaTexts'

declare module '@kvt/base/routes' {
  interface RouteParams {
    PropertyGallery: {
      /**
       * Either a full listing or just its media; only the full one has the id that the screen
       * event needs for its parameters.
       */
      listing: Seen | Listing
      /** Counted among all that there is to see. */
      initialItemIndex?: number
      /** Told what was in sight last. */
      onCurrentItemIndexChanged?: (index: number) => void
      eventSource?: Source
    }
  }
}

/** All that there is to see of a home, over the full screen. */
export async function loadPropertyGallery() {
  // The component returned below closes over this viewer. Each call makes a new component type,
  // which React would mount afresh, so the result should be kept and not loaded on each render.
  const PictureViewer = await loadPictureViewer()
  return function PropertyGallery({route: {params}, navigation}: ScreenProps<'PropertyGallery'>) {
    // The starting index may be missing or negative, as when a search found nothing; both open the
    // first page.
    const {listing, initialItemIndex, onCurrentItemIndexChanged, eventSource = 'pdpGallery'} = params
    const medias = mediasOf(listing)
    const groups = groupsOf(medias)
    // Logs once on opening, and again only if the source or the listing changes.
    useEffect(
      () => logScreen('propertyGallery', eventSource, 'id' in listing ? listingParameters(listing) : undefined),
      [eventSource, listing],
    )
    return (
      <PictureViewer
        medias={medias}
        players={new Map(medias.flatMap(({id, player}) => (player ? [[id, player]] : [])))}
        initialIndex={Math.max(0, initialItemIndex ?? 0)}
        onClose={navigation.goBack}
        onClosed={onCurrentItemIndexChanged}
        foot={groups.length > 1 && <Control groups={groups} />}
      />
    )
  }
}

/** The way to each kind, which also tells what is in sight. */
function Control({groups}: {groups: readonly MediaGroup[]}) {
  // Reads the carousel's context, so the strip has to be rendered inside the viewer, as its foot.
  const {currentIndex, goTo} = useCarousel()
  // Groups come in rising order of index, so the last one that starts at or before the current
  // page contains it. With groups starting at 0, 5 and 7, page 6 belongs to the one at 5.
  const current = groups.findLast(({index}) => index <= currentIndex)
  const strip = useRef<ComponentRef<typeof ScrollView>>(null)
  // On a narrow phone the last one lies partly beyond the edge.
  const isLast = current === groups.at(-1)
  // Runs only when the last group is entered or left, so moving among the others doesn't pull the
  // strip about.
  useEffect(() => {
    if (isLast) strip.current?.scrollToEnd()
    else strip.current?.scrollTo({x: 0})
  }, [isLast])
  return (
    <ScrollView ref={strip} horizontal showsHorizontalScrollIndicator={false} style={styles.strip} contentContainerStyle={styles.groups}>
      {groups.map(group => (
        <PlatformPressable
          key={group.mediaType}
          role="button"
          aria-pressed={group === current}
          style={[styles.group, group === current && styles.current]}
          onPress={() => goTo(group.index, false)}
        >
          <Text typography="caption/m" color={group === current ? 'text/static/secondary' : 'text/static/primary'}>
            {textOfGroup(group)}
          </Text>
        </PlatformPressable>
      ))}
    </ScrollView>
  )
}

/**
 * The strip doesn't grow in height. Its content fills at least the full width, which centres a few
 * buttons and still lets many scroll.
 */
const styles = StyleSheet.create({
  strip: {flexGrow: 0},
  groups: {flexGrow: 1, justifyContent: 'center', gap: 8, paddingHorizontal: 16},
  // On a phone that lies they stand over the picture, which may be bright.
  group: {paddingHorizontal: 14, paddingVertical: 8, borderRadius: 20, backgroundColor: 'rgba(51, 51, 51, 0.85)'},
  current: {backgroundColor: '#FFFFFF'},
})
