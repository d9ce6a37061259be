/*
 * Draws the top of a listing's card: a carousel or a single cover, with a wash, a counter and dots
 * where they are wanted. The listing is turned into media by kind, which feeds the counter, and
 * then into a flat row of items, which feeds the pages and dots. Carousel, counter and dots share
 * one page number, held by the caller or here. A touch on the frame is remembered and passed to
 * the looping dots as an interruption.
 */
import type {IComputedValue} from 'mobx'
import {useMemo, useState} from 'react'
import type {StyleProp, ViewProps, ViewStyle} from 'react-native'
import {injectGroupId} from '@/core/automation/injectViewId'
import {getGalleryDataSource, getGalleryMedia} from '@/core/listing/gallery'
import {usePictureLimit} from '@/core/pictures/usePictureLimit'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {View} from '@zv/kit/basics/view/View'
import {DotIndicator} from '@zv/kit/display/dot-indicator/DotIndicator'
import {DotIndicatorV2} from '@zv/kit/display/dot-indicator/DotIndicatorV2'
import {useTheme} from '@zv/kit/styles/theme'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {CounterGroup, type CounterTestIds} from './CounterGroup'
import {GalleryImage, type PictureTestIds} from './GalleryImage'
import {InteriorInfo} from './InteriorInfo'
import {stillOf} from './mediaSource'
import {PictureCarousel} from './PictureCarousel'

/**
 * The remaining view props go to the outer view, which also holds the dots; `style` goes to the
 * picture's frame inside it.
 */
interface ListingImageProps extends Omit<ViewProps, 'id' | 'style' | 'children'> {
  id?: CounterTestIds & PictureTestIds
  coverImageId?: string
  listing: ListingRecord
  /** False shows the cover alone. */
  isCarouselVisible?: boolean
  isIndicatorsVisible?: boolean
  isCounterVisible?: boolean
  /** "absolute" has a background of its own, for the pages of a project. */
  counterType?: 'relative' | 'absolute'
  isNewCounter?: boolean
  counterStyle?: StyleProp<ViewStyle>
  /** Set while the list is edited. */
  greyScaled?: boolean
  /**
   * True gives a 4:3 frame, false 16:9: at a width of 360 that is a height of 270 or 202.5, before
   * `limit` and `style` have their say.
   */
  showBiggerImage?: boolean
  /** The picture stands under a coloured strip that names the lister. */
  hasListingHeader?: boolean
  /** Kinds of media, joined by commas. */
  mediaTypeSequence?: string
  /** The first of each kind comes before the rest. */
  hasPreview?: boolean
  index?: number
  onIndexChange?: (index: number) => void
  /** Without it whatever holds the picture takes the press. */
  onPress?: (index: number) => void
  /** Pages move by themselves while `shouldAutoPlayComputed` says so, until they are touched. */
  loopEnabled?: boolean
  /**
   * Handed on to the looping dots without being read here.
   */
  shouldAutoPlayComputed?: Pick<IComputedValue<boolean>, 'get'>
  style?: StyleProp<ViewStyle>
}

