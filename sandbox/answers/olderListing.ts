import type {Listing} from '../data/types.ts'
import type {Answering} from './answering.ts'
import {areaUnit} from './measures.ts'
import {sized} from './media.ts'
import {type V5Listing, v5Listing} from './v5Listing.ts'

const PICTURE_SIZES = ['V150', 'V550', 'V800'] as const

/** A listing as short lists carry it: homes of a project, similar homes. */
export const shortListing = (listing: Listing, answering: Answering) => shortened(v5Listing(listing, answering), answering)

function shortened(full: V5Listing, {locale}: Answering) {
  const project = full.project.metaByType.project
  const {configuration, parkingSpots, tenantEligibility, furnishing} = full.unitDetails
  const [cover] = full.media.cover
  return {
    id: full.id,
    typeCode: full.listingType.code,
    subTypeCode: full.listingType.subTypeCode,
    isCommercial: project.categoryType.code === 'C',
    localizedTitle: full.title[locale] ?? full.title.en,
    price: {value: full.price.min, pretty: full.price.formatted ?? full.price.type.text, type: {pretty: full.price.type.text}},
    location: {fullAddress: full.location.address.formatted, maskLocation: full.location.address.maskLocation},
    property: {
      typeText: project.property.subType.text,
      topYear: project.completionYear,
      tenureText: project.tenure?.text ?? null,
      newProject: project.newProject,
    },
    propertyUnit: {
      parkingSpaces: parkingSpots ?? 0,
      diversityFriendly: tenantEligibility,
      furnishingText: furnishing?.description ?? null,
    },
    sizes: {bedrooms: configuration.bedrooms, bathrooms: configuration.bathrooms, extrarooms: configuration.extrarooms},
    lcv3Fields: {auctionDate: full.dates.auction ? {date: new Date(full.dates.auction.timestamp * 1000).toISOString()} : null},
    media: {cover: cover ? {id: cover.id, caption: cover.caption, ...sized(cover.urlTemplate, ...PICTURE_SIZES)} : null},
  }
}

type Templated = {id: number; caption: string | null; urlTemplate: string}

const pictures = (list: Templated[]) => list.map(({id, caption, urlTemplate}) => ({id, caption, ...sized(urlTemplate, 'V550')}))

const videos = (list: V5Listing['media']['listingVideos']) =>
  list.map(({id, embedHtml, url, type, thumbnailUrl}) => ({
    id,
    embed_html: embedHtml,
    file: url,
    type,
    thumb: sized(thumbnailUrl, 'V550').V550,
    isCover: false,
  }))

