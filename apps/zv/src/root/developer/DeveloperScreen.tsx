import {observer} from 'mobx-react-lite'
import {lazy, Suspense, useEffect, useState} from 'react'
import {ScrollView, StyleSheet, TextInput, View} from 'react-native'
import {Text} from '@/design-system/text/Text'
import {buildConfig} from '@/platform/build-config'
import {linking} from '@/platform/linking'
import {serviceOrigin} from '@/platform/service-origin'
import {ReportedEvents} from '@zv/analytics/ReportedEvents'
import {useStore} from '@zv/base/hooks/useStore'
import {Touchable} from '@zv/kit/basics/touchable/Touchable'
import {listingMembers} from '@zv/listings/listingMembers'
import {ROUTES, type RouteKey} from '@zv/base/routes/routes'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {isBuilt, routesIn} from '@zv/navigation/screenTable'
import {searchMembers} from '@zv/screens/search/searchMembers'
import {sampleCampaign} from './sampleCampaign'

declare module '@zv/base/routes/routes' {
  interface RouteParams {
    DEVELOPER_OPTIONS: {page?: 'components' | 'events'}
  }
}

const Gallery = lazy(async () => ({default: (await import('./gallery/Gallery')).Gallery}))

const openedByHomes: RouteKey[] = ['AMENITIES_SCREEN', 'NEARBY_POI_SCREEN', 'PRICE_INSIGHTS_SCREEN', 'TRANSACTION_HISTORY_SCREEN']

interface Entry {
  label: string
  isBuilt: boolean
  open(): unknown
}

/** For the people who make the app: every component, sample home and screen. */
export const DeveloperScreen = observer(function DeveloperScreen({navigation, route}: ScreenProps<'DEVELOPER_OPTIONS'>) {
  const [sought, setSought] = useState('')
  const homes = useSampleHomes()
  const {listingsRepository, developerOptionsModel: options} = useStore(listingMembers)
  const {createNewHomesViewModel} = useStore(searchMembers)
  if (route.params?.page === 'components') {
    return (
      <Suspense>
        <Gallery />
      </Suspense>
    )
  }
  if (route.params?.page === 'events') return <ReportedEvents />

  // Any route, with whatever opens it.
  const push = navigation.push as (name: string, params?: object) => void
  const entry = (key: RouteKey, label: string, params?: object): Entry => ({
    label,
    isBuilt: isBuilt(key),
    open: () => push(ROUTES[key], params),
  })
  const listing = (id: number) => ({listing: {id}})
  /** Screens that a home's page opens, with all that it knows. */
  const ofHome = (key: RouteKey, label: string, id: number): Entry => ({
    label,
    isBuilt: true,
    async open() {
      const {isSuccessful, data} = await listingsRepository.fetchListingDetails(id, true)
      if (isSuccessful) push(ROUTES[key], {listing: data})
    },
  })
  const page = (label: string, name: 'components' | 'events'): Entry => ({
    label,
    isBuilt: true,
    open: () => navigation.push(ROUTES.DEVELOPER_OPTIONS, {page: name}),
  })
  const sections: Record<string, Entry[]> = {
    Tools: [
      page('All components', 'components'),
      page('Reported events', 'events'),
      {
        label: `Outlines of the clusters on the map: ${options.showsClustersBounds ? 'on' : 'off'}`,
        isBuilt: true,
        open: () => options.select({...options.data, showsClustersBounds: !options.showsClustersBounds}),
      },
      {label: 'Outbox of the sandbox: codes and messages', isBuilt: true, open: () => linking.openURL(`${serviceOrigin}/sandbox/outbox`)},
    ],
    Campaigns: [
      {
        label: 'New launches with a campaign',
        isBuilt: true,
        open: () => push(ROUTES.NEW_HOMES_SCREEN, {viewModel: createNewHomesViewModel(sampleCampaign(homes[0]?.[1])), isNewLaunch: true}),
      },
    ],
    'Sample homes': homes.map(([name, id]) => ({...entry('LISTING_DETAILS_STACK', name, listing(id)), isBuilt: true})),
    'What is around them': homes.map(([name, id]) => ofHome('AMENITIES_SCREEN', `${name} on the map`, id)),
    Screens: [...routesIn('TABS_WRAPPER_STACK'), ...routesIn('ROOT').filter(key => key !== 'TABS_WRAPPER_STACK')].flatMap(key => [
      openedByHomes.includes(key)
        ? ofHome(key, key, homes[4]?.[1])
        : entry(key, key, key === 'LISTING_DETAILS_STACK' ? listing(homes[0]?.[1]) : {}),
      ...routesIn(key).map(screen => ({...entry(key, `    ${screen}`, {screen: ROUTES[screen]}), isBuilt: isBuilt(screen)})),
    ]),
  }

  return (
    <View style={styles.page}>
      <TextInput style={styles.search} placeholder="Find" aria-label="Find" value={sought} onChangeText={setSought} />
      <ScrollView>
        {Object.entries(sections).map(([title, entries]) => (
          <View key={title}>
            <Text role="heading" typography="title/s" style={styles.row}>
              {title}
            </Text>
            {entries
              .filter(({label}) => label.toLowerCase().includes(sought.toLowerCase()))
              .map(({label, isBuilt, open}, index) => (
                // Some routes open in several stacks.
                <Touchable key={`${label} ${index}`} style={styles.row} onPress={open}>
                  <Text typography="body/s" color={isBuilt ? 'text/active/primary' : 'text/inactive/primary'}>
                    {label}
                  </Text>
                </Touchable>
              ))}
          </View>
        ))}
      </ScrollView>
    </View>
  )
})

/** The sandbox names the homes that show something special. */
function useSampleHomes() {
  const [homes, setHomes] = useState<[name: string, id: number][]>([])
  useEffect(() => {
    fetch(`${serviceOrigin}/sandbox/homes`)
      .then(answer => answer.json())
      .then(
        markets => setHomes(Object.entries(markets[buildConfig.COUNTRY])),
        () => {},
      )
  }, [])
  return homes
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: '#FFFFFF'},
  search: {margin: 16, padding: 12, borderRadius: 8, backgroundColor: '#F2F2F2', fontSize: 16},
  row: {paddingHorizontal: 16, paddingVertical: 10},
})
