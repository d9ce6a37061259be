/*
 * Assembles the large answer that describes one listing, for its own page and for search results.
 * v5Listing measures the areas first, then joins what helpers tell of project, location, unit,
 * media, lister, lease and offerings. v5Details and v5Result spread that answer and replace or add
 * fields, so theirs must come after the spread. Nothing is stored here. Details a listing doesn't
 * carry, such as its direction or boost, are derived from its id and so stay the same from call to
 * call.
 */
import {PriceType} from '../../core/market-data/codes.ts'
import {floorLevels, tenure} from '../../core/market-data/filterValues.ts'
import {facilitiesOf, propertyTypesOf} from '../data/projects.ts'
import {descriptionOf, facilityName, featureName, furnishingName, headlineOf, inLocale} from '../data/texts.ts'
import type {Listing, PlacedProject, UnitType} from '../data/types.ts'
import {type Answering, dayFrom, timeBefore} from './answering.ts'
import {escaped} from './escaped.ts'
import {listerOf} from './listerOfListing.ts'
import {currencyCodes, measured, money, priceText} from './measures.ts'
import {picturesOf, template, videosOf} from './media.ts'
import {locationOf, schoolsOf, stationsOf} from './placeOfListing.ts'

/**
 * Tenures that aren't listed here have no term that runs out, and leaseOf then gives null for a
 * sale.
 */
const LEASE_YEARS: Record<string, number> = {L99: 99, L103: 103, L999: 999}

/** What the search and the listing page's service say alike of a listing. */
export function v5Listing(listing: Listing, answering: Answering) {
  const {locale, origin} = answering
  const {id, market, intent, subType, project, price, priceOnRequest} = listing
  const th = locale === 'th'
  const say = (en: string, thai: string) => (th ? thai : en)
  // A missing or zero area is left undefined rather than measured, which spares a price per area
  // of nothing. The sizes and prices per area below then become empty lists.
  const floorArea = listing.floorArea ? measured(listing.floorArea, price, market, locale) : undefined
  const landArea = listing.landArea ? measured(listing.landArea, price, market, locale, true) : undefined
  // With the price on request, min, formatted and both prices per area are withheld, and that
  // label wins over "Starting from" for a project listing. Dates are compared with undefined and
  // not tested for truth, so 0 days is still a date, namely today. A listing without a point also
  // gets no stations or schools, since their distances would hint at where it is.
  return {
    id,
    statusCode: 'ACT',
    title: titleOf(listing),
    headlines: [{text: escaped(headlineOf(listing, locale))}],
    descriptions: [{text: escaped(descriptionOf(listing, locale))}],
    listingType: {code: intent, text: intent === 'SALE' ? say('For Sale', 'ขาย') : say('For Rent', 'ให้เช่า'), subTypeCode: subType},
    price: {
      min: priceOnRequest ? null : price,
      max: listing.unitTypes ? Math.max(...listing.unitTypes.map(unit => unit.maxPrice)) : null,
      formatted: priceOnRequest ? null : priceText(price, market, intent, locale),
      currency: currencyCodes[market],
      maintenanceFee: project.group === 'N' && intent === 'SALE' ? maintenanceFee(listing) : null,
      type: priceOnRequest
        ? {code: PriceType.Ask, text: say('Price on request', 'สอบถามราคา')}
        : subType === 'PROJ'
          ? {code: PriceType.Start, text: say('Starting from', 'เริ่มต้น')}
          : {code: 'NEG', text: say('Negotiable', 'ต่อรองได้')},
      perArea: {floor: (!priceOnRequest && floorArea?.perArea) || [], land: (!priceOnRequest && landArea?.perArea) || []},
    },
    project: projectOf(listing, answering),
    location: locationOf(listing, answering),
    unitDetails: unitDetailsOf(listing, answering, floorArea, landArea),
    media: {
      ...picturesOf(listing, answering),
      ...videosOf(listing, answering),
      agent: [{id: listing.agent.id, caption: null, urlTemplate: template(origin, `agent-${listing.agent.id}`, 'portrait')}],
      agencyLogos: listing.agent.agency
        ? [{id: listing.agent.agency.id, caption: null, urlTemplate: template(origin, `agency-${listing.agent.agency.id}`, 'logo')}]
        : [],
      developerLogos: project.developer
        ? [{id: project.id, caption: null, urlTemplate: template(origin, `developer-${project.id}`, 'logo')}]
        : [],
      projectLogos: project.isNew ? [{id: project.id, caption: null, urlTemplate: template(origin, `project-${project.id}`, 'logo')}] : [],
      unitTypes: {
        listing: (listing.unitTypes ?? []).map(unit => ({
          unitTypeId: unit.id,
          floorPlans: [{id: unit.id * 10, caption: unit.name, urlTemplate: template(origin, id, `floorplan-${unit.bedrooms}`)}],
        })),
      },
    },
    pointOfInterest: listing.withoutPoint
      ? {mrt: [], schools: []}
      : {mrt: stationsOf(listing, answering), schools: schoolsOf(listing, answering)},
    lister: listerOf(listing, answering),
    organization: listing.agent.agency
      ? {
          id: listing.agent.agency.id,
          name: listing.agent.agency.name,
          license: listing.agent.agency.license,
          licenseId: String(listing.agent.agency.id),
        }
      : null,
    urls: {
      listing: {
        desktop: `https://www.zorvani.example/${market}/listing/${slug(listing)}-${id}`,
        mobile: `https://m.zorvani.example/${market}/listing/${slug(listing)}-${id}`,
      },
    },
    verification: {isVerified: listing.verified},
    dates: {
      lastPosted: timeBefore(answering, listing.postedDaysAgo),
      firstPosted: timeBefore(answering, listing.postedDaysAgo + 30),
      available: listing.availableInDays === undefined ? null : dayFrom(answering, listing.availableInDays, id),
      auction: listing.auctionInDays === undefined ? null : dayFrom(answering, listing.auctionInDays, id),
    },
    lease: leaseOf(listing, answering),
    offerings: offeringsOf(listing, answering),
    unitTypes: (listing.unitTypes ?? []).map(unit => unitTypeOf(listing, unit, answering)),
  }
}

