/*
 * Gives the search filters their getters and setters from one table, and adds the combined "only
 * on Zorvani" filter by hand. The table is used twice: the types read it to declare the methods,
 * and a loop at module load puts the real methods on a prototype. A cast then joins the two, and
 * `BaseSearchCriteria` extends the result. The values themselves live in the fields inherited from
 * `CriteriaFields`.
 */
import {action, runInAction} from 'mobx'
import {CriteriaFields} from './CriteriaFields'

/** The accessors of each field, written out so that a search finds them. */
const accessors = [
  ['getPropertyType', 'setPropertyType', 'property_type'],
  ['getPropertyTypeCode', 'setPropertyTypeCode', 'property_type_code'],
  ['getMarket', 'setMarket', 'market'],
  ['getListingType', 'setListingType', 'listing_type'],
  ['getNewProject', 'setNewProject', 'newProject'],
  ['getAuctionProperties', 'setAuctionProperties', 'auctionProperties'],
  ['getCarPark', 'setCarPark', 'carPark'],
  ['getVerifiedListing', 'setVerifiedListing', 'isVerifiedListing'],
  ['getVerifiedAgent', 'setVerifiedAgent', 'isVerifiedAgent'],
  ['getDiversityFriendly', 'setDiversityFriendly', 'isDiversityFriendly'],
  ['getRegionCode', 'setRegionCode', 'region_code'],
  ['getDistrictCode', 'setDistrictCode', 'district_code'],
  ['getAreaCode', 'setAreaCode', 'area_code'],
  ['getIncludeFeatured', 'setIncludeFeatured', 'include_featured'],
  ['getSort', 'setSort', 'sort'],
  ['getFurnishing', 'setFurnishing', 'furnishing'],
  ['getMinSize', 'setMinSize', 'minsize'],
  ['getMaxSize', 'setMaxSize', 'maxsize'],
  ['getBaths', 'setBaths', 'baths'],
  ['getBeds', 'setBeds', 'beds'],
  ['getTenure', 'setTenure', 'tenure'],
  ['getFreeText', 'setFreeText', 'freetext'],
  ['getFreeTextPlaceholder', 'setFreeTextPlaceholder', 'freetext_placeholder'],
  ['getKeyword', 'setKeyword', 'keyword'],
  ['getFloorLevel', 'setFloorLevel', 'floorLevel'],
  ['getLeaseTerm', 'setLeaseTerm', 'lease_term'],
  ['getMinLandSize', 'setMinLandSize', 'minsize_land'],
  ['getMaxLandSize', 'setMaxLandSize', 'maxsize_land'],
  ['getMinPrice', 'setMinPrice', 'minprice'],
  ['getMaxPrice', 'setMaxPrice', 'maxprice'],
  ['getMinTop', 'setMinTop', 'mintop'],
  ['getMaxTop', 'setMaxTop', 'maxtop'],
  ['getMinPSF', 'setMinPSF', 'minPricePerArea'],
  ['getMaxPSF', 'setMaxPSF', 'maxPricePerArea'],
  ['getDistance', 'setDistance', 'distance'],
  ['getPropertyId', 'setPropertyId', 'property_id'],
  ['getIsNewLaunchSearch', 'setIsNewLaunchSearch', 'isNewLaunchSearch'],
  ['getListingFeatures', 'setListingFeatures', 'listingFeatures'],
  ['getListedOn', 'setListedOn', 'listing_posted'],
  ['getPropertyUnitType', 'setPropertyUnitType', 'propertyUnitType'],
  ['getAgentId', 'setAgentId', 'agent_id'],
  ['getListingId', 'setListingId', 'listing_id'],
  ['getAvailability', 'setAvailability', 'availability'],
  ['getDistanceToMrt', 'setDistanceToMrt', 'distanceToMRT'],
  ['getUnitFeatures', 'setUnitFeatures', 'unitFeatures'],
  ['getFacilities', 'setFacilities', 'projectFeatures'],
  ['getCompletionYear', 'setCompletionYear', 'completionYear'],
  ['getFilterOrigin', 'setFilterOrigin', 'filterOrigin'],
  ['getRoomType', 'setRoomType', 'roomType'],
  ['getRentalType', 'setRentalType', 'rentalType'],
  ['getMaxTenants', 'setMaxTenants', 'maxTenants'],
  ['getTenantGender', 'setTenantGender', 'tenantGender'],
  ['getTenancyConditions', 'setTenancyConditions', 'tenancyConditions'],
  ['getCookingType', 'setCookingType', 'cookingType'],
] as const satisfies readonly (readonly [`get${string}`, `set${string}`, keyof CriteriaFields])[]

/**
 * A union of the rows, from which the two mapped types below take names and value types. The row
 * ['getMarket', 'setMarket', 'market'] yields `getMarket(): string | undefined` and
 * `setMarket(value?: string)`.
 */
type Accessors = (typeof accessors)[number]
type Getters = {[Row in Accessors as Row[0]]: () => CriteriaFields[Row[2]]}
/**
 * The value is optional: calling a setter with nothing clears the field.
 */
type Setters = {[Row in Accessors as Row[1]]: (value?: CriteriaFields[Row[2]]) => void}

/**
 * An empty subclass gives the accessors a prototype of their own, so plain `CriteriaFields`
 * objects don't get them. Being on a prototype, they are also not own keys, and the constructor's
 * `Object.keys` doesn't take them for fields.
 */
class FieldAccess extends CriteriaFields {}
for (const [getter, setter, field] of accessors) {
  Object.assign(FieldAccess.prototype, {
    // An ordinary method and not an arrow function, since `this` has to be the criteria it is
    // called on.
    [getter](this: CriteriaFields) {
      return this[field]
    },
    [setter]: action(setter, function (this: CriteriaFields, value: unknown) {
      // `Object.assign` writes as a normal assignment does, so MobX sees the change. The action
      // around it is named after the setter.
      Object.assign(this, {[field]: value})
    }),
  })
}

/**
 * TypeScript can't see methods added in a loop, so the cast declares them. It is sound as long as
 * types and loop read the same table: a new row needs no change here.
 */
const WithAccessors = FieldAccess as new (source?: Partial<CriteriaFields>) => CriteriaFields & Getters & Setters

/** The plain filters of a search and their accessors. */
export class BaseSearchCriteria extends WithAccessors {
  getOnlyOnZorvani() {
    return this.onlyOnZorvani
  }

  /** One row of the filter screen stands for three toggles. */
  setOnlyOnZorvani(chosen?: string[]) {
    // One action around the four writes, so reactions run after all of them and don't see the list
    // and its toggles disagree.
    runInAction(() => {
      // The list is kept as given, so `getOnlyOnZorvani` returns what was chosen.
      this.onlyOnZorvani = chosen
      // `|| undefined` turns false into an absent filter. With ['isVerifiedAgent'],
      // `isVerifiedAgent` becomes true and the other two undefined; with no list, all four fields
      // are cleared. These are the same fields that `setVerifiedListing` and its siblings write,
      // so the later call wins.
      this.isVerifiedListing = chosen?.includes('isVerifiedListing') || undefined
      this.isDiversityFriendly = chosen?.includes('isDiversityFriendly') || undefined
      this.isVerifiedAgent = chosen?.includes('isVerifiedAgent') || undefined
    })
  }
}
