import {observer} from 'mobx-react-lite'
import {useEffect, useLayoutEffect, useRef, useState, type ComponentRef} from 'react'
import {ScrollView, StyleSheet, View, type TextInput} from 'react-native'
import {dismissMode} from '@/core/keyboard/dismissMode'
import {Load} from '@/core/loading/Load'
import {focusOnArrival} from '@/core/navigation/focusOnArrival'
import {PageHeading} from '@/core/navigation/PageHeading'
import {LoadFailure} from '@/core/result-views/LoadFailure'
import {Divider} from '@/design-system/divider/Divider'
import {BuildingOutline} from '@/design-system/icons/BuildingOutline'
import {MapPinLocationOutline} from '@/design-system/icons/MapPinLocationOutline'
import {SearchField} from '@/design-system/text-field/SearchField'
import {Text} from '@/design-system/text/Text'
import {announce} from '@/platform/announce'
import {FieldBar, FIELD_FONT_SIZE, FIELD_HEIGHT} from '@kvt/kit/FieldBar'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import {SuggestionCell} from '@kvt/search/controls/SuggestionCell'
import {MALAYSIA_ROOT_LOCATION, newPropertyConfig, newTransactionSearch, type TransactionSearch} from '@kvt/search/TransactionSearch'
import {CategoryChoices} from './CategoryChoices'
import {withCategory} from './filterFields'
import {tellOfSales} from './tellOfSales'
import {t} from './texts'
import {aroundOf, nameOf, placeOf, suggestLocations, type TransactionLocation} from './transactionQueries'

declare module '@kvt/base/routes' {
  interface RouteParams {
    /** Another place is for the page that asks for it, with what was chosen there as far as it fits. */
    LocationSuggestion: {transactionSearch: TransactionSearch; isForFilter?: boolean}
  }
}

const PAUSE_MS = 300

interface Asked {
  keyword: string
  category: TransactionSearch['propertyConfig']['propertyCategoryType']
}

interface Found extends Asked {
  items: TransactionLocation[]
}

/** Finds the place that somebody wants to know the sales of. */
export const LocationSuggestionScreen = observer(function LocationSuggestionScreen({route, navigation}: ScreenProps<'LocationSuggestion'>) {
  const field = useRef<ComponentRef<typeof TextInput>>(null)
  const {transactionSearch: current, isForFilter = false} = route.params
  const [category, setCategory] = useState(current.propertyConfig.propertyCategoryType)
  const [typed, setTyped] = useState('')
  // The last answer stays until there is a newer one: the list doesn't blink with each letter.
  const [found, setFound] = useState<Found>()
  const [suggestions] = useState(() => {
    const ask = async (asked: Asked, {signal}: AbortController): Promise<Found> => ({
      ...asked,
      items: await suggestLocations(asked.keyword, asked.category, signal),
    })
    return new Load(ask, setFound)
  })
  const keyword = typed.trim()
  useLayoutEffect(() => focusOnArrival(field), [])
  useEffect(() => {
    if (!keyword) return suggestions.reset()
    const timer = setTimeout(() => void suggestions.start({keyword, category}), PAUSE_MS)
    return () => clearTimeout(timer)
  }, [keyword, category, suggestions])

  function pick(place: Parameters<typeof newTransactionSearch>[0]) {
    // What narrowed the sales of a city says nothing of those of a building.
    const isAlike = current.locationType === place.locationType
    const config = isAlike ? withCategory(current.propertyConfig, category, place.locationType) : newPropertyConfig(category)
    const transactionSearch = newTransactionSearch(place, config)
    if (isForFilter) return navigation.popTo('TransactionSearchFilter', {transactionSearch})
    tellOfSales('transaction_search', 'search', transactionSearch, place.text ? 'searchCustomTextSuggest' : 'searchAutoSuggest')
    navigation.popTo('TransactionSearchResults', {transactionSearch})
  }

  function type(text: string) {
    setTyped(text)
    if (!text.trim()) setFound(undefined)
  }

  function choose(other: typeof category) {
    setCategory(other)
    // What comes next is the place.
    field.current?.focus()
  }

  const {failure} = suggestions
  const none = found?.items.length === 0 && t('no_place', {keyword: found.keyword, category: t(found.category)})
  // The focus stays in the field.
  useEffect(() => {
    if (found) announce(none || t('places', {count: found.items.length}))
  }, [found, none])
  return (
    <View style={styles.page}>
      <PageHeading>{t('transaction_search_placeholder')}</PageHeading>
      <FieldBar>
        <SearchField currentLength={typed.length} style={styles.field}>
          <SearchField.InputLayout
            backgroundColor="fill/neutral/primary"
            borderColor="fill/neutral/primary"
            elevation={undefined}
            style={styles.box}
          >
            <SearchField.InputLayout.Input
              ref={field}
              style={styles.input}
              value={typed}
              aria-label={t('transaction_search_placeholder')}
              placeholder={t('transaction_search_placeholder')}
              autoCorrect={false}
              returnKeyType="search"
              // Who was too quick for the answer presses again.
              submitBehavior="submit"
              onChangeText={type}
              // Only an answer to what stands there now.
              onSubmitEditing={() => found?.keyword === keyword && found.items[0] && pick({...placeOf(found.items[0]), text: keyword})}
            />
            <SearchField.InputLayout.ClearButton onPress={() => type('')} />
          </SearchField.InputLayout>
        </SearchField>
      </FieldBar>
      {/* Every answer begins with what fits best. */}
      <ScrollView key={found?.keyword} keyboardShouldPersistTaps="handled" keyboardDismissMode={dismissMode}>
        {!found && !failure && (
          <>
            <View style={styles.hint}>
              <CategoryChoices chosen={category} onChange={choose} />
            </View>
            <Row icon="place" title={t('all_of_malaysia')} kind={t('COUNTRY')} onPress={() => pick(MALAYSIA_ROOT_LOCATION)} />
          </>
        )}
        {failure && <LoadFailure isRow failure={failure} onRetry={() => void suggestions.again()} />}
        {!failure && none && <Text style={styles.hint}>{none}</Text>}
        {!failure &&
          found?.items.map(item => <Suggestion key={item.id} item={item} keyword={keyword} onPress={() => pick(placeOf(item))} />)}
      </ScrollView>
    </View>
  )
})

interface SuggestionProps {
  item: TransactionLocation
  keyword: string
  onPress: () => void
}

const Suggestion = ({item, keyword, onPress}: SuggestionProps) => (
  <Row
    icon={item.locationType === 'PROPERTY_NAME' ? 'building' : 'place'}
    title={nameOf(item)}
    keyword={keyword}
    kind={[nameOf(item.property?.propertyType ?? {}) || t(item.locationType), aroundOf(item)].filter(Boolean).join(' · ')}
    onPress={onPress}
  />
)

interface RowProps {
  icon: 'building' | 'place'
  title: string
  keyword?: string
  kind: string
  onPress: () => void
}

function Row({icon, title, keyword, kind, onPress}: RowProps) {
  return (
    <>
      <SuggestionCell
        icon={icon === 'building' ? BuildingOutline : MapPinLocationOutline}
        title={title}
        keyword={keyword}
        label={kind}
        onPress={onPress}
      />
      <Divider />
    </>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1},
  field: {flex: 1},
  box: {alignItems: 'center', minHeight: FIELD_HEIGHT, height: FIELD_HEIGHT, gap: 8, paddingLeft: 12},
  input: {fontSize: FIELD_FONT_SIZE},
  hint: {padding: 16},
})
