/*
 * Draws the listing's page: header, scrolled sections, contact bar and the notice of a failed
 * refresh. Layout and scroll events go to one `PageScroll`, which calls back with how many
 * sections to draw, which one is at the top and which have been seen. Until the listing is
 * complete only the sections that a card can fill are there. A section asked for through
 * `wantedSectionAtom` is scrolled to and then given the focus.
 */
import {useIsFocused} from '@react-navigation/native'
import {useAtom, useAtomValue, useSetAtom} from 'jotai'
import {memo, useEffect, useRef, useState} from 'react'
import {type HostInstance, ScrollView, StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {clearOfHeader} from '@/core/navigation/barSizes'
import {RefreshError} from '@/core/result-views/RefreshError'
import {Divider} from '@/design-system/divider/Divider'
import {useVandra} from '@/design-system/theme/useVandra'
import {focusOn} from '@/platform/focus/focusOn'
import {ContactBar} from '../contact/ContactBar'
import {RefreshListingAction, refreshActionAtom, refreshResultAtom} from '../state/listingResults'
import {isCompleteAtom} from '../state/listingUi'
import {seenSectionsAtom} from '../state/seenSectionsAtom'
import {useRecentView} from '../state/useRecentView'
import {reachedSectionAtom, wantedSectionAtom} from '../state/wantedSectionAtom'
import {listingText} from '../texts/listingText'
import {ListingHeader} from './ListingHeader'
import {ListingRefreshControl} from './ListingRefreshControl'
import {PageScroll} from './PageScroll'
import {sectionList, type Section} from './sectionList'
import {SectionsToCome} from './SectionsToCome'

/** Fills the first window. */
const DRAWN_AT_ONCE = 6

/**
 * Used as a length from the start of the list, so the sections that a card can fill have to come
 * first in `sectionList`. One placed further down would have another drawn in its stead.
 */
const onCard = sectionList.filter(({isOnCard}) => isOnCard).length

export function Listing() {
  const isComplete = useAtomValue(isCompleteAtom)
  const {bottom} = useSafeAreaInsets()
  const [drawn, setDrawn] = useState(DRAWN_AT_ONCE)
  const [headerHeight, setHeaderHeight] = useState(0)
  // Changed only by `PageScroll`, and only when the section or the flag differs.
  const [top, setTop] = useState({section: sectionList[0].name, isPastFirst: false})
  const refresh = useSetAtom(refreshActionAtom)
  const see = useSetAtom(seenSectionsAtom)
  // The initializer runs once, so heights and offset survive every render. The callbacks must not
  // read state from this first render, which is why they pass functions to the setters.
  const [scroll] = useState(
    () =>
      new PageScroll(
        sectionList.map(({name}) => name),
        {
          // The number never goes down: with 6 drawn, a request for 4 leaves 6. Sections that are
          // there already are not taken away again.
          draw: count => setDrawn(known => Math.max(known, count)),
          see,
          // This is called with every scroll event. Handing back the same object lets React skip
          // the render while nothing has changed.
          show: next => setTop(known => (known.section === next.section && known.isPastFirst === next.isPastFirst ? known : next)),
        },
      ),
  )
  // Clears the timer that waits for the page to be still, which could otherwise fire after the
  // page has gone.
  useEffect(() => () => scroll.stop(), [scroll])
  const [wanted, want] = useAtom(wantedSectionAtom)
  const [reached, reach] = useAtom(reachedSectionAtom)
  const isFocused = useIsFocused()
  useEffect(() => {
    // Below another page nothing can be scrolled.
    if (!wanted || !isFocused) return
    scroll.goTo(wanted)
    // A new object each time, so bringing somebody to the same section twice moves the focus
    // twice. The wish is then cleared; if it stayed, coming back to this page would scroll it
    // again.
    reach({section: wanted})
    want(undefined)
  }, [wanted, isFocused, scroll, want, reach])
  useRecentView()

  // Any touch, wheel, key or mouse press on the list calls `scroll.release`, so that a section
  // reached by a tab is no longer held in place against the user. `reached` goes only to the
  // section it names; the others get undefined and needn't be drawn again.
  return (
    <View style={styles.page}>
      <ListingHeader
        isOverPicture={!top.isPastFirst}
        section={top.section}
        onTabPress={section => scroll.goTo(section)}
        onLayout={({nativeEvent: {layout}}) => {
          // The height is needed twice: `PageScroll` reckons with it without a render, while the
          // state moves the list's content clear of the header.
          scroll.setHeaderHeight(layout.height)
          setHeaderHeight(layout.height)
        }}
      />
      <ScrollView
        ref={scroll.attach}
        testID="rootParentScrollView"
        style={clearOfHeader(headerHeight)}
        refreshControl={<ListingRefreshControl />}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        {...takenBy(scroll.release)}
        onScroll={({nativeEvent}) => scroll.setOffset(nativeEvent.contentOffset.y)}
        onLayout={({nativeEvent}) => scroll.setWindowHeight(nativeEvent.layout.height)}
        contentContainerStyle={{paddingBottom: bottom}}
      >
        {sectionList.slice(0, isComplete ? drawn : onCard).map(section => (
          <ListingSection
            key={section.name}
            section={section}
            scroll={scroll}
            reached={reached?.section === section.name ? reached : undefined}
          />
        ))}
        {isComplete ? null : <SectionsToCome />}
      </ScrollView>
      {isComplete && <ContactBar />}
      <RefreshError atom={refreshResultAtom} title={listingText('refresh_error')} onDismiss={() => refresh(RefreshListingAction.Reset)} />
    </View>
  )
}

/** With finger, wheel, keys or the scroll bar. */
const takenBy = (tell: () => void) => ({onTouchStart: tell, onWheel: tell, onKeyDown: tell, onMouseDown: tell})

interface ListingSectionProps {
  section: Section
  scroll: PageScroll
  /** Another one each time that somebody is brought here. */
  reached?: object
}

/**
 * `section` and `scroll` stay the same objects, so with `memo` a change of the page's own state,
 * such as the current section, doesn't redraw the sections. Each listens to its own `ui` atom
 * instead.
 */
const ListingSection = memo(({section: {name, ui, Section: Content}, scroll, reached}: ListingSectionProps) => {
  const part = useRef<HostInstance>(null)
  const {visibility} = useAtomValue(ui)
  const {spacing} = useVandra()
  useEffect(() => {
    if (reached) focusOn(part.current)
  }, [reached])
  // The outer view stays even when the section has nothing to show, and then reports a height of
  // 0. Without a report `PageScroll` couldn't tell where the sections below begin and would have
  // no more of them drawn.
  return (
    <View ref={part} onLayout={({nativeEvent}) => scroll.setHeight(name, nativeEvent.layout.height)}>
      {visibility ? (
        <>
          {name !== sectionList[0].name && <Divider style={{marginHorizontal: spacing('x3')}} />}
          <Content />
        </>
      ) : null}
    </View>
  )
})

const styles = StyleSheet.create({page: {flex: 1}})
