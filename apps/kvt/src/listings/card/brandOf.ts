import {appConfiguration} from '@kvt/base/appConfiguration'
import type {Lister, Listing, Organisation} from '../Listing'
import {isNew} from '../listingFacts'
import {getTierConfiguration} from './getTierConfiguration'

/** How an agent's strip looks, as the market wants it. */
function agentBrandOf(lister: Lister, organisation?: Organisation) {
  const {
    showsAgencyNameInAgencyBranding: isNamedByAgency,
    respectsOrganisationBrandingByListerLicenseIdPresence: isForLicensed,
    showsListerProfilePicture,
  } = appConfiguration
  const hasColors = isForLicensed ? Boolean(lister.license) : !isNamedByAgency || !organisation?.displayName
  return {
    name: (isNamedByAgency && (organisation?.displayName ?? organisation?.name)) || lister.name,
    picture: showsListerProfilePicture ? lister.image : undefined,
    ...(hasColors && {color: organisation?.color, logo: organisation?.logo}),
  }
}

/** What the strip above the pictures shows: the developer of a new project, else the agent, whom a press on it leads to. */
export function brandOf(listing: Listing, height = getTierConfiguration(listing).brandingHeight) {
  const organisation = listing.organisations?.[0]
  const agent = isNew(listing) ? undefined : listing.listers?.[0]
  const brand = isNew(listing) ? organisation && {...organisation, picture: undefined} : agent && agentBrandOf(agent, organisation)
  const lister = appConfiguration.couldPresentListerProfile ? agent : undefined
  return height > 0 && brand && (brand.name || brand.logo) ? {...brand, height, lister} : undefined
}

/** Whether a result has a button of its own to get in touch: where no strip leads to an agent, people would have to open the home first. */
export const showsSRPLead = (listing: Listing): boolean =>
  !brandOf(listing)?.lister && Boolean(listing.listers?.length || listing.organisations?.length)
