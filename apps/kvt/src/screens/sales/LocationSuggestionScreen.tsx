import {observer} from 'mobx-react-lite'
import {useEffect, useRef, useState, type ComponentRef} from 'react'
import {ScrollView, StyleSheet, View, type TextInput} from 'react-native'
import {Load} from '@/core/loading/Load'
import {focusOnArrival} from '@/core/navigation/focusOnArrival'
import {Divider} from '@/design-system/divider/Divider'
import {BuildingOutline} from '@/design-system/icons/BuildingOutline'
import {MapPinLocationOutline} from '@/design-system/icons/MapPinLocationOutline'
import {Text} from '@/design-system/text/Text'
import {SearchField} from '@/design-system/text-field/SearchField'
import {logEvent} from '@kvt/analytics/logEvent'
import {FieldBar} from '@kvt/kit/FieldBar'
import {LoadFailure} from '@kvt/kit/LoadFailure'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import {MALAYSIA_ROOT_LOCATION, newPropertyConfig, newTransactionSearch, type TransactionSearch} from '@kvt/search/TransactionSearch'
import {SuggestionCell} from '@kvt/screens/search/SuggestionCell'
import {t} from './texts'
import {aroundOf, nameOf, placeOf, suggestLocations, type TransactionLocation} from './transactionQueries'

declare module '@kvt/base/routes' {
  interface RouteParams {
    /** Whose category stays as it is. */
    LocationSuggestion: {transactionSearch?: TransactionSearch} | undefined
  }
}

const PAUSE_MS = 300

/** Finds the place that somebody wants to know the sales of. */
export const LocationSuggestionScreen = observer(function LocationSuggestionScreen({route, navigation}: ScreenProps<'LocationSuggestion'>) {
  const field = useRef<ComponentRef<typeof TextInput>>(null)
  const current = route.params?.transactionSearch
  const category = current?.propertyConfig.propertyCategoryType ?? 'RESIDENTIAL'
  const [typed, setTyped] = useState('')
  const [suggestions] = useState(
    () => new Load(async (keyword: string, {signal}) => ({keyword, items: await suggestLocations(keyword, category, signal)})),
  )
  const keyword = typed.trim()
  useEffect(() => focusOnArrival(field), [])
  useEffect(() => {
    if (!keyword) return suggestions.reset()
    const timer = setTimeout(() => void suggestions.start(keyword), PAUSE_MS)
    return () => clearTimeout(timer)
  }, [keyword, suggestions])

  function pick(place: Parameters<typeof newTransactionSearch>[0]) {
    logEvent('transaction_search', {
      category: 'transactionInteractions',
      action: 'search',
      label: 'searchAutoSuggest',
      source: 'searchAutoSuggest',
    })
    // What narrowed the sales of a city says nothing of those of a building.
    const config = current?.locationType === place.locationType ? current.propertyConfig : newPropertyConfig(category)
    navigation.popTo('TransactionSearchResults', {transactionSearch: newTransactionSearch(place, config)})
  }

  const {result} = suggestions
  const found = result.status === 'success' ? result.data : undefined
  return (
    <View style={styles.page}>
      <FieldBar>
        <SearchField currentLength={typed.length} style={styles.field}>
          <SearchField.InputLayout borderRadius="small-medium" elevation={undefined}>
            <SearchField.InputLayout.Input
              ref={field}
              value={typed}
              aria-label={t('transaction_search_placeholder')}
              placeholder={t('transaction_search_placeholder')}
              autoCorrect={false}
              returnKeyType="search"
              onChangeText={setTyped}
              // Only an answer to what stands there now.
              onSubmitEditing={() => found?.keyword === keyword && found.items[0] && pick(placeOf(found.items[0]))}
            />
            <SearchField.InputLayout.ClearButton onPress={() => setTyped('')} />
          </SearchField.InputLayout>
        </SearchField>
      </FieldBar>
      <ScrollView keyboardShouldPersistTaps="handled">
        {!keyword && (
          <>
            <Text style={styles.hint}>{t('search_hint')}</Text>
            <Row icon="place" title={t('all_of_malaysia')} kind={t('COUNTRY')} onPress={() => pick(MALAYSIA_ROOT_LOCATION)} />
          </>
        )}
        {suggestions.failure && <LoadFailure isRow failure={suggestions.failure} onRetry={() => void suggestions.again()} />}
        {keyword && found?.items.length === 0 ? <Text style={styles.hint}>{t('no_place', {keyword: found.keyword})}</Text> : null}
        {keyword ? found?.items.map(item => <Suggestion key={item.id} item={item} onPress={() => pick(placeOf(item))} />) : null}
      </ScrollView>
    </View>
  )
})

const Suggestion = ({item, onPress}: {item: TransactionLocation; onPress: () => void}) => (
  <Row
    icon={item.locationType === 'PROPERTY_NAME' ? 'building' : 'place'}
    title={nameOf(item)}
    kind={[t(item.locationType), aroundOf(item)].filter(Boolean).join(' · ')}
    onPress={onPress}
  />
)

function Row({icon, title, kind, onPress}: {icon: 'building' | 'place'; title: string; kind: string; onPress: () => void}) {
  return (
    <>
      <SuggestionCell icon={icon === 'building' ? BuildingOutline : MapPinLocationOutline} title={title} label={kind} onPress={onPress} />
      <Divider />
    </>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: '#FFFFFF'},
  field: {flex: 1},
  hint: {padding: 16},
})