/** A listing of the older services. What no reader fixes has the name that the app itself gives it. */
export function v1Listing(listing: Listing, answering: Answering, isShortlisted = false) {
  const full = v5Listing(listing, answering)
  const short = shortened(full, answering)
  const project = full.project.metaByType.project
  const agent = full.lister.metaByType.agent
  const {address, point, levels, hdbEstate, street} = full.location
  const [region, district, area] = levels
  const {dimensions, features, furnishing, floorLevel, hdbType, titleType, direction} = full.unitDetails
  const reference = listing.landArea && !listing.floorArea ? 'landArea' : 'floorArea'
  const perArea = (list: typeof full.price.perArea.floor) => list.map(({uom, min, text}) => ({unit: uom, value: String(min), text}))
  const sizes = (list: typeof dimensions.floor.size) => list.map(({uom, value, formatted}) => ({unit: uom, value, text: formatted}))
  return {
    ...short,
    statusCode: full.statusCode,
    bedsCount: full.unitDetails.configuration.bedrooms?.value,
    bedsText: full.unitDetails.configuration.bedrooms?.text,
    bathsCount: full.unitDetails.configuration.bathrooms?.value,
    typeText: full.listingType.text,
    localizedHeadline: full.headlines[0].text,
    localizedDescription: full.descriptions[0].text,
    url: full.urls.listing.desktop,
    mobileUrl: full.urls.listing.mobile,
    price: {...short.price, currency: full.price.currency, pricePerArea: {reference}},
    pricePerArea: {floorArea: perArea(full.price.perArea.floor), landArea: perArea(full.price.perArea.land)},
    sizes: {...short.sizes, floorArea: sizes(dimensions.floor.size), landArea: sizes(dimensions.land.size)},
    areaUnit: areaUnit(listing.market),
    propertyId: project.legacyId,
    projectId: project.projectId,
    propertyName: project.name,
    propertyTypeGroup: project.property.type.code,
    propertyTypeCode: project.property.subType.code,
    propertyTypeText: project.property.subType.text,
    propertyDeveloper: project.developer,
    propertyTenure: project.tenure?.text ?? null,
    propertyTenureCode: project.tenure?.code ?? null,
    propertyTopYear: project.completionYear,
    propertyTopMonth: project.completionMonth,
    totalUnits: project.totalUnits,
    propertyAmenities: project.facilities,
    propertyFeatures: features,
    location: {...short.location, latitude: point.lat, longitude: point.lon},
    fullAddress: address.formatted,
    projectLogo: full.media.projectLogos.map(({urlTemplate}) => sized(urlTemplate, 'V150').V150)[0],
    postalCode: address.postalCode,
    block: address.block,
    unit: address.unit,
    floor: address.floor === null ? null : Number(address.floor),
    maskUnit: address.maskUnit,
    streetName1: street,
    latitude: point.lat,
    longitude: point.lon,
    regionCode: region?.id,
    regionText: region?.value,
    districtCode: district?.id,
    districtText: district?.value,
    areaCode: area?.id,
    areaText: area?.value,
    hdbEstateCode: hdbEstate?.code,
    hdbEstateText: hdbEstate?.text,
    furnishingCode: furnishing?.code,
    furnishingText: furnishing?.description,
    floorLevelCode: floorLevel?.code,
    floorLevelText: floorLevel?.description,
    hdbTypeCode: hdbType?.code,
    titleType: titleType?.code,
    directionCode: direction?.code,
    lastPosted: full.dates.lastPosted.timestamp,
    firstPosted: full.dates.firstPosted.timestamp,
    availability: full.dates.available?.timestamp ?? null,
    auctionTimestamp: full.dates.auction?.timestamp ?? null,
    isVerified: full.verification.isVerified,
    pointOfInterest: full.pointOfInterest,
    _user: {shortlisted: isShortlisted},
    agent: {
      id: agent.id,
      name: agent.name,
      mobile: agent.contacts[0].value,
      lineId: agent.contacts.find(({type}) => type === 'lineId')?.value,
      showProfile: agent.showProfile,
      licenseNumber: agent.license,
      alternativeCeaRegistrationNo: agent.alternativeLicense,
      badges: agent.badges,
      isVerified: agent.isVerified,
      entitlements: agent.entitlements,
      account: agent.account,
    },
    agency: full.organization && {
      id: full.organization.id,
      name: full.organization.name,
      ceaLicenseNumber: full.organization.license,
      licenseId: full.organization.licenseId,
    },
    media: {
      ...short.media,
      listing: pictures(full.media.listingImages),
      property: pictures(full.media.project),
      propertyFloorplans: pictures(full.media.projectFloorPlans),
      listingFloorplans: pictures(full.media.listingFloorPlans),
      coverVideo: null,
      listingVideos: videos(full.media.listingVideos),
      listingHeroVideo: videos(full.media.listingHeroVideos),
      listingVirtualTours: full.media.listingVirtualTours.map(({id, embedHtml, generatedBy}) => ({id, embed_html: embedHtml, generatedBy})),
      unitTypes: {listing: [], property: []},
      agent: sized(full.media.agent[0].urlTemplate, 'V120B').V120B,
      agentLogo: full.media.agencyLogos.map(({urlTemplate}) => sized(urlTemplate, 'V120')),
      developerLogo: full.media.developerLogos.map(({urlTemplate}) => sized(urlTemplate, 'V120')),
    },
    unitTypes: full.unitTypes.map(unit => ({
      id: unit.id,
      unitTypeId: unit.unitTypeId,
      statusCode: unit.statusCode,
      localizedHeadline: unit.headlines[answering.locale],
      name: unit.name,
      priceType: {code: unit.priceType.code, description: unit.priceType.text},
      minPrice: unit.minPrice,
      maxPrice: unit.maxPrice,
      bedroom: unit.configuration.bedrooms.value,
      bathroom: unit.configuration.bathrooms.value,
      minFloorArea: [{text: unit.dimensions.floor[0].min.formatted}],
      maxFloorArea: [{text: unit.dimensions.floor[0].max.formatted}],
      minPricePerArea: unit.minPricePerArea,
      maxPricePerArea: unit.maxPricePerArea,
      amenities: unit.features,
      propertyType: {code: unit.property.subType.code, description: unit.property.subType.text},
    })),
  }
}
