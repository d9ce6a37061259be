/*
 * Lets somebody change the filters of a search on a draft, and hands them to the page of results
 * only when they are applied. `Filters` keeps the draft in `config`, which the controls replace
 * through `change` or `withCategory`. Each new draft starts `count` again, and its total labels
 * the button. Another place is chosen on `LocationSuggestion`, which is given the draft; when a
 * different search comes back in the route, `Filters` begins anew, while `before` stays as it was.
 */
import {observer} from 'mobx-react-lite'
import {Fragment, useEffect, useState, type ReactNode} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {Load} from '@/core/loading/Load'
import {LoadFailure} from '@/core/result-views/LoadFailure'
import {Button} from '@/design-system/button/Button'
import {Text} from '@/design-system/text/Text'
import {formatPriceRange} from '@kvt/base/price'
import {formatSizeRange} from '@kvt/base/size'
import {FieldButton} from '@kvt/kit/FieldButton'
import {MessageDialog} from '@kvt/kit/MessageDialog'
import {PageFoot} from '@kvt/kit/PageFoot'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import {Choices} from '@kvt/search/controls/Choices'
import {RangeSlider} from '@kvt/search/controls/RangeSlider'
import {
  getAppliedFilterCount,
  newPropertyConfig,
  newTransactionSearch,
  type PropertyConfig,
  type TransactionSearch,
} from '@kvt/search/TransactionSearch'
import {CategoryChoices} from './CategoryChoices'
import {type FilterField, filterFieldsOf, typeOptions, withCategory} from './filterFields'
import {tellOfSales} from './tellOfSales'
import {t} from './texts'
import {searchTransactions} from './transactionQueries'

declare module '@kvt/base/routes' {
  interface RouteParams {
    TransactionSearchFilter: {transactionSearch: TransactionSearch}
  }
}

/**
 * The empty id stands for no choice. The controls show null as this option, and their handlers
 * turn it back into null.
 */
const any = {id: '', title: t('any')}
const tenures = [any, ...(['FREEHOLD', 'LEASEHOLD'] as const).map(id => ({id, title: t(id)}))]
/**
 * Offers 1 to `most` after "any", and only the last may have a title of its own: `counts(3, '3+')`
 * shows 1, 2 and 3+, whose id is still '3'.
 */
const counts = (most: number, last = String(most)) => [
  any,
  ...Array.from({length: most}, (_, index) => ({id: String(index + 1), title: index + 1 < most ? String(index + 1) : last})),
]
const bedrooms = counts(5)
const storeys = counts(3, '3+')
const prices = [100, 200, 300, 400, 500, 600, 800, 1000, 1500, 2000, 3000, 5000].map(thousands => thousands * 1000)
const sizes = [500, 750, 1000, 1250, 1500, 2000, 3000, 5000, 10_000, 20_000]
/** Up to ten acres. */
const landSizes = [...sizes, 43_560, 87_120, 217_800, 435_600]

/** Narrows past sales, and says how many are left before anybody goes back to them. */
export function TransactionSearchFilterScreen({route, navigation}: ScreenProps<'TransactionSearchFilter'>) {
  const {transactionSearch} = route.params
  // State keeps the search the screen was opened with, even after the route has been given
  // another. `apply` and `clear` both go back to it.
  const [before] = useState(transactionSearch)
  // Another place begins with what fits it.
  return <Filters key={JSON.stringify(transactionSearch)} before={before} transactionSearch={transactionSearch} navigation={navigation} />
}

interface FiltersProps extends Pick<ScreenProps<'TransactionSearchFilter'>, 'navigation'> {
  transactionSearch: TransactionSearch
  /** What the page of results shows. */
  before: TransactionSearch
}

