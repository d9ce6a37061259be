/*
 * Shows the media of a listing as a carousel with counter, arrows and an optional veil. The place
 * in sight lives twice, in the carousel's context and in a Jotai atom, and IndexKeeper, rendered
 * inside the carousel, brings the two together. The counter reads the atom alone. Pages other than
 * the one in sight are held back until a picture has loaded, which wantNext records for the whole
 * gallery.
 */
import {useAtom, useAtomValue, useStore, type WritableAtom} from 'jotai'
import {useEffect, useReducer, useRef, useState} from 'react'
import {StyleSheet, useWindowDimensions, View, type StyleProp, type ViewStyle} from 'react-native'
import {ImagePlaceholder} from '@/core/pictures/ImagePlaceholder'
import type {ListingMedia} from '@/core/storage/in-memory/tables/ListingEntity'
import {Carousel} from '@/design-system/carousel/Carousel'
import {useCarousel} from '@/design-system/carousel/CarouselContext'
import {useVandra} from '@/design-system/theme/useVandra'
import {setImageIndexAtom} from '../../state/setImageIndexAtom'
import {Arrows} from './Arrows'
import {CounterGroup, type CounterGroupProps} from './CounterGroup'
import {EditModeGradient} from './EditModeGradient'
import {GalleryPage, type GalleryPageProps} from './GalleryPage'

type IndexAtom = WritableAtom<number, [number], void>

/**
 * The omitted props are worked out here for each page. What is left, such as imageStyle,
 * buildProfile and onPress, is passed through to the pages unchanged.
 */
interface ListingImageProps extends Omit<
  GalleryPageProps,
  'media' | 'index' | 'count' | 'width' | 'height' | 'isNextWanted' | 'onLoadEnd'
> {
  medias: readonly ListingMedia[]
  /** The place in sight. */
  indexAtom?: IndexAtom
  style?: StyleProp<ViewStyle>
  counterStyle?: StyleProp<ViewStyle>
  counterType?: CounterGroupProps['counterType']
  /** The user may swipe. */
  isCarouselVisible?: boolean
  isEditMode?: boolean
}

/** A listing's pictures, plans, videos and tours as pages across the screen. */
export function ListingImage({
  medias,
  indexAtom = setImageIndexAtom,
  style,
  counterStyle,
  counterType,
  isCarouselVisible,
  isEditMode,
  ...page
}: ListingImageProps) {
  const {color} = useVandra()
  const window = useWindowDimensions()
  // Three quarters of the width, but at most half the window's height when it is wider than high:
  // 400 by 800 gives 300, and 1200 by 800 gives 400 instead of 900.
  const {width} = window
  // In a window on its side, what the home costs has to be in sight, too.
  const height = Math.min((width * 3) / 4, width > window.height ? window.height / 2 : Infinity)
  const store = useStore()
  // Read once and without subscribing, so a swipe that writes the atom doesn't render the whole
  // gallery again.
  const [initialIndex] = useState(() => store.get(indexAtom))
  // A player has no picture to wait for.
  const [isNextWanted, wantNext] = useReducer(() => true, medias[initialIndex]?.viewType === 'iframe')
  // The return for an empty list has to stay below the hooks. It also keeps the carousel from
  // getting a start index of -1 through count - 1.
  const count = medias.length
  if (count === 0) return <NoPictures width={width} height={Math.min(height, width / 2)} />
  return (
    <View testID="mediaGallery">
      <View style={[styles.frame, {backgroundColor: color('fill/neutral/primary')}, {width, height}, style]}>
        <Carousel
          data={medias}
          width={width}
          swipeable={isCarouselVisible}
          initialScrollIndex={Math.min(initialIndex, count - 1)}
          renderItem={({item, index}) => (
            <GalleryPage
              {...page}
              media={item}
              index={index}
              count={count}
              width={width}
              height={height}
              isNextWanted={isNextWanted}
              onLoadEnd={wantNext}
            />
          )}
        >
          <IndexKeeper indexAtom={indexAtom} />
          {isCarouselVisible && <Arrows />}
        </Carousel>
        {isEditMode && <EditModeGradient />}
      </View>
      <Counter indexAtom={indexAtom} mediaLength={count} counterType={counterType} style={counterStyle} />
    </View>
  )
}

/** Lower than pictures would be: there is nothing to look at. */
function NoPictures(size: {width: number; height: number}) {
  return (
    <View style={size}>
      <ImagePlaceholder style={size} />
    </View>
  )
}

/** Keeps the listing's page and the pictures at one place, whoever moves on. */
function IndexKeeper({indexAtom}: {indexAtom: IndexAtom}) {
  // The carousel is checked first. After a swipe from 2 to 3 the atom still holds 2, and comparing
  // the atom first would send the carousel back. Instead 3 is noted in shown and written to the
  // atom, and the next run finds all equal. If the atom is set from outside, say from 3 to 1,
  // shown still matches the carousel, so the carousel is sent to 1.
  const {currentIndex, goTo} = useCarousel()
  const [index, keep] = useAtom(indexAtom)
  const shown = useRef(currentIndex)
  useEffect(() => {
    if (shown.current !== currentIndex) keep((shown.current = currentIndex))
    else if (index !== currentIndex) goTo(index, false)
  }, [currentIndex, index, keep, goTo])
  return null
}

/**
 * Subscribes to the atom on its own, so a change of page renders the counter and not the gallery
 * around it.
 */
const Counter = ({indexAtom, ...props}: Omit<CounterGroupProps, 'currentIndex'> & {indexAtom: IndexAtom}) => (
  <CounterGroup {...props} currentIndex={useAtomValue(indexAtom)} />
)

const styles = StyleSheet.create({frame: {overflow: 'hidden', borderTopLeftRadius: 8, borderTopRightRadius: 8}})
