import {observable, runInAction} from 'mobx'
import {useEffect, useState} from 'react'
import {ContactFoot} from '@/core/enquiry/ContactFoot'
import {ListerGuard} from '@/core/enquiry/ListerGuard'
import {useStore} from '@/core/store/useStore'
import {type FinanceFormParams, ListingScreen, type PoiAddSavedLocationParams} from '@/feature/ldp'
import {cardMembers} from '@kvt/listings/card/shownPictures'
import {renderListerFoot} from '@kvt/listings/contact/ListerFoot'
import type {Listing} from '@kvt/listings/Listing'
import {tellOfPage} from '@kvt/listings/tellOfPage'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import {useIsConfirmed} from '@kvt/user/useSignIn'
import {userMembers} from '@kvt/user/useUser'
import {cardOf} from './cardOf'
import {ownPartsWith} from './ownParts'
import {loadProperty} from './PropertyDetails'

declare module '@kvt/base/routes' {
  interface RouteParams {
    /** A link knows the home's id alone. */
    UnifiedLdp: {listing: Listing}
    LISTING_DETAILS_STACK: Parameters<typeof ListingScreen>[0]['route']['params']
    FINANCE_FORM_SCREEN: FinanceFormParams
    POI_ADD_SAVED_LOCATION_SCREEN: PoiAddSavedLocationParams
  }
}

/** The page that both apps share, whose sheet of an agent is that of every other page here. */
function SharedListing({route, opened}: Parameters<typeof ListingScreen>[0] & {opened?: Listing}) {
  const {user} = useStore(userMembers)
  const [known] = useState(() => observable.box(opened && isKnown(opened) ? opened : undefined, {deep: false}))
  useEffect(() => (opened ? countVisit(opened, home => runInAction(() => known.set(home))) : undefined), [opened, known])
  const [params] = useState(() => ({own: ownPartsWith(user, known), ...route.params}))
  return (
    <ListerGuard value={useIsConfirmed()}>
      <ContactFoot value={renderListerFoot}>
        <ListingScreen route={{params}} />
      </ContactFoot>
    </ListerGuard>
  )
}

/** Whoever comes by an address or from another home has its id alone. */
const isKnown = (listing: Listing) => Object.keys(listing).length > 1

/** Where only the home's id is known, events wait for its facts, but not for longer than somebody stays. The star has them from there. */
function countVisit(listing: Listing, learn: (home: Listing) => void) {
  if (isKnown(listing)) return tellOfPage(listing, 'pdp')
  let isCounted = false
  const count = (home: Listing) => {
    if (!isCounted) tellOfPage(home, 'pdp')
    isCounted = true
  }
  loadProperty(listing.id).then(
    home => {
      if (home) learn(home)
      count(home ?? listing)
    },
    () => count(listing),
  )
  return () => count(listing)
}

/** A home that is opened from another one's page. The card there knows it in that page's words, so that events ask for its facts. */
export function OtherListing({route}: ScreenProps<'LISTING_DETAILS_STACK'>) {
  const id = route.params?.listing?.id
  const [listing] = useState(() => (id ? {id: String(id)} : undefined))
  return <SharedListing route={route} opened={listing} />
}

/** A home for sale or for rent, on the page that both apps share. It begins with the picture that the card showed, and leaves the card at its own. */
export function UnifiedLdp({route}: ScreenProps<'UnifiedLdp'>) {
  const {shownPictures} = useStore(cardMembers)
  const [listing] = useState(route.params.listing)
  const [params] = useState(() => ({
    listing: cardOf(listing),
    initialImageIndex: shownPictures.get(listing.id),
    handlers: {
      onBeforeClose: ({activeImageIndex}: {activeImageIndex: number}) => runInAction(() => shownPictures.set(listing.id, activeImageIndex)),
    },
  }))
  return <SharedListing route={{params}} opened={listing} />
}
