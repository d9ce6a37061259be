/*
 * Shows a listing's pictures to swipe through, with a row of chips for its groups of media, and
 * opens the full-screen gallery from either. The place of the current picture is kept in the store
 * under the listing's id, not in the component. The carousel reads it there, and both the carousel
 * and the gallery change it through `show`, so they stay in step. Places count through all media,
 * which works only while the pictures come before films and tours.
 */
import {runInAction} from 'mobx'
import {observer} from 'mobx-react-lite'
import {ScrollView, StyleSheet, View, type ImageStyle} from 'react-native'
import {ImagePlaceholder} from '@/core/pictures/ImagePlaceholder'
import {PageCarousel} from '@/core/pictures/pages/PageCarousel'
import {useStore} from '@/core/store/useStore'
import {Chip} from '@/design-system/chip/Chip'
import {PlatformPressable} from '@/design-system/internal/PlatformPressable'
import {Text} from '@/design-system/text/Text'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {useVandra} from '@/design-system/theme/useVandra'
import {logEvent} from '@kvt/analytics/logEvent'
import {textsFrom} from '@kvt/base/texts'
import {Image} from '@kvt/kit/Image'
import {usePush} from '@kvt/navigation/usePush'
import {cardMembers} from '../card/shownPictures'
import type {Listing} from '../Listing'
import {listingParameters} from '../listingParameters'
import type {PageSource} from '../pageSource'
import {groupsOf, mediasOf} from './mediaGroups'
import {textOfGroup} from './mediaTexts'
import {usePictureHeight} from './usePictureHeight'

const t = textsFrom({open_picture: 'Picture {{place}} of {{count}}'})

interface DetailedCarouselProps {
  listing: Listing
  source: PageSource
}

/** The pictures at the top of a page, which stands on the one that the card showed. The full screen opens from here, with all that there is to see. */
export const DetailedCarousel = observer(function DetailedCarousel({listing, source}: DetailedCarouselProps) {
  const styles = useStyles()
  const {id} = listing
  const {shownPictures} = useStore(cardMembers)
  const openGallery = usePush('PropertyGallery')
  const {spacing} = useVandra()
  const medias = mediasOf(listing)
  // A place in this list must be the same in `medias`, as `open` and `show` use one number for
  // both.
  const pictures = medias.filter(({viewType}) => viewType === 'image')
  const groups = groupsOf(medias)

  // The gallery calls this too, and its places go beyond the pictures. With 10 pictures, place 10
  // is the first film; it is ignored, and the carousel stays on the last picture seen.
  const show = (index: number) => {
    // Films and tours are only seen on the full screen.
    if (index < pictures.length) runInAction(() => shownPictures.set(id, index))
  }
  // Takes the place of a pressed picture, or the one that a chip's group gives.
  function open(initialItemIndex: number) {
    // Reports count the photos of all pages under one source, and no films or tours.
    const told = {category: 'listingInteractions', action: 'viewPhoto', source: 'pdp', content: 'Listing'} as const
    if (initialItemIndex < pictures.length) logEvent('show_photo', told, listingParameters(listing))
    // Unlike the source of the event above, this one follows the page: 'pdp' gives 'pdpGallery'.
    openGallery({listing, initialItemIndex, onCurrentItemIndexChanged: show, eventSource: `${source}Gallery`})
  }
  // With pictures, the chips need a second group to be worth showing, as the carousel already
  // leads to the first. Without any, a placeholder stands there that can't be pressed, so even a
  // single group gets its chip. Floor plans are fitted whole into the frame, while photos fill it
  // and may be cropped.
  return (
    <View>
      <View style={[styles.frame, {height: usePictureHeight()}]}>
        {pictures.length ? (
          <PageCarousel
            isAwake
            count={pictures.length}
            index={shownPictures.get(id) ?? 0}
            onIndexChange={show}
            renderPage={at => (
              <PlatformPressable
                role="button"
                aria-label={t('open_picture', {place: at + 1, count: pictures.length})}
                style={StyleSheet.absoluteFill}
                onPress={() => open(at)}
              >
                <Image
                  source={pictures[at].url}
                  contentFit={pictures[at].mediaType === 'floor_plan' ? 'contain' : 'cover'}
                  withPlaceholder
                  style={StyleSheet.absoluteFill as ImageStyle}
                />
              </PlatformPressable>
            )}
          >
            {({page, count}) => (
              <View style={styles.count}>
                <Text typography="caption/s" color="text/static/primary">{`${page + 1}/${count}`}</Text>
              </View>
            )}
          </PageCarousel>
        ) : (
          <ImagePlaceholder style={StyleSheet.absoluteFill} />
        )}
      </View>
      {groups.length > (pictures.length ? 1 : 0) && (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={{gap: spacing('x2'), paddingHorizontal: spacing('x4'), paddingTop: spacing('x3')}}
        >
          {groups.map(group => (
            <Chip key={group.mediaType} onPress={() => open(group.index)}>
              <Chip.Text>{textOfGroup(group)}</Chip.Text>
            </Chip>
          ))}
        </ScrollView>
      )}
    </View>
  )
})

/**
 * The count lies over the picture, and `pointerEvents: 'none'` lets presses and swipes on it reach
 * the picture below. The frame hides what goes beyond its edges.
 */
const useStyles = themedStyles(({color}) => ({
  frame: {overflow: 'hidden', backgroundColor: color('fill/neutral/primary')},
  count: {
    position: 'absolute',
    right: 12,
    bottom: 12,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 4,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
    pointerEvents: 'none',
  },
}))
