import {graphql, withFragments} from '@kvt/base/graphql'
import type {Listing, ListingAttributes, Media, Told} from '@kvt/listings/Listing'
import {mediaFields} from '@kvt/listings/listingFields'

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

export type ProjectArticle = Told<{title: string; snippet: string; url: string; cover: Pick<Media, 'url'>}>

/** A developer's project, with all that its page tells. Texts that people wrote at length are HTML. */
export type Project = Omit<Listing, 'attributes'> &
  Told<{
    description: string
    /** The project's own, as hex text. */
    color: string
    referenceCode: string
    attributes: ProjectAttributes
    banner: Told<{title: string; imageUrl: string; link: string}>
    review: ProjectArticle
    features: Told<{title: string; description: string; media: Media}>[]
    /** Those of our editors that tell of it. */
    articles: ProjectArticle[]
    properties: ChildProperty[]
  }>

// The service has a type of its own for projects, on which the fields of cards can't be spread. The listing has to stand first: an answer with errors
// counts unless its first member is missing, and a page can do without articles.
const DOCUMENT = withFragments(
  `query getListingDetails($id: String!) {
  listing(id: $id) {
    id channels shareLink title subtitle tier propertyType color description updatedAt featureDescription referenceCode
    prices { type currency label symbol min max }
    greatDeal { dealStartDate dealEndDate dealTypes { valueCode description displayOrder } title remarks status }
    cover { ...mediaFields } medias { ...mediaFields } youtubeIds floorPlanImages { ...mediaFields } logo { ...mediaFields }
    address { formattedAddress lat lng hideMarker }
    multilanguagePlace { enGB { level1 level2 level3 } }
    review { title snippet url cover { ...mediaFields } }
    banner { title imageUrl link }
    features { title description media { ...mediaFields } }
    listers { id type name license image { ...mediaFields } }
    organisations { id type name logo { ...mediaFields } color contact { phones { number label } } }
    attributes {
      bedroom bathroom landArea builtUp carPark furnishing landTitleType tenure facingDirection unitType promotion highlight sizeUnit
      minimumPricePerSizeUnit maximumPricePerSizeUnit maintenanceFeeByPsf completionDate completionStatus projectStage bumiDiscount totalUnits
      availableUnits downloadUrl threeDUrl image360s { roomType url } hideBuildingName
      projectLicense projectLicenseValidity projectAdvertisingPermit projectAdvertisingPermitValidity projectApprovalAuthorityBuildingPlan
      projectBuildingReferenceNo projectLandEncumbrance
    }
    properties {
      id channels title unitTypeCategory propertyType description
      prices { type currency label symbol min max }
      medias { ...mediaFields } floorPlanImages { ...mediaFields }
      attributes { bedroom bathroom carPark landArea builtUp sizeUnit internet electricity phoneLine }
    }
  }
  articles(category: "primary-pdp", projectId: $id) { items { title snippet url cover { url } } }
}`,
  mediaFields,
)

interface Answer {
  listing: Project | null
  articles?: {items?: ProjectArticle[] | null} | null
}

export async function loadProject(id: string, signal?: AbortSignal): Promise<Project | null> {
  const {listing, articles} = await graphql<Answer>(DOCUMENT, {id}, signal)
  return listing && {...listing, articles: articles?.items}
}
