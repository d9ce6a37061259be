import {Text, View} from 'react-native'
import {badgeText} from '@/design-system/badge/badgeText'
import {Icon} from '@/design-system/icon/Icon'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {calculateMonthlyPayment, listingPrice, mortgageDefaults} from '@kvt/base/mortgage'
import {amount, formatPrices} from '@kvt/base/price'
import {textsFrom} from '@kvt/base/texts'
import {featureIcons} from '../featureIcons'
import type {Listing} from '../Listing'
import {detailedSizesOf, featuresOf, pricePerSizeOf, propertyTypeOf, resolvePriceType, titleOf} from '../listingFacts'
import {RoomTypes} from './RoomTypes'
import {type SummaryField, usualFields} from './summaryFields'

const t = textsFrom({
  monthly_repayment: '{{price}} a month for {{years}} years',
  owner: 'Listed by {{name}}',
  minimum_stay: 'Minimum stay: {{stay}}',
})

/** What the loan for a home costs a month, as its page counts. */
function repaymentOf(listing: Listing) {
  const payment = resolvePriceType(listing) === 'rent' ? undefined : calculateMonthlyPayment(listingPrice(listing.prices?.[0]))
  return payment ? t('monthly_repayment', {price: amount(payment), years: mortgageDefaults.loanTerm}) : undefined
}

interface CardSummaryProps {
  listing: Listing
  near?: string
  fields?: readonly SummaryField[]
}

/** What a card says of a home: the price, the place, how large it is, and of what kind. */
export function CardSummary({listing, near, fields = usualFields(listing)}: CardSummaryProps) {
  const styles = useStyles()
  const {prices, address, attributes, greatDeal, organisations} = listing
  const told = (field: SummaryField, fact: () => string | false | null | undefined) => (fields.includes(field) ? fact() : undefined)
  const perSize = told('pricePerSizeMeasure', () => pricePerSizeOf(listing))
  const repayment = told('monthlyRepayment', () => repaymentOf(listing))
  const deal = told('dealTag', () => greatDeal?.dealTag)
  const title = titleOf(listing)
  const features = fields.includes('generalFeatures') ? featuresOf(listing) : []
  const sizes = detailedSizesOf(listing)
  const builtUp = told('builtUpSize', () => sizes.builtUp)
  const stay = attributes?.minimumStay
  const owner = organisations?.[0]?.name
  const kind = [
    told('propertyType', () => propertyTypeOf(listing)),
    told('owner', () => owner && t('owner', {name: owner})),
    told('landArea', () => sizes.land),
    told('minimumStay', () => stay && t('minimum_stay', {stay})),
    told('furnishing', () => attributes?.furnishing),
  ]
    .filter(Boolean)
    .join(' · ')
  return (
    <View style={styles.summary}>
      <View style={styles.row}>
        <Text style={styles.price}>{formatPrices(prices ?? [], {separator: '  |  ', ignoresPriceSymbol: true})}</Text>
        {perSize ? <Text style={styles.minor}>{perSize}</Text> : null}
        {repayment ? <Text style={styles.minor}>{repayment}</Text> : null}
        {deal ? <Text style={styles.deal}>{deal}</Text> : null}
      </View>
      <View>
        {title ? (
          <Text style={styles.title} numberOfLines={2}>
            {title}
          </Text>
        ) : null}
        {address?.locality ? (
          <Text style={styles.fact} numberOfLines={1}>
            {address.locality}
          </Text>
        ) : null}
        {near ? <Text style={styles.fact}>{near}</Text> : null}
      </View>
      {features.length > 0 || builtUp ? (
        <View style={styles.facts}>
          {features.map(({icon, text, name}) => (
            <View key={icon} role="img" aria-label={name} style={styles.feature}>
              <Icon icon={featureIcons[icon]} width={18} height={18} />
              <Text style={styles.fact}>{text}</Text>
            </View>
          ))}
          {builtUp ? <Text style={styles.fact}>{builtUp}</Text> : null}
        </View>
      ) : null}
      {kind ? <Text style={styles.minor}>{kind}</Text> : null}
      {fields.includes('roomTypes') && <RoomTypes key={listing.id} listing={listing} />}
    </View>
  )
}

const useStyles = themedStyles(vandra => {
  const {color, typography, spacing} = vandra
  return {
    summary: {flex: 1, gap: spacing('x2')},
    row: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: spacing('x2')},
    price: {...typography('label/l'), color: color('text/active/primary')},
    title: {...typography('label/m'), color: color('text/active/primary')},
    facts: {flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing('x4'), rowGap: spacing('x1')},
    feature: {flexDirection: 'row', alignItems: 'center', gap: spacing('x1')},
    fact: {...typography('body/xs'), color: color('text/active/primary')},
    minor: {...typography('body/xs'), color: color('text/active/secondary')},
    deal: {...badgeText(vandra), color: color('text/warning/tertiary'), backgroundColor: color('fill/warning/secondary')},
  }
})
