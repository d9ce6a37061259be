/*
 * Shows what a home costs a month on a loan, and opens a mortgage calculator when pressed. The
 * first render counts with the usual terms. Once useSponsor brings an ad, monthlyPayment runs
 * again with that bank's terms, and the hint, the logo and the calculator that opens change too.
 */
import {useEffect, useState} from 'react'
import {Platform, StyleSheet, View, type ImageStyle} from 'react-native'
import {webLink} from '@/core/enquiry/contactLinks'
import {Icon} from '@/design-system/icon/Icon'
import {ChevronRightSmallOutline} from '@/design-system/icons/ChevronRightSmallOutline'
import {MoneyHandCoinsOutline} from '@/design-system/icons/MoneyHandCoinsOutline'
import {Surface} from '@/design-system/surface/Surface'
import {surfaceBackground} from '@/design-system/surface/surfaceBackground'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {logEvent} from '@kvt/analytics/logEvent'
import {calculateMonthlyPayment, listingPrice, type Terms} from '@kvt/base/mortgage'
import {formatBarePrice} from '@kvt/base/price'
import {siteAddress} from '@kvt/base/siteAddress'
import {textsFrom} from '@kvt/base/texts'
import {Image} from '@kvt/kit/Image'
import {usePush} from '@kvt/navigation/usePush'
import {fetchMortgageAd, type MortgageAd, tellAdIsSeen} from '../ads/fetchAd'
import type {Listing} from '../Listing'
import {isNew, resolvePriceType} from '../listingFacts'
import {listingParameters} from '../listingParameters'
import type {PageSource} from '../pageSource'

const t = textsFrom({
  price_per_month: 'About {{price}} a month',
  from_price_per_month_template: 'From {{price}} a month',
  up_to_price_per_month_template: 'Up to {{price}} a month',
  mortgage_calculator: 'Change the loan in the calculator',
  sponsored: 'Sponsored: see the offer',
  sponsored_at: 'Sponsored: see the offer at {{rate}}% interest',
})

/** What a bank lends at, as far as it says so. */
function termsOf({downPayment, interestRate, loanTerm}: MortgageAd): Terms {
  // Interest comes in hundredths of a percent, so 360 becomes 3.6. A missing rate becomes NaN
  // here, which the next step drops.
  const told = {downPaymentPercentage: downPayment, interestRate: interestRate?.default / 100, loanTerm: loanTerm?.default}
  // What the bank leaves out is removed rather than passed on as undefined; an ad without any
  // terms ends as an empty object. A 0 is a finite number and stays.
  return Object.fromEntries(Object.entries(told).filter(([, value]) => Number.isFinite(value)))
}

/** What a home costs a month, and where that comes from; nothing for one that isn't for sale, or whose price isn't told. */
function monthlyPayment(listing: Listing, sponsor?: MortgageAd): {text: string; hint: string} | undefined {
  const price = listing.prices?.[0]
  // Projects go on from here along with homes for sale.
  if (!price || resolvePriceType(listing) === 'rent') return undefined
  const amount = listingPrice(price)
  const terms = sponsor && termsOf(sponsor)
  const sponsored = terms && calculateMonthlyPayment(amount, terms)
  // Terms that nobody can pay by are as good as none.
  const monthly = sponsored || calculateMonthlyPayment(amount)
  // A payment of 0 counts as none, and the snippet then isn't shown.
  if (!monthly) return undefined
  // A project has a range of prices: with a lowest one the cost is told as 'From', with only a
  // highest one as 'Up to'.
  const kind = isNew(listing) ? (price.min ? 'from_price_per_month_template' : 'up_to_price_per_month_template') : 'price_per_month'
  // The bank's rate is named only where its terms gave the amount. With a term of 60 years the
  // usual terms are used, so the hint is just 'Sponsored: see the offer'.
  const rate = sponsored && terms?.interestRate
  return {
    text: t(kind, {price: formatBarePrice({min: monthly, max: monthly})}),
    // The home's other page counts with the usual interest.
    hint: rate ? t('sponsored_at', {rate}) : t(sponsor ? 'sponsored' : 'mortgage_calculator'),
  }
}

/** Who pays to stand beside the price of a home that is for sale. Nobody waits for them. */
function useSponsor({channels}: Listing) {
  const [sponsor, setSponsor] = useState<MortgageAd>()
  // Goes by the channels, not by the price type. Being a boolean, it also keeps the effect from
  // running again whenever a new but equal array arrives.
  const isForSale = channels?.includes('sale')
  useEffect(() => {
    // Belongs to one run of the effect: an ad that arrives after the snippet has gone is neither
    // kept nor reported as seen.
    let isLeft = false
    if (isForSale)
      void fetchMortgageAd().then(ad => {
        if (!ad || isLeft) return
        setSponsor(ad)
        tellAdIsSeen(ad)
      })
    return () => void (isLeft = true)
  }, [isForSale])
  return sponsor
}

/** Leads to the calculator, which starts with the price of the home, or to that of a sponsor. */
export function CalculatorSnippet({listing, source}: {listing: Listing; source: PageSource}) {
  const {spacing} = useVandra()
  const openMortgage = usePush('Mortgage')
  const sponsor = useSponsor(listing)
  const payment = monthlyPayment(listing, sponsor)
  // Has to stay below the hooks, which React needs in the same order on every render.
  if (!payment) return null
  function open() {
    const told = {category: 'listingInteractions', action: 'mortgageCalculator', source, content: 'Listing'} as const
    logEvent('show_mortgage', told, listingParameters(listing))
    const eventSource = `${source}MortgageCalculator` as const
    // The sponsor's calculator is a web page that gets only the id of the home, not its price.
    // From 'pdp' its events come as 'pdpMortgageCalculatorWebview'.
    if (sponsor)
      return openMortgage({
        url: `${siteAddress('property')}/${encodeURIComponent(listing.id)}/calculator/?platform=${Platform.OS}`,
        eventSource: `${eventSource}Webview`,
      })
    // The app's own calculator gets the price and the listing directly.
    openMortgage({price: listingPrice(listing.prices?.[0]), eventSource, listing})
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
        <Text typography="label/s">{payment.text}</Text>
        <Text typography="body/xs" color="text/active/secondary">
          {payment.hint}
        </Text>
      </View>
      {sponsor && <Image source={webLink(sponsor.logoImageURL)} contentFit="contain" style={styles.logo as ImageStyle} />}
      <Icon icon={ChevronRightSmallOutline} color="icon/inactive/primary" />
    </Surface.Pressable>
  )
}

/**
 * `flex: 1` lets the texts take the room that is left, so the logo and the arrow stay at the end
 * of the row. The logo's box is fixed, whatever the shape of the picture.
 */
const styles = StyleSheet.create({row: {flexDirection: 'row', alignItems: 'center'}, texts: {flex: 1}, logo: {width: 72, height: 32}})
