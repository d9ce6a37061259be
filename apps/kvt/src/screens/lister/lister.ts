/*
 * Fetches one agent's profile by id, and declares the shape of the answer for the screens that
 * show it.
 */
import {graphql, withFragments} from '@kvt/base/graphql'
import type {Lister, Media, Organisation, PlaceNames} from '@kvt/listings/Listing'
import {mediaFields} from '@kvt/listings/listingFields'

/**
 * Only the agent's own image takes the shared media fields; the organisation's pictures ask for
 * url and urlTemplate alone.
 */
const AGENT_PROFILE = withFragments(
  `query ascLister($id: String!) {
  ascLister(id: $id) {
    id type name license jobTitle description website shareLink startWorkDate specialistPropertyTypes image { ...mediaFields }
    contact { phones { number label } } socialMedias { label link } specialistLocations { level1 level2 }
    organisation { id name license address { formattedAddress } logo { url urlTemplate } image { url urlTemplate } }
  }
}`,
  mediaFields,
)

export interface Agent extends Lister {
  /**
   * From here on each field may be missing or null, so whoever shows one has to handle both.
   */
  jobTitle?: string | null
  description?: string | null
  website?: string | null
  shareLink?: string | null
  startWorkDate?: string | null
  /** They typed the addresses themselves. */
  socialMedias?: {label?: string | null; link?: string | null}[] | null
  specialistLocations?: PlaceNames[] | null
  specialistPropertyTypes?: string[] | null
  /**
   * The shared Organisation type is widened by what this query asks for besides.
   */
  organisation?:
    | (Organisation & {image?: Media | null; license?: string | null; address?: {formattedAddress?: string | null} | null})
    | null
}

/** Null for somebody who has left. */
export const queryAgent = async (id: string, signal?: AbortSignal) =>
  (await graphql<{ascLister: Agent | null}>(AGENT_PROFILE, {id}, signal)).ascLister
