/*
 * Lets the user narrow down an agent's active listings and shows the outcome as cards, with a map
 * below. Tabs, type chips and the region sheet all write to one filter atom, and the outcome is
 * read back from activeListingsFilterResultAtom. That result feeds the counts on the chips, the
 * button to the full search and, through ResultLoader, the cards. A retry runs the action that
 * loads the active listings.
 */
import {useAtom, useAtomValue, useSetAtom} from 'jotai'
import {useEffect} from 'react'
import {StyleSheet, View} from 'react-native'
import {useScreenEventTracker} from '@/core/analytics/useScreenEventTracker'
import {BuildProfile} from '@/core/config/BuildProfile'
import {ListingCardRow} from '@/core/listing-card/ListingCardRow'
import {ListingCardsToCome} from '@/core/listing-card/ListingCardsToCome'
import {readAgentsListing} from '@/core/listing/readShortListing'
import {BriefFailure} from '@/core/result-views/BriefFailure'
import {ResultLoader} from '@/core/result-views/ResultLoader'
import {defaultFilter} from '@/core/storage/in-memory/assignAgentProfileDataToRecord'
import type {ActiveListingsFilter} from '@/core/storage/in-memory/tables/AgentProfileEntity'
import {Tabs} from '@/design-system/tabs/Tabs'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {MapBox} from '../../map/MapBox'
import {
  activeListingsFilterActionAtom,
  activeListingsFilterResultAtom,
  buildProfileAtom,
  loadActiveListingsActionAtom,
} from '../../state/profileResults'
import {agentText} from '../../texts/agentText'
import {AGENT_PROFILE_CATEGORY} from '../../trackedAs'
import {MoreButton} from '../../ui/MoreButton'
import {PageSection} from '../../ui/PageSection'
import {ListingTypeFilter} from './ListingTypeFilter'
import {NoListingsAvailable} from './NoListingsAvailable'
import {RegionFilter} from './RegionFilter'
import {useOpenListing} from './useOpenListing'
import {useSearchOfAgent} from './useSearchOfAgent'

const markets = ['residential', 'commercial'] as const

/** All that the agent has on offer, as cards or on the map. */
export function ActiveListingsDetails() {
  const {spacing} = useVandra()
  const track = useScreenEventTracker()
  const buildProfile = useAtomValue(buildProfileAtom)
  const [filter, setFilter] = useAtom(activeListingsFilterActionAtom)
  const result = useAtomValue(activeListingsFilterResultAtom)
  // Undefined while loading or after a failure: the chips then show no numbers and the button to
  // the full search goes away.
  const counts = result.status === 'success' ? result.data.counts : undefined
  // Zero hides that button just as an unknown count does.
  const count = counts?.[filter.listingType]
  const openSearch = useSearchOfAgent()
  // Sale must be exactly 0, as an unknown count proves nothing. Counts of 0 for sale and 4 for
  // rent give true; 0 and 0 give false.
  const letsOnly = counts?.sale === 0 && Boolean(counts.rent)
  // Nobody has chosen yet: who only lets homes doesn't look like somebody without any.
  useEffect(() => {
    // Compares by identity, not by content. Each write from here passes a new object, so once the
    // user has gone back to sale by hand the filter only equals the default and isn't switched
    // again; for the same reason the effect doesn't repeat itself. A copy of defaultFilter as the
    // starting value would break this.
    if (letsOnly && filter === defaultFilter) setFilter({...filter, listingType: 'rent'})
  }, [letsOnly, filter, setFilter])
  // Merges one change into the rest: choosing rent keeps market and region. Only the changed part
  // is tracked. The effect above calls setFilter directly, so its switch isn't counted as a click.
  const change = (changes: Partial<ActiveListingsFilter>) => {
    track(AGENT_PROFILE_CATEGORY, {action: 'click_active_listings_filter', eventData: changes})
    setFilter({...filter, ...changes})
  }
  // Regions are offered in the Singapore build alone. The retry action comes from a hook called
  // within the props of ResultLoader, so no early return may be added above this point.
  return (
    <PageSection title={agentText('active_listings')} testID="active-listings">
      <Tabs selectedTabId={filter.market} onChange={market => change({market: market as ActiveListingsFilter['market']})}>
        {markets.map(market => (
          <Tabs.Tab key={market} id={market} label={agentText(market)} />
        ))}
      </Tabs>
      <View style={[styles.filters, {gap: spacing('x2')}]}>
        <ListingTypeFilter
          selectedListingType={filter.listingType}
          listingTypeCounts={counts}
          onListingTypeChange={listingType => change({listingType})}
        />
        {buildProfile === BuildProfile.Singapore && (
          <RegionFilter regionCode={filter.regionCode} onRegionChange={regionCode => change({regionCode})} />
        )}
      </View>
      <View testID="listing-card-list" style={{marginHorizontal: -spacing('x4')}}>
        <ResultLoader
          atom={activeListingsFilterResultAtom}
          LoadingComponent={ListingCardsToCome}
          FailureComponent={BriefFailure}
          onRetry={useSetAtom(loadActiveListingsActionAtom)}
        >
          <ListingCards />
        </ResultLoader>
      </View>
      {count && openSearch ? <MoreButton label={agentText('see_all_listings', {count})} onPress={() => openSearch(filter)} /> : null}
      <MapBox />
    </PageSection>
  )
}

/**
 * Reads the result from the atom, as ResultLoader is given it without props. Anything but a
 * success with at least one listing ends in the note that there are none.
 */
function ListingCards() {
  const {spacing} = useVandra()
  const buildProfile = useAtomValue(buildProfileAtom)
  const result = useAtomValue(activeListingsFilterResultAtom)
  // The first text travels to the opened page as its origin; the second is the action tracked on
  // the press.
  const open = useOpenListing('Agent Profile V2 - Active Listings List View', 'click_active_listing')
  const listings = (result.status === 'success' && result.data.listings) || []
  if (listings.length)
    return <ListingCardRow listings={listings.map(readAgentsListing)} buildProfile={buildProfile} t={agentText} onPress={open} />
  return (
    <View style={{alignItems: 'center', padding: spacing('x5'), gap: spacing('x1')}}>
      <NoListingsAvailable />
      <Text typography="label/m">{agentText('no_listings_available')}</Text>
      <Text typography="body/xs" color="text/active/secondary">
        {agentText('no_listings_reason')}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  filters: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center'},
})
