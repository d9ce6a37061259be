import {readRemoteValue} from '@/core/config/readRemoteValue'
import {remoteSwitches} from '@/core/config/remoteConfig'
import {graphql, withFragments} from '@kvt/base/graphql'
import type {Listing, ListingAttributes, Price, Told} from '@kvt/listings/Listing'
import {searchResultsListingFields} from '@kvt/listings/listingFields'

export interface CodedFeature {
  code: string
  description: {enGB: string}
}

type HomeAttributes = ListingAttributes &
  Told<{
    /** Of a home in a building. */
    buildingId: number
    township: string
    landTitleType: string
    titleType: string
    isBumiLot: boolean
    builtUpDimension: string
    landAreaDimension: string
    maintenanceFee: number
    occupancy: string
    storeys: string
    unit: string
    block: string
    unexpiredLeaseYear: string
    availableDate: string
    unifiedElectricity: Told<{phase: string; supply: string}>
    lift: Told<{cargo: number; totalPassenger: number; capacity: number}>
    maxTenants: string
    tenantGender: string
    ownerStays: boolean
    cookingType: string
    petFriendly: boolean
    wifiIncluded: boolean
    utilitiesIncluded: boolean
    visitorsAllowed: boolean
    roomType: string
  }>

/** A home with all that its page tells. */
export type PropertyDetails = Omit<Listing, 'attributes' | 'prices'> &
  Told<{
    description: string
    referenceCode: string
    categoryTypeCode: string
    unitFeatures: CodedFeature[]
    buildingFacilities: CodedFeature[]
    attributes: HomeAttributes
    prices: (Price & Told<{unifiedType: string}>)[]
  }>

const DOCUMENT = withFragments(
  `query ascListing($id: String!, $shouldUseV5: Boolean) {
  listing: ascListing(id: $id, shouldUseV5: $shouldUseV5) {
    ...searchResultsListingFields
    description referenceCode categoryTypeCode
    prices { unifiedType }
    organisations { type license contact { phones { number label } } }
    unitFeatures { code description { enGB } }
    buildingFacilities { code description { enGB } }
    attributes {
      hideBuildingName buildingId township landTitleType titleType isBumiLot builtUpDimension landAreaDimension maintenanceFee occupancy storeys unit block
      unexpiredLeaseYear availableDate unifiedElectricity { phase supply } lift { cargo totalPassenger capacity }
      maxTenants tenantGender ownerStays cookingType petFriendly wifiIncluded utilitiesIncluded visitorsAllowed roomType
    }
  }
}`,
  searchResultsListingFields,
)

export async function loadProperty(id: string, signal?: AbortSignal) {
  const shouldUseV5 = await readRemoteValue(remoteSwitches.v5PlatformSearchEnabled)
  return (await graphql<{listing: PropertyDetails | null}>(DOCUMENT, {id, shouldUseV5}, signal)).listing
}
