/*
 * Shows one project under a navigation bar, with tabs for its overview, its location and its
 * prices. The screen creates one view model, starts it after mounting and shares it with the tabs
 * and the explaining sheet. Once the project is loaded, `Project` keeps track of the selected and
 * the visited tabs and reports each change to the route's params and to analytics. The screen is
 * reached through an async loader, so that its texts are there before the first render.
 */
import {observer} from 'mobx-react-lite'
import {useEffect, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectGroupId} from '@/core/automation/injectViewId'
import {ProjectInsightTab} from '@/core/insights/ProjectInsightTab'
import {Loaded} from '@/core/loading/Loaded'
import {LoadFailure} from '@/core/result-views/LoadFailure'
import {mapProjectInsightsTabToAnalytics} from '@zv/analytics/mapping/listingPage'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {TopTabBar} from '@zv/kit/controls/tabs/TopTabBar'
import {NavigationBarWithTitle} from '@zv/navigation/bars/NavigationBarWithTitle'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {nearbyTexts} from '../../nearby/texts/nearbyTexts'
import {priceInsightsTexts} from '../texts/priceInsightsTexts'
import {insightPage} from './insightPage'
import {LocationTab} from './LocationTab'
import type {ProjectInsightsData} from './mapProjectInsights'
import {PriceTab} from './PriceTab'
import {ProjectHeader} from './ProjectHeader'
import {projectInsightMembers} from './projectInsightMembers'
import {ProjectInsightModal} from './ProjectInsightModal'
import type {OpenedProject, ProjectInsightViewModel} from './ProjectInsightViewModel'
import {ProjectOverview} from './ProjectOverview'
import type {Section} from './Section'
import {SectionsToCome} from './SectionsToCome'
import {projectInsightTexts} from './texts/projectInsightTexts'

type Tab = (typeof ProjectInsightTab)[keyof typeof ProjectInsightTab]

/**
 * Merges the params into the app's list of routes, which is what gives
 * `ScreenProps<'PROJECT_INSIGHT_SCREEN'>` its types.
 */
declare module '@zv/base/routes/routes' {
  interface RouteParams {
    PROJECT_INSIGHT_SCREEN: OpenedProject & {
      /**
       * Any string will do: a name that isn't offered falls back to the first tab.
       */
      tab?: string
      /** Opens on the tab at once. */
      section?: Section
    }
  }
}

/**
 * The three sets of texts load side by side, and the component is handed out only when all are
 * there. If one fails, the whole call rejects.
 */
export async function loadProjectInsightScreen() {
  await Promise.all([projectInsightTexts.load(), priceInsightsTexts.load(), nearbyTexts.load()])
  return ProjectInsightScreen
}

/** All that is known of one condominium. */
const ProjectInsightScreen = observer(function ProjectInsightScreen({navigation, route: {params}}: ScreenProps<'PROJECT_INSIGHT_SCREEN'>) {
  const {t} = useLocale()
  const {createProjectInsightViewModel} = useStore(projectInsightMembers)
  const {backButton: leftButtonId, title: titleId} = useAutomationTest().projectInsightScreen.header
  // The initializer runs on the first render only. Opening a tab changes the params, and a view
  // model made anew from them would lose the cached prices and the chosen filters.
  const [viewModel] = useState(() => createProjectInsightViewModel(params))
  // When the params brought the project's data along, `start` does nothing. It returns nothing
  // either, so the effect has no cleanup.
  useEffect(() => viewModel.start(), [viewModel])
  return (
    <View style={styles.page}>
      <NavigationBarWithTitle
        navigation={navigation}
        options={{}}
        leftButtonType="back"
        title={t('project_insight.title')}
        id={{leftButtonId, titleId}}
      />
      <Loaded load={viewModel.project} loading={<SectionsToCome />} failed={LoadFailure} empty={null}>
        {project => (
          <Project
            viewModel={viewModel}
            project={project}
            tab={params.tab}
            section={params.section}
            // What was opened on one tab says nothing about the next.
            onTab={tab => navigation.setParams({tab, section: undefined})}
          />
        )}
      </Loaded>
      <ProjectInsightModal viewModel={viewModel} />
    </View>
  )
})

interface ProjectProps {
  viewModel: ProjectInsightViewModel
  project: ProjectInsightsData
  tab?: string
  section?: Section
  /** For a visit that begins anew. */
  onTab: (tab: Tab) => void
}

function Project({viewModel, project: {overview, location}, tab: firstTab, section, onTab}: ProjectProps) {
  const {t} = useLocale()
  const {trackViewProjectInsights} = useAnalytics()
  const {projectInsightScreen: ids} = useAutomationTest()
  const {isProjectLocationInsightEnabled} = useStore().appState
  // Of what the service couldn't tell there is no tab.
  const tabs: Partial<Record<Tab, React.ReactNode>> = {
    ...(overview && {overview: <ProjectOverview overview={overview} searchId={viewModel.searchId} />}),
    ...(isProjectLocationInsightEnabled &&
      location && {
        location: <LocationTab viewModel={viewModel} location={location} initialSection={firstTab === 'location' ? section : undefined} />,
      }),
    price: <PriceTab viewModel={viewModel} district={overview?.district} initialSection={firstTab === 'price' ? section : undefined} />,
  }
  const offered = Object.keys(tabs) as Tab[]
  // The params decide the selection only at mounting; afterwards this state does. Opened with
  // `location` while no location is offered, the page starts on the overview, or on the prices if
  // there is no overview either.
  const [selected, select] = useState(offered.find(name => name === firstTab) ?? offered[0])
  // They stay as people leave them.
  const [visited, setVisited] = useState([selected])

  // Pressing the selected tab ends at once, so it neither touches the params nor counts as a view.
  // After a return to an earlier tab `visited` holds its name twice, which makes no difference, as
  // it is only read with `includes`.
  function open(next: Tab) {
    if (next === selected) return
    select(next)
    onTab(next)
    setVisited([...visited, next])
    // The overview is reported as `tab`, the others as `dataCategory`.
    trackViewProjectInsights({
      ...insightPage,
      searchId: viewModel.searchId,
      ...(next === 'overview' ? {tab: 'Overview'} : {dataCategory: mapProjectInsightsTabToAnalytics(next)}),
    })
  }
  // A district named East Coast with the code D15 becomes the second address line `East Coast
  // (D15)`.
  const {district} = overview ?? {}
  return (
    <>
      {overview && (
        <ProjectHeader
          id={ids.projectHeader}
          imageUrl={overview.picture}
          title={overview.name}
          address={overview.address}
          addressSecondLine={district ? `${district.name} (${district.code})` : undefined}
          rating={overview.rating}
        />
      )}
      <TopTabBar
        id={ids.tabFilter}
        tabViews={offered.map(key => ({key, title: t(`project_insight.${key}`)}))}
        selectedTab={selected}
        handleTabSelect={open}
      />
      {offered.map(name =>
        visited.includes(name) ? (
          <View key={name} {...injectGroupId(name !== 'overview' && ids[name])} style={name === selected ? styles.tab : styles.hidden}>
            {tabs[name]}
          </View>
        ) : null,
      )}
    </>
  )
}

/**
 * `hidden` takes a visited tab out of the layout but leaves it mounted, so its component state
 * survives. A tab that was never opened isn't mounted at all, and its effects don't run until it
 * is.
 */
const styles = StyleSheet.create({page: {flex: 1}, tab: {flex: 1}, hidden: {display: 'none'}})
