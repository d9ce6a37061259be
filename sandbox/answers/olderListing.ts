/*
 * Reshapes a listing from its v5 form into the records of older services. The short, highlighted
 * and full v1 shapes all start from v5Listing and share named and facts, so a fact has one source
 * however it is laid out. Picture addresses arrive with an open size, and sized fills it in on the
 * way out. Which layout a v1 record gets, and whether a kept home is told in the v1 or the v5
 * form, follows from the listing's id, so the same listing looks the same each time.
 */
import type {Listing} from '../data/types.ts'
import type {Answering} from './answering.ts'
import {sized} from './media.ts'
import {factsOf, type V5Listing, v5Listing, v5Result} from './v5Listing.ts'

/** A listing as short lists carry it, with its picture in one size: homes of a project, similar homes. */
export function shortListing(listing: Listing, answering: Answering, size: 'V150' | 'V550') {
  // Everything below reads from this form rather than from the raw listing, which keeps prices and
  // texts the same in long and short records.
  const full = v5Listing(listing, answering)
  // Undefined for a listing without pictures; the record then says null for its cover instead of
  // failing on the address.
  const [cover] = full.media.cover
  return {
    ...named(full, answering),
    ...facts(full),
    price: {pretty: full.price.formatted ?? full.price.type.text},
    media: {cover: cover ? sized(cover.urlTemplate, size) : null},
  }
}

/** A listing that an agent shows first. Its rooms are told by their numbers alone. */
export function highlightedListing(listing: Listing, answering: Answering) {
  // The rest is named facts and hides the function of that name inside this one. Only sizes is
  // used from it, so the other fields of the short record don't reach the answer.
  const {id, localizedTitle, location, property, price, media, ...facts} = shortListing(listing, answering, 'V550')
  const {bedrooms} = facts.sizes
  // Bedrooms lose their text, while bathrooms and extrarooms pass through as they are. A listing
  // without bedrooms keeps the empty value.
  const sizes = {...facts.sizes, bedrooms: bedrooms && {value: bedrooms.value}}
  return {id, name: localizedTitle, fullAddress: location.fullAddress, typeText: property.typeText, price, sizes, media}
}

/**
 * A title missing in the reader's language falls back to the English one.
 */
const named = ({id, title, listingType, project}: V5Listing, {locale}: Answering) => ({
  id,
  typeCode: listingType.code,
  subTypeCode: listingType.subTypeCode,
  isCommercial: factsOf(project).categoryType.code === 'C',
  localizedTitle: title[locale] ?? title.en,
})

/**
 * Made once and reused, as building a formatter costs far more than using it. No time zone is
 * given, so the day follows the zone of the machine that runs this.
 */
const dayText = new Intl.DateTimeFormat('en-GB', {day: 'numeric', month: 'short', year: 'numeric'})

/**
 * The grouped layout, used as it is by short records and by some v1 records. Absent tenure and
 * furnishing become null and absent parking becomes 0, while rooms are passed on untouched. The
 * auction date needs milliseconds, hence the factor of 1000.
 */
function facts({project, unitDetails, location, dates}: V5Listing) {
  const {property, completionYear, tenure} = factsOf(project)
  const {bedrooms, bathrooms, extrarooms} = unitDetails.configuration
  return {
    location: {fullAddress: location.address.formatted},
    property: {typeText: property.subType.text, topYear: completionYear, tenureText: tenure?.text ?? null},
    propertyUnit: {
      parkingSpaces: unitDetails.parkingSpots ?? 0,
      diversityFriendly: unitDetails.tenantEligibility,
      furnishingText: unitDetails.furnishing?.description ?? null,
    },
    sizes: {bedrooms, bathrooms, extrarooms},
    lcv3Fields: {auctionDate: dates.auction && {date: dayText.format(dates.auction.timestamp * 1000)}},
  }
}

/** The same facts without their groups, as some records of the older services have them. */
function ungroupedFacts(full: V5Listing) {
  // Derived from the grouped layout, so the two can differ in names but not in values.
  const {location, property, propertyUnit, sizes} = facts(full)
  // Missing rooms come out undefined, which JSON leaves out. The auction is read from the full
  // listing again, because facts has already turned its time into text.
  return {
    fullAddress: location.fullAddress,
    propertyTypeText: property.typeText,
    propertyTopYear: property.topYear,
    propertyTenure: property.tenureText,
    parkingSpaces: propertyUnit.parkingSpaces,
    isDiversityFriendly: propertyUnit.diversityFriendly,
    furnishingText: propertyUnit.furnishingText,
    bedsCount: sizes.bedrooms?.value,
    bedsText: sizes.bedrooms?.text,
    bathsCount: sizes.bathrooms?.value,
    extraBedCount: sizes.extrarooms?.value,
    auctionTimestamp: full.dates.auction?.timestamp ?? null,
  }
}

/**
 * The least that pictures needs; richer records fit as well, and their other fields are not
 * copied.
 */
type Templated = {id: number; caption: string | null; urlTemplate: string}

/**
 * The address ends up under the size word itself, as in id, caption and V550, next to the other
 * fields and not in a group.
 */
const pictures = (list: Templated[]) => list.map(({id, caption, urlTemplate}) => ({id, caption, ...sized(urlTemplate, 'V550')}))

/**
 * Renames the fields for the older services: url becomes file, embedHtml becomes embed_html and
 * converted becomes convertedVideoUrls. The thumbnail is a bare address here, unlike a picture,
 * which keeps its size word as a key.
 */
