/*
 * Lists the stored searches in full, where the home page stops at ten, and shows an empty view
 * when there are none. Tapping a row hands its search to `useSearchAgain`. The list comes from the
 * shared store, and as an observer the screen follows its changes.
 */
import {observer} from 'mobx-react-lite'
import {useEffect} from 'react'
import {ScrollView} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {useStore} from '@/core/store/useStore'
import {SearchMagnifyingGlassOutline} from '@/design-system/icons/SearchMagnifyingGlassOutline'
import {logEvent, logScreen} from '@kvt/analytics/logEvent'
import {EmptyView} from '@kvt/kit/EmptyView'
import {RecentSearchCell} from '@kvt/search/controls/RecentSearchCell'
import {searchMembers} from '@kvt/search/RecentSearches'
import {useSearchAgain} from './useSearchAgain'

declare module '@kvt/base/routes' {
  interface RouteParams {
    LocalRecentSearchList: undefined
  }
}

/** Everything that was searched for on this device. */
export const LocalRecentSearchList = observer(function LocalRecentSearchList() {
  const {items} = useStore(searchMembers).recentSearches
  // Padding by the inset lets the last row scroll clear of the device's bottom edge.
  const {bottom} = useSafeAreaInsets()
  // The same name goes into the screen view below, so both speak of one origin.
  const searchAgain = useSearchAgain('searchAllHistory')
  // The empty dependency list logs the view once per mount, not each time the list changes.
  useEffect(() => logScreen('propertySearchAllHistory', 'searchAllHistory'), [])
  return (
    <ScrollView
      contentContainerStyle={{flexGrow: 1, paddingBottom: bottom}}
      onScrollEndDrag={() => logEvent('scroll', {category: 'searchInteractions', action: 'scrolled', source: 'homeRecentlyViewed'})}
    >
      {items.length === 0 && (
        <EmptyView icon={SearchMagnifyingGlassOutline} title="No searches yet" text="What you search for is kept here." />
      )}
      {items.map(search => (
        <RecentSearchCell key={JSON.stringify(search)} search={search} onPress={() => searchAgain(search)} />
      ))}
    </ScrollView>
  )
})