/**
 * Inferred from the function, so its returned object is the one place where the shape is defined.
 */
export type V5Listing = ReturnType<typeof v5Listing>

/**
 * Hands over the name in its languages as it stands, unlike the project's name further down, which
 * is already in the reader's.
 */
export function titleOf({project}: Listing): {en: string; th?: string} {
  return project.name
}

/**
 * Built from the English name, so the URL is the same in both languages. Runs of other characters
 * become one hyphen: "Sky @ Eleven" for sale gives "sale-sky-eleven".
 */
const slug = ({project, intent}: Listing) => `${intent.toLowerCase()}-${project.name.en.toLowerCase().replace(/[^a-z0-9]+/g, '-')}`

/**
 * A month from 1 to 12 by id: 14 gives 2 + 1 = 3. The project's facts and the lease both use it,
 * so they agree.
 */
const completionMonth = ({id}: PlacedProject) => (id % 12) + 1

/**
 * A rate per area for each market, rounded to the nearest 5: 1010 in Singapore give 383.8, which
 * becomes 385. Without a floor area it is 0.
 */
const maintenanceFee = ({floorArea = 0, market}: Listing) => Math.round((floorArea * {sg: 0.38, my: 0.36, th: 55}[market]) / 5) * 5

/** What is told of a listing's building. */
export const factsOf = ({type, metaByType}: V5Listing['project']) => metaByType[type]

