/*
 * Turns a listing, its lister's rating and the transit lines into plain data for the cards to
 * draw; the one state kept is a cache of station colours. srpCardConfigResolver settles the
 * entitlements, then builds the header, gallery, details and badge from them. bannerOf can also be
 * called by itself, which lets a card work out its strip for a new rating without translations or
 * the rest. Missing facts come out as undefined, null or an empty text or list, and the drawing
 * side decides what to leave out.
 */
import type {LocaleCode} from '@/core/config/markets'
import {DateService} from '@/core/dates/DateService'
import {getGalleryDataSource, getGalleryMedia, type GalleryItem} from '@/core/listing/gallery'
import type {AgentRating, Station} from '@/core/listing/ListingFacts'
import {nearestStation} from '@/core/listing/stations'
import {formatUnitPrice, formatUnitPsf, formatUnitSize} from '@/core/listing/unitTypeWording'
import {completionText, headingOf, pricePerAreaText, sizeText, walkText} from '@/core/listing/wording'
import {capitalize} from '@/core/text/words'
import type {ColorToken} from '@/design-system/theme/VandraTheme'
import {buildConfig} from '@/platform/build-config'
import type {Translation} from '@zv/base/providers/TranslationProvider'
import {postedAgo} from '@zv/listing-card/listing/postedAgo'
import {CardSize, FlagType} from '@zv/listings/listingConstants'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import type {TransitLine} from '@zv/listings/stations/mrtLines'
import {agencyColors} from './listConstants'

type Translate = Translation['t']

/** What the lister's subscription shows on the cards of their listings. */
export interface SrpEntitlements {
  /**
   * Without it the resolver reports Large as cardSize but gives no aspect ratio.
   */
  cardType?: CardSize
  agentName?: boolean
  agentPhoto?: boolean
  agencyName?: boolean
  agentRnr?: boolean
  contactCta?: boolean
  carousel?: boolean
  autoSlideshow?: boolean
  headline?: boolean
  corporateTag?: boolean
  coverVideoAutoPlay?: boolean
}

/**
 * Used as a whole or not at all: its fields aren't mixed into a subscription that has any of its
 * own. A switch missing there reads as off, whatever is set here.
 */
export const defaultSrpEntitlements: SrpEntitlements = {
  cardType: CardSize.Large,
  agentName: true,
  agentPhoto: true,
  agencyName: true,
  agentRnr: true,
  contactCta: true,
  carousel: true,
  autoSlideshow: true,
  headline: false,
  corporateTag: false,
  coverVideoAutoPlay: false,
}

export interface Explainer {
  /** Why a promoted listing is shown, to go on a sentence with. */
  extractedText: string | null
  containsDistance: boolean
}

const aspectRatios = {extra_large: '4:3', large: '4:3', medium: '16:9', small: '16:9'} as const

export type CardConfig = ReturnType<typeof srpCardConfigResolver>

/** What the newer cards draw of a listing. */
export function srpCardConfigResolver(
  listing: ListingRecord,
  rating: AgentRating | undefined,
  t: Translate,
  locale: LocaleCode,
  transitLines?: readonly TransitLine[],
) {
  const shows = entitlementsOf(listing)
  const contact = {text: t('contact_agent'), variant: 'light'} as const

  // filter(Boolean) keeps stray spaces out of the title when one part is missing: 'For Sale' and
  // 'The Reef' give 'For Sale The Reef', the first alone 'For Sale'. The badge needs both the
  // entitlement and the corporate flag.
  return {
    cardSize: shows.cardType ?? CardSize.Large,
    title: [listing.typeText, listing.localizedTitle].filter(Boolean).join(' '),
    header: bannerOf(listing, rating),
    mediaCarousel: {
      aspectRatio: shows.cardType && aspectRatios[shows.cardType],
      isCarouselVisible: Boolean(shows.carousel),
      autoPlay: Boolean(shows.autoSlideshow),
      autoPlayInterval: 3000,
      medias: mediasOf(listing, Boolean(shows.coverVideoAutoPlay)),
      coverVideoAutoPlay: Boolean(shows.coverVideoAutoPlay),
    },
    details: {
      contactCTA: shows.contactCta ? contact : undefined,
      listingDetails: detailsOf(listing, Boolean(shows.headline), t, locale, transitLines),
    },
    badge:
      shows.corporateTag && listing.flagType === FlagType.Corporate
        ? {text: capitalize(listing.flagType), color: 'fill/brand/teal' satisfies ColorToken as ColorToken}
        : undefined,
  }
}

/** What the strip on top of a card tells of the lister. */
export function bannerOf(listing: ListingRecord, rating: AgentRating | undefined) {
  const {agent, isPromoted} = listing
  const shows = entitlementsOf(listing)
  // Extra large cards alone get a colour: the agency's, or the default if it has none. An entitled
  // lister without a name still gets a title, with an empty text, and a missing agency name leaves
  // a description without text. Promotion takes away description, rating and avatar; a corporate
  // listing loses the rating.
  return {
    backgroundColor: shows.cardType === CardSize.ExtraLarge ? (agencyColors[agent?.agencyId ?? ''] ?? agencyColors.default) : undefined,
    title: shows.agentName ? {text: agent?.name ?? '', variant: 'label/m' as const} : undefined,
    description: shows.agencyName && !isPromoted ? {text: agent?.agencyName, variant: 'caption/xs' as const} : undefined,
    rating: {
      shouldShow: Boolean(shows.agentRnr) && !isPromoted && !listing.isCorporateListing,
      average: rating?.averageRating,
      reviews: rating?.reviewsReceived,
    },
    avatar: shows.agentPhoto && !isPromoted ? {src: agent?.photoUrl, isVerified: agent?.verified ?? false} : undefined,
    contactCTA: null,
  }
}