/** The pictures on top of a listing's card. */
export function ListingImage({
  id,
  coverImageId,
  listing,
  isCarouselVisible = false,
  isIndicatorsVisible = true,
  isCounterVisible = true,
  counterType = 'relative',
  isNewCounter,
  counterStyle,
  greyScaled = false,
  showBiggerImage = true,
  hasListingHeader = false,
  mediaTypeSequence,
  hasPreview,
  index,
  onIndexChange,
  onPress,
  loopEnabled = false,
  shouldAutoPlayComputed,
  style,
  ...container
}: ListingImageProps) {
  const styles = useStyles()
  const {colors} = useTheme()
  const limit = usePictureLimit()
  // Keyed by the listing object itself, so a listing changed in place would keep its old pictures;
  // a new object is needed.
  const media = useMemo(() => getGalleryMedia(listing), [listing])
  const items = useMemo(() => getGalleryDataSource(media, mediaTypeSequence, hasPreview), [media, mediaTypeSequence, hasPreview])
  // `index` only sets the starting value here; later changes of it take effect through `page`.
  const [ownIndex, setOwnIndex] = useState(index ?? 0)
  // Goes to true at the first touch and is not set back while the component stays mounted.
  const [wasTouched, setTouched] = useState(false)
  // A given `index` wins over the own state. A caller that passes `onIndexChange` must pass
  // `index` too, since `ownIndex` is then no longer updated and the page would stand still.
  const page = index ?? ownIndex
  const choose = onIndexChange ?? setOwnIndex
  // Only the image id gets the suffix, and stays undefined if none was given. The counter below
  // receives the plain `id`.
  const ids = {...id, image: id?.image && `${id.image}-listing-image`}
  // A single item is drawn as a still cover, without carousel or dots, even when the carousel is
  // asked for.
  const hasPages = isCarouselVisible && items.length > 1
  // Shared by both kinds of dots. When the looping ones finish a page they ask for the next modulo
  // the length: with 5 items, page 4 leads to (4 + 1) % 5 = 0.
  const dots = {
    id: ids.image,
    curPage: page,
    maxPage: items.length,
    activeDotColor: colors.zv_brand_primary,
    inactiveDotColor: colors.zv_grey_medium,
    style: styles.dots,
  }

  return (
    <View {...container} style={hasListingHeader && styles.underHeader}>
      <View
        style={[styles.frame, showBiggerImage ? styles.photo : styles.wide, limit, hasListingHeader && styles.rounder, style]}
        {...injectGroupId(coverImageId)}
        onTouchStart={() => setTouched(true)}
      >
        {hasPages ? (
          <PictureCarousel
            medias={items}
            coverImageUrl={listing.coverImageUrl}
            index={page}
            onIndexChange={choose}
            onPress={onPress}
            ids={ids}
          />
        ) : (
          <GalleryImage
            source={listing.coverImageUrl ?? (items[0] && stillOf(items[0]))}
            ids={ids}
            onPress={onPress && (() => onPress(0))}
          />
        )}
        {greyScaled ? <View style={styles.wash} /> : null}
        {isCounterVisible && items.length > 0 ? (
          <>
            {counterType === 'relative' && !loopEnabled ? <InteriorInfo id={ids.image} /> : null}
            <CounterGroup
              id={id}
              galleryMedia={media}
              isDetailed={counterType === 'relative'}
              isNewCounter={isNewCounter}
              currentIndex={page}
              style={counterStyle}
            />
          </>
        ) : null}
      </View>
      {!hasPages || !isIndicatorsVisible ? null : loopEnabled ? (
        <DotIndicatorV2
          {...dots}
          loopEnabled
          shouldAutoPlayComputed={shouldAutoPlayComputed}
          wasLoopInterrupted={wasTouched}
          onAutoPlayAnimationFinished={() => choose((page + 1) % items.length)}
        />
      ) : (
        <DotIndicator {...dots} />
      )}
    </View>
  )
}

/**
 * `rounder` comes after `frame` in the style list, so its larger corners replace the small ones,
 * and the teal of `underHeader` shows behind them. The wash ignores touches, which leaves the
 * pages usable.
 */
const useStyles = themedStyles(({color, spacing, borderRadius}) => ({
  frame: {overflow: 'hidden', borderTopLeftRadius: borderRadius('small'), borderTopRightRadius: borderRadius('small')},
  photo: {aspectRatio: 4 / 3},
  wide: {aspectRatio: 16 / 9},
  underHeader: {backgroundColor: color('fill/brand/teal')},
  rounder: {borderTopLeftRadius: borderRadius('large'), borderTopRightRadius: borderRadius('large')},
  wash: {
    position: 'absolute',
    inset: 0,
    pointerEvents: 'none',
    backgroundImage: 'linear-gradient(#98989A, rgba(44, 44, 44, 0), #98989A)',
  },
  dots: {marginTop: spacing('x2')},
}))
