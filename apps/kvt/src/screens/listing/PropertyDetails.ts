import {readRemoteValue} from '@/core/config/readRemoteValue'
import {remoteSwitches} from '@/core/config/remoteConfig'
import {graphql, withFragments} from '@kvt/base/graphql'
import type {Listing, ListingAttributes, Price, Told} from '@kvt/listings/Listing'
import {mediaFields} from '@kvt/listings/listingFields'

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
    ownerStays: boolean
    cookingType: string
    petFriendly: boolean
    wifiIncluded: boolean
    utilitiesIncluded: boolean
    visitorsAllowed: boolean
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

/** Only newer services know the facts of rooms and lifts. Written out, because `ascListing` may lack fields that cards ask for. */
const DOCUMENT = (shouldUseV5: boolean) =>
  withFragments(
    `query ascListing($id: String!, $shouldUseV5: Boolean) {
  listing: ascListing(id: $id, shouldUseV5: $shouldUseV5) {
    id channels shareLink locationTitle title subtitle tier categoryTypeCode propertyType description updatedAt featureDescription referenceCode
    prices { type currency label symbol min max ${shouldUseV5 ? 'unifiedType' : ''} }
    cover { ...mediaFields } medias { ...mediaFields } youtubeIds floorPlanImages { ...mediaFields }
    address { formattedAddress lat lng hideMarker locality }
    unitFeatures { code description { enGB } }
    buildingFacilities { code description { enGB } }
    transacted multilanguagePlace { enGB { level1 level2 level3 } } isLiveTourAvailable
    attributes {
      auctionDate bathroom bedroom extraroom landArea carPark builtUp furnishing maintenanceFee landTitleType tenure availableDate pricePSF
      facingDirection unitType occupancy titleType sizeUnit sizeUnitLandArea threeDUrl image360s { roomType url } floors hideBuildingName
      unexpiredLeaseYear landAreaDimension builtUpDimension pricePerSizeUnitBuiltUp pricePerSizeUnitLandArea storeys unit block buildingId
      township isBumiLot
      ${
        shouldUseV5
          ? `unifiedElectricity { phase supply } lift { cargo totalPassenger capacity } maxTenants tenantGender ownerStays cookingType
      petFriendly wifiIncluded utilitiesIncluded visitorsAllowed roomType`
          : ''
      }
    }
    listers { id type name license image { ...mediaFields } contact { phones { number label via } } }
    organisations { id type name license color logo { ...mediaFields } contact { phones { number label } } }
  }
}`,
    mediaFields,
  )

export async function loadProperty(id: string, signal?: AbortSignal) {
  const shouldUseV5 = await readRemoteValue(remoteSwitches.v5PlatformSearchEnabled)
  return (await graphql<{listing: PropertyDetails | null}>(DOCUMENT(shouldUseV5), {id, shouldUseV5}, signal)).listing
}
