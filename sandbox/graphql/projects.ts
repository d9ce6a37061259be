/*
 * Answers the `listing` query for one Malaysian home and, when that home is a developer's project,
 * widens the plain listing record into a project page. `listing` finds the home in the asker's
 * world, has `listingRecord` build the common part and then lays the project's own fields over it.
 * The types of home on offer go through `unitRecord` one by one and end up under `properties`.
 * Brochure, banner, licence numbers and discount are worked out from the project's id, so a
 * project shows the same ones on each request. The schema in `projects` has to name a field before
 * a client can ask for it.
 */
import {MediaViewTypeSlug} from '../../core/market-data/codes.ts'
import {template} from '../answers/media.ts'
import type {Listing, UnitType} from '../data/types.ts'
import {type Asker, ServiceRefusal} from './Asker.ts'
import {listingRecord, mediaOf, spanned} from './listingRecord.ts'
import {parkingOf, pricesPerArea, typesOnOffer} from './offer.ts'
import type {Topic} from './Topic.ts'

/** Homes of one type in a project, as a listing within it. */
function unitRecord(home: Listing, unit: UnitType, propertyType: string, {call: {answering}}: Asker) {
  // This `id` is the listing's, not the unit's. Pictures are filed under the listing, so all types
  // of home within a project draw on the same set, while the unit's own id goes out in the record
  // below.
  const {id, priceOnRequest} = home
  // Takes the name alone, so it can be handed straight to `map`, which also passes an index that
  // is ignored here.
  const picture = (name: string) => mediaOf(template(answering.origin, id, name))
  // A price is withheld if the whole listing is on request or if this unit has `prices` set at
  // all, whatever they hold. Both bounds then go out as 0 instead of being left out, so a reader
  // of the record has to take 0 to 0 as "ask", not as free. Otherwise the unit's own lowest and
  // highest price are told.
  const asksFor = priceOnRequest || unit.prices !== undefined
  // Three bedrooms are the dividing line throughout: `< 3` and `> 2` split whole numbers at the
  // same point and have to move together. A unit with 2 bedrooms gets "Up to 2 bedrooms", the
  // picture `floorplan-2` and a single-phase supply; one with 3 gets "3 bedrooms and more",
  // `floorplan-3` and 3-phase. Counts are turned into text because `UnitAttributes` declares them
  // as `String`.
  return {
    id: String(unit.id),
    channels: ['new'],
    title: `Type ${unit.name}`,
    unitTypeCategory: unit.bedrooms < 3 ? 'Up to 2 bedrooms' : '3 bedrooms and more',
    propertyType,
    prices: [{type: 'new', currency: 'MYR', ...(asksFor ? {min: 0, max: 0} : {min: unit.minPrice, max: unit.maxPrice})}],
    cover: picture('living-3'),
    medias: ['living-3', 'kitchen-4', 'bedroom-6'].map(picture),
    floorPlanImages: [picture(`floorplan-${unit.bedrooms}`)],
    description: `<p>${unit.bedrooms > 2 ? 'Bedrooms on both sides of the living room' : 'Living room with a full-height window'}, a yard behind the kitchen.</p>`,
    attributes: {
      bedroom: String(unit.bedrooms),
      bathroom: String(unit.bathrooms),
      carPark: String(parkingOf(unit)),
      builtUp: spanned(unit.minArea, [unit.maxArea]),
      sizeUnit: 'SQUARE_FEET',
      internet: 'Fibre to the home',
      electricity: unit.bedrooms > 2 ? '3-phase' : 'Single-phase',
    },
  }
}

