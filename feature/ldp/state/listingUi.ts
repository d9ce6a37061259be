import {atom} from 'jotai'
import type {ListingAnswer} from '@/core/listing/ListingAnswer'
import type {ListingFacts} from '@/core/listing/ListingFacts'
import {readListing} from '@/core/listing/readListing'
import {formatUnitPrice} from '@/core/listing/unitTypeWording'
import {headingOf} from '@/core/listing/wording'
import {PriceType} from '@/core/market-data/codes'
import {type Result, success} from '@/core/network/Result'
import type {ListingEntity} from '@/core/storage/in-memory/tables/ListingEntity'
import {snapshotOf} from '@/core/storage/records/StoredRecord'
import {mediasOf} from '../data/mediasOf'
import {rowOfCard} from '../data/rowOfCard'
import {listingText} from '../texts/listingText'
import {
  agentRatingResultAtom,
  getBuildProfileResultAtom,
  getLocaleResultAtom,
  getMortgageConfigAtom,
  listingResultAtom,
} from './listingResults'
import {ownPartsAtom} from './ownParts'
import {listingCardParamAtom, listingScreenParamsAtom, searchIdParamAtom, unitTypeIndexParamAtom} from './params'

const cardRowAtom = atom(get => rowOfCard(get(listingCardParamAtom)))

/** What there is to show: the listing's row or, without an answer, what the result's card knew. */
export const shownListingAtom = atom((get): Result<ListingEntity> => {
  const result = get(listingResultAtom)
  if (result.status === 'success') return success(snapshotOf(result.data))
  const card = get(cardRowAtom)
  return card ? success(card) : result
})

/** Whether the service has answered; until then only a part of the page has anything to show. */
export const isCompleteAtom = atom(get => get(listingResultAtom).status === 'success')

const listingAtom = atom(get => {
  const result = get(shownListingAtom)
  if (result.status !== 'success') throw new Error('The page reads its listing before there is one to show.')
  return result.data
})

/** What the service told of the listing; nothing before its answer. */
const listingAnswerAtom = atom((get): ListingAnswer | undefined => {
  const {rawString} = get(listingAtom)
  return rawString ? JSON.parse(rawString) : undefined
})

/** The listing's facts: those that the service told or, before its answer, those that the result's card knew. */
export const listingFactsAtom = atom((get): ListingFacts => {
  const answer = get(listingAnswerAtom)
  if (answer) return readListing(answer, {buildProfile: get(getBuildProfileResultAtom).data, language: get(getLocaleResultAtom).data})
  return {...get(listingCardParamAtom), id: get(listingAtom).listingId}
})

/** With what only the result's card knows: its place, who pays for that, and where the ad server wants to hear of leads. */
export const fullListingAtom = atom((get): ListingFacts => ({...get(listingCardParamAtom), ...get(listingFactsAtom)}))

const chosenUnitTypeAtom = atom<number | undefined>(undefined)

/** In a developer's project, the place of the type of home that the page speaks of: at first the one by which it was opened. */
export const unitTypeIndexAtom = atom(
  get => get(chosenUnitTypeAtom) ?? get(unitTypeIndexParamAtom) ?? 0,
  (_get, set, index: number) => set(chosenUnitTypeAtom, index),
)

export const unitTypeAtom = atom(get => {
  const {isDeveloperProject, unitTypes} = get(listingFactsAtom)
  return isDeveloperProject ? (unitTypes?.[get(unitTypeIndexAtom)] ?? unitTypes?.[0]) : undefined
})

/** Everything there is to see. Of the plans in a developer's project those of the chosen type. */
export const mediasAtom = atom(get => {
  const unitType = get(unitTypeAtom)
  return unitType ? mediasOf({...get(listingFactsAtom), selectedUnitTypeId: unitType.unitTypeId}) : (get(listingAtom).medias ?? [])
})

/** What a loan for it is counted with; nothing while the price is told on request only. */
export const purchasePriceAtom = atom(get => {
  const unitType = get(unitTypeAtom)
  return unitType?.priceType === PriceType.Ask ? null : unitType?.minRawPrice || get(listingAtom).propertyPrice
})

/** What the page and its sections show. Everything else of the row is in `listing`. */
export const listingUiAtom = atom(get => {
  const listing = get(listingAtom)
  const {originPageNumber, rankInOriginPage, pageRefererType, isHeroVideoProjectListing, faInfoCode, isPromoted, promotedType} =
    get(listingScreenParamsAtom)
  const rating = get(agentRatingResultAtom)
  const agentRating = rating?.status === 'success' ? rating.data : undefined
  const {isDeveloperProject, unitTypesJson: unitTypes} = listing
  const unitType = get(unitTypeAtom)
  return {
    listing,
    /** For people who are sent there. */
    link: get(ownPartsAtom)?.linkOf(listing.listingId) ?? (listing.urlsListingMobile || listing.urlsListingDesktop),
    title: headingOf(get(listingFactsAtom)).title,
    caption: formatUnitPrice(unitType, listingText) ?? listing.priceFormatted,
    fullAddress: listing.locationAddressFormatted,
    showStartLabel: unitType?.priceType === 'START',
    isVerified: listing.verificationIsVerified,
    isDeveloperProject,
    priceTypeText: listing.priceTypeText,
    priceFormatted: listing.priceFormatted,
    listingPromptType: listing.listingPromptType,
    listingPromptSource: listing.listingPromptSource,
    isRent: listing.isRent,
    isCorporateListing: listing.isCorporateListing,
    amenities: listing.amenities,
    locationPointLat: listing.locationPointLat,
    locationPointLon: listing.locationPointLon,
    isMapViewVisible: listing.locationPointLat !== 0 || listing.locationPointLon !== 0,
    isLocationAddressMasked: listing.locationAddressMaskLocation,
    unitTypes,
    headline: listing.localizedHeadline,
    description: listing.localizedDescription,

    agentName: listing.agentName,
    agentId: listing.agentId,
    listerImage: listing.agentPhoto,
    displayListerImage: !isDeveloperProject,
    isFeatureAgent: listing.isFeaturedAgent,
    isAgentVerified: listing.isAgentVerified,
    isAgentVerifiedTh: listing.isAgentBadgeVerified,
    agentRating,
    averageRating: agentRating?.averageRating ?? 0,
    totalRating: agentRating?.totalRating ?? 0,

    searchId: get(searchIdParamAtom),
    originPageNumber,
    rankInOriginPage,
    pageRefererType,
    isHeroVideoProjectListing,
    faInfoCode,
    listingIsPromoted: isPromoted,
    listingPromotedType: promotedType,

    buildProfile: get(getBuildProfileResultAtom).data,
    locale: get(getLocaleResultAtom).data,
    mortgageConfig: get(getMortgageConfigAtom).data,
  }
})
