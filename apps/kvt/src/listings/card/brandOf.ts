import type {Listing} from '../Listing'
import {isNew} from '../listingFacts'
import {getTierConfiguration} from './getTierConfiguration'

/** What the strip above the pictures shows: the developer of a new project, else the agent. Colours and logo are for agents with a licence. */
export function brandOf(listing: Listing) {
  const organisation = listing.organisations?.[0]
  const lister = isNew(listing) ? undefined : listing.listers?.[0]
  const brand = isNew(listing)
    ? organisation && {...organisation, picture: undefined}
    : lister && {name: lister.name, picture: lister.image, ...(lister.license && {color: organisation?.color, logo: organisation?.logo})}
  const {brandingHeight: height} = getTierConfiguration(listing)
  return height > 0 && brand && (brand.name || brand.logo) ? {...brand, height, lister} : undefined
}

/** Whether a result has a button of its own to get in touch: where no strip leads to an agent, people would have to open the home first. */
export const showsSRPLead = (listing: Listing): boolean =>
  !brandOf(listing)?.lister && Boolean(listing.listers?.length || listing.organisations?.length)