function listing({id}: {id: string}, asker: Asker) {
  const home = asker.world.listing(Number(id))
  // One test covers two cases: a home that isn't found has no market, and a home of another
  // country has a different one. Both are refused alike, and below this line `home` is known to be
  // a Malaysian listing.
  if (home?.market !== 'my') throw new ServiceRefusal(404, 'Listing not found')
  const record = listingRecord(home, asker)
  // Ordinary listings are answered with the common record as it is. The project fields it lacks
  // come out as null, which the schema permits because none of the fields of `Project` is marked
  // as required.
  if (home.subType !== 'PROJ') return record
  const {origin} = asker.call.answering
  const {project} = home
  // Without facilities nothing is joined, and the `&&` at `featureDescription` then keeps an empty
  // `<ul>` from being sent.
  const facilities = record.buildingFacilities.map(({description}) => `<li>${description.enGB}</li>`).join('')
  // Only the first price is carried over: the project's `prices` is replaced by a list of this one
  // entry, with the prices per area added to it.
  const [basis] = record.prices
  // Follows the same convention as the units: where the price is on request, both ends are 0, so
  // that the price can't be worked out from the area.
  const [lowest, highest] = home.priceOnRequest ? [0, 0] : pricesPerArea(home)
  // The developer of every third has printed nothing yet.
  const hasBrochure = project.id % 3 !== 0
  // The common record is spread first so that the fields after it win; moved further down, it
  // would undo them. The same holds for `attributes`. For project 12 the id gives no brochure (12
  // % 3 is 0), hence no review and no download, but a banner (12 % 4 is 0), a discount of 0% and
  // licence number 14012. With 250 units, 100 are available. A description of two paragraphs
  // parted by a blank line becomes two `<p>` elements. `image360s` holds bare addresses here,
  // while the attributes keep the whole objects.
  return {
    ...record,
    color: record.organisations[0]?.color,
    description: record.description
      .split('\n\n')
      .map(text => `<p>${text}</p>`)
      .join(''),
    featureDescription: facilities && `<ul>${facilities}</ul>`,
    prices: [{...basis, minPricePerSizeUnitByBuiltUp: lowest, maxPricePerSizeUnitByBuiltUp: highest}],
    image360s: record.attributes.image360s.map(({url}) => url),
    organisations: record.organisations.map(organisation => ({
      ...organisation,
      website: `https://${organisation.id}.example`,
      children: [],
    })),
    review: hasBrochure
      ? {
          title: `${project.name.en}: what you get for the money`,
          snippet: 'We walked through the show flat, timed the way to the station and compared the prices next door.',
          url: `${origin}/pages/en-MY/property-guides?from=review`,
          cover: mediaOf(template(origin, home.id, 'living-3')),
          listing: {id: record.id},
        }
      : null,
    banner:
      project.id % 4 === 0
        ? {
            title: `Open house at ${project.name.en}`,
            imageUrl: template(origin, home.id, 'view-1').replace(MediaViewTypeSlug, '1050x350'),
            link: `${origin}/pages/en-MY/property-guides?from=banner`,
          }
        : null,
    features: [
      {
        title: 'A garden on the roof',
        description: 'Herbs, shade and a long table, for everybody who lives here.',
        media: mediaOf(template(origin, home.id, 'garden-1')),
      },
      {
        title: 'A way to the station',
        description: 'Covered all along, so that you arrive dry.',
        media: mediaOf(template(origin, home.id, 'tower-2')),
      },
    ],
    attributes: {
      ...record.attributes,
      landTitleType: project.commercial ? 'Commercial' : 'Residential',
      completionStatus: 'Under construction',
      availableUnits: project.units && String(Math.round(project.units * 0.4)),
      maintenanceFeeByPsf: '0.36',
      bumiDiscount: project.id % 2 ? '7%' : '0%',
      promotion: '<p>Free legal fees on the loan agreement.</p><ul><li>Booking from RM 1,000</li><li>No progressive interest</li></ul>',
      highlight: `<p><b>${project.floors} floors</b>, with the shared rooms on top.</p>`,
      downloadUrl: hasBrochure ? `${origin}/documents/report.pdf?project=${project.id}` : undefined,
      projectLicense: `${14000 + (project.id % 900)}-1/06-2027/0553(L)`,
      projectLicenseValidity: '30 June 2027',
      projectAdvertisingPermit: `${14000 + (project.id % 900)}-1/06-2027/0553(P)`,
      projectAdvertisingPermitValidity: '30 June 2027',
      projectApprovalAuthorityBuildingPlan: `${record.multilanguagePlace.enGB.level2} Council`,
      projectBuildingReferenceNo: `BP/${project.id}/2025`,
    },
    properties: typesOnOffer(home).map(unit => unitRecord(home, unit, record.propertyType, asker)),
  }
}