function entitlementsOf({agent}: ListingRecord): SrpEntitlements {
  const sent = agent?.entitlements?.srpCard as SrpEntitlements | undefined
  // {} gives the defaults; {headline: true} is kept as sent and so switches name, photo and
  // contact off.
  return sent && Object.keys(sent).length ? sent : defaultSrpEntitlements
}

/** A cover video that may play opens the gallery. */
function mediasOf(listing: ListingRecord, playsCoverVideo: boolean): GalleryItem[] {
  // Becomes an empty list when the cover may not play or there is none, so the spread below works.
  const covers = (playsCoverVideo && listing.projectListingMedia?.coverVideoMedia) || []
  // The second argument tells getGalleryMedia whether covers already stand in front. Cover 2 and
  // picture 1 give 2, 1.
  return [...covers, ...getGalleryDataSource(getGalleryMedia(listing, covers.length > 0))]
}

export type CardDetails = ReturnType<typeof detailsOf>

function detailsOf(
  listing: ListingRecord,
  withHeadline: boolean,
  t: Translate,
  locale: LocaleCode,
  transitLines: readonly TransitLine[] | undefined,
) {
  const {isDeveloperProject, lastPosted} = listing
  // A project takes its size, price and rooms from its leading unit type, the first if none is
  // named. Without unit types this is undefined and goes on to the formatters as such.
  const unitType = isDeveloperProject ? listing.unitTypes?.[listing.leadingUnitType ?? 0] : undefined
  const station = nearestStation(listing.mrtStationList, buildConfig.COUNTRY)
  // lastPosted counts seconds and is turned into milliseconds for the date: 1700000000 becomes
  // 1700000000000. A 0 is treated like a missing time.
  return {
    pricePerAreaConfigurationsText: listing.pricePerArea ?? '',
    ...headingOf(listing),
    isVerified: listing.isVerified,
    isDiversityFriendly: listing.isDiversityFriendly,
    listingAreaText: isDeveloperProject ? formatUnitSize(unitType) : sizeText(listing, t, buildConfig.COUNTRY),
    pricePerArea: isDeveloperProject ? formatUnitPsf(unitType) : (pricePerAreaText(listing, t, buildConfig.COUNTRY) ?? null),
    localizedHeadline: withHeadline ? listing.localizedHeadline : undefined,
    propertyTopYear: completionText(listing, t, 'card') ?? null,
    propertyType: listing.propertyTypeText,
    propertyTenure: listing.propertyTenure,
    bedsCount: isDeveloperProject ? unitType?.bedroom : listing.bedsCount,
    bathsCount: isDeveloperProject ? unitType?.bathroom : listing.bathsCount,
    listingPostTime: lastPosted ? postedAgo(lastPosted, t) : undefined,
    formattedDate: lastPosted ? DateService.format(lastPosted * 1000, 'MMM D, YYYY', true) : '',
    explainer: explainerOf(listing.explainerLabel),
    typeCode: listing.typeCode,
    mrt: {
      mrtStation: station,
      nearestStationText: station && walkText(station, t),
      mrtColors: station ? colorsOf(station, transitLines) : [],
    },
    listingFeatures: listing.propertyFeatures,
    price: isDeveloperProject ? formatUnitPrice(unitType, t) : listing.prettyPrice,
  }
}

/**
 * Takes the part between the first and second colon: 'Why: Cheaper than 80% of similar units'
 * becomes 'cheaper than 80% of similar units', its first letter made small to fit inside a
 * sentence. No colon, or nothing but blanks after it, gives null.
 */
function explainerOf(label?: string | null): Explainer {
  const text = label?.split(':')[1]?.trim()
  if (!text) return {extractedText: null, containsDistance: false}
  // The flag is true when a word begins with a digit, as '80%' does; 'block A2' gives false.
  return {extractedText: text[0].toLowerCase() + text.slice(1), containsDistance: /(^|\s)\d/.test(text)}
}

/** A station's code may join those of several lines: "DT37/TE31". */
const stationCodes = (id = '') => id.split('/').filter(Boolean)

/**
 * Holds one map from code to colours for each table of lines, built at first use and let go with
 * the table. It goes by identity, so a table must be passed as the same array to be found again,
 * and not be changed after its first use.
 */
const colorsOfStations = new WeakMap<readonly TransitLine[], Map<string, string[]>>()

/** The colours of the lines that stop at a station. Each of a station's codes leads to them. */
function colorsOf({stationId}: Station, lines: readonly TransitLine[] = []) {
  let colors = colorsOfStations.get(lines)
  if (!colors) {
    // 'DT37/TE31' makes two entries with the same colours. If a code occurs twice in the table,
    // the later entry wins.
    colors = new Map(
      lines.flatMap(line => line.stations.flatMap(({id, colors: own}) => stationCodes(id).map(code => [code, own] as const))),
    )
    colorsOfStations.set(lines, colors)
  }
  // Looks codes up whole, so DT1 can't match DT11. The first known code wins. The array returned
  // is the table's own, so callers must not change it.
  for (const code of stationCodes(stationId)) if (colors.has(code)) return colors.get(code)!
  // Reached when no line has the station, and so for any station when no lines are given.
  return []
}
