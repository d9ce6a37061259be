/*
 * Shows past sales on the home page: cards with the medians of recommended places, and below them
 * a row of shortcuts that cover the whole country by category. The cards come from the answer, by
 * pairing its first group of places with its sales by position, and are left out where no pair has
 * a price. The shortcuts need no answer. A press on either builds a transaction search, logs it
 * and opens the results with it.
 */
import {type ComponentRef, useRef} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {Card} from '@/design-system/card/Card'
import type {SvgIcon} from '@/design-system/icon/Icon'
import {AreaLandAreaOutline} from '@/design-system/icons/AreaLandAreaOutline'
import {BusinessShopStoreOutline} from '@/design-system/icons/BusinessShopStoreOutline'
import {HomeOpenHouseOutline} from '@/design-system/icons/HomeOpenHouseOutline'
import {LoadingBayOutline} from '@/design-system/icons/LoadingBayOutline'
import {TreeOutline} from '@/design-system/icons/TreeOutline'
import {PlatformPressable} from '@/design-system/internal/PlatformPressable'
import {Text} from '@/design-system/text/Text'
import {logEvent} from '@kvt/analytics/logEvent'
import {amount} from '@kvt/base/price'
import {YearlyChange} from '@kvt/kit/YearlyChange'
import {usePush} from '@kvt/navigation/usePush'
import {transactionParameters} from '@kvt/search/transactionParameters'
import {
  categoryTitles,
  MALAYSIA_ROOT_LOCATION,
  newPropertyConfig,
  newTransactionSearch,
  propertyCategoryTypes,
  type PropertyCategoryType,
} from '@kvt/search/TransactionSearch'
import {type AreaSnapshot, type Recommended, type RecommendedPlace, salesIn, type Statistics} from '../recommendations'
import {CARD_GAP, CardRow, Section} from '../Section'
import {t} from '../texts'

/**
 * The cards are styled with this width and the scroll offset is reckoned from it, so the two can't
 * drift apart.
 */
const CARD_WIDTH = 272

interface SnapshotsProps {
  answer: Recommended
  eventSource: 'personalization' | 'popularArea'
}

interface TransactionDataProps extends Pick<SnapshotsProps, 'eventSource'> {
  answer?: Recommended
}

/** What was really paid: in the places that are recommended, and by category in all of Malaysia. */
export const TransactionData = ({answer, eventSource}: TransactionDataProps) => (
  <>
    {answer && <AreaSnapshots answer={answer} eventSource={eventSource} />}
    <TransactionHistoryCTA />
  </>
)

function AreaSnapshots({answer: {category, recommendations, transactions}, eventSource}: SnapshotsProps) {
  const openSales = usePush('TransactionSearchResults')
  const row = useRef<ComponentRef<typeof ScrollView>>(null)
  const group = recommendations?.[0]
  // The kind of the first group holds for all its cards: it sets the location type of the search,
  // the event target and the label of the price per square foot.
  const isBuilding = group?.locationType === 'property'
  // Places and sales are matched by index before anything is dropped; filtering either list first
  // would give a place the figures of another. With places A, B, null, C and sales 394000.6, {},
  // null, 500000, the cards are A with 394000.6 and C with 500000. A median of 0 counts as none.
  const cards = (transactions?.items ?? []).flatMap((snapshot, index) => {
    const place = group?.items?.[index]
    return place && snapshot?.price?.median ? [{place, snapshot}] : []
  })
  if (!cards.length) return null

  // `index` counts the cards that are drawn, not the places of the answer. With three cards,
  // pressing the first scrolls to 1 × (272 + CARD_GAP), and pressing the last gives (2 + 1) % 3 =
  // 0, back to the start of the row.
  function onPressItem(place: RecommendedPlace, index: number) {
    const told = {category: 'transactionInteractions', action: 'tapOnTransactionCTACard', source: 'home'} as const
    // `category` is the one that the answer was asked with, so the search that opens fits the
    // figures on the card even if somebody has looked for something else since.
    const transactionSearch = salesIn(place, isBuilding, category)
    logEvent('view_transaction', told, transactionParameters(transactionSearch), {
      event_label: `recommended ${categoryTitles[category]} ${eventSource}`,
      event_target: isBuilding ? 'transactionBuilding' : 'transactionArea',
    })
    // Back here, the next place is at hand.
    row.current?.scrollTo({x: ((index + 1) % cards.length) * (CARD_WIDTH + CARD_GAP)})
    openSales({transactionSearch})
  }
  return (
    <Section title={t(`transaction_data_title_${category}`)}>
      <CardRow ref={row}>
        {cards.map(({place, snapshot}, index) => (
          <AreaSnapshotItem
            key={place.id}
            place={place}
            snapshot={snapshot}
            // Of a building it isn't told whether it holds houses or flats.
            isMixed={!isBuilding && category === 'RESIDENTIAL'}
            onPress={() => onPressItem(place, index)}
          />
        ))}
      </CardRow>
    </Section>
  )
}

