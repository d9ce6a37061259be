/*
 * Lists new projects that have 360° images, with a button on each card that starts the tour. The
 * screen makes the model and leaves loading and layout to ShowcaseList. The button looks for the
 * tour among the listing's media groups, logs the tap and shows the listing with its virtual tour.
 */
import {useEffect, useState} from 'react'
import {View} from 'react-native'
import {Button} from '@/design-system/button/Button'
import {Three60VirtualTourFill} from '@/design-system/icons/Three60VirtualTourFill'
import {logEvent, logScreen} from '@kvt/analytics/logEvent'
import {textsFrom} from '@kvt/base/texts'
import {ListingCard} from '@kvt/listings/card/ListingCard'
import type {Listing} from '@kvt/listings/Listing'
import {listingParameters} from '@kvt/listings/listingParameters'
import {groupsOf, mediasOf} from '@kvt/listings/page/mediaGroups'
import {useShowListing} from '@kvt/listings/useOpenListing'
import {Showcase} from './Showcase'
import {ShowcaseList} from './ShowcaseList'

declare module '@kvt/base/routes' {
  interface RouteParams {
    ThreeSixtyListings: undefined
  }
}

/**
 * The button asks for start_tour with a count, which picks the ending: 1 gives "Start the 360°
 * tour", 3 gives "Start the 360° tour (3 rooms)".
 */
const t = textsFrom({
  orbix_information_title: 'Look around from home',
  orbix_information_description: 'Walk through new projects from your sofa, and turn as you like.',
  orbix_section_title: 'Projects with tours',
  start_tour_one: 'Start the 360° tour',
  start_tour_other: 'Start the 360° tour ({{count}} rooms)',
})

/** New projects that can be walked through from the sofa. */
export function ThreeSixtyListingsScreen() {
  // Made once per mount; a new model on each render would set off the first load again and lose
  // the pages.
  const [tours] = useState(() => new Showcase('hasThreeSixtyImages'))
  useEffect(() => logScreen('propertyOrbix', 'orbix'), [])
  return (
    <View style={page}>
      <ShowcaseList
        showcase={tours}
        renderItem={renderItem}
        icon={Three60VirtualTourFill}
        title={t('orbix_information_title')}
        description={t('orbix_information_description')}
        listTitle={t('orbix_section_title')}
      />
    </View>
  )
}

const page = {flex: 1}

const renderItem = ({item}: {item: Listing}) => (
  <ListingCard listing={item} source="orbix">
    <TourButton listing={item} />
  </ListingCard>
)

/** Starts the tour above the page of its project, which is there when the tour is closed. */
function TourButton({listing}: {listing: Listing}) {
  const show = useShowListing()
  // The media are grouped by type, so one group stands for the whole tour and its count is the
  // number shown on the button.
  const tour = groupsOf(mediasOf(listing)).find(({mediaType}) => mediaType === 'virtual_tour')
  // The card stays as it is, just without a button, if the listing's media hold no tour after all.
  if (!tour) return null

  function start() {
    const told = {category: 'listingInteractions', action: 'threeSixtyTour', source: 'orbix', content: 'Listing'} as const
    logEvent('select_media', told, listingParameters(listing))
    // The second argument asks for the gallery on top of the project page; the test beside this
    // screen expects ProjectProfile first, then PropertyGallery.
    show(listing, 'virtual_tour')
  }
  return (
    <Button type="secondary" onPress={start}>
      <Button.Text>{t('start_tour', {count: tour.count})}</Button.Text>
    </Button>
  )
}
