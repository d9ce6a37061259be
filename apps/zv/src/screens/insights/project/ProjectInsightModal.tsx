/*
 * Shows the sheet that explains one group of figures on the project's screen. The view model says
 * which explanation is wanted and whether the sheet is visible; `contentOf` turns that into a
 * title, texts and, for a median between two homes, the homes themselves. Closing goes back
 * through the view model. Because the component is an observer, the texts follow a change of
 * intent or prices without further wiring.
 */
import {observer} from 'mobx-react-lite'
import type {ReactNode} from 'react'
import {View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectGroupId, injectViewId} from '@/core/automation/injectViewId'
import {DateService} from '@/core/dates/DateService'
import {ListingIntent} from '@/core/market-data/codes'
import {CardSheet} from '@/core/sheets/CardSheet'
import {Text} from '@/design-system/text/Text'
import {withBold} from '@/design-system/text/withBold'
import {useVandra} from '@/design-system/theme/useVandra'
import {useLocale} from '@zv/base/hooks/useLocale'
import type {Translation} from '@zv/base/providers/TranslationProvider'
import type {PricedHome} from './mapProjectInsights'
import {formatInsightsDisplayPrice, mapToItems, psfOf} from './prices'
import type {ModalInfoType, ProjectInsightViewModel} from './ProjectInsightViewModel'
import {trendMonths} from './trends'

/** Says what the figures of the screen mean. */
export const ProjectInsightModal = observer(function ProjectInsightModal({viewModel}: {viewModel: ProjectInsightViewModel}) {
  const {selectedModalRef, shouldShowModal, selectedIntent, currentPriceInsights} = viewModel
  const {t} = useLocale()
  const {spacing} = useVandra()
  const {projectInsightScreen: ids} = useAutomationTest()
  const isSale = selectedIntent === ListingIntent.Sale
  // Until prices are known for the current choice `currentPriceInsights` is undefined, so the
  // sheet falls back on a count of 0 and an empty list. It can therefore be rendered before any
  // answer has come.
  const {listingCount = 0, medianListings = []} = currentPriceInsights?.listingPrice ?? {}
  // `nothing` serves only until the first explanation is asked for. Closing leaves
  // `selectedModalRef` set, so a closed sheet keeps its last title and texts.
  const {title, texts, children} = selectedModalRef ? contentOf(selectedModalRef, {t, isSale, listingCount, medianListings}) : nothing
  return (
    <CardSheet
      isVisible={shouldShowModal}
      title={title}
      titleProps={injectViewId(`${ids.modal}-title`)}
      closeButtonProps={injectViewId(`${ids.modal}-closeButton`)}
      onClosePress={() => viewModel.closeModal()}
    >
      <View style={{gap: spacing('x3')}} {...injectGroupId(`${ids.modal}-content`)}>
        {texts.map(text => (
          <Text key={text} typography="body/s">
            {withBold(text)}
          </Text>
        ))}
        {children}
      </View>
    </CardSheet>
  )
})

interface Content {
  title: string
  /**
   * Each text is also its own React key, so the texts of one content must differ from one another.
   */
  texts: string[]
  children?: ReactNode
}

/**
 * What `contentOf` needs from hooks and view model, handed over as values. It is called only when
 * something is selected, and hooks may not be called under a condition.
 */
interface Context {
  t: Translation['t']
  isSale: boolean
  listingCount: number
  medianListings: readonly PricedHome[]
}

const nothing: Content = {title: '', texts: []}

/**
 * The switch covers each member of `ModalInfoType` and has no default. With strict null checks a
 * new member without a case is therefore a type error here, instead of an undefined content that
 * breaks the destructuring in the component.
 */
function contentOf(what: ModalInfoType, {t, isSale, listingCount, medianListings}: Context): Content {
  // Needed by just two cases: growth runs from `before` to `now`, the psf period from `lastYear`
  // to `now`. Both take their dates from this one call, so they agree on what `now` is.
  const {now, lastYear, before} = trendMonths()
  switch (what) {
    case 'PriceListingBottom':
      return {
        title: t('project_insight.asking_prices'),
        texts: [
          t('project_insight.explained.asking_prices'),
          t('project_insight.explained.median'),
          t('project_insight.explained.extremes'),
          t('project_insight.explained.counted', {count: listingCount, time: DateService.format(Date.now(), 'h:mm a, D MMM YYYY', true)}),
        ],
      }
    case 'PriceListingMedian': {
      // Only a second home means that the median lies between two. Given two, the sheet adds a
      // sentence and lists them as number 1 and 2; given one or none, `second` is undefined and
      // the general sentence stands alone.
      const [first, second] = medianListings
      return {
        title: t('project_insight.median_price'),
        texts: [t('project_insight.explained.median_price'), ...(second ? [t('project_insight.explained.median_of_two')] : [])],
        children: second && [first, second].map((home, index) => <MedianListing key={index} number={index + 1} home={home} />),
      }
    }
    case 'PricePastTransactionsBottom':
      return {
        title: t(isSale ? 'project_insight.past_sales' : 'project_insight.past_rentals'),
        texts: [t(isSale ? 'project_insight.explained.past_sales' : 'project_insight.explained.past_rentals')],
      }
    case 'PriceTrendYearlyPsfGrowth':
      return {
        title: t('project_insight.growth_of_psf', {date: before}),
        texts: [t('project_insight.explained.growth', {startDate: before, endDate: now})],
      }
    case 'PriceTrendYearlyPsfDistrictComparison':
      return {
        title: t('project_insight.why_district'),
        texts: [
          t('project_insight.explained.why_district'),
          t('project_insight.explained.more_than_district'),
          t('project_insight.explained.less_than_district'),
          t('project_insight.explained.no_promise'),
        ],
      }
    case 'PriceTrendMedianPsfTransacted':
      return {
        title: t(isSale ? 'project_insight.psf_sold' : 'project_insight.psf_rented'),
        texts: [t('project_insight.explained.psf'), t('project_insight.explained.psf_period', {startDate: lastYear, endDate: now})],
      }
    case 'LocationSchoolAdmission':
      return {title: t('project_insight.explained.school_admission_title'), texts: [t('project_insight.explained.school_admission')]}
  }
}

/** One of the two homes in the middle. */
function MedianListing({number, home}: {number: number; home: PricedHome}) {
  const {t} = useLocale()
  const {spacing} = useVandra()
  // Empty parts are dropped before joining, so a home without a psf shows just its price, with no
  // slash left over. In the list further down, an item without a `label` shows its `text` instead.
  const price = [formatInsightsDisplayPrice(home.price, t), psfOf(home, t)].filter(Boolean).join(' / ')
  return (
    <View style={{gap: spacing('x1')}}>
      <Text typography="label/m">{t('project_insight.explained.home', {number})}</Text>
      <Text typography="body/s">{price}</Text>
      <Text typography="body/s" color="text/active/secondary">
        {mapToItems(home, t)
          .map(({text, label = text}) => label)
          .join(' · ')}
      </Text>
    </View>
  )
}
