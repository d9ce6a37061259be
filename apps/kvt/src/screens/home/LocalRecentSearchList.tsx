import {observer} from 'mobx-react-lite'
import {useEffect} from 'react'
import {ScrollView} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {useStore} from '@/core/store/useStore'
import {SearchMagnifyingGlassOutline} from '@/design-system/icons/SearchMagnifyingGlassOutline'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {logScreen} from '@kvt/analytics/logEvent'
import {EmptyView} from '@kvt/kit/EmptyView'
import {searchMembers} from '@kvt/search/RecentSearches'
import {getSearchSummary} from '@kvt/search/searchSummary'
import {useSearchAgain} from './useSearchAgain'

declare module '@kvt/base/routes' {
  interface RouteParams {
    LocalRecentSearchList: undefined
  }
}

/** Everything that was searched for on this device. */
export const LocalRecentSearchList = observer(function LocalRecentSearchList() {
  const {items} = useStore(searchMembers).recentSearches
  const {color} = useVandra()
  const {bottom} = useSafeAreaInsets()
  const searchAgain = useSearchAgain('searchAllHistory')
  useEffect(() => logScreen('propertySearchAllHistory', 'searchAllHistory'), [])
  return (
    <ScrollView contentContainerStyle={{flexGrow: 1, paddingBottom: bottom}}>
      {items.length === 0 && (
        <EmptyView icon={SearchMagnifyingGlassOutline} title="No searches yet" text="What you search for is kept here." />
      )}
      {items.map(search => {
        const {title, label} = getSearchSummary(search)
        return (
          <Surface.Pressable
            key={JSON.stringify(search)}
            role="link"
            style={{gap: 4, padding: 16, borderBottomWidth: 1, borderBottomColor: color('border/active/primary')}}
            onPress={() => searchAgain(search)}
          >
            <Text typography="label/m" numberOfLines={1}>
              {title}
            </Text>
            <Text typography="body/s" color="text/active/secondary" numberOfLines={2}>
              {label}
            </Text>
          </Surface.Pressable>
        )
      })}
    </ScrollView>
  )
})