function projectOf({project, market}: Listing, {locale}: Answering) {
  // The market must know the project's group and type, or the lookups throw. A tenure may be
  // unknown and gives null.
  const group = propertyTypesOf[market].find(entry => entry.code === project.group)!
  const subType = group.types.find(entry => entry.code === project.type)!
  const tenureName = tenure[market].find(entry => entry.code === project.tenure)
  // Nobody has been to see a plot.
  const type = project.type.endsWith('LAND') ? 'unverified' : 'verified'
  // The facts sit under a key that is itself the value of type, so both have to come from the same
  // variable; factsOf reads them back that way. A completion year of 0 means unknown and blanks
  // the month too.
  return {
    type,
    metaByType: {
      [type]: {
        projectId: project.id,
        // The older services know buildings only.
        legacyId: project.type.endsWith('LAND') ? null : project.legacyId,
        name: inLocale(project.name, locale),
        newProject: Boolean(project.isNew),
        developer: project.developer ? inLocale(project.developer, locale) : null,
        totalUnits: project.units ?? null,
        completionYear: project.completed || null,
        completionMonth: project.completed ? completionMonth(project) : null,
        tenure: tenureName ? {code: project.tenure, text: inLocale(tenureName.name, locale)} : null,
        categoryType: {code: project.commercial ? 'C' : 'R'},
        property: {
          type: {code: group.code, text: inLocale(group.name, locale)},
          // Public flats are one kind of home to readers; which kind of flat it is stands among the unit's details.
          subType: project.group === 'H' ? {code: 'HDB', text: 'HDB'} : {code: subType.code, text: inLocale(subType.name, locale)},
        },
        facilities: facilitiesOf(project).map(code => ({code, description: facilityName(code, locale)})),
      },
    },
  }
}

/**
 * The areas come in already measured, so that the unit and the price per area rest on the same
 * figures. The locale is taken out of the answering and put back where dayFrom needs the whole.
 */
function unitDetailsOf(
  listing: Listing,
  {locale, ...answering}: Answering,
  floorArea: ReturnType<typeof measured> | undefined,
  landArea: ReturnType<typeof measured> | undefined,
) {
  const {project, market, bedrooms, room} = listing
  const level = floorLevels.find(({code}) => code === listing.floorLevel)
  // Guesses a plot's sides from its area, the length being 1.6 times the root: 2500 gives a length
  // of 80 and a width of 2500 / 80, rounded to 31. Without land there is no length, which is what
  // keeps the width from being worked out.
  const length = listing.landArea ? Math.round(Math.sqrt(listing.landArea) * 1.6) : undefined
  const unit = market === 'th' ? 'm' : 'ft'
  // Bedrooms are checked against undefined because 0 is a studio and has to survive, while 0 extra
  // rooms or parking spots become null. The fields of a let room use ?? so that a false, such as
  // no wifi, isn't lost as null. Furnishing and direction need a floor area, so a bare plot has
  // neither. The direction goes by id: 10 gives 10 % 4 = 2, SOUTH. isBumiLot is undefined outside
  // Malaysia, but can be null within it.
  return {
    configuration: {
      bedrooms: bedrooms === undefined ? null : {value: bedrooms, text: bedroomsText(bedrooms, locale)},
      bathrooms: listing.bathrooms === undefined ? null : {value: listing.bathrooms},
      extrarooms: listing.extraRooms ? {value: listing.extraRooms} : null,
    },
    dimensions: {
      floor: {size: floorArea?.sizes ?? [], length: null, width: null},
      land: {
        size: landArea?.sizes ?? [],
        length: length ? {formatted: `${length} ${unit}`} : null,
        width: length ? {formatted: `${Math.round(listing.landArea! / length)} ${unit}`} : null,
      },
    },
    features: listing.features.map(code => ({code, description: featureName(code, locale)})),
    furnishing: listing.floorArea ? {code: listing.furnishing, description: furnishingName(listing.furnishing, locale)} : null,
    condition: null,
    hdbType: project.group === 'H' ? {code: project.type} : null,
    floorLevel: level ? {code: level.code, description: inLocale(level.name, locale)} : null,
    titleType: market === 'my' ? {code: project.group === 'N' ? 'S' : 'I'} : null,
    direction: listing.floorArea ? {code: ['NORTH', 'SEAST', 'SOUTH', 'NEAST'][listing.id % 4]} : null,
    isBumiLot: market === 'my' ? [false, false, null, true][listing.id % 4] : undefined,
    parkingSpots: listing.parking || null,
    parkingFee: null,
    ...(project.commercial && {
      electricity: {supply: 60000, phase: {code: '3'}},
      lift: {cargo: 1, totalPassenger: 4, capacity: 1000},
      floorLoadingCategory: {code: 'MODERATE', description: 'MODERATE'},
      centralAircon: project.type === 'OFF',
      isHighCeiling: project.group === 'I',
      ramp: project.group === 'I',
    }),
    tenancy: listing.tenantedForDays ? {tenantedUntilDate: dayFrom({locale, ...answering}, listing.tenantedForDays, listing.id)} : null,
    roomType: room ? {code: room.type} : null,
    rentalType: listing.intent === 'RENT' && !project.commercial ? {code: room ? 'ROOM' : 'ENT'} : null,
    cookingType: room ? {code: room.cooking} : null,
    maxTenants: room?.maxTenants ?? null,
    tenantGender: room?.gender ?? null,
    ownerStays: room?.ownerStays ?? null,
    wifiIncluded: room?.wifi ?? null,
    utilitiesIncluded: room?.utilities ?? null,
    visitorsAllowed: room?.visitors ?? null,
    petFriendly: listing.intent === 'RENT' ? listing.petFriendly : null,
    tenantEligibility: listing.diversityFriendly,
  }
}