/** A developer's project with its types of home: a record of its own, which tells other things than a listing does. */
export const projects: Topic = {
  types: `
    type ProjectPrice {
      type: String, currency: String, label: String, symbol: String, min: Float, max: Float
      minPricePerSizeUnitByBuiltUp: Float, maxPricePerSizeUnitByBuiltUp: Float
    }
    type UnitPrice { type: String, currency: String, label: String, symbol: String, min: Float, max: Float }
    type DealOnPage {
      dealStartDate: String, dealEndDate: String, dealTypes: [DealType], title: String, remarks: String, status: String
    }
    type ProjectAddress { formattedAddress: String, lat: Float, lng: Float, hideMarker: Boolean }
    type ReviewedListing { id: ID }
    type Review { title: String, snippet: String, url: String, cover: Media, listing: ReviewedListing }
    type ProjectAttributes {
      bedroom: String, bathroom: String, landArea: String, builtUp: String, carPark: String, furnishing: String, floorZone: String
      buildingAge: String, maintenanceFee: Amount, maintenanceFeeByPsf: Amount, layout: String, landTitleType: String, tenure: String
      availableDate: String, aircond: String, pricePSF: Amount, pricePerSizeUnit: Amount, minimumPricePerSizeUnit: Amount
      maximumPricePerSizeUnit: Amount, facingDirection: String, unitType: String, occupancy: String, titleType: String, promotion: String
      highlight: String, sizeUnit: String, completionDate: String, completionStatus: String, projectStage: String, bumiDiscount: String
      totalUnits: String, availableUnits: String, downloadUrl: String, threeDUrl: String, image360: String, image360s: [Image360]
      projectLicense: String, projectLicenseValidity: String, projectAdvertisingPermit: String, projectAdvertisingPermitValidity: String
      projectBuildingReferenceNo: String, projectApprovalAuthorityBuildingPlan: String, projectLandEncumbrance: String
      electricity: String, certificate: String, propertyCondition: String, phoneLine: String, maidRooms: String, maidBathroom: String
      hideBuildingName: Boolean
    }
    type UnitAttributes {
      bedroom: String, bathroom: String, landArea: String, builtUp: String, carPark: String, furnishing: String, floorZone: String
      buildingAge: String, maintenanceFee: Amount, layout: String, landTitleType: String, tenure: String, availableDate: String
      aircond: String, pricePSF: Amount, pricePerSizeUnit: Amount, minimumPricePerSizeUnit: Amount, maximumPricePerSizeUnit: Amount
      facingDirection: String, unitType: String, occupancy: String, titleType: String, promotion: String, highlight: String
      sizeUnit: String, completionDate: String, completionStatus: String, projectStage: String, bumiDiscount: String, totalUnits: String
      availableUnits: String, downloadUrl: String, youtubeId: String, threeDUrl: String, image360: String, projectLicense: String
      projectLicenseValidity: String, projectAdvertisingPermit: String, projectAdvertisingPermitValidity: String
      projectBuildingReferenceNo: String, projectApprovalAuthorityBuildingPlan: String, projectLandEncumbrance: String, internet: String
      electricity: String, certificate: String, propertyCondition: String, phoneLine: String, maidRooms: String, maidBathroom: String
    }
    type RelatedCompany { id: ID, name: String }
    type ProjectOrganisation {
      id: ID, type: String, name: String, email: String, license: String, website: String, description: String, logo: Media
      color: String, contact: OfficeReach, image: Media, root: RelatedCompany, children: [RelatedCompany]
    }
    type ProjectLister {
      id: ID, type: String, name: String, jobTitle: String, license: String, website: String, description: String, image: Media
    }
    type Banner { title: String, imageUrl: String, link: String }
    type ProjectFeature { title: String, description: String, media: Media }
    type ProjectUnit {
      unitTypeCategory: String, channels: [String], id: ID, shareLink: String, title: String, subtitle: String, propertyType: String
      color: String, prices: [UnitPrice], cover: Media, medias: [Media], floorPlanImages: [Media], description: String
      address: ProjectAddress, attributes: UnitAttributes
    }
    type Project {
      id: ID, channels: [String], shareLink: String, title: String, subtitle: String, tier: Int, propertyType: String, color: String
      prices: [ProjectPrice], greatDeal: DealOnPage, cover: Media, medias: [Media], youtubeIds: [String], floorPlanImages: [Media]
      image360s: [String], logo: Media, description: String, updatedAt: String, address: ProjectAddress, featureDescription: String
      referenceCode: String, multilanguagePlace: ListingPlace, review: Review, attributes: ProjectAttributes
      organisations: [ProjectOrganisation], listers: [ProjectLister], banner: Banner, features: [ProjectFeature], properties: [ProjectUnit]
    }
    extend type Query { listing(id: String!): Project }
  `,
  answers: {listing},
}
