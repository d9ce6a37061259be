/*
 * Keeps three things in step: the page that the owner or the component has chosen, the position of
 * the pager, and the dots that time the automatic moves. Moves from code go through `slideTo` and
 * an effect to the pager; moves by hand come back from the pager through `follow`. Two refs tell
 * these directions apart, so neither answers the other.
 */
import {useEffect, useRef, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {useVandra} from '@/design-system/theme/useVandra'
import {hasMouse} from '@/platform/pointer'
import {DotIndicator} from './DotIndicator'
import type {GalleryProps} from './Gallery'
import {GalleryArrows} from './GalleryArrows'
import {GalleryImage} from './GalleryImage'
import {stillOf} from './mediaSource'
import {Pager, PagerPage, type PagerHandle} from './Pager'

type GalleryPagesProps = Omit<GalleryProps, 'aspectRatio' | 'isCarouselVisible'>

/** Pages come to rest within this part of their width. */
const SETTLED = 0.02

/**
 * A list has one of these in every row, so at rest it holds the picture in sight and no other. The first touch, or the reader's
 * attention, brings the neighbours.
 */
export function GalleryPages({
  medias,
  coverImageUrl,
  isFocusedCard = false,
  autoPlay = false,
  autoPlayInterval = 3000,
  index,
  onIndexChange,
  id,
}: GalleryPagesProps) {
  const {color} = useVandra()
  const count = medias.length
  const [ownPage, setOwnPage] = useState(index ?? 0)
  // The page comes from outside if `index` is given, and from own state otherwise. It is held in
  // range: index 5 of 3 pages gives 2, and an empty list gives 0.
  const page = Math.max(0, Math.min(index ?? ownPage, count - 1))
  const [isTouched, setTouched] = useState(false)
  const [isUnderMouse, setUnderMouse] = useState(false)
  const [wasMovedByHand, setMovedByHand] = useState(false)
  const pager = useRef<PagerHandle>(null)
  // The page that the pager is known to stand at. It starts at 0, so a first page other than 0 is
  // shown by the effect after mounting.
  const shownPage = useRef(0)
  /** Where the pages are going by themselves. */
  const heading = useRef<number>(undefined)

  const choose = onIndexChange ?? setOwnPage
  // How many pages are mounted on either side. On page 3, a touched gallery holds 1 to 5, a
  // focused one 2 to 4, and one at rest just 3.
  const reach = isTouched ? 2 : isFocusedCard ? 1 : 0

  // The page may also change elsewhere: the listing's own page was closed on another picture.
  useEffect(() => {
    if (shownPage.current === page) return
    // True for a move that `slideTo` announced to a neighbouring page. Going from page 2 back to
    // 0, or a change from outside, is no step.
    const isStep = heading.current === page && Math.abs(page - shownPage.current) === 1
    heading.current = page
    shownPage.current = page
    pager.current?.showPage(page, isStep)
  }, [page])

  function slideTo(next: number) {
    heading.current = next
    choose(next)
  }

  function follow(position: number) {
    // While the pages move by themselves, their positions are not taken for a hand. The move ends
    // close to its goal: for page 2, position 1.99 is settled.
    if (heading.current !== undefined) {
      if (Math.abs(position - heading.current) < SETTLED) heading.current = undefined
      return
    }
    setTouched(true)
    setMovedByHand(true)
    const nearest = Math.max(0, Math.min(Math.round(position), count - 1))
    // Noted before `choose`, so the effect finds the page already shown and doesn't pull the pager
    // about under the finger. Position 1.6 counts as page 2.
    shownPage.current = nearest
    if (nearest !== page) choose(nearest)
  }

  function touch() {
    // A finger ends the automatic move, so the positions that follow count as made by hand.
    heading.current = undefined
    setTouched(true)
  }

  return (
    <View
      style={StyleSheet.absoluteFill}
      onPointerEnter={hasMouse ? () => (setTouched(true), setUnderMouse(true)) : undefined}
      onPointerLeave={hasMouse ? () => setUnderMouse(false) : undefined}
    >
      <Pager ref={pager} count={count} onMove={follow} onTouch={touch}>
        {medias.map((media, at) =>
          Math.abs(at - page) > reach ? null : (
            <PagerPage key={at} page={at} count={count}>
              <GalleryImage source={stillOf(media, coverImageUrl)} mediaClass={media.mediaClass} id={id} />
            </PagerPage>
          ),
        )}
      </Pager>
      <View style={styles.dots}>
        <DotIndicator
          curPage={page}
          maxPage={count}
          activeDotColor={color('icon/active/tertiary')}
          inactiveDotColor={color('icon/inactive/tertiary')}
          loopEnabled={autoPlay && isFocusedCard && !isUnderMouse}
          wasLoopInterrupted={wasMovedByHand}
          autoPlayInterval={autoPlayInterval}
          onAutoPlayAnimationFinished={() => slideTo((page + 1) % count)}
        />
      </View>
      {isUnderMouse ? <GalleryArrows page={page} count={count} onPress={slideTo} /> : null}
    </View>
  )
}

const styles = StyleSheet.create({
  dots: {position: 'absolute', right: 0, bottom: 12, left: 0, alignItems: 'center', pointerEvents: 'none'},
})
