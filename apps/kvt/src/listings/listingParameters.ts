/*
 * Turns listings, the people who offer them and shown pages of a list into the flat parameters of
 * analytics events. Whether isNew takes a listing for a project decides both its tier name and who
 * counts as its agent. A home's parameters include those of its agent, and the order in which the
 * two are merged matters.
 */
import type {Lister, Listing, Organisation} from './Listing'
import {isNew} from './listingFacts'

/**
 * The place in the list is the tier, so the order must stay: tier 2 is 'PrimaryGold' for a project
 * and 'Featured' for a home. Place 0 is empty and also serves listings without a tier.
 */
const tierNames = {
  new: ['', 'PrimaryBasic', 'PrimaryGold', 'Premium', 'PrimaryPlatinum'],
  other: ['', 'Standard', 'Featured', 'Premium', 'Premium'],
}
/**
 * A tier beyond the list, such as 5, gives an empty name too.
 */
const tierNameOf = (listing: Listing) => tierNames[isNew(listing) ? 'new' : 'other'][listing.tier ?? 0] ?? ''

/** Empty where the service tells nothing. */
const text = (value?: string | number | null) => String(value || '')

/**
 * Narrow enough that a lister and an organisation both fit, as listingParameters passes either.
 */
interface Agent extends Pick<Lister, 'id' | 'type' | 'name'> {
  /**
   * Its name goes before that of the agency passed beside the agent.
   */
  organisation?: Pick<Organisation, 'name'> | null
}

/** Whoever offers homes, as events tell of them. */
export const agentParameters = ({id, name, type, organisation}: Agent, agency?: Organisation) => ({
  agent_id: id,
  agent_name: text(name),
  agent_type: text(type),
  agent_agency: text(organisation?.name ?? agency?.name),
  item_id: id,
  item_name: text(name),
  item_category: text(type),
})

/** A home, as events tell of it. */
export function listingParameters(listing: Listing) {
  // The default only stands in for undefined; null gets through, which is why `attributes` is
  // still read with `?.` below.
  const {id, title, prices, attributes = {}, multilanguagePlace, organisations, listers} = listing
  // Only the first price is told. An empty list leaves `price` undefined.
  const [price] = prices ?? []
  const {level1, level2, level3} = multilanguagePlace?.enGB ?? {}
  const organisation = organisations?.[0]
  // A project is told with its developer, a home with its first lister.
  const agent = isNew(listing) ? organisation : listers?.[0]
  // agentParameters brings item_id, item_name and item_category of its own, so the home's must
  // come after the spread to replace them. Without an agent the spread adds nothing. A highest
  // price of 0 is told as empty.
  return {
    listing_id: id,
    listing_title: text(title),
    listing_subtitle: text(listing.subtitle),
    listing_link: text(listing.shareLink),
    listing_last_updated_date: text(listing.updatedAt),
    listing_channel: text(price?.type),
    listing_market: 'Local',
    listing_price: text(price?.max),
    // Reports have a column for each fact, also for those that are never told here.
    listing_price_range_for_sale: '',
    listing_price_range_for_rent: '',
    listing_product_id: String(listing.tier ?? ''),
    listing_product_name: tierNameOf(listing),
    listing_property_type: listing.propertyType || 'AR',
    listing_property_tenure: text(attributes?.tenure),
    listing_property_furnishing: text(attributes?.furnishing),
    listing_property_location: text(listing.address?.formattedAddress),
    listing_property_location_level_1: text(level1),
    listing_property_location_level_2: text(level2),
    listing_property_location_level_3: text(level3),
    listing_property_location_level_30: '',
    listing_property_saleable_area: text(attributes?.builtUp),
    listing_property_gross_area: text(attributes?.landArea),
    listing_property_bedrooms: text(attributes?.bedroom),
    listing_property_bathrooms: text(attributes?.bathroom),
    listing_property_carparks: text(attributes?.carPark),
    listing_property_floor: text(attributes?.floors),
    listing_property_direction: text(attributes?.facingDirection),
    listing_property_facilities: text(listing.featureDescription),
    ...(agent && agentParameters(agent, isNew(listing) ? undefined : organisation)),
    item_id: id,
    item_name: text(title),
    item_category: text(price?.type),
  }
}

interface Impressions {
  listings: readonly Listing[]
  /** Where they are seen. */
  list: string
  page: number
  /** How many stood before them. */
  lastItemIndex: number
}

/** A page of a list, as events tell that it was shown. */
export const impressionParameters = ({listings, list, page, lastItemIndex}: Impressions) => ({
  item_list_id: '',
  item_list_name: list,
  item_list: list,
  item_list_page: String(page),
  items: listings.map((listing, position) => {
    const [price] = listing.prices ?? []
    // The index runs on across pages: after 20 items, the first one here is '21'. The category
    // keeps its three parts even when one is empty, as in 'Featured||Condo'. A lowest price of 0
    // gives way to the highest.
    return {
      item_id: listing.id,
      item_name: listing.title,
      price: price && String(price.min || price.max || 0),
      item_category: [tierNameOf(listing), listing.isPremiumPlus ? 'PremiumPlus' : '', text(listing.propertyType)].join('|'),
      item_brand: (listing.listers?.[0] ?? listing.organisations?.[0])?.id,
      item_variant: price?.type,
      item_list_name: list,
      item_list: list,
      index: String(lastItemIndex + position + 1),
    }
  }),
})