/**
 * The special values come first: -1 is a let room and 0 a studio. Without these checks they would
 * read as "-1 Bedrooms" and "0 Bedrooms".
 */
export function bedroomsText(bedrooms: number, locale: Answering['locale']): string {
  if (bedrooms === -1) return locale === 'th' ? 'ห้องเช่า' : 'Room Rental'
  if (bedrooms === 0) return locale === 'th' ? 'สตูดิโอ' : 'Studio'
  return locale === 'th' ? `${bedrooms} ห้องนอน` : `${bedrooms} ${bedrooms === 1 ? 'Bedroom' : 'Bedrooms'}`
}

function leaseOf({intent, leaseYears, project}: Listing, {locale, now}: Answering) {
  // For rentals the lease is the length of the contract, told as text; for sales it is what
  // remains of the land's term, told as a number.
  if (intent === 'RENT')
    return leaseYears
      ? {text: locale === 'th' ? `${leaseYears} ปี` : `${leaseYears} ${leaseYears === 1 ? 'year' : 'years'}`, remaining: null}
      : null
  const years = LEASE_YEARS[project.tenure]
  // Without a completion year there is no start to count from.
  if (!years || !project.completed) return null
  // It has begun when the building was completed, and only whole years count.
  const begun = now.getFullYear() - project.completed + (now.getMonth() + 1 - completionMonth(project)) / 12
  // For 99 years, a building completed ten years ago in April has used 10.25 by July, which leaves
  // 88.75 and is told as 88. The cap is for buildings not yet completed, where begun is negative
  // and more than the full term would remain.
  return {text: null, remaining: Math.min(years, Math.floor(years - begun))}
}

function offeringsOf({id, promoted, specialist, verified}: Listing, {origin}: Answering) {
  // These two kinds alone are named in promotedType; other promotions show through the flags.
  const isProjectAd = promoted === 'Type 1' || promoted === 'Type 3'
  // A promotion of whatever kind gives tier 3 and tracking URLs, and outranks a specialist's tier
  // 2. Turbo and boost go by id, so a verified listing with id 22 has both: it is even and a
  // multiple of 11.
  return {
    isPromoted: promoted !== undefined,
    isPremium: promoted === 'featured',
    isPremiumProjectListing: promoted === 'project',
    isFeaturedListing: promoted === 'featured',
    isPropertySpecialistListing: Boolean(specialist),
    isTurbo: verified && id % 2 === 0,
    isTurboPro: false,
    isBoosted: id % 11 === 0,
    isRankedSpotlight: false,
    promotedType: isProjectAd ? promoted : null,
    tier: promoted ? 3 : specialist ? 2 : 0,
    tracking: {refType: promoted ? 'promoted-search' : 'organic-search'},
    clickUrl: promoted ? `${origin}/ads/${id}/click` : null,
    impressionUrl: promoted ? `${origin}/ads/${id}/impression` : null,
  }
}

/**
 * unitTypeOf looks its label up here, so a price type that a unit or a launch may carry needs an
 * entry.
 */
