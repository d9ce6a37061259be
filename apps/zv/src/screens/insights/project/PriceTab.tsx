/*
 * Shows a project's prices for a chosen intent and bedroom count, in three sections: asking
 * prices, past transactions and the trend. The choices live in the view model, and the handlers
 * here report each one to analytics before passing it on. The loaded prices go through sectionsOf,
 * which turns them into headers and content, and Sections draws the result. Which section is open
 * is kept in a ref that ties together opening, closing and the analytics of explanations.
 */
import {observer} from 'mobx-react-lite'
import {type ComponentRef, useEffect, useRef} from 'react'
import {ScrollView, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectGroupId, injectViewId, viewIdOf} from '@/core/automation/injectViewId'
import {DateService} from '@/core/dates/DateService'
import type {Intent} from '@/core/insights/filters/filters'
import {PriceHistoryToggle} from '@/core/insights/filters/PriceHistoryToggle'
import {type FailedProps, Loaded} from '@/core/loading/Loaded'
import {ListingIntent} from '@/core/market-data/codes'
import {LoadFailure} from '@/core/result-views/LoadFailure'
import {SingleChips} from '@/design-system/selection/chips/SingleChips'
import {useVandra} from '@/design-system/theme/useVandra'
import {mapProjectInsightsModalToAnalytics, mapProjectInsightsSectionToAnalytics} from '@zv/analytics/mapping/listingPage'
import type {TrackRecords} from '@zv/analytics/TrackRecords'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import {useLocale} from '@zv/base/hooks/useLocale'
import type {Translation} from '@zv/base/providers/TranslationProvider'
import {getSectionIllustration} from './getSectionIllustration'
import {insightPage} from './insightPage'
import {ListingPriceSection} from './ListingPriceSection'
import type {PriceInsights, ProjectOverview} from './mapProjectInsights'
import {PastTransactionsSection} from './PastTransactionsSection'
import {formatInsightsDisplayPrice, priceRange} from './prices'
import {type ModalInfoType, type ProjectInsightViewModel, ROOM} from './ProjectInsightViewModel'
import {Section} from './Section'
import {type SectionContent, Sections} from './Sections'
import {SectionsToCome} from './SectionsToCome'
import {changeText, growthOf, trendMonths} from './trends'
import {TrendSection} from './TrendSection'

interface PriceTabProps {
  viewModel: ProjectInsightViewModel
  district: ProjectOverview['district']
  initialSection?: Section
}

/** What homes in the project cost, what was paid for them, and where the prices go. */
export const PriceTab = observer(function PriceTab({viewModel, district, initialSection}: PriceTabProps) {
  const {selectedIntent: intent, bedroomCount, searchId} = viewModel
  const {t} = useLocale()
  const {trackPriceInsights} = useAnalytics()
  const {projectInsightScreen: ids} = useAutomationTest()
  const {bottom} = useSafeAreaInsets()
  const {spacing} = useVandra()
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null)
  // Remembers the open section without causing a render. It is handed to Sections as the initial
  // one, so if that is mounted anew after a load, it opens where the reader was. Closing clears
  // it.
  const section = useRef(initialSection)
  // Unlike an effect with void, this one hands the call's return value to React, so
  // fetchPriceInsights may return only nothing or a cleanup function.
  useEffect(() => viewModel.fetchPriceInsights(), [viewModel])

  // The event is spread last so that it can replace the common fields, as selectBedrooms does with
  // bed.
  const report = (event: Partial<TrackRecords['trackPriceInsights']>) =>
    trackPriceInsights({...insightPage, searchId, dataCategory: 'Price', bed: bedroomCount, intentType: intent, ...event})

  function selectIntent(next: Intent) {
    // The action names the new intent, while intentType still holds the one from this render. A
    // switch from sale to rent is sent as ClickForRent with the sale intent.
    report({action: next === ListingIntent.Sale ? 'ClickForSale' : 'ClickForRent'})
    viewModel.setSelectedIntent(next)
  }
  function selectBedrooms(bed: number) {
    // The new count is given explicitly, because bedroomCount is still the old one in this render.
    report({action: 'ClickFilter', bed, filterType: 'Bedroom'})
    viewModel.setBedroomCount(bed)
  }
  function open(id: Section) {
    // Needed by explain, which names the open section in its own event.
    section.current = id
    report({action: 'ClickAccordion', dataType: mapProjectInsightsSectionToAnalytics(id)})
  }
  function explain(what: ModalInfoType) {
    // Stays undefined while no section is open, and the event is then sent without a section.
    const dataType = section.current && mapProjectInsightsSectionToAnalytics(section.current)
    report({action: 'ClickTooltip', dataType, info: mapProjectInsightsModalToAnalytics(what, intent)})
    viewModel.explain(what)
  }

  return (
    <ScrollView
      ref={scroller}
      contentContainerStyle={{paddingTop: spacing('x4'), paddingBottom: bottom + spacing('x6'), gap: spacing('x3')}}
    >
      <View {...injectGroupId('intent-tab-root')} style={{flexDirection: 'row', paddingHorizontal: spacing('x4')}}>
        <PriceHistoryToggle say={t} selectedTabId={intent} onChangeTab={selectIntent} />
      </View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        role="group"
        aria-label={t('project_insight.bedroom_count')}
        {...injectGroupId('bedroom-scroll-root')}
        contentContainerStyle={{gap: spacing('x2'), paddingHorizontal: spacing('x4')}}
      >
        <SingleChips value={bedroomCount} onSelectionChange={({value}) => selectBedrooms(value)}>
          {bedroomOptions(intent, t).map(({key, title, label}) => (
            <SingleChips.View key={key} value={key} aria-label={label} {...injectViewId(`${ids.price}-bed-${key}`)}>
              <SingleChips.View.Label>{title}</SingleChips.View.Label>
            </SingleChips.View>
          ))}
        </SingleChips>
      </ScrollView>
      <Loaded load={viewModel.priceInsights} loading={<SectionsToCome id="price-loading-text" />} failed={PriceFailure} empty={null}>
        {prices => (
          <Sections
            sections={sectionsOf(prices, {intent, district, t, explain})}
            initialSection={section.current}
            scroller={scroller}
            onOpen={open}
            onClose={() => (section.current = undefined)}
          />
        )}
      </Loaded>
    </ScrollView>
  )
})

