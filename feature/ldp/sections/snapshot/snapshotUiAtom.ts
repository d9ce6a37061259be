/*
 * Works out what the snapshot section shows and whether it appears at all.
 * getMonthlyPaymentOptionAtom picks a text key with its parameters for the repayment or the
 * availability; snapshotUiAtom reads it for the visibility and adds the station and the loan
 * screen of the build profile. Both follow listingUiAtom, so a change of the listing recomputes
 * them.
 */
import {atom} from 'jotai'
import {apiEnvironment} from '@/core/config/apiEnvironment'
import {BuildProfile, marketOf} from '@/core/config/BuildProfile'
import {DateService} from '@/core/dates/DateService'
import type {TextParams} from '@/core/i18n/tables'
import {nearestStation} from '@/core/listing/stations'
import {dayText, walkText} from '@/core/listing/wording'
import {SHARED_ROUTES} from '@/core/navigation/routes'
import {pageAddress, type SitePageName} from '@/core/site-page/pageAddress'
import {thousandSeparator} from '@/core/text/numbers'
import {listingUiAtom, purchasePriceAtom} from '../../state/listingUi'
import {listingText, type ListingTextKey} from '../../texts/listingText'
import {mortgageCalculationAtom} from '../mortgage/mortgageAtoms'

/**
 * Holds a key and its parameters instead of finished words; the component turns them into text
 * when it draws.
 */
interface MortgageOption {
  valueKey: ListingTextKey
  params: TextParams
}

/** What a home costs a month or, of a home for rent, from when one can live there. */
export const getMonthlyPaymentOptionAtom = atom(get => {
  const {listing} = get(listingUiAtom)
  const {isRent, isLoanEligibilityAvailable, listingAvailabilityTimestamp: from} = listing
  // For rent the date decides: no timestamp gives nothing, a later date gives the available-from
  // text, and a date that has come gives a ready text, worded by whether the home is commercial.
  // The timestamp counts seconds and is multiplied for the date check, so 1,700,000,000 becomes
  // 1,700,000,000,000 milliseconds.
  const option = (): MortgageOption | undefined => {
    if (isRent) {
      if (!from) return undefined
      return {
        valueKey: DateService.isDateAfterNow(from * 1000)
          ? 'listing_availability_available_from'
          : listing.isCommercial
            ? 'ready_for_business_with_property_type'
            : 'listing_availability_ready_to_move_in_with_property_type',
        params: {date: dayText(from, 'page'), propertyType: listing.projectMetaDataByType?.property?.subType?.text},
      }
    }
    // Without a purchase price, or with one of zero, the mortgage calculation is not read at all.
    // An empty amount likewise yields no option, so the sentence is not shown with a gap.
    if (!get(purchasePriceAtom)) return undefined
    const amount = thousandSeparator(get(mortgageCalculationAtom).monthly.total)
    return amount ? {valueKey: 'estimated_repayment', params: {amount}} : undefined
  }
  return {mortgageOption: option(), isLoanEligibilityAvailable, isRent}
})

const profilesWithStations: readonly BuildProfile[] = [BuildProfile.Singapore, BuildProfile.Thailand]

export const snapshotUiAtom = atom(get => {
  const {listing, buildProfile} = get(listingUiAtom)
  const {mortgageOption, isLoanEligibilityAvailable} = get(getMonthlyPaymentOptionAtom)
  const station = nearestStation(listing.mrtStations, marketOf(buildProfile))
  // A station without a name counts as none, and a named one still stays hidden for a profile
  // outside the list above.
  const isMrtInfoAvailable = Boolean(station?.name) && profilesWithStations.includes(buildProfile)
  return {
    visibility: isMrtInfoAvailable || Boolean(isLoanEligibilityAvailable && mortgageOption),
    mrtName: station?.name,
    mrtStationLines: station?.lines ?? [],
    mrtInfoText: station ? walkText(station, listingText) : '',
    isMrtInfoAvailable,
    ...homeLoanScreen(buildProfile),
  }
})

/** Who tells what somebody can borrow: a screen of the app's, or a page of its web site. */
const loanScreens: Record<BuildProfile, {route: string; page?: SitePageName}> = {
  sg: {route: SHARED_ROUTES.PRE_QUALIFICATION_TOOL_SCREEN},
  my: {route: SHARED_ROUTES.ELIGIBILITY_TOOL_SCREEN},
  th: {route: SHARED_ROUTES.PRE_QUALIFICATION_TOOL_SCREEN},
  kvt: {route: 'HomeLoanScreen', page: 'home-loan-eligibility'},
}

/**
 * The url stays undefined unless the profile's entry names a page; kvt is the one that does, and
 * its address is asked for in en-MY.
 */
function homeLoanScreen(buildProfile: BuildProfile) {
  const {route, page} = loanScreens[buildProfile]
  return {homeLoanScreenRoute: route, homeLoanUrl: page && pageAddress(page, apiEnvironment(), 'en-MY')}
}
