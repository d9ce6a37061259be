/*
 * Declares, as types only, the calls through which shared pages report contacts, presses, product
 * views and gallery use. Most payloads build on one base that names the page and the listing, and
 * each method adds its own fields by intersection. EventSender takes these methods as optional, so
 * a caller must allow for a client that lacks them.
 */
import type {LeadType} from '@/core/enquiry/enquiryTypes'
import type {ListingFacts} from '@/core/listing/ListingFacts'
import type {MediaType} from '@/core/market-data/codes'
import type {AnalyticEnquireLocation, AnalyticOrigin} from './AnalyticOrigin'

/**
 * The listing is required here, unlike in FinanceEvent, where a calculation may concern none.
 */
interface OnListing {
  currentPage: AnalyticOrigin
  originPage?: AnalyticOrigin
  listing: ListingFacts
}

interface Contact extends OnListing {
  searchId?: string
}

/**
 * No gallery field is required, so a gallery that cannot tell its position still reports.
 */
interface OfGallery extends OnListing {
  mediaType?: MediaType
  /** Counted from 1. */
  position?: number
  limit?: number
  label?: string
}

/** What an app counts by events of its own on the pages that it shares with the other one: developers' projects, and galleries. */
export interface OwnEvents {
  trackClickContactDeveloper(click: Contact & {location: AnalyticEnquireLocation}): void
  trackClickEmailEnquiry(click: Contact & {location: 'BottomWidget'; pagePosition: 'Sticky Card'}): void
  trackLead(
    lead: Contact & {leadType: LeadType; location: 'Bottom Card' | 'Middle Card'; isFromDeeplink?: boolean; refToken?: string},
  ): void
  trackClickReviewSummary(press: OnListing & {agentRating?: {averageRating: number; totalRating: number}; loc: 'LDPBottom'}): void
  trackShortlist(press: OnListing & {isShortlistAction: boolean; location: 'Header'; recsysVariant?: string}): void
  trackTabNavigate(press: OnListing & {label: string}): void
  trackClickSeeMore(press: OnListing & {label: string}): void
  trackClickViewProjectDetails(press: OnListing & {label: string}): void
  /**
   * Every field is a literal, so this one combination is all that the compiler lets through.
   */
  trackPageNavigation(way: {
    action: 'Navigate'
    label: 'LinkSaleLDPOVIPA'
    category: 'SaleEngagement'
    intentType: 'Sale'
    pageType: 'ListingDetail'
  }): void
  trackProductClicked(press: OnListing): void
  /**
   * Takes the whole list in one call, with the listing type stated once for all of it.
   */
  trackProductImpression(list: {currentPage: AnalyticOrigin; param: {listingType: string}; listings: ListingFacts[]}): void

  trackGallery(gallery: OfGallery & {isOpen: boolean}): void
  trackGalleryView(gallery: OfGallery): void
  trackGalleryClick(gallery: OfGallery): void
  trackGalleryScroll(gallery: OfGallery & {scrollDepth: number; originAction?: string}): void
  trackGalleryPlay(gallery: OfGallery & {durationPlayed: string; subPage: AnalyticOrigin}): void
}
