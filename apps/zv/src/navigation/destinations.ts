/*
 * Maps the app's other sections to the route, icon, analytics label and automation id that an
 * entry leading there needs. The keys are also text keys, so one key both names a section and
 * finds its entry. Callers can narrow a list of keys with `offeredOf`, then pass the chosen key to
 * the function from `useOpenDestination`. That function builds the route's parameters from the
 * user's locale and current search intent and navigates.
 */
import {useNavigation} from '@react-navigation/native'
import type {AppNavigationLabel} from '@/core/analytics/AnalyticOrigin'
import type {moreScreen} from '@/core/automation/tables/home'
import type {LocaleCode} from '@/core/config/markets'
import type {TextKey} from '@/core/i18n/older/TextKey'
import {isOffered} from '@/core/navigation/offeredRoutes'
import type {SvgIcon} from '@/design-system/icon/Icon'
import {SellResidentialSellResidentialOutline} from '@/design-system/icons/SellResidentialSellResidentialOutline'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES, type RouteKey} from '@zv/base/routes/routes'
import {newSearches} from '@zv/criteria/newSearches'
import {type SearchIntent, searchIntentMembers} from '@zv/criteria/SearchIntent'
import {Icon, type GlyphName} from '@zv/kit/icons/font/Icon'

interface Destination {
  /**
   * A key of `ROUTES`, not the route's name; it is looked up there before it is checked or opened.
   */
  route: RouteKey
  /** Made anew for each visit. */
  routeParams?: (user: {locale: LocaleCode; listingType: SearchIntent['listingType']}) => object
  /**
   * The type demands neither kind of icon. In the table each entry has exactly one of the two, so
   * whoever draws an entry must handle both.
   */
  icon?: GlyphName
  svgIcon?: SvgIcon
  /**
   * Not unique: `home_value` and `watch_lists` share 'HomeOwner'.
   */
  analyticsLabel: AppNavigationLabel
  /** Its automation id in the More tab. */
  id: keyof typeof moreScreen
  isNew?: boolean
}

/**
 * `satisfies` checks each entry and still keeps the exact set of keys, from which `DestinationKey`
 * is derived. A plain type annotation would lose that set.
 */
const table = {
  residential: {
    route: 'SEARCH_RESULT_HOME_STACK',
    // Only 'rent' picks the rental search; any other listing type gets the general residential
    // one.
    routeParams: ({listingType}) => ({
      storedCriteria: listingType === 'rent' ? newSearches.residentialRental : newSearches.residential,
    }),
    icon: Icon.HomeRoofV2,
    analyticsLabel: 'Residential',
    id: 'residentialTab',
  },
  commercial: {
    route: 'SEARCH_RESULT_HOME_STACK',
    // The listing type is spread in last, so it replaces the one that the new commercial search
    // may bring.
    routeParams: ({locale, listingType}) => ({storedCriteria: {...newSearches.commercial(locale), listing_type: listingType}}),
    icon: Icon.BlockV2,
    analyticsLabel: 'Commercial',
    id: 'commercialTab',
  },
  new_launches: {
    route: 'NEW_HOMES_SCREEN',
    // Takes nothing from the user, so a search for rentals doesn't carry over to this section.
    routeParams: () => ({storedCriteria: newSearches.newLaunches, isNewLaunch: true}),
    icon: Icon.BuildingsV2,
    analyticsLabel: 'New',
    id: 'newLaunchesTab',
  },
  find_agents: {route: 'FIND_AGENT_STACK_NAVIGATOR', icon: Icon.PeopleV2, analyticsLabel: 'FindAgent', id: 'findAgentTab'},
  mortgages: {route: 'ELIGIBILITY_TOOL_SCREEN', icon: Icon.DollarV2, analyticsLabel: 'Mortgages', id: 'mortgagesTab'},
  loan_approval: {route: 'MORTGAGE_BENEFITS_SCREEN', icon: Icon.OkCircledOutlined, analyticsLabel: 'LoanApproval', id: 'loanApprovalTab'},
  compare_loans: {route: 'LOAN_RESULTS_SCREEN', icon: Icon.MoneyHandV2, analyticsLabel: 'CompareLoans', id: 'compareLoansTab'},
  pre_qualification_tool: {
    route: 'PRE_QUALIFICATION_TOOL_SCREEN',
    icon: Icon.DollarV2,
    analyticsLabel: 'PreQualification',
    id: 'preQualificationTab',
  },
  home_finance: {route: 'HOME_FINANCE_SCREEN', icon: Icon.HomeOpenV2, analyticsLabel: 'HomeFinance', id: 'homeFinanceTab'},
  home_value: {route: 'HOME_VALUE_TOOL_SCREEN', icon: Icon.Trend, analyticsLabel: 'HomeOwner', id: 'homeValueTab'},
  entry_point_sell: {
    route: 'HOME_SELLER_SCREEN',
    svgIcon: SellResidentialSellResidentialOutline,
    analyticsLabel: 'Seller',
    id: 'homeSellerTab',
    isNew: true,
  },
  watch_lists: {route: 'MY_WATCHLISTS_SCREEN', icon: Icon.MarketWatch, analyticsLabel: 'HomeOwner', id: 'watchListTab', isNew: true},
} satisfies {[Title in TextKey]?: Destination}

/**
 * Taken from the table itself, so a new entry extends the type without a second list to maintain.
 */
export type DestinationKey = keyof typeof table

/** The other parts of the market, by the text that names them: the home page and the More tab lead there. */
export const destinations: Record<DestinationKey, Destination> = table

/** Those that the app has. */
export const offeredOf = <Key extends DestinationKey>(keys: readonly Key[]) =>
  keys.filter(key => isOffered(ROUTES[destinations[key].route]))

/** Opens one. Whoever looks for something to rent goes on doing so. */
export function useOpenDestination() {
  // Hooks run while the component renders, and the returned function is for its press handlers. It
  // doesn't ask whether the route is offered, which is left to `offeredOf`.
  const {currentLocale: locale} = useLocale()
  const {searchIntent} = useStore(searchIntentMembers)
  // Typed loosely because route and parameters come from the table, so the compiler doesn't match
  // one with the other.
  const {navigate} = useNavigation<{navigate: (name: string, params?: object) => void}>()
  return (key: DestinationKey) => {
    const {route, routeParams} = destinations[key]
    // The listing type is read at the press, not at render. Someone searching for rentals who
    // opens `commercial` gets criteria with `listing_type` 'rent'. Entries without `routeParams`
    // navigate with undefined parameters.
    navigate(ROUTES[route], routeParams?.({locale, listingType: searchIntent.listingType}))
  }
}
