import {StyleSheet, View} from 'react-native'
import {usePush} from '@/core/navigation/usePush'
import {surfaceBackground} from '@/core/places/surfaceBackground'
import {Icon} from '@/design-system/icon/Icon'
import {ChevronRightSmallOutline} from '@/design-system/icons/ChevronRightSmallOutline'
import {MoneyHandCoinsOutline} from '@/design-system/icons/MoneyHandCoinsOutline'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {logEvent} from '@kvt/analytics/logEvent'
import type {Source} from '@kvt/analytics/vocabulary'
import {calculateMonthlyPayment, listingPrice} from '@kvt/base/mortgage'
import {formatBarePrice} from '@kvt/base/price'
import {textsFrom} from '@kvt/base/texts'
import type {Listing} from '../Listing'
import {isNew, resolvePriceType} from '../listingFacts'
import {listingParameters} from '../listingParameters'

const t = textsFrom({
  price_per_month: 'About {{price}} a month',
  from_price_per_month_template: 'From {{price}} a month',
  up_to_price_per_month_template: 'Up to {{price}} a month',
  mortgage_calculator: 'Change the loan in the calculator',
})

/** What a home costs a month; nothing for one that isn't for sale, or whose price isn't told. */
export function monthlyPaymentText(listing: Listing): string | undefined {
  const price = listing.prices?.[0]
  const monthly = price && resolvePriceType(listing) !== 'rent' && calculateMonthlyPayment(listingPrice(price))
  if (!monthly) return undefined
  const kind = isNew(listing) ? (price.min ? 'from_price_per_month_template' : 'up_to_price_per_month_template') : 'price_per_month'
  return t(kind, {price: formatBarePrice({min: monthly, max: monthly})})
}

/** Leads to the calculator, which starts with the price of the home. */
export function CalculatorSnippet({listing, source}: {listing: Listing; source: 'pdp' | 'npdp' | 'gdnpdp'}) {
  const {spacing} = useVandra()
  const openMortgage = usePush('Mortgage')
  const text = monthlyPaymentText(listing)
  if (!text) return null
  function open() {
    const told = {category: 'listingInteractions', action: 'mortgageCalculator', label: source, source, content: 'Listing'} as const
    logEvent('show_mortgage', told, listingParameters(listing))
    const eventSource: Source = `${source}MortgageCalculator`
    openMortgage?.({price: listingPrice(listing.prices?.[0]), eventSource})
  }
  return (
    <Surface.Pressable
      role="button"
      backgroundColor={surfaceBackground}
      style={[styles.row, {gap: spacing('x3'), paddingVertical: spacing('x3'), paddingHorizontal: spacing('x4')}]}
      onPress={open}
    >
      <Icon icon={MoneyHandCoinsOutline} color="text/focus/primary" />
      <View style={styles.texts}>
        <Text typography="label/s">{text}</Text>
        <Text typography="body/xs" color="text/active/secondary">
          {t('mortgage_calculator')}
        </Text>
      </View>
      <Icon icon={ChevronRightSmallOutline} color="icon/inactive/primary" />
    </Surface.Pressable>
  )
}

const styles = StyleSheet.create({row: {flexDirection: 'row', alignItems: 'center'}, texts: {flex: 1}})
