import {MediaViewTypeSlug} from '../../core/market-data/codes.ts'
import {template} from '../answers/media.ts'
import type {Listing, UnitType} from '../data/types.ts'
import {type Asker, ServiceRefusal} from './Asker.ts'
import {listingRecord, mediaOf, phonesOf, spanned} from './listingRecord.ts'
import {parkingOf, pricesPerArea, typesOnOffer} from './offer.ts'
import type {Topic} from './Topic.ts'

/** Homes of one type in a project, as a listing within it. */
function unitRecord(home: Listing, unit: UnitType, propertyType: string, {call: {answering}}: Asker) {
  const {id, priceOnRequest} = home
  const picture = (name: string) => mediaOf(template(answering.origin, id, name))
  const asksFor = priceOnRequest || unit.prices !== undefined
  return {
    id: String(unit.id),
    channels: ['new'],
    title: `Type ${unit.name}`,
    unitTypeCategory: unit.bedrooms < 3 ? 'Up to 2 bedrooms' : '3 bedrooms and more',
    propertyType,
    prices: [{type: 'new', currency: 'MYR', ...(asksFor ? {min: 0, max: 0} : {min: unit.minPrice, max: unit.maxPrice})}],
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
  if (home?.market !== 'my') throw new ServiceRefusal(404, 'Listing not found')
  const record = listingRecord(home, asker)
  if (home.subType !== 'PROJ') return record
  const {origin} = asker.call.answering
  const {project} = home
  const facilities = record.buildingFacilities.map(({description}) => `<li>${description.enGB}</li>`).join('')
  const [basis] = record.prices
  const [lowest, highest] = home.priceOnRequest ? [0, 0] : pricesPerArea(home)
  // The developer of every third has printed nothing yet.
  const hasBrochure = project.id % 3 !== 0
  return {
    ...record,
    color: record.organisations[0]?.color,
    description: record.description
      .split('\n\n')
      .map(text => `<p>${text}</p>`)
      .join(''),
    featureDescription: facilities && `<ul>${facilities}</ul>`,
    prices: [{...basis, minPricePerSizeUnitByBuiltUp: lowest, maxPricePerSizeUnitByBuiltUp: highest}],
    organisations: record.organisations.map(organisation => ({...organisation, contact: {phones: phonesOf(home.agent), emails: []}})),
    review: hasBrochure
      ? {
          title: `${project.name.en}: what you get for the money`,
          snippet: 'We walked through the show flat, timed the way to the station and compared the prices next door.',
          url: `${origin}/pages/en-MY/property-guides?from=review`,
          cover: mediaOf(template(origin, home.id, 'living-3')),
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

/** A developer's project with its types of home. */
export const projects: Topic = {
  types: `
    type Review { title: String, snippet: String, url: String, cover: Media }
    type DealType { valueCode: String, description: String, displayOrder: Int }
    extend type GreatDeal {
      dealStartDate: String, dealEndDate: String, dealTypes: [DealType], title: String, remarks: String, status: String
    }
    extend type ListingAttributes {
      completionStatus: String, availableUnits: String, maintenanceFeeByPsf: String, downloadUrl: String, internet: String
      projectLicense: String, projectLicenseValidity: String, projectAdvertisingPermit: String, projectAdvertisingPermitValidity: String
      projectBuildingReferenceNo: String, projectApprovalAuthorityBuildingPlan: String, projectLandEncumbrance: String
    }
    type Banner { title: String, imageUrl: String, link: String }
    type ProjectFeature { title: String, description: String, media: Media }
    extend type Listing { color: String, review: Review, features: [ProjectFeature], banner: Banner, properties: [Listing], unitTypeCategory: String }
    extend type Query { listing(id: String!): Listing }
  `,
  answers: {listing},
}