interface AreaSnapshotItemProps {
  place: RecommendedPlace
  snapshot: AreaSnapshot
  /** Houses are counted by their land, and flats by their floor. */
  isMixed: boolean
  onPress: () => void
}

const AreaSnapshotItem = ({place, snapshot: {price, pricePerSqft}, isMixed, onPress}: AreaSnapshotItemProps) => (
  <Card.Pressable role="link" borderColor="border/inactive/primary" style={styles.card} onPress={onPress}>
    <Text typography="label/m" numberOfLines={1}>
      {place.title}
    </Text>
    <RowInformation label={t('median_price')} {...price} />
    <RowInformation label={t(isMixed ? 'median_psf_residential' : 'median_psf_snapshot')} {...pricePerSqft} />
  </Card.Pressable>
)

/**
 * A price that is null spreads into no props at all, so `median` is undefined here and the row is
 * left out, as it is for 0. Otherwise the median is rounded to a whole amount: 394000.6 is shown
 * as 394,001.
 */
function RowInformation({label, median, yoy}: Statistics & {label: string}) {
  if (!median) return null
  return (
    <View>
      <Text typography="body/xs" color="text/active/secondary">
        {label}
      </Text>
      <View style={styles.figures}>
        <Text typography="label/m">{amount(Math.round(median))}</Text>
        <YearlyChange isSpelledOut percent={yoy} />
      </View>
    </View>
  )
}

/**
 * The `Record` type asks for an entry for each category, so a new one doesn't compile until it has
 * an icon and colours here.
 */
const shortcuts: Record<PropertyCategoryType, {icon: SvgIcon; tint: string; ground: string}> = {
  RESIDENTIAL: {icon: HomeOpenHouseOutline, tint: '#B86E00', ground: '#FFF1D6'},
  COMMERCIAL: {icon: BusinessShopStoreOutline, tint: '#B00020', ground: '#FDE7EA'},
  INDUSTRIAL: {icon: LoadingBayOutline, tint: '#0E7F77', ground: '#DDF5F3'},
  LAND: {icon: AreaLandAreaOutline, tint: '#0068CC', ground: '#E0F0FF'},
  AGRICULTURE: {icon: TreeOutline, tint: '#93227E', ground: '#F8E6F4'},
}

/** A way into the sales of the whole country for each category. */
function TransactionHistoryCTA() {
  const openSales = usePush('TransactionSearchResults')
  function onPressHistoryCTA(category: PropertyCategoryType) {
    const told = {category: 'transactionInteractions', action: 'tapOnTransactionCTALink', source: 'home'} as const
    // The same builder serves the cards by way of `salesIn`; here the place is the root location
    // in place of a recommended one.
    const transactionSearch = newTransactionSearch({...MALAYSIA_ROOT_LOCATION, text: ''}, newPropertyConfig(category))
    logEvent('view_transaction', told, transactionParameters(transactionSearch), {
      event_label: `malaysia ${categoryTitles[category]} transactionLink`,
      event_target: 'transactionCountry',
    })
    openSales({transactionSearch})
  }
  return (
    <Section title={t('feed_transaction_history')}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.shortcuts}>
        {propertyCategoryTypes.map(category => {
          // Renamed with a capital because JSX takes a lower-case tag for a built-in element, not
          // for a variable.
          const {icon: Glyph, tint, ground} = shortcuts[category]
          return (
            <PlatformPressable key={category} role="link" style={styles.shortcut} onPress={() => onPressHistoryCTA(category)}>
              <View style={[styles.disc, {backgroundColor: ground}]}>
                <Glyph width={28} height={28} fill={tint} />
              </View>
              <Text typography="caption/s">{categoryTitles[category]}</Text>
            </PlatformPressable>
          )
        })}
      </ScrollView>
    </Section>
  )
}

/**
 * In `shortcuts`, `flexGrow` lets the content fill a wide screen, where the spare room goes
 * between the items; on a narrow one the row scrolls. The radius of `disc` is half its side, 28 of
 * 56, which makes it a circle.
 */
const styles = StyleSheet.create({
  card: {width: CARD_WIDTH, padding: 12, gap: 8},
  figures: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8},
  shortcuts: {flexGrow: 1, justifyContent: 'space-between', gap: 8, paddingHorizontal: 12},
  shortcut: {minWidth: 64, alignItems: 'center', gap: 8},
  disc: {width: 56, height: 56, borderRadius: 28, alignItems: 'center', justifyContent: 'center'},
})
