import {observer} from 'mobx-react-lite'
import {useEffect, useState, type ReactNode} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {Load} from '@/core/loading/Load'
import {propertyTypes} from '@/core/market-data/propertyTypes/my'
import {Button} from '@/design-system/button/Button'
import {SingleChips} from '@/design-system/selection/chips/SingleChips'
import {Text} from '@/design-system/text/Text'
import {logEvent} from '@kvt/analytics/logEvent'
import {formatPriceRange} from '@kvt/base/price'
import {formatSizeRange} from '@kvt/base/size'
import {LoadFailure} from '@kvt/kit/LoadFailure'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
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
  const [count] = useState(
    () =>
      new Load(
        async (propertyConfig: PropertyConfig, {signal}) =>
          (await searchTransactions({...transactionSearch, propertyConfig}, 1, 1, signal)).meta.totalCount,
      ),
  )
  useEffect(() => void count.start(config), [count, config])
  const change = (choice: Partial<PropertyConfig>) => setConfig({...config, ...choice})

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
        <Choice
          title={t('category')}
          value={category}
          options={propertyCategoryTypes.map(code => [code, t(categories[code])])}
          onChange={code => setConfig(withCategory(config, code!))}
        />
        {!isBuilding && types.length > 0 && (
          <Choice
            title={t('type')}
            hasAny
            value={config.buildingTypeGroupSlug}
            options={types.map(({code, name}) => [code, name.en])}
            onChange={buildingTypeGroupSlug => change({buildingTypeGroupSlug})}
          />
        )}
        {!isBuilding && (
          <Choice
            title={t('tenure')}
            hasAny
            value={config.tenure}
            options={tenures.map(code => [code, t(code)])}
            onChange={tenure => change({tenure})}
          />
        )}
        <RangeSlider
          key={`price ${category}`}
          title={t('price')}
          data={prices}
          range={{min: config.minPrice, max: config.maxPrice}}
          format={formatPriceRange}
          onChange={({min = null, max = null}) => change({minPrice: min, maxPrice: max})}
        />
        {category === 'LAND' || category === 'AGRICULTURE' ? (
          <RangeSlider
            title={t('land_area')}
            data={sizes}
            range={{min: config.minLandArea, max: config.maxLandArea}}
            format={formatSizeRange}
            onChange={({min = null, max = null}) => change({minLandArea: min, maxLandArea: max})}
          />
        ) : (
          <RangeSlider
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
        <Button type="tertiary" disabled={getAppliedFilterCount(config) === 0} onPress={() => setConfig(newPropertyConfig(category))}>
          <Button.Text>{t('clear_all')}</Button.Text>
        </Button>
        <Button style={styles.apply} loading={count.isLoading} disabled={left === 0} onPress={apply}>
          <Button.Text>{left === 0 ? t('apply_none') : left === undefined ? t('filters') : t('apply', {count: left})}</Button.Text>
        </Button>
      </View>
    </View>
  )
})

interface ChoiceProps<Code extends string> {
  title: string
  value: Code | null
  options: readonly (readonly [Code, string])[]
  /** None of them is a choice, too. */
  hasAny?: boolean
  onChange: (code: Code | null) => void
}

function Choice<Code extends string>({title, value, options, hasAny = false, onChange}: ChoiceProps<Code>): ReactNode {
  const shown = [...(hasAny ? [['', t('any')] as const] : []), ...options]
  return (
    <View role="radiogroup" aria-label={title} style={styles.choice}>
      <Text typography="label/m">{title}</Text>
      <View style={styles.chips}>
        <SingleChips value={value ?? ''} onSelectionChange={chip => onChange((chip.value as Code) || null)}>
          {shown.map(([code, name]) => (
            <SingleChips.View key={code} value={code}>
              <SingleChips.View.Label>{name}</SingleChips.View.Label>
            </SingleChips.View>
          ))}
        </SingleChips>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: '#FFFFFF'},
  fields: {gap: 28, padding: 16},
  choice: {gap: 12},
  chips: {flexDirection: 'row', flexWrap: 'wrap', gap: 8},
  footer: {flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16, boxShadow: '0 -1px 4px rgba(0, 0, 0, 0.08)'},
  apply: {flex: 1},
})
