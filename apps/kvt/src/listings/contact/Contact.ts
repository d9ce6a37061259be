import type {Source} from '@kvt/analytics/vocabulary'
import type {Lister, Listing, Organisation} from '../Listing'
import {isNew} from '../listingFacts'

/** An agent or a developer. */
export type Entity = Pick<Lister, 'id' | 'type' | 'name' | 'image' | 'contact'> & Pick<Organisation, 'logo'>

/** Whom somebody gets in touch with, and about what. */
export interface Contact {
  /** Absent on the page of a lister. */
  listing?: Listing
  /** Whoever offers it. The first one answers. */
  entities: readonly Entity[]
  /** Where it was pressed, as events name it. */
  source: Source
}

/** Who answers for a home: its agents, or whoever offers it without one. For a project it is the developer. */
export const entitiesOf = (listing: Pick<Listing, 'listers' | 'organisations' | 'prices' | 'channels'>) =>
  (!isNew(listing) && listing.listers?.length ? listing.listers : listing.organisations) ?? []

export const isDeveloper = ({listing, entities}: Contact) => (listing ? isNew(listing) : entities[0]?.type === 'developer')

/** What events call the thing that it is about. */
export function contentOf(contact: Contact): 'Listing' | 'Developer' | 'Agent' {
  if (contact.listing) return 'Listing'
  return isDeveloper(contact) ? 'Developer' : 'Agent'
}
