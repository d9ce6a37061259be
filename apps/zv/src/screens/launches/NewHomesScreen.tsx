/*
 * Puts together the screen of new projects: a header, and below it either a list or a map.
 * loadNewHomesScreen fetches the texts first and then hands out the component. useNewLaunches
 * supplies the view model and the search, which the screen passes down. The view option in the
 * view model picks list or map, and the tabs change it, so observer is what makes the switch
 * visible.
 */
import {observer} from 'mobx-react-lite'
import {useEffect} from 'react'
import {StyleSheet, View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectGroupId} from '@/core/automation/injectViewId'
import {lateScreen} from '@/core/navigation/lateScreen'
import {ScreenBoundary} from '@/core/navigation/ScreenBoundary'
import {NewLaunchVariant} from '@zv/criteria/NewLaunchVariant'
import type {CriteriaRecord, SearchCriteria} from '@zv/criteria/SearchCriteria'
import {filterTexts} from '@zv/criteria/texts/filterTexts'
import {Toast} from '@zv/kit/overlays/toast/Toast'
import {cardTexts} from '@zv/listing-card/texts/cardTexts'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {searchOptionsTexts} from '../search/options/texts/searchOptionsTexts'
import type {NewHomesViewModel} from '../search/results/NewHomesViewModel'
import {resultsTexts} from '../search/results/texts/resultsTexts'
import {NewHomesList} from './NewHomesList'
import {NewHomesScreenHeader} from './NewHomesScreenHeader'
import {useNewLaunches} from './useNewLaunches'
import {ViewTabs} from './ViewTabs'

/**
 * Adds the params of this route to the shared RouteParams, which is where ScreenProps for this
 * screen takes their types from.
 */
declare module '@zv/base/routes/routes' {
  interface RouteParams {
    NEW_HOMES_SCREEN: {
      /** Changed in place. */
      searchCriteria?: SearchCriteria
      /** The fields of a search, from a page that doesn't have its code. */
      storedCriteria?: CriteriaRecord
      /** Holds the campaign of the link that led here. */
      viewModel?: NewHomesViewModel
      isNewLaunch?: boolean
      alertMessage?: string
      headerTitle?: string
      /** What the list is fixed to. */
      hiddenFilters?: string[]
      isBackButtonHidden?: boolean
    }
  }
}

export async function loadNewHomesScreen() {
  // All four sets load side by side and are awaited, so the first render already finds its texts.
  // If one fails, the whole load rejects.
  await Promise.all([filterTexts.load(), resultsTexts.load(), searchOptionsTexts.load(), cardTexts.load()])
  return NewHomesScreen
}

/** Few go to the map, and it is heavy. */
const NewHomesMap = lateScreen(() => import('./NewHomesMap').then(file => file.loadNewHomesMap()), ScreenBoundary)

/** What developers are about to build. */
const NewHomesScreen = observer(function NewHomesScreen(props: ScreenProps<'NEW_HOMES_SCREEN'>) {
  const {viewModel, searchCriteria, searchFilterViewModel} = useNewLaunches(props)
  const {alertMessage} = props.route.params ?? {}
  // Runs after the first render and whenever the message changes, not on every render. The same
  // text handed over twice in a row shows one toast.
  useEffect(() => {
    if (alertMessage) Toast.show({props: {message: alertMessage}})
  }, [alertMessage])

  const {newHomesScreen: ids} = useAutomationTest()
  // List and map replace each other, so a switch unmounts the one that was there and its local
  // state starts afresh on return.
  const isMap = viewModel.viewOption === NewLaunchVariant.MapView
  // Made once for both views: the map has the tabs fixed above it, while the list takes them as
  // its header and scrolls them away.
  const tabs = <ViewTabs viewModel={viewModel} />
  return (
    <View style={styles.page} {...injectGroupId(isMap ? ids.mapContainer : ids.listContainer)}>
      <NewHomesScreenHeader {...props} {...{searchCriteria, searchFilterViewModel}} isCampaign={Boolean(viewModel.campaignDetail)} />
      {isMap ? (
        <>
          {tabs}
          <NewHomesMap searchCriteria={searchCriteria} />
        </>
      ) : (
        <NewHomesList {...props} {...{viewModel, searchCriteria}} header={tabs} />
      )}
    </View>
  )
})

/**
 * Fills the screen, which gives the list or map below the header a height to work with.
 */
const styles = StyleSheet.create({page: {flex: 1}})
