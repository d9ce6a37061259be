import {observer} from 'mobx-react-lite'
import {useEffect, useState} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {Load} from '@/core/loading/Load'
import {Divider} from '@/design-system/divider/Divider'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {formatSaleMonth} from '@kvt/base/dates'
import {textsFrom} from '@kvt/base/texts'
import {resolvePriceType} from '@kvt/listings/listingFacts'
import {Section} from '@kvt/listings/page/Section'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import {usePush} from '@kvt/navigation/usePush'
import {Disclaimer} from '../sales/Disclaimer'
import {Sale} from '../sales/SaleRow'
import type {PropertyDetails} from './PropertyDetails'
import {type Growth, isLanded, loadTransacted, type Transacted, type TransactedData} from './transactedData'

declare module '@kvt/base/routes' {
  interface RouteParams {
    TransactionListDetails: {transactedData: TransactedData; showsLandedFields: boolean}
  }
}

const t = textsFrom({
  transaction_history_title: 'What homes sold for in {{title}}',
  transaction_history_title_unnamed: 'What homes sold for here',
  more: 'See the latest {{count}} sales',
  investment_title: 'As an investment',
  capital_growth: 'Price change in a year',
  estimated_rental_yield: 'Rental yield',
  percent: '{{figure}}%',
  not_available_label: 'Not known',
  investment_tooltip_capital_growth: 'Estimates from sales in {{place}} until {{lastTransactedDate}}. Prices can fall, too.',
  invalid_date_investment_tooltip_capital_growth: 'Estimates from past sales in {{place}}. Prices can fall, too.',
  around: 'the area',
})

const SHOWN = 2

/** What was really paid for homes like this one. The page doesn't wait for it. */
export const TransactionHistory = observer(function TransactionHistory({home}: {home: PropertyDetails}) {
  const {spacing} = useVandra()
  const openAll = usePush('TransactionListDetails')
  const [sold] = useState(() => new Load((asked: PropertyDetails, {signal}) => loadTransacted(asked, signal)))
  // Whoever hides a building isn't given away by what was paid there.
  const isTold = resolvePriceType(home) === 'sale' && !home.attributes?.hideBuildingName
  useEffect(() => {
    if (isTold) void sold.start(home)
    return () => sold.reset()
  }, [sold, home, isTold])

  const transactedData = sold.result.status === 'success' ? sold.result.data : undefined
  const items = transactedData?.items
  if (!transactedData || !items?.length) return null
  const {title, additionalInfo} = transactedData.meta ?? {}
  const showsLandedFields = isLanded(home)
  const count = items.length
  const more = count > SHOWN ? {text: t('more', {count}), onPress: () => openAll({transactedData, showsLandedFields})} : undefined
  return (
    <>
      <Section title={title ? t('transaction_history_title', {title}) : t('transaction_history_title_unnamed')} more={more}>
        {/* A row has the page's margins of its own. */}
        <View style={{marginHorizontal: -spacing('x4')}}>
          <TransactionList items={items.slice(0, SHOWN)} showsLandedFields={showsLandedFields} />
          <Disclaimer />
        </View>
      </Section>
      {additionalInfo && <Investment info={additionalInfo} place={title || t('around')} />}
    </>
  )
})

const TransactionList = ({items, showsLandedFields}: {items: readonly Transacted[]; showsLandedFields: boolean}) =>
  items.map(({address, amount, bedroom, builtUp, date, floor, landArea, propertyType, tenure, psfNet, psfGross}, index) => (
    <View key={index}>
      {index > 0 && <Divider />}
      <Sale
        item={{
          saleDate: date,
          price: amount,
          pricePerSqft: psfNet,
          builtUpSqft: builtUp,
          bedrooms: bedroom,
          buildingType: propertyType,
          street: address,
          ...(showsLandedFields && {floors: floor, landAreaSqft: landArea, landPricePerSqft: psfGross, tenure}),
        }}
      />
    </View>
  ))

function Investment({info: {psfGrowth, rentalYield, lastTransactedDate}, place}: {info: Growth; place: string}) {
  const {spacing} = useVandra()
  if (!psfGrowth && !rentalYield) return null
  const until = formatSaleMonth(lastTransactedDate)
  const figures = [
    [t('capital_growth'), psfGrowth],
    [t('estimated_rental_yield'), rentalYield],
  ] as const
  return (
    <Section title={t('investment_title')}>
      <View style={[styles.figures, {gap: spacing('x4')}]}>
        {figures.map(([label, figure]) => (
          <View key={label} style={styles.figure}>
            <Text typography="title/s">{figure ? t('percent', {figure: String(figure).replace('-', '−')}) : t('not_available_label')}</Text>
            <Text typography="body/xs">{label}</Text>
          </View>
        ))}
      </View>
      <Text typography="body/xs" color="text/active/secondary">
        {until
          ? t('investment_tooltip_capital_growth', {place, lastTransactedDate: until})
          : t('invalid_date_investment_tooltip_capital_growth', {place})}
      </Text>
    </Section>
  )
}

/** All that the page of the home has, and where there is more. */
export function TransactionListDetails({route}: ScreenProps<'TransactionListDetails'>) {
  const {transactedData, showsLandedFields} = route.params
  const {spacing} = useVandra()
  return (
    <ScrollView contentContainerStyle={{paddingBottom: spacing('x6')}}>
      <TransactionList items={transactedData.items ?? []} showsLandedFields={showsLandedFields} />
      <Divider />
      <Disclaimer />
    </ScrollView>
  )
}

const styles = StyleSheet.create({figures: {flexDirection: 'row'}, figure: {flex: 1}})
