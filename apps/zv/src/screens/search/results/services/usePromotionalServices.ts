/*
 * Builds the two promotional cards as plain data, with texts in the current language. Each action
 * comes from `open`, which ties a label to its tracking and its screen. Nothing is tracked or
 * opened until a button is pressed.
 */
import {useNavigation} from '@react-navigation/native'
import {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import type {SvgIcon} from '@/design-system/icon/Icon'
import {Trending1TrendsFill} from '@/design-system/icons/Trending1TrendsFill'
import type {ColorToken} from '@/design-system/theme/VandraTheme'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import {useLocale} from '@zv/base/hooks/useLocale'
import {ROUTES} from '@zv/base/routes/routes'
import {CheckWrappedInStar} from '@zv/kit/icons/svg/CheckWrappedInStar'
import type {AppNavigation} from '@zv/navigation/ScreenProps'

interface PromotionalService {
  id: string
  icon: {icon: SvgIcon; color: ColorToken}
  title: string
  /** Several are a check list. */
  description: string[]
  action: {title: string; onPress: () => void}
}

/**
 * A key is also what analytics receives: `Mortgage` is sent as the label and as the category
 * `MortgageEngagement`. Renaming one changes the reports. `as const` keeps the values literal, so
 * they can index `ROUTES`.
 */
const tools = {HomeOwner: 'HOME_VALUE_TOOL_SCREEN', Mortgage: 'PRE_QUALIFICATION_TOOL_SCREEN'} as const

/** What the app does for owners and for buyers, with the way there. */
export function usePromotionalServices(): PromotionalService[] {
  const {t} = useLocale()
  const {trackClickEvent, trackClickDiscoverMoreServices} = useAnalytics()
  const navigation = useNavigation<AppNavigation>()
  // Returns the handler instead of running it, since it is called while the cards are built. Both
  // events are sent before the screen changes.
  const open = (label: keyof typeof tools) => () => {
    trackClickEvent({currentPage: AnalyticOrigin.ListingSearch, label})
    trackClickDiscoverMoreServices({label, category: `${label}Engagement`})
    navigation.navigate(ROUTES[tools[label]], {})
  }
  const valuation: PromotionalService = {
    id: '1',
    icon: {icon: Trending1TrendsFill, color: 'icon/error/primary'},
    title: t('promotional_services.home_valuation.title'),
    description: [
      t('promotional_services.home_valuation.description.track_property'),
      t('promotional_services.home_valuation.description.insights'),
      t('promotional_services.home_valuation.description.updates'),
    ],
    action: {title: t('promotional_services.home_valuation.action.title'), onPress: open('HomeOwner')},
  }
  const loan: PromotionalService = {
    id: '2',
    icon: {icon: CheckWrappedInStar, color: 'icon/brand/teal'},
    title: t('promotional_services.loan_eligibility.title'),
    description: [t('promotional_services.loan_eligibility.description')],
    action: {title: t('promotional_services.loan_eligibility.action.title'), onPress: open('Mortgage')},
  }
  // The order here is the order of the cards.
  return [valuation, loan]
}
