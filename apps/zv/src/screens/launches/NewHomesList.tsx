/*
 * Draws the paged list of new projects and everything that scrolls with it: the given header, a
 * campaign, a film and the number of results. The view model is the source of rows, count,
 * campaign and film, and the observer wrapper draws the list again when one of those it reads
 * changes. Cards and film open a project through the same callback. useHero decides whether the
 * film may appear, depending on which arrives first, the rows or the film.
 */
import {observer} from 'mobx-react-lite'
import {type ReactNode, useCallback, useRef, useState} from 'react'
import {View} from 'react-native'
import {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectViewId} from '@/core/automation/injectViewId'
import {PagedRows} from '@/core/list/PagedRows'
import {LoadFailure} from '@/core/result-views/LoadFailure'
import {Text} from '@/design-system/text/Text'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {ContactAgentBottomSheet} from '@zv/actions/contact/ContactAgentBottomSheet'
import type {ContactSheetRef} from '@zv/actions/contact/contactSheet'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import {NEW_PROJECT_AD_ID} from '@zv/base/ads/adUnits'
import {useLocale} from '@zv/base/hooks/useLocale'
import {getFilterCount} from '@zv/criteria/filterCount'
import type {SearchCriteria} from '@zv/criteria/SearchCriteria'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {BottomAd} from '../ads/BottomAd'
import {keyExtractor} from '../search/results/cards/keyExtractor'
import {ResultCard} from '../search/results/cards/ResultCard'
import {AbsoluteLoader} from '../search/results/list/AbsoluteLoader'
import {NoHomes} from '../search/results/list/NoHomes'
import type {NewHomesViewModel} from '../search/results/NewHomesViewModel'
import {type OpenedCard, openListing} from '../search/results/openListing'
import {useLoadedResults} from '../search/results/useLoadedResults'
import {useReportedResults} from '../search/results/useReportedResults'
import {CampaignBlock} from './campaign/CampaignBlock'
import {HeroVideo} from './HeroVideo'

/** The height of a card, roughly. */
const ROW_HEIGHT = 640

interface NewHomesListProps extends ScreenProps<'NEW_HOMES_SCREEN'> {
  viewModel: NewHomesViewModel
  searchCriteria: SearchCriteria
  /** Stands above everything, and scrolls away with it. */
  header: ReactNode
}

/** New projects one below the other, after a campaign or the film of one of them. */
export const NewHomesList = observer(function NewHomesList({navigation, route, viewModel, searchCriteria, header}: NewHomesListProps) {
  const {t, currentLocale} = useLocale()
  const styles = useStyles()
  const analytics = useAnalytics()
  const {newHomesScreen: ids} = useAutomationTest()
  const {params} = route
  // The home page counts as the origin where the route names none, and also where it has no params
  // at all.
  const {originPage = AnalyticOrigin.HomePage} = params ?? {}
  const reportSeen = useReportedResults(viewModel, {...params, isNewLaunch: true})
  // One contact sheet serves all the cards. They get this ref to reach it, so it stands once
  // beside the list and not in every row.
  const contactSheetRef: ContactSheetRef = useRef(null)
  useLoadedResults(viewModel, searchCriteria)

  // Marks the visit as a new launch after spreading the params, so the flag holds even if the
  // route says otherwise.
  const open = useCallback(
    (card: OpenedCard) => openListing(card, {navigation, viewModel, params: {...params, isNewLaunch: true}, analytics}),
    [navigation, viewModel, params, analytics],
  )
  // Stays the same function until one of its dependencies changes, which spares the rows needless
  // renders. A new value used inside must join the dependencies, or cards keep the old one; the
  // ref may stay out, as its identity never changes.
  const renderItem = useCallback(
    ({item, index}: {item: ListingRecord; index: number}) => (
      <View style={styles.gap}>
        <ResultCard
          {...{item, viewModel, contactSheetRef, originPage}}
          currentPage={AnalyticOrigin.NewLaunches}
          hasPriceCarousel
          containerId={`${ids.listingItemContainer}-${index}`}
          listingTestIds={ids}
          onItemPress={open}
        />
      </View>
    ),
    [viewModel, open, ids, styles, originPage],
  )

  // The count is the view model's itemCount, not the number of rows loaded so far. It goes to the
  // text twice, as a plain number and written in the style of the locale.
  const {campaignDetail, itemCount: count, data} = viewModel
  // Null unless the film may be shown, and the header then simply leaves it out.
  const heroListing = useHero(viewModel, searchCriteria)
  return (
    <>
      <PagedRows
        list={viewModel}
        keyOf={keyExtractor}
        renderItem={renderItem}
        rowHeight={ROW_HEIGHT}
        header={
          <>
            {header}
            {campaignDetail ? <CampaignBlock campaign={campaignDetail} /> : null}
            {heroListing ? <HeroVideo id={ids.heroVideoCard} listing={heroListing} onPress={() => open({item: heroListing})} /> : null}
            {data.length ? (
              <Text role="status" typography="label/m" style={styles.count} {...injectViewId(ids.resultsCountText)}>
                {t('new_launch', {count, number: count.toLocaleString(currentLocale)})}
              </Text>
            ) : null}
          </>
        }
        loading={<AbsoluteLoader id={ids.loader} />}
        failed={LoadFailure}
        end={<BottomAd units={NEW_PROJECT_AD_ID} />}
        empty={<NoHomes id={ids.noSearchResult} searchCriteria={searchCriteria} />}
        onViewableChange={reportSeen}
      />
      <ContactAgentBottomSheet ref={contactSheetRef} />
    </>
  )
})

/** The film opens the list of all projects. Whoever looks for certain ones wants to see those, and nobody a list that is pushed down. */
function useHero(viewModel: NewHomesViewModel, searchCriteria: SearchCriteria) {
  const {data, heroListing, heroListingLoaded} = viewModel
  // Remembers that rows were there before the film had loaded. Nothing sets it back, so such a
  // list goes without the film until it is mounted anew.
  const [isLate, setLate] = useState(false)
  const isListed = data.length > 0
  // Sets state while rendering, which React answers by rendering again at once, before the rows
  // are shown with a film. The check of isLate ends this after one round; without it the render
  // would loop.
  if (isListed && !heroListingLoaded && !isLate) setLate(true)
  // May hold the suggested place itself rather than a boolean, so use it just as a condition.
  const isNarrowed = getFilterCount(searchCriteria) > 0 || searchCriteria.autoSuggestionItem
  // If the film has loaded by the time the first rows come, it is shown. If 20 rows come first and
  // the film a second later, it stays away. Hiding the project removes its film as well.
  return heroListing && isListed && !isLate && !isNarrowed && !viewModel.isHidden(heroListing.id) ? heroListing : null
}

const useStyles = themedStyles(({spacing}) => ({
  gap: {paddingVertical: spacing('x2')},
  count: {paddingHorizontal: spacing('x4'), paddingTop: spacing('x6'), paddingBottom: spacing('x2')},
}))
