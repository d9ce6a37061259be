/*
 * Shows a result's pictures in a box of fixed proportions, either as a carousel or as one still
 * picture. The carousel reports its page to the dots, and the dots in turn time the automatic
 * moves: when their animation ends, they ask for the next page. Pages move only while `autoPlay`
 * is set and the card is focused.
 */
import {StyleSheet, View} from 'react-native'
import {useVandra} from '@/design-system/theme/useVandra'
import {GalleryImage} from '../../../listing-card/pictures/GalleryImage'
import {stillOf} from '../../../listing-card/pictures/mediaSource'
import {PictureCarousel, type PictureCarouselProps} from '../../../listing-card/pictures/PictureCarousel'
import {DotIndicator} from './DotIndicator'

/**
 * The omitted props are set by the gallery itself.
 */
interface GalleryProps extends Omit<PictureCarouselProps, 'isAwake' | 'renderPage' | 'children'> {
  /**
   * Every value but '4:3', a missing one included, gives 16:9.
   */
  aspectRatio?: '4:3' | '16:9'
  /** False shows one still picture. */
  isCarouselVisible?: boolean
  /** The card that has the reader's attention: only there pages move by themselves. */
  isFocusedCard?: boolean
  autoPlay?: boolean
  /** Milliseconds. */
  autoPlayInterval?: number
}

/** The pictures of a result, as wide as their place. */
export function Gallery({
  aspectRatio,
  isCarouselVisible = true,
  isFocusedCard = false,
  autoPlay = false,
  autoPlayInterval = 3000,
  ...pictures
}: GalleryProps) {
  const {color} = useVandra()
  const {medias, coverImageUrl} = pictures
  // A single picture needs no carousel or dots. The still prefers the cover address and then takes
  // the first medium; with neither, its source is undefined. Moving on wraps around: with 3 pages,
  // page 2 is followed by (2 + 1) % 3 = 0.
  return (
    <View style={aspectRatio === '4:3' ? styles.photo : styles.wide}>
      {isCarouselVisible && medias.length > 1 ? (
        <PictureCarousel {...pictures} isAwake={isFocusedCard}>
          {({page, count, isTaken, slideTo}) => (
            <View style={styles.dots}>
              <DotIndicator
                curPage={page}
                maxPage={count}
                activeDotColor={color('icon/active/tertiary')}
                inactiveDotColor={color('icon/inactive/tertiary')}
                loopEnabled={autoPlay && isFocusedCard}
                wasLoopInterrupted={isTaken}
                autoPlayInterval={autoPlayInterval}
                onAutoPlayAnimationFinished={() => slideTo((page + 1) % count)}
              />
            </View>
          )}
        </PictureCarousel>
      ) : (
        <GalleryImage source={coverImageUrl ?? (medias[0] && stillOf(medias[0]))} />
      )}
    </View>
  )
}

/**
 * The dots lie over the pictures, and `pointerEvents` lets touches through to the pages.
 */
const styles = StyleSheet.create({
  photo: {aspectRatio: 4 / 3},
  wide: {aspectRatio: 16 / 9},
  dots: {position: 'absolute', right: 0, bottom: 12, left: 0, alignItems: 'center', pointerEvents: 'none'},
})