const priceTypes = {
  [PriceType.Range]: {en: 'Range', th: 'ช่วงราคา'},
  [PriceType.Start]: {en: 'Starting from', th: 'เริ่มต้น'},
  [PriceType.Ask]: {en: 'Price on request', th: 'สอบถามราคา'},
}

function unitTypeOf({market, project}: Listing, unit: UnitType, {locale}: Answering) {
  // The unit's own setting comes before that of the project's launch, and a range is assumed if
  // neither says.
  const prices = unit.prices ?? project.launch?.prices ?? PriceType.Range
  // When the price is only told on request, both prices and both prices per area are left out
  // together.
  const isTold = prices !== PriceType.Ask
  // Reckons with the lowest price, whatever the size. For the largest area only its size may be
  // read from this; the highest price per area is measured separately with maxPrice.
  const area = (size: number) => measured(size, unit.minPrice, market, locale)
  const group = propertyTypesOf[market].find(entry => entry.code === project.group)!
  const subType = group.types.find(entry => entry.code === project.type)!
  // Written in both languages at once, since this field is handed over untranslated, unlike the
  // labels around it.
  const headline = {
    en: `${unit.name}, ${bedroomsText(unit.bedrooms, 'en').toLowerCase()}`,
    th: `แบบ ${unit.name} ${bedroomsText(unit.bedrooms, 'th')}`,
  }
  return {
    id: unit.id,
    unitTypeId: unit.unitTypeId,
    statusCode: unit.active ? 'ACT' : 'INACT',
    name: unit.name,
    headlines: headline,
    priceType: {code: prices, text: inLocale(priceTypes[prices], locale)},
    minPrice: isTold ? {text: money(unit.minPrice, market), value: unit.minPrice} : null,
    maxPrice: isTold ? {text: money(unit.maxPrice, market), value: unit.maxPrice} : null,
    configuration: {bedrooms: {value: unit.bedrooms, text: bedroomsText(unit.bedrooms, locale)}, bathrooms: {value: unit.bathrooms}},
    dimensions: {
      floor: [{min: {formatted: area(unit.minArea).sizes[0].formatted}, max: {formatted: area(unit.maxArea).sizes[0].formatted}}],
    },
    minPricePerArea: isTold ? [{text: escaped(area(unit.minArea).perArea[0].text)}] : [],
    maxPricePerArea: isTold ? [{text: escaped(measured(unit.maxArea, unit.maxPrice, market, locale).perArea[0].text)}] : [],
    features: [{code: 'AIRC'}, {code: 'BALC'}],
    property: {
      type: {code: group.code, text: inLocale(group.name, locale)},
      subType: {code: subType.code, text: inLocale(subType.name, locale)},
    },
  }
}

/** A listing as its own page gets it. Some name the kind of its lister's account in other words. */
export const v5Details = (listing: Listing, answering: Answering) => ({
  ...v5Listing(listing, answering),
  lister: listerOf(listing, answering, listing.id % 2 ? 'short' : 'long'),
})

/** A row of the search's results carries a little more. */
export function v5Result(listing: Listing, answering: Answering) {
  const {id, promoted, explainer} = listing
  // The same form of URL that offeringsOf uses for clicks and impressions, here for further
  // actions too.
  const ad = (action: string) => `${answering.origin}/ads/${id}/${action}`
  // Only "Type 1" gets the set of action URLs; "Type 3", though also an ad of a project, gets
  // null. The score lies between 0 and 0.99 and depends on the id alone: 3 gives 111 % 100 = 11,
  // so 0.11.
  return {
    ...v5Listing(listing, answering),
    explainerLabel: explainer ? inLocale(explainer, answering.locale) : null,
    kevelActions:
      promoted === 'Type 1'
        ? {
            impressionUrl: ad('impression'),
            clickUrl: ad('click'),
            callUrl: ad('call'),
            whatsappUrl: ad('whatsapp'),
            emailUrl: ad('email'),
            ldpLeadUrl: ad('lead'),
          }
        : null,
    dulmMeta: {recsysScore: ((id * 37) % 100) / 100},
  }
}
