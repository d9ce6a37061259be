import {action, runInAction} from 'mobx'
import {CriteriaFields} from './CriteriaFields'

/** Every entry gives a criteria `get<Name>()` and `set<Name>(value)` for that field. */
const accessors = {
  PropertyType: 'property_type',
  PropertyTypeCode: 'property_type_code',
  Market: 'market',
  ListingType: 'listing_type',
  NewProject: 'newProject',
  AuctionProperties: 'auctionProperties',
  CarPark: 'carPark',
  VerifiedListing: 'isVerifiedListing',
  VerifiedAgent: 'isVerifiedAgent',
  DiversityFriendly: 'isDiversityFriendly',
  RegionCode: 'region_code',
  DistrictCode: 'district_code',
  AreaCode: 'area_code',
  IncludeFeatured: 'include_featured',
  Sort: 'sort',
  Furnishing: 'furnishing',
  MinSize: 'minsize',
  MaxSize: 'maxsize',
  Baths: 'baths',
  Beds: 'beds',
  Tenure: 'tenure',
  FreeText: 'freetext',
  FreeTextPlaceholder: 'freetext_placeholder',
  Keyword: 'keyword',
  FloorLevel: 'floorLevel',
  LeaseTerm: 'lease_term',
  MinLandSize: 'minsize_land',
  MaxLandSize: 'maxsize_land',
  MinPrice: 'minprice',
  MaxPrice: 'maxprice',
  MinTop: 'mintop',
  MaxTop: 'maxtop',
  MinPSF: 'minPricePerArea',
  MaxPSF: 'maxPricePerArea',
  Distance: 'distance',
  PropertyId: 'property_id',
  IsNewLaunchSearch: 'isNewLaunchSearch',
  ListingFeatures: 'listingFeatures',
  ListedOn: 'listing_posted',
  PropertyUnitType: 'propertyUnitType',
  AgentId: 'agent_id',
  ListingId: 'listing_id',
  Availability: 'availability',
  DistanceToMrt: 'distanceToMRT',
  UnitFeatures: 'unitFeatures',
  Facilities: 'projectFeatures',
  CompletionYear: 'completionYear',
  FilterOrigin: 'filterOrigin',
  RoomType: 'roomType',
  RentalType: 'rentalType',
  MaxTenants: 'maxTenants',
  TenantGender: 'tenantGender',
  TenancyConditions: 'tenancyConditions',
  CookingType: 'cookingType',
} as const satisfies Record<string, keyof CriteriaFields>

type Accessors = typeof accessors
type Getters = {[Name in keyof Accessors as `get${Name}`]: () => CriteriaFields[Accessors[Name]]}
type Setters = {[Name in keyof Accessors as `set${Name}`]: (value?: CriteriaFields[Accessors[Name]]) => void}

class FieldAccess extends CriteriaFields {}
for (const [name, field] of Object.entries(accessors)) {
  Object.assign(FieldAccess.prototype, {
    [`get${name}`](this: CriteriaFields) {
      return this[field]
    },
    [`set${name}`]: action(`set${name}`, function (this: CriteriaFields, value: unknown) {
      Object.assign(this, {[field]: value})
    }),
  })
}

const WithAccessors = FieldAccess as new (source?: Partial<CriteriaFields>) => CriteriaFields & Getters & Setters

/** The plain filters of a search and their accessors. */
export class BaseSearchCriteria extends WithAccessors {
  getOnlyOnZorvani() {
    return this.onlyOnZorvani
  }

  /** One row of the filter screen stands for three toggles. */
  setOnlyOnZorvani(chosen?: string[]) {
    runInAction(() => {
      this.onlyOnZorvani = chosen
      this.isVerifiedListing = chosen?.includes('isVerifiedListing') || undefined
      this.isDiversityFriendly = chosen?.includes('isDiversityFriendly') || undefined
      this.isVerifiedAgent = chosen?.includes('isVerifiedAgent') || undefined
    })
  }
}
