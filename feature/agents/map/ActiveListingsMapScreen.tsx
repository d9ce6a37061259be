/*
 * Shows an agent's active listings as pins on a full-page map, and a chosen one as a card above
 * it. The map tells useClusters when it is ready or has moved, and the clusters from there become
 * the pins. A press on a pin zooms in where several homes stand together, and otherwise puts the
 * listing's id into getListingActionAtom. SelectedListing takes the answer from
 * getListingResultAtom. An empty id means that nothing is chosen; a press on the map, a new region
 * and closing the card all set it.
 */
import {useAtom, useAtomValue} from 'jotai'
import {useEffect, useRef, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {BuildProfile} from '@/core/config/BuildProfile'
import {getRootContainerAtom} from '@/core/container/rootContainer'
import {useKeys} from '@/core/keyboard/useKeys'
import {ListingCard} from '@/core/listing-card/ListingCard'
import type {ListingFacts} from '@/core/listing/ListingFacts'
import {readListing} from '@/core/listing/readListing'
import {headingOf} from '@/core/listing/wording'
import {BackButton} from '@/core/navigation/BackButton'
import {headerTop} from '@/core/navigation/barSizes'
import {PageHeading} from '@/core/navigation/PageHeading'
import {DEFAULT_LOCATION} from '@/core/places/map/mapDefaults'
import {failureReason} from '@/core/result-views/failureReason'
import {failureTexts} from '@/core/result-views/failureTexts'
import {LocaleRecord} from '@/core/storage/key-value/LocaleRecord'
import {RoundButton} from '@/design-system/button/RoundButton'
import {CrossedSmallDeleteRemoveFill} from '@/design-system/icons/CrossedSmallDeleteRemoveFill'
import {MinusLargeOutline} from '@/design-system/icons/MinusLargeOutline'
import {PlusAddLargeOutline} from '@/design-system/icons/PlusAddLargeOutline'
import {TransitionView} from '@/design-system/internal/Transition'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {announce} from '@/platform/announce'
import {buildConfig} from '@/platform/build-config'
import {type MapHandle, MapView} from '@/platform/map'
import {paced} from '@/platform/pace'
import type {Cluster} from '../data/AgentProfileRepository'
import {SubScreen} from '../screen/SubScreen'
import {RegionFilter} from '../sections/listings/RegionFilter'
import {useOpenListing} from '../sections/listings/useOpenListing'
import {activeListingsFilterActionAtom, buildProfileAtom, getListingActionAtom, getListingResultAtom} from '../state/profileResults'
import {agentText} from '../texts/agentText'
import {ListingPins} from './ListingPins'
import {useClusters} from './useClusters'

const SLIDE_MS = paced(250)
/**
 * How far the card moves between its resting place and its hidden one.
 */
const CARD_DROP = 400

/** All homes that an agent has on offer, on the map. */
export const ActiveListingsMapScreen = ({route}: {route: {params?: {agentId?: number | string}}}) => (
  <SubScreen agentId={route.params?.agentId}>
    <ActiveListingsMap />
  </SubScreen>
)

function ActiveListingsMap() {
  const {spacing} = useVandra()
  const {top, bottom} = useSafeAreaInsets()
  // Shared with useClusters, so that it and the camera moves below work on the same map.
  const map = useRef<MapHandle>(null)
  const {clusters, isEmpty, failure, retry, look, readArea} = useClusters(map)
  const buildProfile = useAtomValue(buildProfileAtom)
  const [filter, setFilter] = useAtom(activeListingsFilterActionAtom)
  const [selectedId, select] = useAtom(getListingActionAtom)

  // Reads the camera first, since the step counts from the zoom of the moment. Zooming out stops
  // at 1: from 1.4 a step of -1 would give 0.4, so it becomes 1. Without a center just the zoom is
  // passed, and without a mounted map nothing happens.
  async function zoomBy(step: 1 | -1, center?: {latitude: number; longitude: number}) {
    const camera = await map.current?.getCamera()
    if (camera) map.current?.animateCamera({zoom: Math.max(1, camera.zoom + step), ...(center && {center})})
  }
  function press({lat, lng, listingId, noOfListings}: Cluster) {
    const center = {latitude: lat, longitude: lng}
    // Several homes have no single id to choose, so the press goes one level closer, say from 10
    // to 11, and leaves the choice as it was.
    if (noOfListings > 1) return void zoomBy(1, center)
    map.current?.animateCamera({center})
    // A cluster without a listingId gives an empty id, which chooses nothing.
    select(String(listingId ?? ''))
  }
  // The map fills the page and comes before the bar, note and buttons, so that they lie on top of
  // it. If the area is empty and a failure is there too, the failure is told. The zoom buttons go
  // while a home is chosen, as its card comes up at the same edge.
  return (
    <View style={styles.page}>
      <PageHeading>{agentText('active_listings')}</PageHeading>
      <MapView
        ref={map}
        aria-label={agentText('active_listings')}
        initialCamera={{center: DEFAULT_LOCATION[buildConfig.COUNTRY], zoom: 10, heading: 0, pitch: 0}}
        style={StyleSheet.absoluteFill}
        onMapReady={look}
        onRegionChangeComplete={() => void readArea()}
        onPress={() => select('')}
      >
        <ListingPins clusters={clusters} selectedId={selectedId || undefined} onPress={press} />
      </MapView>
      <View style={[styles.bar, {top: headerTop(top) + spacing('x3'), left: spacing('x4'), gap: spacing('x3')}]}>
        <BackButton />
        {buildProfile === BuildProfile.Singapore && (
          <RegionFilter
            isBrief
            regionCode={filter.regionCode}
            onRegionChange={regionCode => {
              // The chosen home may not lie in the new region, so the choice is dropped first.
              select('')
              setFilter({...filter, regionCode})
            }}
          />
        )}
      </View>
      {(isEmpty || failure) && (
        <Surface
          role="status"
          backgroundColor="surface"
          borderRadius="medium"
          elevation="soft/down/small"
          style={[styles.note, {top: headerTop(top) + 72, padding: spacing('x3'), gap: spacing('x2')}]}
        >
          <Text typography="body/xs">{failure ? failureReason(failure.exception) : agentText('no_listings_available')}</Text>
          {failure && (
            <Text role="button" typography="label/s" underline style={{padding: spacing('x3'), margin: -spacing('x3')}} onPress={retry}>
              {failureTexts().retry}
            </Text>
          )}
        </Surface>
      )}
      {selectedId === '' && (
        <View style={[styles.controls, {bottom: bottom + spacing('x6'), right: spacing('x4'), gap: spacing('x2')}]}>
          <RoundButton small appearance="light" aria-label={agentText('zoom_in')} onPress={() => void zoomBy(1)}>
            <PlusAddLargeOutline />
          </RoundButton>
          <RoundButton small appearance="light" aria-label={agentText('zoom_out')} onPress={() => void zoomBy(-1)}>
            <MinusLargeOutline />
          </RoundButton>
        </View>
      )}
      <SelectedListing onClose={() => select('')} />
    </View>
  )
}

/** The home whose pin was pressed slides up from below. */
function SelectedListing({onClose}: {onClose: () => void}) {
  const {spacing} = useVandra()
  const {bottom} = useSafeAreaInsets()
  const buildProfile = useAtomValue(buildProfileAtom)
  const container = useAtomValue(getRootContainerAtom)
  const result = useAtomValue(getListingResultAtom)
  const open = useOpenListing('Agent Profile V2 - Active Listings Map View', 'click_active_listing')
  const answer = result?.status === 'success' ? result.data : undefined
  // It stays while the card slides away.
  const [shown, show] = useState<{answer: typeof answer; listing: ListingFacts}>()
  // Sets state while rendering, which React allows for a component's own state and answers with
  // another render at once. The comparison ends this: without it each render would store a new
  // object and never settle.
  if (answer && answer !== shown?.answer) {
    show({answer, listing: readListing(answer, {buildProfile, language: container.get(LocaleRecord).get()})})
  }
  // While another home loads, or after a failure, there is no answer and the card goes down,
  // though shown still holds the last one.
  const isUp = answer !== undefined
  // Turns false when the card goes down, so that choosing the same home again announces its title
  // once more.
  const name = isUp && shown && headingOf(shown.listing).title
  // The focus stays on its pin.
  useEffect(() => {
    if (name) announce(name)
  }, [name])
  // With the card down no handler for Escape is given.
  useKeys(isUp ? {Escape: onClose} : {})
  // Once a home has been shown, the card stays mounted, moved down and hidden; taking it out would
  // cut off its slide.
  return (
    <>
      {result?.status === 'failure' && (
        <Surface
          role="alert"
          backgroundColor="surface"
          borderRadius="medium"
          elevation="soft/up/small"
          style={[styles.card, {bottom: bottom + spacing('x4'), padding: spacing('x4')}]}
        >
          <Text typography="body/xs">{failureReason(result.exception)}</Text>
        </Surface>
      )}
      {shown && (
        <TransitionView
          transition={{transform: SLIDE_MS}}
          hidden={!isUp}
          style={[styles.card, {bottom: bottom + spacing('x4'), transform: [{translateY: isUp ? 0 : CARD_DROP}]}]}
        >
          <ListingCard isWide listing={shown.listing} buildProfile={buildProfile} t={agentText} onPress={open} />
          <RoundButton small appearance="light" aria-label={agentText('close')} style={styles.close} onPress={onClose}>
            <CrossedSmallDeleteRemoveFill />
          </RoundButton>
        </TransitionView>
      )}
    </>
  )
}

/**
 * The page hides its overflow, so that the card is cut off at the edge when it is moved down.
 */
const styles = StyleSheet.create({
  page: {flex: 1, overflow: 'hidden'},
  bar: {position: 'absolute', flexDirection: 'row', alignItems: 'center'},
  note: {position: 'absolute', alignSelf: 'center', alignItems: 'center', maxWidth: '80%'},
  controls: {position: 'absolute'},
  card: {position: 'absolute', left: 16, right: 16},
  close: {position: 'absolute', top: 8, right: 8},
})
