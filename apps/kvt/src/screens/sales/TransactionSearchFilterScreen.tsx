import {observer} from 'mobx-react-lite'
import {useEffect, useState} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {Load} from '@/core/loading/Load'
import {propertyTypes} from '@/core/market-data/propertyTypes/my'
import {Button} from '@/design-system/button/Button'
import {logEvent} from '@kvt/analytics/logEvent'
import {formatPriceRange} from '@kvt/base/price'
import {formatSizeRange} from '@kvt/base/size'
import {LoadFailure} from '@kvt/kit/LoadFailure'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import {Choices} from '@kvt/search/controls/Choices'
import {RangeSlider} from '@kvt/search/controls/RangeSlider'
import {
  getAppliedFilterCount,
  newPropertyConfig,
  type PropertyConfig,
  propertyCategoryTypes,
  type TransactionSearch,
  withCategory,
} from '@kvt/search/TransactionSearch'
import {t} from './texts'
import {searchTransactions} from './transactionQueries'

declare module '@kvt/base/routes' {
  interface RouteParams {
    TransactionSearchFilter: {transactionSearch: TransactionSearch}
  }
}

const categories = {
  RESIDENTIAL: 'residential',
  COMMERCIAL: 'commercial',
  INDUSTRIAL: 'industrial',
  LAND: 'land_category',
  AGRICULTURE: 'agriculture',
} as const
const tenures = ['FREEHOLD', 'LEASEHOLD'] as const
const any = {id: '', title: t('any')}

const prices = [100, 200, 300, 400, 500, 600, 800, 1000, 1500, 2000, 3000, 5000].map(thousands => thousands * 1000)
const sizes = [500, 750, 1000, 1250, 1500, 2000, 3000, 5000, 10_000, 20_000]

/** Narrows past sales, and says how many are left before anybody goes back to them. */
export const TransactionSearchFilterScreen = observer(function TransactionSearchFilterScreen({
  route,
  navigation,
}: ScreenProps<'TransactionSearchFilter'>) {
  const {bottom} = useSafeAreaInsets()
  const {transactionSearch} = route.params
  const [config, setConfig] = useState(transactionSearch.propertyConfig)
  // Sliders keep where their thumbs are: cleared, they start anew.
  const [clearings, setClearings] = useState(0)
  const [count] = useState(
    () =>
      new Load(
        async (propertyConfig: PropertyConfig, {signal}) =>
          (await searchTransactions({...transactionSearch, propertyConfig}, 1, 1, signal)).meta.totalCount,
      ),
  )
  useEffect(() => void count.start(config), [count, config])
  const change = (choice: Partial<PropertyConfig>) => setConfig({...config, ...choice})

  function clear() {
    setConfig(newPropertyConfig(category))
    setClearings(clearings + 1)
  }

  function apply() {
    const propertyConfig = config
    logEvent('transaction_search', {category: 'transactionInteractions', action: 'search', label: 'searchFilters', source: 'searchFilters'})
    navigation.popTo('TransactionSearchResults', {transactionSearch: {...transactionSearch, propertyConfig}})
  }

  const {propertyCategoryType: category} = config
  const isBuilding = transactionSearch.locationType === 'PROPERTY_NAME'
  const types = propertyTypes.filter(({commercial, code}) => category === 'RESIDENTIAL' && !commercial && code !== 'L')
  const left = count.result.status === 'success' ? count.result.data : undefined
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.fields}>
        <Choices
          title={t('category')}
          chosen={category}
          options={propertyCategoryTypes.map(id => ({id, title: t(categories[id])}))}
          onChange={id => setConfig(withCategory(config, id))}
        />
        {!isBuilding && types.length > 0 && (
          <Choices
            title={t('type')}
            chosen={config.buildingTypeGroupSlug ?? ''}
            options={[any, ...types.map(({code, name}) => ({id: code, title: name.en}))]}
            onChange={id => change({buildingTypeGroupSlug: id || null})}
          />
        )}
        {!isBuilding && (
          <Choices
            title={t('tenure')}
            chosen={config.tenure ?? ''}
            options={[any, ...tenures.map(id => ({id, title: t(id)}))]}
            onChange={id => change({tenure: id || null})}
          />
        )}
        <RangeSlider
          key={`price ${category} ${clearings}`}
          title={t('price')}
          data={prices}
          range={{min: config.minPrice, max: config.maxPrice}}
          format={formatPriceRange}
          onChange={({min = null, max = null}) => change({minPrice: min, maxPrice: max})}
        />
        {category === 'LAND' || category === 'AGRICULTURE' ? (
          <RangeSlider
            key={`land ${clearings}`}
            title={t('land_area')}
            data={sizes}
            range={{min: config.minLandArea, max: config.maxLandArea}}
            format={formatSizeRange}
            onChange={({min = null, max = null}) => change({minLandArea: min, maxLandArea: max})}
          />
        ) : (
          <RangeSlider
            key={`built-up ${clearings}`}
            title={t('built_up_size')}
            data={sizes}
            range={{min: config.minBuiltUpSize, max: config.maxBuiltUpSize}}
            format={formatSizeRange}
            onChange={({min = null, max = null}) => change({minBuiltUpSize: min, maxBuiltUpSize: max})}
          />
        )}
      </ScrollView>
      {count.failure && <LoadFailure isRow failure={count.failure} onRetry={() => void count.again()} />}
      <View style={[styles.footer, {paddingBottom: bottom + 16}]}>
        <Button type="tertiary" disabled={getAppliedFilterCount(config) === 0} onPress={clear}>
          <Button.Text>{t('clear_all')}</Button.Text>
        </Button>
        <Button style={styles.apply} loading={count.isLoading} disabled={left === 0} onPress={apply}>
          <Button.Text>{left === 0 ? t('apply_none') : left === undefined ? t('filters') : t('apply', {count: left})}</Button.Text>
        </Button>
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: '#FFFFFF'},
  fields: {gap: 28, padding: 16},
  footer: {flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16, boxShadow: '0 -1px 4px rgba(0, 0, 0, 0.08)'},
  apply: {flex: 1},
})