const videos = (list: V5Listing['media']['listingVideos']) =>
  list.map(({id, caption, embedHtml, url, type, thumbnailUrl, isCover, isConverted, converted, generatedBy}) => ({
    id,
    caption,
    embed_html: embedHtml,
    file: url,
    type,
    isConverted,
    convertedVideoUrls: converted,
    thumb: sized(thumbnailUrl, 'V550').V550,
    isCover,
    generatedBy,
  }))

/** A listing of the older services. Some records have their facts in groups, others side by side. */
export function v1Listing(listing: Listing, answering: Answering, isShortlisted = false) {
  const full = v5Listing(listing, answering)
  const project = factsOf(full.project)
  // The agent block is copied field by field further down, so a new field in the lister doesn't
  // show up in v1 records by itself.
  const agent = full.lister.metaByType.agent
  const {address, point, levels, hdbEstate, street} = full.location
  // Levels are read by their place, the widest first. A shorter list leaves the later ones
  // undefined, and the codes and texts made from them too.
  const [region, district, area] = levels
  const {dimensions, features, furnishing, floorLevel, hdbType, titleType, direction} = full.unitDetails
  const {floor, land} = full.price.perArea
  // Land is the measure to refer to as soon as it has a price per area; otherwise it is the floor,
  // even if that list is empty.
  const reference = land.length ? 'land' : 'floor'
  // Prices per area carry their value as a string, whereas the areas below keep theirs as a
  // number.
  const perArea = (list: typeof floor) => list.map(({uom, min, text}) => ({unit: uom, value: String(min), text}))
  const areas = (list: typeof dimensions.floor.size) => list.map(({uom, value, formatted}) => ({unit: uom, value, text: formatted}))
  // Ids with a remainder of 0 to 3 get groups, the others flat fields. It combines freely with the
  // odd and even rule below: listing 9 is grouped and brief, with the key land or floor and one
  // list, while listing 12 is flat and has both floorArea and landArea.
  const grouped = listing.id % 8 < 4 ? facts(full) : undefined
  // What the keys are called isn't known, nor whether there is a list beside the one that is referred to.
  const isBrief = listing.id % 2 === 1
  const [cover] = full.media.cover
  // The order of the spreads matters: location, property and sizes come after the facts and
  // replace those keys, so each takes the grouped fields in again before adding its own. For flat
  // records there is nothing to take in. A floor of null is kept apart because Number would turn
  // it into 0. The mobile is read from the first contact, so contacts must start with it, as
  // listerOf has it, and the agent must have at least one picture. Logos without a size of their
  // own stay lists, but projectLogo is a single address or undefined.
  return {
    ...named(full, answering),
    ...(grouped ?? ungroupedFacts(full)),
    location: {...grouped?.location, maskLocation: address.maskLocation},
    property: {...grouped?.property, newProject: project.newProject},
    sizes: {...grouped?.sizes, floorArea: areas(dimensions.floor.size), landArea: areas(dimensions.land.size)},
    price: {
      value: full.price.min,
      pretty: full.price.formatted,
      type: {pretty: full.price.type.text},
      currency: full.price.currency,
      pricePerArea: {reference: isBrief ? reference : `${reference}Area`},
    },
    pricePerArea: isBrief ? {[reference]: perArea(full.price.perArea[reference])} : {floorArea: perArea(floor), landArea: perArea(land)},
    statusCode: full.statusCode,
    typeText: full.listingType.text,
    localizedHeadline: full.headlines[0].text,
    localizedDescription: full.descriptions[0].text,
    url: full.urls.listing.desktop,
    mobileUrl: full.urls.listing.mobile,
    propertyId: project.legacyId,
    projectId: project.projectId,
    propertyName: project.name,
    propertyTypeGroup: project.property.type.code,
    propertyTypeCode: project.property.subType.code,
    propertyDeveloper: project.developer,
    propertyTenureCode: project.tenure?.code ?? null,
    propertyTopMonth: project.completionMonth,
    totalUnits: project.totalUnits,
    propertyAmenities: project.facilities,
    propertyFeatures: features,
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
    floorLevelCode: floorLevel?.code,
    floorLevelText: floorLevel?.description,
    hdbTypeCode: hdbType?.code,
    titleType: titleType?.code,
    directionCode: direction?.code,
    lastPosted: full.dates.lastPosted.timestamp,
    firstPosted: full.dates.firstPosted.timestamp,
    availability: full.dates.available?.timestamp ?? null,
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
      cover: cover ? pictures([cover])[0] : null,
      listing: pictures(full.media.listingImages),
      property: pictures(full.media.project),
      propertyFloorplans: pictures(full.media.projectFloorPlans),
      listingFloorplans: pictures(full.media.listingFloorPlans),
      coverVideo: videos(full.media.coverVideo)[0],
      listingVideos: videos(full.media.listingVideos),
      listingHeroVideo: videos(full.media.listingHeroVideos),
      listingVirtualTours: videos(full.media.listingVirtualTours),
      unitTypes: {
        listing: full.media.unitTypes.listing.map(({unitTypeId, floorPlans}) => ({unitTypeId, floorPlans: pictures(floorPlans)})),
        property: [],
      },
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

/** A home that somebody keeps or has asked about. They come from older and newer services. */
export const consumerListing = (listing: Listing, answering: Answering) =>
  listing.id % 4 < 2 ? v1Listing(listing, answering, true) : v5Result(listing, answering)
