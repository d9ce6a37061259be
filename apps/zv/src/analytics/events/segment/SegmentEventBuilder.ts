/*
 * Adds events of the app itself and of its price, project and mortgage tools to the steps
 * inherited from ActionEvents. App load, failed city fetch, deeplink and price widget name their
 * own action; the other methods only add to the payload, so action and category have to come from
 * another step in the chain. Those methods pick their fields by name, which keeps anything else
 * the event holds out of the record.
 */
import {putNonNull} from '@/core/analytics/putNonNull'
import {FilterTypeCode} from '@zv/criteria/config/filterCodes'
import {mapTransactionFilter} from '../../mapping/searches'
import type {StartMetrics} from '../../trackedTypes'
import type {TrackRecords} from '../../TrackRecords'
import {EventKey} from '../eventNames'
import {intentOf} from '../facts'
import {ActionEvents} from './ActionEvents'

type Records = TrackRecords

/**
 * Keyed by each metric of StartMetrics, so a new metric does not compile until it has a label
 * here.
 */
const startLabels: Record<keyof StartMetrics, string> = {
  nativeApplicationLoad: 'native_initialized',
  appStoreInitialized: 'app_store_initialized',
  featuresLoaded: 'features_loaded',
  navigationLoaded: 'navigation_loaded',
  updateCheck: 'update_checked',
  updateDownload: 'update_downloaded',
  jsSplashDismiss: 'splash_screen_dismiss',
}

const priceTypes = {price: 'Price', psf: 'PSF'} as const

/** Builds the record of one event: what happened, where, and to which listing. Operations that set the payload come first. */
export class SegmentEventBuilder extends ActionEvents {
  withAppLoad({metrics}: Records['trackAppLoad']) {
    // Goes through startLabels and not through the metrics, so the labels decide what is reported.
    // A metric that was not measured gives undefined, which putNonNull leaves out.
    const seconds = Object.entries(startLabels).map(([metric, label]) => [label, secondsOf(metrics[metric as keyof StartMetrics])])
    return this.describe({action: EventKey.AppLoad, category: 'AppSystem', label: putNonNull({}, Object.fromEntries(seconds))})
  }

  withCityFetchFailure({error}: Records['trackCityFetchFailure']) {
    const label = putNonNull({}, {status_code: error.status, response_message: error.data?.message})
    return this.describe({action: EventKey.CityFetchFailed, category: 'AppSystem', label})
  }

  withDeeplinkTracking({deeplinkResponse = {}, url, campaign, error}: Partial<Records['trackDeeplink']> = {}) {
    const {redirectTo, alertMessage, rayId, listingDetails, listingResults} = deeplinkResponse
    // An error selects its own action and drops the label, as there is no redirect to tell of.
    this.describe({
      action: error ? EventKey.ErrorReceivedDeeplink : EventKey.ReceivedDeeplink,
      label: error ? undefined : `redirect to ${redirectTo}`,
    })
    // These go straight into eventData, beside eventPayload, so payload steps do not touch them.
    // responsePayload is present even without a response, with empty objects inside. An error text
    // is kept as it is, another error is spread into a plain object, and no error gives {}.
    putNonNull(this.record.eventData, {
      campaign,
      deeplinkUrl: url,
      alertMessage,
      rayId,
      responsePayload: {
        listingDetails: putNonNull({}, {listingId: listingDetails?.id}),
        listingResults: putNonNull(
          {},
          {searchCriteriaText: listingResults?.searchCriteriaText, searchParams: listingResults?.searchParams},
        ),
        payloadStatus: typeof error === 'string' ? error : {...(error as object | undefined)},
      },
    })
    return this
  }

  withPriceWidgetEvent({label, filter = {}, currentTab, filterMethod, url}: Omit<Records['trackPriceWidget'], 'currentPage'>) {
    this.describe({action: EventKey.PriceWidget, label})
    // A currentTab other than Buy counts as 'Renting', a missing one included.
    return this.addPayload({
      filter: mapTransactionFilter(filter),
      tab: currentTab === FilterTypeCode.Buy ? 'Buying' : 'Renting',
      filterMethod,
      banner_url: url,
    })
  }

  withPriceInsightsEventPayload(event: Pick<Records['trackPriceInsights'], 'priceType' | 'similarListings' | 'pastTransactions'>) {
    const {priceType, similarListings, pastTransactions} = event
    return this.addPayload({priceType: priceType && priceTypes[priceType], similarListings, pastTransactions})
  }

  withPriceInsightsFilterEvent({bed, intentType, filterType}: Pick<Records['trackPriceInsights'], 'bed' | 'intentType' | 'filterType'>) {
    // 'All' stands for no choice of bedrooms: 3 becomes '3', undefined becomes 'All'.
    return this.addPayload({bed: bed ? String(bed) : 'All', intentType: intentOf(intentType === FilterTypeCode.Buy), filterType})
  }

  withProjectInsightsEvent({tab, loc, searchId, dataCategory, dataType, url}: Omit<Records['trackClickProjectInsights'], 'currentPage'>) {
    return this.addPayload({tab, loc, searchId, dataCategory, dataType, url})
  }

  withClickMrtEvent({action, mrtStation, mrtLine}: Records['trackClickMrtStation']) {
    // Here action is a field of the payload and does not become the action of the record.
    return this.addPayload({action, mrtStation, mrtLine})
  }

  withFinanceCalculateMortgageEvent(event: Omit<Records['trackFinanceCalculateMortgage'], 'currentPage' | 'listing'>) {
    const {financeInterestRate, financeLoanAmount, financeLoanTenure, financePropertyPrice} = event
    const {financePropertyStatus, financePropertyType, listingSection} = event
    return this.addPayload({
      financeInterestRate,
      financeLoanAmount,
      financeLoanTenure,
      financePropertyPrice,
      financePropertyStatus,
      financePropertyType,
      listingSection,
    })
  }

  withFinanceAddDetailEvent(event: Records['trackFinanceAddDetail']['financialDetailsData'] & {listingSection?: string}) {
    const {dob, downpayment, monthlyCommitments, montlyIncome, listingSection} = event
    return this.addPayload({dob, downpayment, monthlyCommitments, montlyIncome, listingSection})
  }
}

/** The seconds with two decimals. */
function secondsOf(milliseconds?: number) {
  // 1234 ms is 1.234 s; times 100 and rounded that is 123, so the result is 1.23. The type test
  // keeps a 0, which a test for truthiness would lose.
  return typeof milliseconds === 'number' ? Math.round((milliseconds / 1000) * 100) / 100 : undefined
}
