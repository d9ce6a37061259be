/*
 * Shows what a developer offers with a listing, either as a shortened section with a button or,
 * with fullPage set, as a page to itself. Both forms draw the same end date, offers and remarks
 * from the listing's deal. The short form cuts the remarks to three lines, and its button logs the
 * press and pushes the full screen with the same listing. The full form has no such button, so it
 * can't open itself again; it adds a heading for the offers and the disclaimer.
 */
import {StyleSheet, View} from 'react-native'
import {Icon} from '@/design-system/icon/Icon'
import {PercentSalesOutline} from '@/design-system/icons/PercentSalesOutline'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {logEvent} from '@kvt/analytics/logEvent'
import {formatDateText} from '@kvt/base/dates'
import {textsFrom} from '@kvt/base/texts'
import {HtmlRenderer} from '@kvt/kit/HtmlRenderer'
import {usePush} from '@kvt/navigation/usePush'
import type {Listing} from '../Listing'
import {listingParameters} from '../listingParameters'
import {Section} from './Section'

const t = textsFrom({
  great_property_deal: 'Great deal',
  great_property_deal_information_title: 'Great deal at {{title}}',
  deal_availability_full_information: 'Until {{date}}',
  great_property_deal_information_deal_title: 'What you get',
  great_property_deal_information_disclaimer:
    'The developer makes this offer and sets its terms. Ask for them in writing before you pay a booking fee.',
  read_more: 'More on this deal',
})

interface GreatDealInformationProps {
  listing: Listing
  /** Nothing is left out: it has a page to itself. */
  fullPage?: boolean
}

/** What the developer adds for those who buy now. */
export function GreatDealInformation({listing, fullPage = false}: GreatDealInformationProps) {
  const {spacing} = useVandra()
  const openAll = usePush('GreatDealsFullInformation')
  const {title, greatDeal} = listing
  // The listing must carry a deal: without one this destructuring throws, so whoever renders the
  // section has to check first.
  const {dealTypes, dealEndDate, remarks} = greatDeal!
  // An empty date text leaves out the whole "Until" line.
  const date = formatDateText(dealEndDate)
  // Sorting happens in place, so the spread makes a copy first and the listing's own array keeps
  // its order. Offers with displayOrder 3, 1, 2 come out as 1, 2, 3, and a missing list gives no
  // rows.
  const offers = [...(dealTypes ?? [])].sort((a, b) => a.displayOrder - b.displayOrder)

  // Logs first and then navigates, with the listing handed on whole so that the full screen has
  // the deal at once.
  function readMore() {
    const told = {category: 'listingInteractions', action: 'moreDetails', label: 'propertyInformation', source: 'gdnpdp'} as const
    logEvent('show_more_details', {...told, content: 'Listing'}, listingParameters(listing))
    openAll({listing})
  }
  return (
    <Section
      title={fullPage ? t('great_property_deal_information_title', {title: title ?? ''}) : t('great_property_deal')}
      more={fullPage ? undefined : {text: t('read_more'), onPress: readMore}}
    >
      {date ? <Text typography="label/s">{t('deal_availability_full_information', {date})}</Text> : null}
      {fullPage && (
        <Text typography="label/l" role="heading" aria-level={3} style={{paddingTop: spacing('x2')}}>
          {t('great_property_deal_information_deal_title')}
        </Text>
      )}
      <View style={{gap: spacing('x2')}}>
        {offers.map(({valueCode, description}) => (
          <View key={valueCode} style={[styles.offer, {gap: spacing('x3')}]}>
            <Icon icon={PercentSalesOutline} color="text/focus/primary" />
            <Text typography="label/s" style={styles.text}>
              {description}
            </Text>
          </View>
        ))}
      </View>
      {remarks ? <HtmlRenderer htmlString={remarks} numberOfLines={fullPage ? undefined : 3} /> : null}
      {fullPage && (
        <Text typography="caption/xs" color="text/active/secondary">
          {t('great_property_deal_information_disclaimer')}
        </Text>
      )}
    </Section>
  )
}

const styles = StyleSheet.create({offer: {flexDirection: 'row', alignItems: 'center'}, text: {flex: 1}})
