import {observer} from 'mobx-react-lite'
import {type ComponentType, lazy, Suspense} from 'react'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {ConfigurationPage} from '@/core/developer/ConfigurationPage'
import {FoundRows, type Section} from '@/core/developer/FoundRows'
import {OnNow} from '@/core/developer/OnNow'
import type {Row} from '@/core/developer/Row'
import {Note, Press, Toggle} from '@/core/developer/rows'
import {troubles, troublesOn} from '@/core/developer/troubles'
import {useSampleHomes} from '@/core/developer/useSampleHomes'
import {useSandbox} from '@/core/developer/useSandbox'
import {relaunch} from '@/platform/app-info'
import {linking} from '@/platform/linking'
import {serviceOrigin} from '@/platform/service-origin'
import {ReportedEvents} from '@zv/analytics/ReportedEvents'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES, type RouteKey} from '@zv/base/routes/routes'
import {Preloader} from '@zv/kit/basics/preloader/Preloader'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {routesIn} from '@zv/navigation/screenTable'
import {SeenState} from '@zv/screens/home/stories/SeenState'
import {StoriesViewModel} from '@zv/screens/home/stories/StoriesViewModel'
import {Story} from '@zv/screens/home/stories/Story'
import {storyMembers} from '@zv/screens/home/stories/storyMembers'
import {NativeCardList} from './NotificationsList'
import {useOptions} from './options/useOptions'
import {useServiceRows} from './options/useServiceRows'
import {useUserRows} from './options/useUserRows'
import {StartOverPage} from './sandbox/StartOverPage'
import {useLinkRows} from './useLinkRows'

type Page = 'components' | 'events' | 'configuration' | 'start-over' | 'cards'

declare module '@zv/base/routes/routes' {
  interface RouteParams {
    DEVELOPER_OPTIONS: {page?: Page; title?: string}
  }
}

const pages: Record<Page, ComponentType> = {
  components: lazy(async () => ({default: (await import('./gallery/Gallery')).Gallery})),
  events: ReportedEvents,
  configuration: ConfigurationPage,
  'start-over': StartOverPage,
  cards: NativeCardList,
}

const openedByHomes: RouteKey[] = [
  'AMENITIES_SCREEN',
  'NEARBY_POI_SCREEN',
  'PRICE_INSIGHTS_SCREEN',
  'TRANSACTION_HISTORY_SCREEN',
  'PROJECT_INSIGHT_SCREEN',
]

/** For the people who make the app: its options, trouble on purpose, and every component, sample home and screen. */
export function DeveloperScreen({navigation, route}: ScreenProps<'DEVELOPER_OPTIONS'>) {
  const {page} = route.params ?? {}
  if (!page) return <Contents navigation={navigation} />
  const Shown = pages[page]
  return (
    <Suspense>
      <Shown />
    </Suspense>
  )
}

