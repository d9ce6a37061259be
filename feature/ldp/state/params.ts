import {atom} from 'jotai'
import {hydrate, type AtomValue} from '@/core/container/HydrateAtoms'
import type {ListingCard} from '../data/rowOfCard'
import {type OwnParts, ownPartsAtom} from './ownParts'
import {setImageIndexAtom} from './setImageIndexAtom'

/** What the page can be opened with. All but the listing's id may be missing. */
export interface ListingScreenRouteParams {
  listing?: ListingCard & {
    isHeroVideoProjectListing?: boolean
    faInfo?: {code?: string}
    isPromoted?: boolean
    promotedType?: string
  }
  /** What is known of the listing alone, where `listing` has the marks of the home that it was opened from. */
  plainCard?: ListingCard
  analyticsInfo?: {originPage?: string; recsysVariant?: string}
  originPageNumber?: number
  rankInOriginPage?: number
  searchId?: string
  unitTypeIndex?: number
  isFromDeeplink?: boolean
  /** What the link was for that opened the page. */
  campaignContent?: string
  /** Who sent it. */
  campaignSource?: string
  hdbReferenceData?: object
  /** The picture that the card showed. */
  initialImageIndex?: number
  handlers?: ListingScreenHandlers
  own?: OwnParts
}

/** How the page tells its opener what has changed. */
interface ListingScreenHandlers {
  onBeforeClose?: (state: {activeImageIndex: number}) => void
}

export interface HdbReferenceEntry {
  code: string
  description?: string
  children?: HdbReferenceEntry[]
}

interface ListingScreenParams {
  listingId: string
  pageRefererType?: string
  originPageNumber?: number
  rankInOriginPage?: number
  isHeroVideoProjectListing?: boolean
  faInfoCode?: string
  isPromoted?: boolean
  promotedType?: string
  handlers?: ListingScreenHandlers
}

export const listingIdParamAtom = atom('')
/** What the opener, mostly a result's card, knew of the listing. */
export const listingCardParamAtom = atom<ListingCard | undefined>(undefined)
export const searchIdParamAtom = atom<string | undefined>(undefined)
export const analyticsOriginPageParamAtom = atom<string | undefined>(undefined)
export const recsysVariantParamAtom = atom<string | undefined>(undefined)
export const unitTypeIndexParamAtom = atom<number | undefined>(undefined)
export const isFromDeeplinkParamAtom = atom<boolean | undefined>(undefined)
export const campaignContentParamAtom = atom<string | undefined>(undefined)
export const campaignSourceParamAtom = atom<string | undefined>(undefined)
export const hdbReferenceDataAtom = atom<readonly HdbReferenceEntry[]>([])
export const listingScreenParamsAtom = atom<ListingScreenParams>({listingId: ''})

/** Who brought the home to the user, if they didn't search for it. */
export const recommenderAtom = atom(get => {
  const isPick = get(analyticsOriginPageParamAtom) === 'VeravAridu'
  return {productSource: isPick ? 'VeravAridu' : undefined, recsysVariant: get(recsysVariantParamAtom)}
})

export function atomValuesOf({listing, analyticsInfo, hdbReferenceData, ...params}: ListingScreenRouteParams = {}): AtomValue[] {
  const {originPageNumber, rankInOriginPage, handlers} = params
  const listingId = String(listing?.id ?? '')
  return [
    hydrate(listingIdParamAtom, listingId),
    hydrate(listingCardParamAtom, params.plainCard ?? listing),
    hydrate(searchIdParamAtom, params.searchId),
    hydrate(analyticsOriginPageParamAtom, analyticsInfo?.originPage),
    hydrate(recsysVariantParamAtom, analyticsInfo?.recsysVariant),
    // Who hasn't swiped on the card begins with the first, whatever order the page has.
    hydrate(setImageIndexAtom, params.initialImageIndex || -1),
    hydrate(unitTypeIndexParamAtom, params.unitTypeIndex),
    hydrate(isFromDeeplinkParamAtom, params.isFromDeeplink),
    hydrate(campaignContentParamAtom, params.campaignContent),
    hydrate(campaignSourceParamAtom, params.campaignSource),
    hydrate(ownPartsAtom, params.own),
    hydrate(hdbReferenceDataAtom, (hdbReferenceData ?? []) as HdbReferenceEntry[]),
    hydrate(listingScreenParamsAtom, {
      listingId,
      pageRefererType: analyticsInfo?.originPage,
      originPageNumber,
      rankInOriginPage,
      isHeroVideoProjectListing: listing?.isHeroVideoProjectListing,
      faInfoCode: listing?.faInfo?.code,
      isPromoted: listing?.isPromoted,
      promotedType: listing?.promotedType,
      handlers,
    }),
  ]
}