/**
 * The test ids come after the spread props, so they win over any that Loaded might pass.
 */
const PriceFailure = (props: FailedProps) => (
  <View {...injectGroupId('price-error')}>
    <LoadFailure
      {...props}
      testIDs={{
        picture: viewIdOf('price-error-illustration'),
        reason: viewIdOf('price-error-title'),
        retry: viewIdOf('price-error-retry-button'),
      }}
    />
  </View>
)

/**
 * Makes the chips for the bedroom filter. The keys are the values given to setBedroomCount: 0 for
 * all, ROOM for a single room, 1 to 4 for exact counts and 5 for five or more. Rooms are offered
 * for rent only, so rent has seven chips and sale has six. The bare digits get a spoken label,
 * since "3" alone says little; chips without one are read by their title.
 */
function bedroomOptions(intent: Intent, t: Translation['t']) {
  return [
    {key: 0, title: t('project_insight.all'), label: undefined},
    ...(intent === ListingIntent.Rent ? [{key: ROOM, title: t('project_insight.room'), label: undefined}] : []),
    ...[1, 2, 3, 4].map(key => ({key, title: String(key), label: t('project_insight.bedrooms', {count: key})})),
    {key: 5, title: t('project_insight.five_or_more'), label: t('past_transactions.five_or_more_bedrooms')},
  ]
}

/**
 * What the sections need besides the prices. It is passed in because sectionsOf is a plain
 * function and cannot call hooks.
 */
interface Context {
  intent: Intent
  district: ProjectOverview['district']
  t: Translation['t']
  explain: (what: ModalInfoType) => void
}

/**
 * Turns the loaded prices into the three sections, in the order they appear. Each one picks a
 * single fact that decides whether it has data: the listing count, the first transaction or the
 * growth. With it, the header states the main figure; without it, the header says that there is
 * none and isEmpty is set. The section itself is kept in both cases, so the tab looks the same for
 * all filters.
 */
function sectionsOf({listingPrice, transactions, trends}: PriceInsights, {intent, district, t, explain}: Context): SectionContent[] {
  // Chooses between the wordings for sale and rent below. Any intent other than sale gets the rent
  // texts.
  const isSale = intent === ListingIntent.Sale
  // A count of 0 leads to the empty header, so a price range is formatted only when there are
  // listings behind it.
  const {listingCount, lowestListing, highestListing} = listingPrice
  // The header calls this the last sale or rental, so the service's list has to start with the
  // newest. Its date may be missing or unreadable, in which case the description is left out and
  // the price still shows.
  const [latest] = transactions.data
  // Without growth the trend section has no content at all, unlike the other two, whose components
  // also render with empty lists. TrendSection needs both the trends and the growth, hence the
  // double check before it is made.
  const growth = growthOf(trends)
  // Binds the intent, so that the pictures can follow the choice of sale or rent.
  const image = (section: Section) => getSectionIllustration(section, intent)
  return [
    {
      id: Section.ListingPrice,
      image: image(Section.ListingPrice),
      title: t('project_insight.asking_prices'),
      isEmpty: !listingCount,
      ...(listingCount
        ? {
            headerTitle: priceRange(lowestListing?.price, highestListing?.price, t),
            description: t('project_insight.from_listings', {count: listingCount}),
          }
        : {headerTitle: t('project_insight.no_price_yet'), description: t('project_insight.no_listings')}),
      children: <ListingPriceSection listingPrice={listingPrice} onModalPress={explain} />,
    },
    {
      id: Section.PastTransactions,
      image: image(Section.PastTransactions),
      title: t(isSale ? 'project_insight.past_sales' : 'project_insight.past_rentals'),
      isEmpty: !latest,
      ...(latest
        ? {
            headerTitle: formatInsightsDisplayPrice(latest.price, t, intent),
            description: DateService.isValidDate(latest.date)
              ? t(isSale ? 'project_insight.last_sale' : 'project_insight.last_rental', {
                  date: DateService.format(latest.date, 'D MMM YYYY', true),
                })
              : undefined,
          }
        : {
            headerTitle: t(`past_transactions.transaction_history_no_${isSale ? 'sales' : 'rentals'}_header`),
            description: t('project_insight.none_in_the_past_year'),
          }),
      children: <PastTransactionsSection transactions={transactions} onModalPress={explain} />,
    },
    {
      id: Section.Trend,
      image: image(Section.Trend),
      title: t(isSale ? 'project_insight.trend' : 'project_insight.rent_trend'),
      isEmpty: !growth,
      ...(growth
        ? {
            headerTitle: t('project_insight.change_since', {change: changeText(growth.project), date: trendMonths().before}),
            description: t('project_insight.beside_the_district'),
          }
        : {headerTitle: t('project_insight.no_trend'), description: t('project_insight.too_few')}),
      children: trends && growth && (
        <TrendSection trends={trends} growth={growth} intent={intent} district={district} onModalPress={explain} />
      ),
    },
  ]
}
