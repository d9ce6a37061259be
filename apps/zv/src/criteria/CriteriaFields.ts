/*
 * Holds the values of a search as observable fields. The keys come from the `filterFields` table
 * and from the class's own declarations; the constructor gathers them, copies a source over them
 * and makes them observable.
 */
import {makeObservable, observableRef} from 'mobx'
import {filterFields, type FilterValues} from './filterFields'

export type ListingId = number | string

class Filters {
  constructor() {
    // Every filter becomes an own key even while it has no value, which the constructor below
    // relies on to find it.
    for (const {field} of Object.values(filterFields)) Object.assign(this, {[field]: undefined})
  }
}
const WithFilters = Filters as new () => FilterValues

/** The filters of a search, and what else it knows. Every field is absent until it is set, and lists are replaced, never changed in place. */
export class CriteriaFields extends WithFilters {
  /**
   * The written-out `= undefined` matters here too: it creates the key.
   */
  market?: string = undefined
  mIsMoreOptions?: boolean = undefined
  region_code?: string = undefined
  district_code?: string[] = undefined
  area_code?: string[] = undefined
  include_featured?: boolean = undefined
  check_spotlight?: boolean = undefined
  check_premium?: boolean = undefined
  _includePhotos?: boolean = undefined
  order?: 'asc' | 'desc' = undefined
  minBeds?: number = undefined
  maxBeds?: number = undefined
  minBaths?: number = undefined
  similar_listing_id?: ListingId = undefined
  property_id?: number | string = undefined
  zone_ids?: string[] = undefined
  sub_zone_ids?: string[] = undefined
  isNewLaunchSearch?: boolean = undefined
  street?: string = undefined
  agent_id?: number | string = undefined
  listing_id?: ListingId | string[] = undefined
  filterOrigin?: string = undefined

  constructor(source?: Partial<CriteriaFields>) {
    super()
    // Runs after `super()` and the initialisers above, so both kinds of field are listed. Fields
    // that a subclass declares don't exist yet and are not included.
    const names = Object.keys(this) as (keyof CriteriaFields)[]
    // Goes by the known names: other keys of the source are dropped, and those it lacks stay
    // undefined. Lists are shared with the source, not copied.
    if (source) for (const name of names) Object.assign(this, {[name]: source[name]})
    const observed = Object.fromEntries(names.map(name => [name, observableRef])) as Record<keyof CriteriaFields, typeof observableRef>
    makeObservable<CriteriaFields>(this, observed)
  }
}
