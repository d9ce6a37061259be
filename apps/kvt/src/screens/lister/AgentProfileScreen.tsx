/*
 * Loads an agent by the id in the route, then shows them above one of two lists of homes, for sale
 * or for rent. Both lists load at once, so that each tab can tell its count and the page can open
 * on rent when nothing is for sale. The header, the rows and the contact bar share one scroll
 * position. Layout measurements decide when the tabs move from the list into the header, and the
 * header's height in turn sets the list's top inset.
 */
import {observer} from 'mobx-react-lite'
import {useEffect, useRef, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {PagedRows} from '@/core/list/PagedRows'
import type {RowsHandle} from '@/core/list/Rows.types'
import {useIsPast} from '@/core/list/useIsPast'
import {useScrollPosition} from '@/core/list/useScrollPosition'
import {Loaded} from '@/core/loading/Loaded'
import {useLoad} from '@/core/loading/useLoad'
import {HEADER_HEIGHT, headerTop} from '@/core/navigation/barSizes'
import {LoadFailure} from '@/core/result-views/LoadFailure'
import {UnderlinedTabs} from '@/design-system/tabs/UnderlinedTabs'
import {Text} from '@/design-system/text/Text'
import {logScreen} from '@kvt/analytics/logEvent'
import {ListingRow, ROW_HEIGHT} from '@kvt/listings/card/ListingRow'
import {ListingRowsToCome} from '@kvt/listings/card/ListingRowsToCome'
import type {Listing} from '@kvt/listings/Listing'
import {agentParameters} from '@kvt/listings/listingParameters'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import {AboutAgent} from './AboutAgent'
import {AgentListingProvider} from './AgentListingProvider'
import {type Agent, queryAgent} from './lister'
import {ProfileContactBar} from './ProfileContactBar'
import {ProfileHeader} from './ProfileHeader'
import {ProfileFailure, ProfileToCome} from './ProfileStates'
import {SectionTitle} from './SectionTitle'
import {t} from './texts'

declare module '@kvt/base/routes' {
  interface RouteParams {
    AgentProfile: {listerId: string}
  }
}

type Channel = 'sale' | 'rent'

/** An agent, and the homes that they offer. */
export function AgentProfileScreen({route}: Pick<ScreenProps<'AgentProfile'>, 'route'>) {
  // An answer of null means that the agent has left, and leads to the empty branch, not to the
  // failed one.
  const agent = useLoad(queryAgent, route.params.listerId)
  return (
    <Loaded
      load={agent}
      loading={<ProfileToCome />}
      failed={ProfileFailure}
      empty={<ProfileFailure failure="gone" onRetry={() => void agent.again()} />}
    >
      {known => <AgentListing agent={known} />}
    </Loaded>
  )
}

/**
 * A component of its own, so that its hooks start only once an agent is known. It observes the
 * lists, because their counts, failures and loading states are read while it renders.
 */
const AgentListing = observer(function AgentListing({agent}: {agent: Agent}) {
  const {id, name} = agent
  const {top} = useSafeAreaInsets()
  // The function form builds the pair once per mount. Each constructor sends a request, so
  // building them on every render would send two more each time.
  const [lists] = useState(() => ({sale: new AgentListingProvider(id, 'sale'), rent: new AgentListingProvider(id, 'rent')}))
  // Undefined until somebody picks a tab, which leaves the choice to what the lists hold.
  const [chosen, choose] = useState<Channel>()
  const scrolled = useScrollPosition()
  // Nothing is out of sight before it has a place.
  const [nameEnd, setNameEnd] = useState(Infinity)
  // Without the tabs, and with them while they are pinned.
  const [headerEnd, setHeaderEnd] = useState(headerTop(top) + HEADER_HEIGHT)
  const [headerHeight, setHeaderHeight] = useState(headerEnd)
  // Infinity keeps tabsEnd infinite, and so the tabs unpinned, until the first layout gives a real
  // place.
  const [tabsPlace, setTabsPlace] = useState({y: Infinity, height: 0})
  // The scroll offset at which the tabs reach the header's lower edge: with y at 400 and a header
  // of 100 it is 300.
  const tabsEnd = tabsPlace.y - headerEnd
  const isPinned = useIsPast(scrolled, tabsEnd)
  const rows = useRef<RowsHandle>(null)
  useEffect(() => logScreen('agent', 'agentProfilePage', agentParameters(agent)), [agent])

  const {sale, rent} = lists
  // A failed list has no count worth telling, so its tab shows the plain word.
  const isKnown = (channel: Channel) => lists[channel].isLoaded && !lists[channel].failure
  // What failed is behind its tab.
  const hasOnlyRent = sale.isLoaded && !sale.itemCount && rent.itemCount > 0
  // A picked tab wins. Otherwise, 0 for sale and 4 for rent open the page on rent, and while the
  // sale list is still loading it stays on sale.
  const channel = chosen ?? (hasOnlyRent ? 'rent' : 'sale')
  const count = sale.itemCount + rent.itemCount
  // One element for two places: inside the list until it is pinned, then below the header's title,
  // while a gap of the measured height keeps the rows from jumping.
  const tabs = (
    <UnderlinedTabs
      selected={channel}
      onChange={next => {
        // The tabs' ids are the two channels, so the cast holds. When pinned, scrolling to one
        // past tabsEnd keeps the tabs pinned above the new list's first row; when not, the offset
        // is left alone.
        choose(next as Channel)
        // The other list begins at its top.
        if (isPinned) rows.current?.scrollTo(tabsEnd + 1)
      }}
      tabs={(['sale', 'rent'] as const).map(tab => ({
        id: tab,
        text: isKnown(tab) ? t(`${tab}_count`, {number: lists[tab].itemCount}) : t(tab),
      }))}
    />
  )
  return (
    <View style={styles.page}>
      <ProfileHeader
        lister={agent}
        picture={agent.image}
        source="agentProfilePage"
        scrollPosition={scrolled}
        nameEnd={nameEnd}
        below={isPinned && tabs}
        onLayout={({nativeEvent: {layout}}) => {
          // Includes the tabs while they are pinned, so that the list's inset clears them too.
          setHeaderHeight(layout.height)
          // Measured only without the tabs: were a pinned header of 148 taken instead of 100,
          // tabsEnd would fall from 300 to 252, and the tabs would unpin at another offset than
          // they were pinned at.
          if (!isPinned) setHeaderEnd(layout.height)
        }}
      />
      <PagedRows
        handle={rows}
        list={lists[channel]}
        topInset={headerHeight}
        scrollPosition={scrolled}
        keyOf={({id: listing}) => listing}
        renderItem={renderItem}
        rowHeight={ROW_HEIGHT}
        header={
          <View>
            <AboutAgent agent={agent} scrollPosition={scrolled} onNameEnd={setNameEnd} />
            <SectionTitle>
              {isKnown('sale') && isKnown('rent') ? t('properties_by', {count, agentName: name ?? ''}) : t('properties')}
            </SectionTitle>
            <View
              style={isPinned ? {height: tabsPlace.height} : styles.tabs}
              onLayout={({nativeEvent}) => setTabsPlace(nativeEvent.layout)}
            >
              {!isPinned && tabs}
            </View>
          </View>
        }
        loading={<ListingRowsToCome />}
        failed={LoadFailure}
        empty={<Text style={styles.none}>{t(channel === 'sale' ? 'none_for_sale' : 'none_for_rent')}</Text>}
      />
      <ProfileContactBar entity={agent} source="agentProfilePage" scrollPosition={scrolled} list={channel} />
    </View>
  )
})

/**
 * Outside the component, so that its identity is the same on every render.
 */
const renderItem = ({item}: {item: Listing}) => <ListingRow listing={item} source="agentProfilePage" />

const styles = StyleSheet.create({
  page: {flex: 1},
  tabs: {paddingBottom: 16},
  none: {padding: 16},
})
