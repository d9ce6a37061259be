import {StyleSheet, useWindowDimensions, View} from 'react-native'
import {Icon} from '@/design-system/icon/Icon'
import {SearchMagnifyingGlassOutline} from '@/design-system/icons/SearchMagnifyingGlassOutline'
import {DefaultSurfaceForeground} from '@/design-system/surface/DefaultSurfaceForeground'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {logEvent} from '@kvt/analytics/logEvent'
import {FIELD_HEIGHT} from '@kvt/kit/FieldBar'
import {usePush} from '@kvt/navigation/usePush'
import {picksOf} from '@kvt/search/picks'
import type {Search} from '@kvt/search/Search'
import {titleOf} from '@kvt/search/searchSummary'
import {fittingPills, WIDEST} from './fittingPills'

/** What stands beside the pills: the way back, the glass and the insets. */
const AROUND = 140

/** What is searched for; a press changes it. */
export function SearchField({search}: {search: Search}) {
  const openSearch = usePush('Search')
  const {width} = useWindowDimensions()
  const names = picksOf(search).map(({title}) => title)
  const shown = fittingPills(names, width - AROUND)
  return (
    <Surface.Pressable
      role="button"
      backgroundColor="fill/neutral/primary"
      foregroundColor={DefaultSurfaceForeground}
      borderRadius="small-medium"
      style={styles.field}
      onPress={() => {
        logEvent('search_input', {category: 'searchInteractions', action: 'tapOnSearchBox', source: 'srp'})
        openSearch({search, isNavigateFromSearchResults: true})
      }}
    >
      <Icon icon={SearchMagnifyingGlassOutline} width={20} height={20} />
      {names.length > 1 ? (
        <>
          {names.slice(0, shown).map(name => (
            <Pill key={name} title={name} />
          ))}
          {shown < names.length && <Pill title={`+${names.length - shown}`} />}
        </>
      ) : (
        <Text typography="body/s" numberOfLines={1} style={styles.text}>
          {titleOf(search)}
        </Text>
      )}
    </Surface.Pressable>
  )
}

const Pill = ({title}: {title: string}) => (
  <View style={styles.pill}>
    <Text typography="body/xs" numberOfLines={1}>
      {title}
    </Text>
  </View>
)

const styles = StyleSheet.create({
  field: {flex: 1, height: FIELD_HEIGHT, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12, overflow: 'hidden'},
  text: {flex: 1},
  pill: {maxWidth: WIDEST, paddingHorizontal: 10, paddingVertical: 4, borderRadius: 8, backgroundColor: '#FFFFFF'},
})
