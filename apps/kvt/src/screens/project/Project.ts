import {graphql, withFragments} from '@kvt/base/graphql'
import type {Listing, ListingAttributes, Media, Price, Told} from '@kvt/listings/Listing'
import {searchResultsListingFields} from '@kvt/listings/listingFields'

type ProjectAttributes = ListingAttributes &
  Told<{
    landTitleType: string
    completionStatus: string
    availableUnits: string
    maintenanceFeeByPsf: string
    bumiDiscount: string
    promotion: string
    highlight: string
    projectLicense: string
    projectLicenseValidity: string
    projectAdvertisingPermit: string
    projectAdvertisingPermitValidity: string
    projectApprovalAuthorityBuildingPlan: string
    projectBuildingReferenceNo: string
    projectLandEncumbrance: string
  }>

/** Homes of one type within a project. */
export type ChildProperty = Listing &
  Told<{
    description: string
    unitTypeCategory: string
    attributes: ListingAttributes & Told<{internet: string; electricity: string; phoneLine: string}>
  }>

export type ProjectArticle = Told<{title: string; snippet: string; url: string; cover: Media}>

/** A developer's project, with all that its page tells. Texts that people wrote at length are HTML. */
export type Project = Omit<Listing, 'attributes' | 'prices'> &
  Told<{
    description: string
    /** The project's own, as hex text. */
    color: string
    referenceCode: string
    attributes: ProjectAttributes
    prices: (Price & Told<{minPricePerSizeUnitByBuiltUp: number; maxPricePerSizeUnitByBuiltUp: number}>)[]
    banner: Told<{title: string; imageUrl: string; link: string}>
    review: ProjectArticle
    features: Told<{title: string; description: string; media: Media}>[]
    /** Those of our editors that tell of it. */
    articles: ProjectArticle[]
    properties: ChildProperty[]
  }>

const DOCUMENT = withFragments(
  `query getListingDetails($id: String!) {
  listing(id: $id) {
    ...searchResultsListingFields
    description color referenceCode
    prices { minPricePerSizeUnitByBuiltUp maxPricePerSizeUnitByBuiltUp }
    greatDeal { dealStartDate dealEndDate dealTypes { valueCode description displayOrder } title remarks status }
    review { title snippet url cover { ...mediaFields } }
    banner { title imageUrl link }
    features { title description media { ...mediaFields } }
    organisations { type contact { phones { number label } } }
    attributes {
      hideBuildingName landTitleType completionStatus availableUnits maintenanceFeeByPsf bumiDiscount promotion highlight downloadUrl
      projectLicense projectLicenseValidity projectAdvertisingPermit projectAdvertisingPermitValidity projectApprovalAuthorityBuildingPlan
      projectBuildingReferenceNo projectLandEncumbrance
    }
    properties {
      id channels title unitTypeCategory propertyType description
      prices { type currency label symbol min max }
      medias { ...mediaFields } floorPlanImages { ...mediaFields }
      attributes { bedroom bathroom carPark landArea builtUp sizeUnit sizeUnitLandArea internet electricity phoneLine }
    }
  }
  articles(category: "primary-pdp", projectId: $id) { items { title snippet url cover { ...mediaFields } } }
}`,
  searchResultsListingFields,
)

interface Answer {
  listing: Project | null
  articles?: {items?: ProjectArticle[] | null} | null
}

export async function loadProject(id: string, signal?: AbortSignal): Promise<Project | null> {
  const {listing, articles} = await graphql<Answer>(DOCUMENT, {id}, signal)
  return listing && {...listing, articles: articles?.items}
}
