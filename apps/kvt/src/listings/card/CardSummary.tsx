import {Text, View} from 'react-native'
import {badgeText} from '@/design-system/badge/badgeText'
import {Icon} from '@/design-system/icon/Icon'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {formatPrices} from '@kvt/base/price'
import {featureIcons} from '../featureIcons'
import type {Listing} from '../Listing'
import {builtUpOf, featuresOf, isNew, landAreaOf, pricePerSizeOf, propertyTypeOf, titleOf} from '../listingFacts'

/** What a card says of a home: the price, the place, how large it is, and of what kind. */
export function CardSummary({listing, near}: {listing: Listing; near?: string}) {
  const styles = useStyles()
  const {prices, address, attributes, greatDeal} = listing
  // A project's homes differ in all the rest.
  const isProject = isNew(listing)
  const perSize = isProject ? undefined : pricePerSizeOf(listing)
  const deal = isProject && greatDeal?.dealTag
  const title = titleOf(listing)
  const features = isProject ? [] : featuresOf(listing)
  const builtUp = builtUpOf(listing)
  const kind = [propertyTypeOf(listing), ...(isProject ? [] : [landAreaOf(listing), attributes?.furnishing])].filter(Boolean).join(' · ')
  return (
    <View style={styles.summary}>
      <View style={styles.row}>
        <Text style={styles.price}>{formatPrices(prices ?? [], {separator: '  |  ', ignoresPriceSymbol: true})}</Text>
        {perSize && <Text style={styles.minor}>{perSize}</Text>}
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