const Filters = observer(function Filters({transactionSearch, before, navigation}: FiltersProps) {
  // The prop only sets the first value. Filters that come with another search get in because the
  // key above then mounts a new component.
  const [config, setConfig] = useState(transactionSearch.propertyConfig)
  const [isClearing, setClearing] = useState(false)
  // Made once and kept in state, so that renders don't replace a running load. It asks for a
  // single row, as only `totalCount` is wanted. The `transactionSearch` it holds can't go stale,
  // since another one mounts a new component.
  const [count] = useState(
    () =>
      new Load(
        async (propertyConfig: PropertyConfig, {signal}) =>
          (await searchTransactions({...transactionSearch, propertyConfig}, 1, 1, signal)).meta?.totalCount,
      ),
  )
  // Counts on mounting and after each change of the draft. `void` keeps the effect from returning
  // a value, which React would take for its clean-up.
  useEffect(() => void count.start(config), [count, config])
  // Builds on the `config` of this render, so a second call before the next render would undo the
  // first. Values that belong together, such as both ends of a range, must go into one call.
  const change = (choice: Partial<PropertyConfig>) => setConfig({...config, ...choice})
  const {propertyCategoryType: category} = config

  // The searches are compared as text, where the order of keys counts; `change` keeps it by
  // spreading over the old filters. A tenure that began as null, was set to FREEHOLD and then back
  // to any is null again, and so no change.
  function apply() {
    // Who has changed nothing goes back to the same rows in the same order, and hasn't searched.
    if (JSON.stringify({...transactionSearch, propertyConfig: config}) === JSON.stringify(before)) {
      return navigation.popTo('TransactionSearchResults', {transactionSearch: before})
    }
    const found = newTransactionSearch(transactionSearch, config)
    tellOfSales('transaction_search', 'search', found, 'searchFilters')
    navigation.popTo('TransactionSearchResults', {transactionSearch: found})
  }
  // Runs once the dialog is confirmed. The category stays as chosen in the draft, the other
  // filters start afresh, and the page of results keeps its own until `apply`.
  function clear() {
    // Reports want to know what was taken back.
    const cleared = {...before, propertyConfig: {...before.propertyConfig, propertyCategoryType: category}}
    // Reported are the filters the screen was opened with, under the category of the draft, not
    // those set here and never applied.
    tellOfSales('transaction_search', 'resetFilter', cleared, 'searchFilters')
    setConfig(newPropertyConfig(category))
  }

  const types = typeOptions(category)
  // Functions, so that only the fields `filterFieldsOf` names are built, in its order. The
  // `Record` makes the compiler ask for a control when a `FilterField` is added.
  const fields: Record<FilterField, () => ReactNode> = {
    type: () =>
      types.length > 0 && (
        <Choices
          title={t('type')}
          chosen={config.buildingTypeGroupSlug ?? ''}
          options={[any, ...types]}
          onChange={id => change({buildingTypeGroupSlug: id || null})}
        />
      ),
    tenure: () => (
      <Choices title={t('tenure')} chosen={config.tenure ?? ''} options={tenures} onChange={id => change({tenure: id || null})} />
    ),
    // An end of the range that comes as undefined is stored as null, the same as in filters nobody
    // has touched by this slider.
    price: () => (
      <RangeSlider
        title={t('price')}
        data={prices}
        range={{min: config.minPrice, max: config.maxPrice}}
        format={formatPriceRange}
        onChange={({min = null, max = null}) => change({minPrice: min, maxPrice: max})}
      />
    ),
    land: () => (
      <RangeSlider
        title={t('land_area')}
        data={landSizes}
        range={{min: config.minLandArea, max: config.maxLandArea}}
        format={formatSizeRange}
        onChange={({min = null, max = null}) => change({minLandArea: min, maxLandArea: max})}
      />
    ),
    builtUp: () => (
      <RangeSlider
        title={t('built_up_size')}
        data={sizes}
        range={{min: config.minBuiltUpSize, max: config.maxBuiltUpSize}}
        format={formatSizeRange}
        onChange={({min = null, max = null}) => change({minBuiltUpSize: min, maxBuiltUpSize: max})}
      />
    ),
    // One number is stored as both bounds: 3 becomes `minBedrooms: 3` and `maxBedrooms: 3`. For
    // "any", `Number('')` is 0, which `|| null` turns into no bound.
    bedrooms: () => (
      <Choices
        title={t('bedrooms_title')}
        chosen={String(config.minBedrooms ?? '')}
        options={bedrooms}
        onChange={id => change({minBedrooms: Number(id) || null, maxBedrooms: Number(id) || null})}
      />
    ),
    floors: () => (
      <Choices title={t('storeys_title')} chosen={config.floors ?? ''} options={storeys} onChange={id => change({floors: id || null})} />
    ),
  }
  // Unknown is not the same as none: without a successful count this is undefined and the button
  // gets a label without a number. Only a counted 0 disables it.
  const left = count.result.status === 'success' ? count.result.data : undefined
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.fields}>
        <View style={styles.place}>
          <Text typography="label/m">{t('place')}</Text>
          <View style={styles.row}>
            <FieldButton
              onPress={() =>
                navigation.navigate('LocationSuggestion', {
                  transactionSearch: {...transactionSearch, propertyConfig: config},
                  isForFilter: true,
                })
              }
            >
              {transactionSearch.name}
            </FieldButton>
          </View>
        </View>
        <CategoryChoices chosen={category} onChange={id => setConfig(withCategory(config, id, transactionSearch.locationType))} />
        {filterFieldsOf(transactionSearch.locationType, category).map(field => (
          <Fragment key={field}>{fields[field]()}</Fragment>
        ))}
      </ScrollView>
      {count.failure && <LoadFailure isRow failure={count.failure} onRetry={() => void count.again()} />}
      <PageFoot style={styles.footer}>
        <Button type="tertiary" disabled={getAppliedFilterCount(config) === 0} style={styles.button} onPress={() => setClearing(true)}>
          <Button.Text>{t('clear_all')}</Button.Text>
        </Button>
        <Button style={styles.button} loading={count.isLoading} disabled={left === 0} onPress={apply}>
          <Button.Text>{left === 0 ? t('apply_none') : left == null ? t('apply_uncounted') : t('apply', {count: left})}</Button.Text>
        </Button>
      </PageFoot>
      {isClearing && (
        <MessageDialog
          title={t('reset_filter')}
          message={t('reset_filter_settings')}
          positive={{title: t('clear_all'), onPress: clear}}
          cancel={t('cancel')}
          onClose={() => setClearing(false)}
        />
      )}
    </View>
  )
})

const styles = StyleSheet.create({
  page: {flex: 1},
  fields: {gap: 28, padding: 16},
  place: {gap: 12},
  row: {flexDirection: 'row'},
  footer: {flexDirection: 'row', flexWrap: 'wrap', gap: 12},
  button: {flexGrow: 1},
})