const Contents = observer(function Contents({navigation}: Pick<ScreenProps<'DEVELOPER_OPTIONS'>, 'navigation'>) {
  const homes = useSampleHomes()
  const sandbox = useSandbox()
  const options = useOptions()
  const user = useUserRows()
  const services = useServiceRows()
  const links = useLinkRows()
  const {listingsRepository, viewedListingsRepository, storyRepository, developerOptionsModel, updateDeveloperOptions} =
    useStore(storyMembers)
  const {mapClusterBounds, brazeContextData, featureToggle} = useAutomationTest().developerOptionsScreen

  // Any route, with whatever opens it.
  const push = navigation.push as (name: string, params?: object) => void
  const row = (label: string, open: () => unknown, id?: string): Row => ({
    words: label,
    shown: <Press label={label} id={id} onPress={open} />,
  })
  const screen = (key: RouteKey, label: string, params?: object) => row(label, () => push(ROUTES[key], params))
  const listing = (id: number) => ({listing: {id}})
  /** Screens that a home's page opens, with all that it knows. */
  const ofHome = (key: RouteKey, label: string, id: number) =>
    row(label, async () => {
      const {isSuccessful, data} = await listingsRepository.fetchListingDetails(id, true)
      if (isSuccessful) push(ROUTES[key], {listing: data, projectId: data.propertyId})
    })
  /** Tells of the home that was looked at last. */
  const stories = row('STORIES_SCREEN', async () => {
    const id = Number(viewedListingsRepository.ids.at(-1) ?? homes[0]?.[1])
    const {isSuccessful, data: listing} = await listingsRepository.fetchListingDetails(id, true)
    if (!isSuccessful) return
    const story = new Story({
      listing,
      parentListingId: listing.id,
      fetchedOn: Date.now(),
      lastSeenIndex: -1,
      seenState: SeenState.NotViewed,
    })
    push(ROUTES.STORIES_SCREEN, {viewModel: new StoriesViewModel({stories: [story], current: 0, storyRepository})})
  })
  const page = (title: string, name: Page, id?: string) =>
    row(title, () => navigation.push(ROUTES.DEVELOPER_OPTIONS, {page: name, title}), id)
  const ofSandbox = (title: string, path: string) => row(title, () => linking.openURL(`${serviceOrigin}/sandbox/${path}`))

  const {data, defaultEnvironment} = developerOptionsModel
  const changed = [
    ...(data.mockNetwork ? ['Sample answers'] : []),
    ...(data.environment === defaultEnvironment ? [] : [`Environment: ${data.environment}`]),
    ...(data.featureGroup ? [`Feature group: ${data.featureGroup}`] : []),
  ]
  const unusual = [...changed, ...(sandbox ? troublesOn(sandbox) : [])]
  async function backToNormal() {
    await sandbox?.tell('switches', {})
    await sandbox?.tell('configuration', {})
    if (!changed.length) return
    await updateDeveloperOptions({...data, mockNetwork: false, environment: defaultEnvironment, featureGroup: ''})
    await relaunch('Developer options')
  }

  if (sandbox === undefined) return <Preloader />

  const sections: Section[] = [
    {
      title: 'Tools',
      rows: [
        page('All components', 'components'),
        page('Reported events', 'events'),
        {
          words: 'Outlines of the clusters on the map',
          shown: (
            <Toggle
              id={`${mapClusterBounds}-checkbox`}
              label="Outlines of the clusters on the map"
              isOn={developerOptionsModel.showsClustersBounds}
              onChange={showsClustersBounds => developerOptionsModel.select({...developerOptionsModel.data, showsClustersBounds})}
            />
          ),
        },
      ],
    },
    {
      title: 'Sandbox',
      rows: [
        page('Remote configuration', 'configuration', featureToggle),
        ...(sandbox
          ? [
              page('Start over with other homes', 'start-over'),
              ofSandbox('Outbox: codes and messages', 'outbox'),
              ofSandbox('Whom people got in touch with', 'enquiries'),
            ]
          : [{words: 'Sandbox', shown: <Note>There is none at {serviceOrigin}.</Note>}]),
      ],
    },
    {title: 'Trouble on purpose', rows: sandbox ? troubles(sandbox) : []},
    {title: 'User', rows: user},
    {title: 'Outside services', rows: [...services, page('Native Card List', 'cards', `${brazeContextData}-nativeCardList-button`)]},
    {title: 'From the next start', rows: options},
    {title: 'Links', rows: links},
    {title: 'Sample homes', rows: homes.map(([name, id]) => screen('LISTING_DETAILS_STACK', name, listing(id)))},
    {title: 'What is around them', rows: homes.map(([name, id]) => ofHome('AMENITIES_SCREEN', `${name} on the map`, id))},
    {
      title: 'Screens',
      rows: [...routesIn('TABS_WRAPPER_STACK'), ...routesIn('ROOT').filter(key => key !== 'TABS_WRAPPER_STACK')].flatMap(key => [
        key === 'STORIES_SCREEN'
          ? stories
          : openedByHomes.includes(key)
            ? ofHome(key, key, homes[4]?.[1])
            : screen(key, key, key === 'LISTING_DETAILS_STACK' ? listing(homes[0]?.[1]) : {}),
        ...routesIn(key).map(inner => screen(key, `    ${inner}`, {screen: ROUTES[inner]})),
      ]),
    },
  ]
  return <FoundRows sections={sections}>{unusual.length ? <OnNow lines={unusual} onEnd={backToNormal} /> : null}</FoundRows>
})
