import {useWindowDimensions, View} from 'react-native'
import {Text} from '@/design-system/text/Text'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {logEvent} from '@kvt/analytics/logEvent'
import {FieldButton} from '@kvt/kit/FieldButton'
import {usePush} from '@kvt/navigation/usePush'
import {picksOf} from '@kvt/search/picks'
import type {Search} from '@kvt/search/Search'
import {titleOf} from '@kvt/search/searchSummary'
import {fittingPills, WIDEST} from './fittingPills'

/** What stands beside the pills: the way back, the glass and the insets. */
const AROUND = 106

/** What is searched for; a press changes it. */
export function SearchField({search}: {search: Search}) {
  const openSearch = usePush('Search')
  const {width} = useWindowDimensions()
  const names = picksOf(search).map(({title}) => title)
  const shown = fittingPills(names, width - AROUND)
  return (
    <FieldButton
      onPress={() => {
        logEvent('search_input', {category: 'searchInteractions', action: 'tapOnSearchBox', source: 'srp'})
        openSearch({search, isNavigateFromSearchResults: true})
      }}
    >
      {names.length > 1 ? (
        <>
          {names.slice(0, shown).map(name => (
            <Pill key={name} title={name} />
          ))}
          {shown < names.length && <Pill title={`+${names.length - shown}`} />}
        </>
      ) : (
        titleOf(search)
      )}
    </FieldButton>
  )
}

function Pill({title}: {title: string}) {
  const styles = useStyles()
  return (
    <View style={styles.pill}>
      <Text typography="body/xs" numberOfLines={1}>
        {title}
      </Text>
    </View>
  )
}

const useStyles = themedStyles(({color}) => ({
  pill: {maxWidth: WIDEST, paddingHorizontal: 10, paddingVertical: 4, borderRadius: 8, backgroundColor: color('surface')},
}))
